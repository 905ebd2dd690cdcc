export { buildValues as config } from "./buildValues";
