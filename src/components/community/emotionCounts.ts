import { postLikeType } from "@/constants";

/** The emotions of posts in their order, each with where a post counts it and what a screen reader says. */
export const emotionCounts = [
  { type: postLikeType.LOVE, icon: "EMOTION_LOVE", countKey: "loveCnt", label: "좋아요" },
  { type: postLikeType.FUN, icon: "EMOTION_FUN", countKey: "funCnt", label: "재밌어요" },
  { type: postLikeType.SAD, icon: "EMOTION_SAD", countKey: "sadCnt", label: "슬퍼요" },
  { type: postLikeType.SURPRISE, icon: "EMOTION_SURPRISE", countKey: "surpriseCnt", label: "놀라워요" },
  { type: postLikeType.HYPE, icon: "EMOTION_HYPE", countKey: "hypeCnt", label: "멋져요" },
] as const;
