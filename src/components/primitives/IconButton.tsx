import type { IconName } from "@/assets";
import type { ColorName } from "@/constants";

import { Icon } from "./Icon";
import { Pressable, type PressableProps } from "./Pressable";

const REACH = 44;

type Props = Omit<PressableProps, "children" | "accessibilityLabel"> & {
  name: IconName;
  /** What a press does, for those who can't see the icon. */
  label: string;
  size?: number;
  color?: ColorName;
};

/** An icon to press: for a thumb at least 44 points wide, for its neighbours as wide as it looks. */
export const IconButton = ({ name, label, size = 24, color, style, ...props }: Props) => {
  const margin = Math.max(0, (REACH - size) / 2);
  return (
    <Pressable hitSlop={0} accessibilityLabel={label} style={[{ padding: margin, margin: -margin }, style]} {...props}>
      <Icon name={name} size={size} color={color} />
    </Pressable>
  );
};
