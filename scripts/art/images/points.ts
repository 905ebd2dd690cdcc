import { chest, coin, star, type Pictures } from "../kit";
import { sketch } from "./sketch";

export const points: Pictures = {
  GOLDEN_CHANCE: sketch(120, 120, coin()),
  GOLDEN_CHANCE_BACK: sketch(120, 120, coin()),
  GOLDEN_CHANCE_FRONT: sketch(120, 120, coin()),
  GOLDEN_CHANCE_STACKED_COIN: sketch(120, 120, coin()),
  POINT: sketch(120, 120, coin()),
  ROULETTE_PIN: sketch(120, 120, star()),
  ROULETTE_WHEEL: sketch(120, 120, star()),
  STACKED_COIN: sketch(120, 120, coin()),
  TREASURE_CHEST: sketch(120, 120, chest()),
};
