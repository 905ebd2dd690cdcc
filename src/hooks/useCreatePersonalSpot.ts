import {
  type AddressRow,
  positionOfNewSpot,
  requestCreatePersonalSpot,
  requestFetchPersonalSpots,
  requestModifyPersonalSpot,
} from "@/api";
import type { Media, PersonalSpot } from "@/models";
import { addRow, changedPersonalSpot, queryKeys } from "@/query";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { useCreateOnce } from "./useCreateOnce";

type NewSpot = { name: string; address: AddressRow; location?: Location; media?: Media };

/** Makes the own spot of a form: one, however often it is sent, and as it was sent last. */
export const useCreatePersonalSpot = () => {
  const createOnce = useCreateOnce<PersonalSpot>();
  return async ({ name, address, location: chosen, media }: NewSpot): Promise<PersonalSpot> => {
    const { lat, lng } = await positionOfNewSpot(chosen, address);
    const location = { latitude: lat, longitude: lng };
    const spot = await createOnce({
      contents: [name, address, location, media?.id],
      create: (deed) => requestCreatePersonalSpot({ name, address, location, personalSpotMediaId: media?.id }, deed),
      find: async (isNew) =>
        (await requestFetchPersonalSpots()).find(
          (own) => isNew(own) && own.name === name.trim() && getCoordDistanceMeter(own.location, location) < 1,
        ),
      correct: async (standing) => {
        await requestModifyPersonalSpot({ id: standing.id, name, mediaId: media?.id ?? null, address, lat, lng });
        return changedPersonalSpot(standing, { name: name.trim(), media, place: { location, address } });
      },
    });
    addRow(queryKeys.personalSpots, spot);
    return spot;
  };
};
