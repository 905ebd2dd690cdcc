import { StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Icon, PlacePicture, Typography } from "@/components";
import { colors } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useSnackBarStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { deletePersonalSpot } from "../../shared/personalSpots";
import { SwipeableRow, type SwipeableRowHandle } from "./SwipeableRow";

type Props = { spot: PersonalSpot; onOpen: (row: SwipeableRowHandle) => void };

/** One of the user's own places; drawn aside, it can be changed and deleted. */
export const PersonalSpotRow = ({ spot, onOpen }: Props) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const remove = useSingleFlight(async () => {
    try {
      await deletePersonalSpot(spot.id);
      useSnackBarStore.getState().show({ label: "삭제되었어요", position: "top" });
    } catch (failure) {
      tellFailure(failure);
    }
  });
  return (
    <SwipeableRow
      onOpen={onOpen}
      onPress={() => navigation.navigate("PersonalSpot", { id: spot.id })}
      actions={[
        { label: "수정", color: "GRAY6", onPress: () => navigation.navigate("PersonalSpotModify", { spot }) },
        { label: "삭제", color: "RED5", onPress: remove },
      ]}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography variant="H6_M" color="GRAY11" numberOfLines={1}>
            {spot.name}
          </Typography>
          <Typography variant="BODY7" color="GRAY7" numberOfLines={1} mt={2}>
            {spot.streetAddress || spot.lotNumberAddress}
          </Typography>
          <View style={styles.count}>
            <Icon name="CHECK_IN_FLAG" size={14} />
            <Typography variant="BODY8" color="GRAY8">
              {`체크인 ${formatCurrency(spot.checkInCount)}회`}
            </Typography>
          </View>
        </View>
        <View style={styles.ring}>
          <PlacePicture
            url={spot.media?.bufferFullUrl}
            placeholder={images.EMPTY_FARM}
            rewardStatus={spot.rewardStatus}
            size={64}
            coinSize={32}
          />
        </View>
      </View>
    </SwipeableRow>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 20,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1 },
  count: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 8 },
  ring: { borderWidth: 1, borderColor: colors.GRAY3, borderRadius: 33 },
});
