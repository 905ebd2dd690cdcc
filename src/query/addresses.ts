import { requestFetchCoordinateRegion } from "@/api/addresses";
import type { Location } from "@/utils";

/** The address that lies at a position. */
export const addressAtQuery = ({ latitude, longitude }: Location) => ({
  key: ["/coordinate-detail-region", { lat: latitude, lng: longitude }],
  queryFn: () => requestFetchCoordinateRegion(String(latitude), String(longitude)),
});
