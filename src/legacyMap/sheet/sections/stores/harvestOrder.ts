import type { PlantingStoreRow, SpotActivityRow } from "@/api";
import { isHarvestedToday } from "@/missions/harvest/planting";

type Plantings = {
  /** Whose grapes still grow. */
  proceeding: SpotActivityRow[];
  /** Whose grapes were harvested. */
  completed: SpotActivityRow[];
};

const storeIdsOf = (plantings: SpotActivityRow[]) => new Set(plantings.map(({ store }) => store?.id));

/**
 * The stores whose grapes can be harvested at this spot: not those where some grow for another one. First those that
 * can be planted, then those where grapes grow, last those that were harvested today.
 */
export const inHarvestOrder = (
  stores: PlantingStoreRow[],
  { proceeding, completed }: Plantings,
  spotGroupId: number,
): PlantingStoreRow[] => {
  const takenElsewhere = storeIdsOf(
    proceeding.filter(({ requestSpotGroup }) => requestSpotGroup && requestSpotGroup.id !== spotGroupId),
  );
  const growing = storeIdsOf(proceeding);
  const harvested = storeIdsOf(completed.filter(isHarvestedToday));
  const rank = ({ id }: PlantingStoreRow) => (harvested.has(id) ? 2 : growing.has(id) ? 1 : 0);
  return stores
    .filter(({ id }) => !takenElsewhere.has(id))
    .sort((one, other) => rank(one) - rank(other) || one.id - other.id);
};
