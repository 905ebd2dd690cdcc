/**
 * The typed objects that screens work with, each made of a row of the service:
 *
 *     build(SharedSpot, row)           one object; undefined when there is no row
 *     build(StoreSpot.Coupon, rows)    a list of objects
 *     MapElements.buildSpots(rows)     the map's places, each of its own kind
 *
 * - A class' `fields` is its table: each field's name and what of the row fills it. Nothing else of
 *   a row is kept.
 * - Every position is read through `location`.
 * - A model is never changed in place: the query cache or a store holds it, and a view only redraws
 *   for a new object. `changed` and the methods that begin with "toggle" return a changed copy of the
 *   same class; store that where the model came from:
 *
 *     queryClient.setQueryData<SharedSpot>(key, (spot) => spot?.toggleBookmarked());
 *     setDevice(changed(device, { canDockOn: true }));
 *
 *   A toggle that the service refuses is undone by a second toggle of what is stored by then.
 */
export * from "./activities";
export * from "./ads";
export * from "./coupons";
export * from "./dockOnPlus";
export * from "./fruits";
export * as MapElements from "./mapElements";
export { build, changed, daysUntil, type FieldsOf, toDate } from "./model";
export { getPmCompanyKoName, getPmCompanyLogo } from "./operators";
export * from "./places";
export * from "./posts";
export * from "./records";
export * from "./rewards";
export * from "./stationSlots";
