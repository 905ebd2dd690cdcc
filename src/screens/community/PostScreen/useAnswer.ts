import { type RefObject, useEffect, useRef, useState } from "react";
import type { TextInput } from "react-native";

import { requestCreatePost, requestUpdatePost, uploadMediaOrAssets } from "@/api";
import type { ChosenPhoto } from "@/components";
import { useBegunForm, useCreateOnce, useEvent, useLeaveQuestion, useSending } from "@/hooks";
import type { ChildPostRow, Post, PostWithCommentsRow } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { changeWriting } from "@/query";
import { useUserStore } from "@/stores";
import { now, storedPhotos } from "@/utils";

import { fetchPost } from "../shared/reading";

type Options = {
  post?: Post;
  comments: Post.ChildPost[];
  /** When these were read. */
  updatedAt: number;
  /** With the new entry's id. */
  onSent: (entryId: number) => void;
};

type Draft = { text: string; photos: ChosenPhoto[] };
type Drafts = Partial<Record<number, Draft>>;

const EMPTY: Draft = { text: "", photos: [] };
const isEmpty = ({ text, photos } = EMPTY) => !text && photos.length === 0;

const placeholderOf = (post?: Post, comment?: Post.ChildPost): string => {
  if (!post || post.isPersonalSpotPost || post.customer.id === undefined) {
    return comment ? "답글을 입력해 주세요" : "댓글을 입력해 주세요";
  }
  if (comment) return `${comment.customer.nick || "댓글 작성자"}님에게 답글 남기기`;
  return `${post.customer.nick || "글 작성자"}님에게 댓글 남기기`;
};

/** The viewer's own entries under the one that was answered. */
const fetchOwnAnswers = async (postId: number, parentId: number) => {
  const { row } = await fetchPost({ postId });
  const comments = row.childPosts ?? [];
  const answers = parentId === postId ? comments : comments.find(({ id }) => id === parentId)?.childPosts;
  const myId = useUserStore.getState().user?.id;
  return answers?.filter(({ customerId }) => customerId === myId);
};

/** Below what it answers, where the newest stands last. */
const showAnswer = (parentId: number, answer: Pick<ChildPostRow, "id" | "body" | "depth" | "postMedias">) => {
  const { user } = useUserStore.getState();
  if (!user) return;
  const row = { ...answer, createdAt: now().toISOString(), customerId: user.id, customer: user };
  changeWriting<PostWithCommentsRow>("post", parentId, (parent) => {
    const others = (parent.childPosts ?? []).filter(({ id }) => id !== row.id);
    return { ...parent, childPosts: [...others, row] };
  });
};

/** What the viewer is writing under a post: a comment, or a reply to the chosen comment. */
export const useAnswer = (field: RefObject<TextInput | null>, { post, comments, updatedAt, onSent }: Options) => {
  const kept = useBegunForm<{ commentId?: number; text: string; drafts: Drafts }>();
  const [commentId, setCommentId] = useState(kept?.values.commentId);
  /** By the comment that they answer, 0 for the post: what was begun waits while something else is answered. */
  const [drafts, setDrafts] = useState<Drafts>(
    kept ? { ...kept.values.drafts, [commentId ?? 0]: { text: kept.values.text, photos: kept.photos } } : {},
  );
  const find = (id?: number) => comments.find((comment) => comment.id === id);
  /** A reply whose comment has gone is a comment on the post, and waits until any other one has been sent. */
  const forPost = [0, ...Object.keys(drafts).map(Number)].find((id) => !find(id) && !isEmpty(drafts[id])) ?? 0;
  const draftId = commentId ?? forPost;
  const { text, photos } = drafts[draftId] ?? EMPTY;
  const change = (part: Partial<Draft>) =>
    setDrafts((begun) => ({ ...begun, [draftId]: { ...(begun[draftId] ?? EMPTY), ...part } }));
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<number>();
  useLeaveQuestion({
    // With a post that has gone its answers are lost already.
    isChanged: post !== undefined && Object.values(drafts).some((begun) => !isEmpty(begun)),
  });

  const submit = useEvent(() => {
    if (!post || !text) return;
    const comment = find(commentId);
    const parentPostId = comment?.id ?? post.id;
    return send(async () => {
      const mediaIds = photos.length > 0 ? await uploadMediaOrAssets(photos) : undefined;
      const body = text.trim();
      const draft = { body, personalSpotId: post.personalSpot?.id, parentPostId, mediaIds };
      const entryId = await createOnce({
        contents: draft,
        place: parentPostId,
        create: (deed) => requestCreatePost(draft, deed),
        find: async (isNew) =>
          (await fetchOwnAnswers(post.id, parentPostId))?.find((own) => own.body === body && isNew(own))?.id,
        correct: (postId) => requestUpdatePost({ postId, body, mediaIds: mediaIds ?? [] }),
      });
      showAnswer(parentPostId, {
        id: entryId,
        body,
        depth: comment ? 3 : 2,
        postMedias: storedPhotos(photos, mediaIds ?? []),
      });
      change(EMPTY);
      setCommentId(undefined);
      dismissKeyboard();
      onSent(entryId);
    });
  });

  /** Photos are picked outside of the field, and maybe for minutes. */
  const hasGoneForPhotos = useRef(false);
  /** After a while whoever hasn't begun to write answers the post again. */
  const forgetComment = useEvent(() => {
    const hasBegun = !isEmpty({ text, photos }) || hasGoneForPhotos.current || field.current?.isFocused();
    if (!hasBegun) setCommentId(undefined);
  });
  useEffect(() => forgetComment(), [forgetComment, updatedAt]);

  return {
    text,
    setText: (written: string) => change({ text: written }),
    photos,
    /** What the photos belong to. */
    beside: { commentId: draftId || undefined, text, drafts },
    setPhotos: (chosen: ChosenPhoto[]) => change({ photos: chosen }),
    goForPhotos: () => {
      hasGoneForPhotos.current = true;
    },
    isSending,
    submit,
    placeholder: placeholderOf(post, find(commentId)),
    /** Without a comment the post itself is answered. */
    writeTo: useEvent((comment?: Post.ChildPost) => {
      hasGoneForPhotos.current = false;
      setCommentId(comment?.id);
      field.current?.focus();
    }),
  };
};
