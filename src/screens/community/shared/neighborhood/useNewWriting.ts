import dayjs, { type Dayjs } from "dayjs";
import { useState } from "react";

import {
  type AddressRow,
  type NeighborhoodRow,
  type NeighborhoodType,
  requestCreateNeighborhoodCommunity,
  requestFetchNeighborhoodCommunities,
} from "@/api";
import { isNewSince, useCreateOnce, useSelectPhoto, useSending } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";
import type { Location } from "@/utils";

type Options = { type: NeighborhoodType; address: AddressRow; coordinate?: Location };

/** The user's own text at a place that came to be since. */
const findWriting = async (type: NeighborhoodType, place: Location, description: string, since: Dayjs) => {
  const { rows } = await requestFetchNeighborhoodCommunities({ type, ...place, zoomLevel: 18 });
  const myId = useUserStore.getState().user?.id;
  return rows.find(
    (row) => row.customer?.id === myId && row.description === description && isNewSince(since, row.createdAt),
  );
};

/** A story or review that is being written, from its topic to its place on the neighbourhood's map. */
export const useNewWriting = ({ type, address, coordinate }: Options) => {
  const navigation = useScreenNavigation();
  const [topic, setTopic] = useState<string>();
  const [description, setDescription] = useState("");
  const photos = useSelectPhoto({ images: [] });
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<Dayjs, NeighborhoodRow>();

  const submit = (names: { title?: string; detail?: string } = {}) =>
    send(async () => {
      if (!topic || !coordinate) return;
      const neighborhoodCommunityMediaIds = await photos.uploadImages("neighborhood-story");
      if (!neighborhoodCommunityMediaIds) return;
      const { latitude: lat, longitude: lng } = coordinate;
      const neighborhoodCommunity = await createOnce({
        before: dayjs(),
        create: async () => {
          const { row } = await requestCreateNeighborhoodCommunity({
            type,
            ...names,
            description,
            lat,
            lng,
            regionDepth1: address.regionDepth1 ?? "",
            regionDepth2: address.regionDepth2 ?? "",
            regionDepth3: address.regionDepth3 ?? "",
            street: address.street ?? "",
            zibun: address.zibun ?? "",
            topic,
            neighborhoodCommunityMediaIds,
          });
          return row;
        },
        find: (since) => findWriting(type, coordinate, description, since),
      });
      navigation.navigate("MainTab", { screen: "Community", params: { neighborhoodCommunity } });
    });

  return { topic, setTopic, description, setDescription, photos, isSending, submit };
};
