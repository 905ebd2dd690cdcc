import { type AddressRow, requestCreateSharedSpot, requestFetchOwnedSharedSpots } from "@/api";
import { useCreateOnce, useDialog } from "@/hooks";
import type { Media } from "@/models";
import { spendSpotTicket } from "@/query";
import { getCoordDistanceMeter, type Location } from "@/utils";

/** More than anybody owns. */
const ALL_OWNED = 100;

type NewSpot = { address: AddressRow; location?: Location; media?: Media };
type CreatedSpot = { id: number; location: Location };

/** Asks for the neighbourhood spot of the form: one, which can't be changed any more. */
export const useCreateSharedSpot = () => {
  const { alert } = useDialog();
  const createOnce = useCreateOnce<CreatedSpot>();
  return async ({ address, location, media }: NewSpot): Promise<CreatedSpot> => {
    const spot = await createOnce({
      contents: [address, location, media?.id],
      create: async (deed) => {
        const { id, lat, lng } = await requestCreateSharedSpot(
          { address, location, spotGroupMediaId: media?.id },
          deed,
        );
        return { id, location: { latitude: lat, longitude: lng } };
      },
      // Shared spots don't say since when they are there, but nobody has two at one place.
      find: async () =>
        (await requestFetchOwnedSharedSpots({ pageSize: ALL_OWNED })).find(
          (own) => location && getCoordDistanceMeter(own.location, location) < 1,
        ),
      correct: async (standing) => {
        await alert("앞서 고른 내용으로\n스팟이 이미 만들어졌어요");
        return standing;
      },
    });
    spendSpotTicket();
    return spot;
  };
};
