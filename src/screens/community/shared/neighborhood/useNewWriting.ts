/*
 * Holds the draft of a story or review and sends it. The fields start from what useBegunForm
 * returns, or empty. On submit the photos are uploaded first, since the text is saved with their
 * ids; createOnce then gets three ways to deal with the server: create a row, find one that is
 * already there, or correct one. The resulting row travels to the community tab as a parameter.
 */
import { useState } from "react";

import {
  type AddressRow,
  type NeighborhoodRow,
  type NeighborhoodType,
  requestCreateNeighborhoodCommunity,
  requestFetchNeighborhoodCommunities,
  requestUpdateNeighborhoodCommunity,
} from "@/api";
import { useBegunForm, useCreateOnce, useLeaveQuestion, useSelectPhoto, useSending } from "@/hooks";
import { useScreenNavigation, useWhenInFront } from "@/navigation";
import { useUserStore } from "@/stores";
import type { Location } from "@/utils";

type Options = { type: NeighborhoodType; address: AddressRow; coordinate?: Location };

/** The user's own texts at a place. */
const fetchOwnWritings = async (type: NeighborhoodType, place: Location) => {
  const { rows } = await requestFetchNeighborhoodCommunities({ type, ...place, zoomLevel: 18 });
  // Read from the store when the answer is in, as this runs outside of rendering, where a hook
  // can't be called.
  const myId = useUserStore.getState().user?.id;
  return rows.filter(({ customer }) => customer?.id === myId);
};

/** A story or review that is being written, from its topic to its place on the neighbourhood's map. */
export const useNewWriting = ({ type, address, coordinate }: Options) => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const begun = useBegunForm<{ topic?: string; description: string }>();
  const [topic, setTopic] = useState(begun?.values.topic);
  const [description, setDescription] = useState(begun?.values.description ?? "");
  // The topic and the description passed along here are the same two fields that begun is read for
  // above; a new field of the form belongs in both.
  const photos = useSelectPhoto({ images: [], beside: { topic, description } });
  // A chosen topic alone doesn't count as a change; a single character or photo does.
  useLeaveQuestion({ isChanged: description !== "" || photos.selectedImages.length > 0 });
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<NeighborhoodRow>();

  const submit = (names: { title?: string; detail?: string } = {}) =>
    send(async () => {
      // Ends without a word before anything is uploaded. The coordinate may still be on its way
      // from a lookup.
      if (!topic || !coordinate) return;
      const neighborhoodCommunityMediaIds = await photos.uploadImages("neighborhood-story");
      // Stops when the upload gives no list. An empty list is truthy, so a text without photos
      // goes on.
      if (!neighborhoodCommunityMediaIds) return;
      const { latitude: lat, longitude: lng } = coordinate;
      // What a correction sends again. The type, the names and the address go out only when the
      // row is created.
      const changeable = { topic, description, neighborhoodCommunityMediaIds };
      const neighborhoodCommunity = await createOnce({
        contents: changeable,
        create: async (deed) => {
          const { row } = await requestCreateNeighborhoodCommunity(
            {
              type,
              ...names,
              ...changeable,
              lat,
              lng,
              regionDepth1: address.regionDepth1 ?? "",
              regionDepth2: address.regionDepth2 ?? "",
              regionDepth3: address.regionDepth3 ?? "",
              street: address.street ?? "",
              zibun: address.zibun ?? "",
            },
            deed,
          );
          return row;
        },
        // The typed text is trimmed before it is compared, so " hello " finds a row that says
        // "hello". The same text may have been written here before, so isNew has a say, too.
        find: async (isNew) =>
          (await fetchOwnWritings(type, coordinate)).find(
            (own) => own.description === description.trim() && isNew(own),
          ),
        correct: async ({ id }) => (await requestUpdateNeighborhoodCommunity({ id, ...changeable })).row,
      });
      // The row looks the same to the tab whether it was created, found or corrected.
      whenInFront(() => navigation.navigate("MainTab", { screen: "Community", params: { neighborhoodCommunity } }));
    });

  return { topic, setTopic, description, setDescription, photos, isSending, submit };
};
