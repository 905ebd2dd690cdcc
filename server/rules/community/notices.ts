import type { World } from "../../world";
import { COMMENT, POST, type Post } from "../../world/community/posts";
import type { Customer } from "../../world/customers";
import { notify } from "../customers";

const TITLE = "커뮤니티";

/** The post, at the comment or reply that is meant. */
const linkTo = ({ community }: World, entry: Post) => ({
  linkTo: "Post" as const,
  topPostId: String(community.posts.rootOf(entry).id),
  ...(entry.depth !== POST && { postId: String(entry.id) }),
});

/** Who hears what somebody does with an entry: its writer, unless they did it or have reported that person's writings. */
const listener = ({ community, customers }: World, entry: Post | undefined, doer: Customer): Customer | undefined => {
  const writer = entry && customers.byId(entry.customerId);
  return writer === doer || (writer && community.posts.hasReported(writer.id, doer.id)) ? undefined : writer;
};

export const tellAboutAnswer = (world: World, writer: Customer, answer: Post) => {
  const reader = listener(world, world.community.posts.get(answer.parentId), writer);
  if (!reader) return;
  notify(reader, {
    title: TITLE,
    body: `${writer.nick}님이 ${answer.depth === COMMENT ? "댓글을" : "답글을"} 남겼어요.`,
    payload: { type: "community", ...linkTo(world, answer) },
  });
};

/** However many react to an entry, the inbox holds one line about them: the latest by name, the others by number. */
export const tellAboutReaction = (world: World, reactor: Customer, entry: Post) => {
  const reader = listener(world, entry, reactor);
  if (!reader) return;
  const others = [...entry.emotions.keys()].filter((id) => id !== reader.id && id !== reactor.id).length;
  const who = others ? `${reactor.nick}님 외 ${others}명이` : `${reactor.nick}님이`;
  const body = `${who} 내 ${["글", "댓글", "답글"][entry.depth - 1]}에 공감했어요.`;
  const payload = { type: "like" as const, ...linkTo(world, entry) };
  const told = reader.pushAlarms.find((alarm) => JSON.stringify(alarm.payload) === JSON.stringify(payload));
  // Whoever only changes their mind is no news.
  if (told?.pushAlarmBody === body) return;
  const isTold = notify(reader, { title: TITLE, body, payload }) !== undefined;
  if (isTold) reader.pushAlarms = reader.pushAlarms.filter((alarm) => alarm !== told);
};

export const tellAboutChoice = (world: World, receiver: Customer, comment: Post, point: number) =>
  notify(receiver, {
    title: TITLE,
    body: `내 댓글이 선택되어 ${point}P를 받았어요.`,
    payload: { type: "communityCheck", ...linkTo(world, comment) },
  });
