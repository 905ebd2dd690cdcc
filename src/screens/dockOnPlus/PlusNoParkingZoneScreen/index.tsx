import { ZonesAroundMe } from "../shared/ZonesAroundMe";

/** The zones in which kickboards must not stand, on the whole screen. */
export default function PlusNoParkingZoneScreen() {
  return <ZonesAroundMe />;
}
