import { useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { useSingleFlight } from "@/hooks/useSingleFlight";
import { formatCurrency } from "@/utils";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";

type Props = {
  isLike: boolean;
  likeCount: number;
  /**
   * Sends the like, or takes it back. A press shows at once; it counts until the owner has new data, or until a
   * promise given here fails. While that promise is pending there is no second press.
   */
  onPress?: (isLike: boolean) => unknown;
  style?: StyleProp<ViewStyle>;
};

/** A heart with its count. */
export const LikeButton = ({ isLike, likeCount, onPress, style }: Props) => {
  const given = { liked: isLike, count: likeCount };
  const [last, setLast] = useState(given);
  const [pressed, setPressed] = useState<typeof given>();
  if (last.liked !== isLike || last.count !== likeCount) {
    setLast(given);
    setPressed(undefined);
  }
  const { liked, count } = pressed ?? given;

  const press = useSingleFlight(async () => {
    const takesBack = liked && count > 0;
    setPressed({ liked: !takesBack, count: count + (takesBack ? -1 : 1) });
    try {
      await onPress?.(!takesBack);
    } catch {
      setPressed(undefined);
    }
  });

  return (
    <Pressable
      hitSlop={0}
      onPress={() => press()}
      accessibilityLabel={`좋아요 ${formatCurrency(count)}`}
      accessibilityState={{ selected: liked }}
      style={[styles.row, style]}
    >
      <Icon name={liked ? "HEART_FULL" : "HEART_DISLIKED"} />
      <Typography variant="BODY7" color="GRAY8">
        {count}
      </Typography>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // The padding widens the target, the margin keeps it out of the layout.
  row: { flexDirection: "row", alignItems: "center", gap: 6, padding: 10, margin: -10 },
});
