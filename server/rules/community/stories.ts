import type { NeighborhoodBody, NeighborhoodRow, NeighborhoodType } from "@/api/neighborhood";
import type { Sent } from "@/api/sent";

import { now } from "../../clock";
import type { World } from "../../world";
import type { Story } from "../../world/community/stories";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { mediaEntries } from "../../world/media";
import { Refusal } from "../../world/refusals";
import { customerRecord } from "../customers";

export const storyTopics: Record<NeighborhoodType, string[]> = {
  Story: ["Everyday", "HobbyLife", "LookingFor", "NeighborhoodInquiry", "BuyTogether", "ETC"],
  Review: [
    "Cafe",
    "Restaurant",
    "ConvenienceStore",
    "Bakery",
    "Supermarket",
    "Bank",
    "HairSalon",
    "CultureOrArt",
    "ETC",
  ],
};

export const checkTopic = (type: NeighborhoodType, topic: string) => {
  if (!storyTopics[type]?.includes(topic)) throw new Refusal(400, "주제를 다시 선택해 주세요.");
};

export const writeStory = (world: World, customer: Customer, body: Partial<NeighborhoodBody>): Story => {
  const { type, topic, description, lat, lng, neighborhoodCommunityMediaIds } = body;
  if (!type || !topic || !description || lat === undefined || lng === undefined) {
    throw new Refusal(400, "내용을 모두 입력해 주세요.");
  }
  checkTopic(type, topic);
  const story: Story = {
    type,
    topic,
    description,
    lat,
    lng,
    title: body.title,
    detail: body.detail,
    regionDepth1: body.regionDepth1 ?? "",
    regionDepth2: body.regionDepth2 ?? "",
    regionDepth3: body.regionDepth3 ?? "",
    street: body.street ?? "",
    zibun: body.zibun ?? "",
    id: newId(),
    customerId: customer.id,
    medias: world.media.rows(neighborhoodCommunityMediaIds),
    createdAt: now().toISOString(),
    likedBy: new Set(),
  };
  world.community.stories.all.push(story);
  return story;
};

export const ownStory = ({ community }: World, customer: Customer, id: number): Story => {
  const story = community.stories.find(id);
  if (story.customerId !== customer.id) throw new Refusal(403, "내가 쓴 글만 바꿀 수 있어요.");
  return story;
};

export const storyRow = (world: World, story: Story, viewer: Customer | undefined): Sent<NeighborhoodRow> => {
  const { customerId, medias, likedBy, ...fields } = story;
  return {
    ...fields,
    customer: customerRecord(world, customerId),
    isLiked: viewer !== undefined && likedBy.has(viewer.id),
    totalCommentsCnt: world.community.comments.about({ kind: "story", id: story.id }).length,
    neighborhoodCommunityMedias: mediaEntries(medias),
  };
};
