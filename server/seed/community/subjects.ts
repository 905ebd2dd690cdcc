/*
 * Holds the subjects for posts and the hashtags as ready rows. Posts find a subject by its title,
 * while the crowd's posts go through them in list order.
 */
import type { CommunitySubjectRow, HashtagRow } from "@/api/posts";

/**
 * These four must be given; what else is left out gets a default in `subjects`.
 */
type Subject = Pick<CommunitySubjectRow, "id" | "title" | "sorting" | "text"> & Partial<CommunitySubjectRow>;

/** Not in the order in which the app shows them, which goes by `sorting`. */
const list = [
  {
    id: 5,
    title: "동네소식",
    sorting: 5,
    text: "오늘 우리 동네에서 본 것을 나눠주세요.",
  },
  {
    id: 1,
    title: "해주세요",
    sorting: 1,
    iconType: "POINT",
    isHighlighted: true,
    text: "이웃에게 부탁하고 싶은 일을 적어주세요.\n포인트를 걸면 더 빨리 도와줘요.",
  },
  {
    id: 2,
    title: "궁금해요",
    sorting: 2,
    iconType: "POINT",
    text: "동네에서 궁금한 것을 물어보세요.\n좋은 답에는 포인트로 고마움을 전할 수 있어요.",
  },
  { id: 3, title: "동네스팟", sorting: 3, isHotSubject: true, text: "이 스팟에서 만난 순간을 들려주세요." },
  { id: 4, title: "스테이션", sorting: 4, text: "스테이션과 킥보드 이야기를 남겨주세요." },
  { id: 6, title: "맛집수다", sorting: 6, isHotSubject: true, text: "어디가 맛있었나요? 메뉴도 함께 알려주세요." },
  { id: 7, title: "반려생활", sorting: 7, text: "함께 걷는 친구를 자랑해 주세요." },
  { id: 8, title: "인증이벤트", sorting: 8, iconType: "EVENT", text: "걸으며 찍은 사진으로 참여해 주세요." },
] satisfies Subject[];

export type SubjectTitle = (typeof list)[number]["title"];

/**
 * The defaults come first so that an entry's own values win: subject 1 keeps its POINT icon and
 * highlight, subject 5 gets NONE and false.
 */
export const subjects: CommunitySubjectRow[] = list.map((subject) => ({
  viewable: true,
  iconType: "NONE",
  isHighlighted: false,
  isHotSubject: false,
  ...subject,
}));

/**
 * Ids and sorting follow the place, from 1 to 7, so a new name belongs at the end.
 */
export const hashtags: HashtagRow[] = ["산책", "여의도맛집", "벚꽃", "킥보드정리", "한강", "동네고양이", "퇴근길"].map(
  (name, index) => ({ id: index + 1, name, sorting: index + 1 }),
);
