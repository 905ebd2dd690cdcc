/*
 * Shows one place in a bottom sheet, with its kind, name, region and picture, and a button to take
 * it. The sheet keeps no place of its own: the parent calls present(spot) on the ref, and that
 * spot is handed to the render function. Pressing the button passes the same spot on to onSubmit
 * and closes the sheet.
 */
import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";

import { Avatar, BottomSheetModal, Button, type SheetModalHandle, Typography, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import type { Post } from "@/models";

type Props = {
  /**
   * Typed with the spot, since present must carry the place that the render function below
   * receives.
   */
  ref: RefObject<SheetModalHandle<Post.RefSpotGroup> | null>;
  onSubmit: (spot: Post.RefSpotGroup) => void;
};

/** The place that was pressed, to be taken. */
export const SpotInfoSheet = ({ ref, onSubmit }: Props) => {
  const bottomSpace = useBottomSpace();
  return (
    <BottomSheetModal<Post.RefSpotGroup>
      ref={ref}
      backdrop="dim"
      contentsContainerStyle={{ padding: 20, paddingBottom: bottomSpace }}
    >
      {(spot) => (
        <>
          <View style={styles.facts}>
            <View style={styles.texts}>
              <View style={styles.badge}>
                <Typography variant="H11_M" color="WHITE">
                  {spot.spotGroupType === "stationOnly" ? "스테이션" : "동네스팟"}
                </Typography>
              </View>
              <Typography variant="H5_B" color="GRAY11" numberOfLines={1} mt={8}>
                {spot.name}
              </Typography>
              <Typography variant="BODY7" color="GRAY7" mt={4}>
                {spot.fullRegionName}
              </Typography>
            </View>
            <Avatar url={spot.bufferFullUrl} size={64} />
          </View>
          <Button
            label="선택"
            onPress={() => {
              // The ref is read after onSubmit, which may leave the screen, hence the optional
              // call to close.
              onSubmit(spot);
              ref.current?.close();
            }}
          />
        </>
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  facts: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 24 },
  texts: { flex: 1 },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    width: 63,
    height: 22,
    borderRadius: 11,
    backgroundColor: colors.MAIN5,
  },
});
