import { build, MapElements, type PmDeviceRow } from "@/models";

/** The cache keeps the rows that an answer didn't change; so their models, and with these their markers, stay too. */
const onceForEachRow = <Row extends object, Model>(make: (row: Row) => Model) => {
  const made = new WeakMap<Row, Model>();
  return (row: Row): Model => {
    const model = made.get(row) ?? make(row);
    made.set(row, model);
    return model;
  };
};

export type MapSpot = MapElements.PersonalSpot | MapElements.SharedSpot | MapElements.StoreSpot;

/** None for a kind of place that the app doesn't know. */
export const spotOf = onceForEachRow(
  (row: MapElements.SpotRow): MapSpot | undefined => MapElements.buildSpots([row])[0],
);
export const stationOf = onceForEachRow((row: MapElements.StationSpotRow) => build(MapElements.StationSpot, row));
export const deviceOf = onceForEachRow((row: PmDeviceRow) => build(MapElements.Device, row));
export const plusDeviceOf = onceForEachRow((row: MapElements.PlusDeviceRow) => build(MapElements.PlusDevice, row));
