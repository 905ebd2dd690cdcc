/*
 * Builds the collected models from a row with nothing but an `id` and reads their getters, so that
 * a field the service leaves out neither throws nor ends up inside a text.
 */
import * as models from ".";

const { MapElements, Post, SharedSpot, StationSpot, StoreSpot, TargetStation } = models;

/** Every model with the rows that the service may shorten to this. */
const classes = {
  ...models,
  ...Object.fromEntries(Object.entries(MapElements).map(([name, value]) => [`MapElements.${name}`, value])),
  ChildPost: Post.ChildPost,
  PostPoint: Post.PostPoint,
  RefSpotGroup: Post.RefSpotGroup,
  PostSpotGroup: Post.SpotGroup,
  SharedSpotComment: SharedSpot.Comment,
  StationSlot: StationSpot.Slot,
  StoreCoupon: StoreSpot.Coupon,
  StoreComment: StoreSpot.Comment,
  TargetPm: TargetStation.TargetPm,
  TargetPmDevice: TargetStation.PmDevice,
};

type AnyModel = { new (): object; fields(row: object): object };
/**
 * `in` also finds a `fields` inherited from a parent class, so a subclass without a table of its
 * own is tested too.
 */
const isModel = (value: unknown): value is AnyModel => typeof value === "function" && "fields" in value;

const gettersOf = (model: object): string[] => {
  const names: string[] = [];
  // Climbs the prototype chain to include inherited getters. Plain fields lie on the object itself
  // and aren't collected.
  for (let level = Object.getPrototypeOf(model); level !== Object.prototype; level = Object.getPrototypeOf(level)) {
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(level))) if (get) names.push(name);
  }
  return names;
};

test.each(Object.entries(classes).filter(([, value]) => isModel(value)))(
  "%s can be read when the service has sent its id alone",
  (_, Class) => {
    const model = models.build(Class as AnyModel, { id: 1 }) as Record<string, unknown>;
    const texts = gettersOf(model).map((name) => `${name}: ${JSON.stringify(model[name])}`);
    // A getter may be undefined as a whole: that prints as `name: undefined` and passes. A quoted
    // text with "undefined" or "NaN" in it fails.
    expect(texts.filter((text) => /undefined\w|"[^"]*(undefined|null|NaN|Invalid)/.test(text))).toEqual([]);
  },
);
