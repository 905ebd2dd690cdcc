export type Position = {
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number | null;
  altitude: number | null;
  heading: number | null;
  speed: number | null;
};

export type Location = {
  /** Where the phone is now, or was seconds ago; asks for nothing and fails without the permission. */
  getCurrentPosition: () => Promise<Position>;
  /** The most exact positions the device has, one for each metre of movement. Gives the function that ends the watch. */
  watchPosition: (listener: (position: Position) => void) => () => void;
  /** Whether some app feigns the device's position; fails when that can't be found out. */
  isLocationSimulated: () => Promise<boolean>;
};
