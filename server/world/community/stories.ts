import type { MediaRow } from "@/api/media";
import type { NeighborhoodBody } from "@/api/neighborhood";

import { notFound } from "../refusals";

/** A story of the neighbourhood, or a review of one of its places. */
export type Story = Omit<NeighborhoodBody, "neighborhoodCommunityMediaIds"> & {
  id: number;
  customerId: number;
  medias: MediaRow[];
  createdAt: string;
  likedBy: Set<number>;
};

export class Stories {
  all: Story[] = [];

  find(id: number): Story {
    const story = this.all.find((candidate) => candidate.id === id);
    if (!story) throw notFound("존재하지 않는 글입니다");
    return story;
  }
}
