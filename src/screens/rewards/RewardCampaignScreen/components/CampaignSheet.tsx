/*
 * Presents one campaign in a full-height sheet, with its description, how to take part, and a
 * button that starts the mission. The parent opens it through the ref with a campaign, which
 * `Details` then receives. `Details` asks whether the user has already taken part and leaves the
 * joining itself to `useJoin`. When the user returns to the app, both that answer and the user's
 * data are read again, so the button and the balance can follow.
 */
import { BottomSheetScrollView } from "@gorhom/bottom-sheet";
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";

import { type CampaignRow, requestFetchRewardCampaignAttended } from "@/api";
import {
  BottomBar,
  BottomSheetModal,
  Button,
  type SheetModalHandle,
  Typography,
  useSafeAreaInsets,
} from "@/components";
import { colors, radii } from "@/constants";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";
import { formatCurrency } from "@/utils";

import { useReturnToApp } from "../../shared/useReturnToApp";
import { getTabLabel } from "../kinds";
import { useJoin } from "../useJoin";

/** One campaign in full, and the way to take part in it. */
export const CampaignSheet = ({ ref }: { ref: Ref<SheetModalHandle<CampaignRow>> }) => {
  const { top } = useSafeAreaInsets();
  // The full snap point is measured below `topInset`, so the sheet reaches up to the safe area and
  // not under the status bar.
  return (
    <BottomSheetModal<CampaignRow>
      ref={ref}
      backdrop="dim"
      snapPoints={["100%"]}
      topInset={top}
      handleIndicatorStyle={styles.handle}
      contentsContainerStyle={styles.sheet}
    >
      {(campaign) => <Details campaign={campaign} />}
    </BottomSheetModal>
  );
};

const Details = ({ campaign }: { campaign: CampaignRow }) => {
  const { campid, name, sub_type, rewarddesc, joindesc, price } = campaign;
  const attendance = useServerQuery({
    key: ["requestFetchRewardCampaignAttended", campid],
    queryFn: () => requestFetchRewardCampaignAttended(campid),
    retry: false,
  });
  // Until an answer is there, or if the request fails, the user counts as not having taken part,
  // so the button keeps offering the mission. While the request runs, the button shows loading
  // instead.
  const isAttended = attendance.data?.isAttended ?? false;
  const { isJoining, join } = useJoin(campaign);
  // Most missions are finished outside the app.
  useReturnToApp(() => {
    // Neither read is waited for. The store is reached with `getState()`, so this component
    // doesn't render again for changes of the user.
    void attendance.refetch();
    void useUserStore.getState().refetchUser();
  });

  // Without a price, or with 0, there is no bottom bar and so no way to join from here. The `!!`
  // matters: a bare 0 or empty string before `&&` would itself be rendered, which React Native
  // doesn't allow outside a text.
  return (
    <>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.contents}>
        <View style={styles.section}>
          <View style={styles.chip}>
            <Typography variant="H10_M" color="MAIN5">
              {getTabLabel(sub_type)}
            </Typography>
          </View>
          <Typography variant="H3_B" color="GRAY11" accessibilityRole="header" mt={12}>
            {name}
          </Typography>
          {!!rewarddesc && (
            <Typography variant="BODY6" color="GRAY8" mt={4}>
              {rewarddesc}
            </Typography>
          )}
        </View>
        <View style={styles.band} />
        <View style={styles.section}>
          <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
            {`${name} 참여방법`}
          </Typography>
          <Typography variant="BODY6" color="GRAY9" mt={12}>
            {joindesc}
          </Typography>
        </View>
      </BottomSheetScrollView>
      {!!price && (
        <BottomBar>
          <Button
            label={isAttended ? `${formatCurrency(price)}P 받기완료` : `미션 참여하고 ${formatCurrency(price)}P 받기`}
            disabled={isAttended}
            isLoading={isJoining || attendance.isFetching}
            onPress={join}
          />
        </BottomBar>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  handle: { backgroundColor: colors.GRAY5 },
  sheet: { paddingBottom: 0 },
  contents: { paddingTop: 12, paddingBottom: 20 },
  section: { paddingVertical: 20, paddingHorizontal: 20 },
  chip: {
    alignSelf: "flex-start",
    minHeight: 28,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: radii.full,
    backgroundColor: colors.PLUS1,
  },
  band: { height: 10, backgroundColor: colors.GRAY2 },
});
