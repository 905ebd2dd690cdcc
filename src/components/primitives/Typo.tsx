import type { TextProps } from "react-native";

import type { TypoPresetName } from "@/constants/typography";

import { Typography } from "./Typography";

/** A `Typography` whose colour and room stand in its `style`; without a `type` it has no style of its own. */
export const Typo = ({ type, ...props }: TextProps & { type?: TypoPresetName }) => (
  <Typography variant={type} inherit={!type} {...props} />
);
