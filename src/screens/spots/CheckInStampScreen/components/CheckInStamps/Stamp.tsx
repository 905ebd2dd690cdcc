import dayjs from "dayjs";
import { StyleSheet, View } from "react-native";

import { Icon, ListRow, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { Reward } from "@/models";

import { Landing } from "./Landing";
import { sendStampClick } from "./sendStampClick";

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
  const press = () => {
    onPress(reward);
    sendStampClick(reward);
  };
  return (
    <View style={disc}>
      <ListRow
        item={reward}
        render={({ item }) => (
          <Landing isNew={dayjs().diff(item.createdAt, "minute") < 1}>
            <Pressable opacity={0.5} hitSlop={0} onPress={press} style={[disc, styles.filled]}>
              <Icon name="STAMP_CHECK_IN_MISSION" size={size} style={styles.picture} />
              <Typography variant="H12_M" color="GRAY10" textAlign="center" fontSize={10} lineHeight={14}>
                {item.createdAt.format("MM/DD HH:mm")}
              </Typography>
              <Typography variant="H11_B" color="GRAY11" textAlign="center" lineHeight={15}>
                {item.stampTitle}
              </Typography>
            </Pressable>
          </Landing>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  disc: { alignItems: "center", justifyContent: "center", backgroundColor: colors.GRAY4 },
  filled: { backgroundColor: colors.MAIN1 },
  picture: { position: "absolute" },
});
