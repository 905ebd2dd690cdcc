/*
 * Draws one place on the stamp board: an empty disc with its number, or the earned stamp, which
 * can be pressed. Both have the same outer disc, so a place keeps its size when its stamp arrives.
 */
import { StyleSheet, View } from "react-native";

import { ListRow, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { Reward } from "@/models";
import { now } from "@/utils";

import { Landing } from "./Landing";
import { sendStampClick } from "./sendStampClick";
import { StampFace } from "./StampFace";

type Props = {
  /** None yet: the place waits with its number. */
  reward?: Reward;
  number: number;
  size: number;
  onPress: (reward: Reward) => void;
};

export const Stamp = ({ reward, number, size, onPress }: Props) => {
  const disc = [styles.disc, { width: size, height: size, borderRadius: size / 2 }];
  if (!reward) {
    return (
      <View style={disc}>
        <Typography variant="DISPLAY2" color="GRAY3">
          {number}
        </Typography>
      </View>
    );
  }
  // Hands the reward to the board first and reports the click afterwards.
  const press = () => {
    onPress(reward);
    sendStampClick(reward);
  };
  // A stamp less than a minute old counts as new: at 59 seconds it falls, at 60 it lies there
  // already. Landing keeps the answer from its first render, so passing the minute doesn't cut the
  // fall short.
  return (
    <View style={disc}>
      <ListRow
        item={reward}
        render={({ item }) => (
          <Landing isNew={now().diff(item.createdAt, "minute") < 1}>
            <Pressable opacity={0.5} hitSlop={0} onPress={press}>
              <StampFace reward={item} size={size} />
            </Pressable>
          </Landing>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: colors.GRAY4 },
});
