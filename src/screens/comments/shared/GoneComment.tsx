import { Placeholder } from "@/components";

/** In place of a thread whose comment has been taken away. */
export const GoneComment = () => <Placeholder replace="앗! 존재하지 않는 댓글이에요." />;
