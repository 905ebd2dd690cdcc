import { Customers } from "./customers";

/**
 * Everything the service remembers, in memory. Each field is one area with a module of its own;
 * a change that reaches several areas is a function that takes the whole world.
 */
export type World = {
  customers: Customers;
};

/** A fresh world, as it stands at every start. `seed` chooses who lives in it. */
export const createWorld = (): World => ({ customers: new Customers() });
