import { icons } from "@/assets";

const heads: Record<string, { small: typeof icons.AVATAR; large: typeof icons.AVATAR } | undefined> = {
  apple: { small: icons.APPLE_HEAD_CIRCLE_20X20, large: icons.APPLE_HEAD_CIRCLE_60X60 },
  banana: { small: icons.BANANA_HEAD_CIRCLE_20X20, large: icons.BANANA_HEAD_CIRCLE_60X60 },
};
const strawberry = { small: icons.STRAWBERRY_HEAD_CIRCLE_20X20, large: icons.STRAWBERRY_HEAD_CIRCLE_60X60 };

/** The round picture of a fruit of the go-around-town mission; the small one for the size 20. */
export const getFruitHeadIcon = (fruit?: string, size = 20) => {
  const { small, large } = heads[fruit ?? ""] ?? strawberry;
  return size === 20 ? small : large;
};
