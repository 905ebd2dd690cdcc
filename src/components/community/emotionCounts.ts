import { postLikeType } from "@/constants";

/** The emotions of posts in their order, each with where a post counts it. */
export const emotionCounts = [
  { type: postLikeType.LOVE, icon: "EMOTION_LOVE", countKey: "loveCnt" },
  { type: postLikeType.FUN, icon: "EMOTION_FUN", countKey: "funCnt" },
  { type: postLikeType.SAD, icon: "EMOTION_SAD", countKey: "sadCnt" },
  { type: postLikeType.SURPRISE, icon: "EMOTION_SURPRISE", countKey: "surpriseCnt" },
  { type: postLikeType.HYPE, icon: "EMOTION_HYPE", countKey: "hypeCnt" },
] as const;
