import { type RefObject, useRef } from "react";
import { StyleSheet, type View as NativeView, View } from "react-native";
import type { SharedValue } from "react-native-reanimated";

import { customHomeEventCategories, sendClick } from "@/analytics";
import {
  HeaderBlur,
  Icon,
  NotificationBell,
  Pressable,
  type SheetModalHandle,
  Typography,
  useSafeAreaInsets,
} from "@/components";
import { radii } from "@/constants";
import { useAuthCheckNavigation } from "@/hooks";
import { useUserRegionStore, useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { RegionSelector } from "./RegionSelector";
import { useRegionHere } from "./useRegionHere";

const BAR_HEIGHT = 52;

export const useHeaderHeight = () => useSafeAreaInsets().top + BAR_HEIGHT;

type Props = {
  /** Of the ground behind the controls, from 0 to 1. */
  opacity: SharedValue<number>;
  /** What lies behind the header. */
  feed: RefObject<NativeView | null>;
};

/** Lies over the feed: the neighbourhood that it is about, the user's points and the inbox. */
export const BlurHeader = ({ opacity, feed }: Props) => {
  const navigation = useAuthCheckNavigation();
  const height = useHeaderHeight();
  const region = useUserRegionStore((state) => state.region);
  const user = useUserStore((state) => state.user);
  const selector = useRef<SheetModalHandle>(null);
  const { isPermitted, showPermissionDeniedAlert } = useRegionHere();

  const chooseRegion = () => {
    sendClick(customHomeEventCategories.HOME_TOWNSETTING_BTN);
    // Before the phone has told, nothing has been refused.
    if (isPermitted === false) showPermissionDeniedAlert();
    else selector.current?.present();
  };

  return (
    <>
      <View style={[styles.header, { height }]}>
        <HeaderBlur opacity={opacity} behind={feed} />
        <View style={styles.bar}>
          <Pressable onPress={chooseRegion} accessibilityHint="동네 바꾸기" style={styles.region}>
            <Typography variant="H5_B" color="GRAY11" numberOfLines={1} style={styles.name}>
              {region?.regionDepth3 ?? "-"}
            </Typography>
            <Icon name="CHEVRON_RIGHT" size={20} style={styles.down} />
          </Pressable>
          {user && (
            <Pressable
              onPress={() => {
                sendClick(customHomeEventCategories.HOME_POINT_BTN);
                navigation.navigate("MainTab", { screen: "Reward" });
              }}
              accessibilityLabel={`보유 포인트 ${formatCurrency(user.totalPoint ?? 0)}`}
              style={styles.points}
            >
              <Icon name="POINT_COIN" size={20} />
              <Typography variant="H8_M" color="GRAY11">
                {formatCurrency(user.totalPoint ?? 0)}
              </Typography>
            </Pressable>
          )}
          <NotificationBell
            onPress={() => {
              sendClick(customHomeEventCategories.HOME_NOTIFICATION_BTN);
              navigation.navigate("NotificationList");
            }}
          />
        </View>
      </View>
      <RegionSelector ref={selector} />
    </>
  );
};

const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, justifyContent: "flex-end" },
  bar: { flexDirection: "row", alignItems: "center", gap: 14, height: BAR_HEIGHT, paddingHorizontal: 20 },
  region: { flex: 1, flexDirection: "row", alignItems: "center", gap: 2, minHeight: 44 },
  name: { flexShrink: 1 },
  down: { transform: [{ rotate: "90deg" }] },
  points: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: 34,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: radii.full,
    backgroundColor: "rgba(255, 255, 255, .8)",
  },
});
