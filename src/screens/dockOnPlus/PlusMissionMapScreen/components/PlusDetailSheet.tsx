/*
 * Shows a kickboard and its chosen station in a bottom sheet with two heights. The parent moves
 * the sheet through the ref, while a query fetches the contents for the current ids and progress,
 * and settling at a snap point fetches them again. The parent's footer appears only once there are
 * data to act on.
 */
import { type ReactNode, type Ref } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import {
  BottomSheet,
  BottomSheetScrollView,
  EdgeFade,
  LoadFailure,
  type SheetHandle,
  useSafeAreaInsets,
} from "@/components";
import { colors, FLOATING_BUTTON_HEIGHT } from "@/constants";
import { PlusDeviceContents } from "@/missions/dockOnPlus/PlusDeviceContents";
import type { CustomerDetail, TargetStation } from "@/models";
import { getCurrentPosition } from "@/platform/location";
import { useServerQuery } from "@/query";

import { fetchPlusDetail } from "../plusDetail";

type Props = {
  ref?: Ref<SheetHandle>;
  station?: TargetStation;
  /** How the user's mission stands; what the sheet tells depends on it. */
  progress: CustomerDetail.ProgressStatus;
  footer: ReactNode;
};

/** The kickboard and the chosen station in full. */
export const PlusDetailSheet = ({ ref, station, progress, footer }: Props) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { data, isError, error, refetch } = useServerQuery({
    key: ["requestFetchPlusPmDeviceNew", station?.targetPm.id, station?.spotGroup.id, progress],
    queryFn: async () => {
      // A failed position must not fail the sheet: it becomes undefined, and the kickboard's own
      // location is sent instead.
      const position = await getCurrentPosition().catch(() => undefined);
      return fetchPlusDetail(station as TargetStation, position);
    },
    enabled: station !== undefined,
    retry: false,
  });
  // A window 800 high with a top inset of 40 gives snap points 460 and 700. At 500 and 20 they are
  // 419 and 420: the minus one keeps the first below the second.
  const highest = height - top - 60;
  return (
    <BottomSheet
      ref={ref}
      snapPoints={[Math.min(460, highest - 1), highest]}
      onChange={(index) => {
        // Others fill the station's slots while the user is on the way.
        if (index >= 0) void refetch();
      }}
      footer={
        data && (
          <View style={styles.footer}>
            <EdgeFade />
            {footer}
          </View>
        )
      }
    >
      <BottomSheetScrollView contentContainerStyle={styles.contents}>
        {isError ? <LoadFailure failure={error} onRetry={refetch} /> : <PlusDeviceContents detail={data} />}
      </BottomSheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  contents: { paddingTop: 8, paddingBottom: FLOATING_BUTTON_HEIGHT },
  footer: { backgroundColor: colors.WHITE },
});
