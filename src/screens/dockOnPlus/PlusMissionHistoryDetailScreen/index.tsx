/*
 * Fetches one finished ride by its id and lays it out as a page with the result, the map, the
 * route and, after a success, the reward. The screen component deals with loading and failure and
 * passes the built model on to Ride, which does the layout. Success decides the shape of the page:
 * it adds the reward and makes the first station the goal, drawn by Goal below the kickboard's
 * row. The map gets the full list of stations either way.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { requestFetchPlusActivityHistory } from "@/api";
import { icons } from "@/assets";
import {
  DockOnPlusGuideSheet,
  LabelValueRow,
  LoadingOrFailure,
  Photo,
  RouteListItem,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { colors, missionKeyType } from "@/constants";
import { IconLink } from "@/missions/dockOnPlus/IconLink";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { ActivityHistoryDetail, build } from "@/models";
import { useScreenRoute } from "@/navigation";
import { useServerQuery } from "@/query";
import { formatDate } from "@/utils";

import { ResultBadge } from "../shared/ResultBadge";
import { RideMap } from "./RideMap";

/** One ride that is over: where it went, and what it paid. */
export default function PlusMissionHistoryDetailScreen() {
  const { id } = useScreenRoute<"PlusMissionHistoryDetail">().params;
  useMissionGuideLink(missionKeyType.DOCK_ON_PLUS);
  // The id is part of the key, so rides are cached apart from each other.
  const { data, error, refetch } = useServerQuery({
    key: ["requestFetchPlusActivityHistory", id],
    // The model is built inside the query, so an error thrown by build ends up as the query's
    // failure, just like a failed request.
    queryFn: async () => build(ActivityHistoryDetail, await requestFetchPlusActivityHistory(id)),
    retry: false,
  });
  // Data is tested before the error, so a ride that is there is shown even if the query also
  // reports a failure.
  return data ? <Ride ride={data} /> : <LoadingOrFailure failure={error} onRetry={refetch} />;
}

const Ride = ({ ride }: { ride: ActivityHistoryDetail }) => {
  const { isSuccess, successKoString, limitTime, createdAt, device, spotGroups, formattedRewardValue } = ride;
  // After a failed ride the goal stays undefined, although spotGroups may hold stations. A success
  // with an empty list has no goal either: the success text and the reward still show, but the
  // kickboard's row has no line below it and no station follows.
  const goal = isSuccess ? spotGroups.at(0) : undefined;
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.section}>
        <ResultBadge isSuccess={isSuccess} />
        <Typography variant="H3_B" color="GRAY11" mt={8} accessibilityRole="header">
          {`zuva 플러스 ${successKoString}`}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={4}>
          {isSuccess ? `${limitTime}분 내 주차 성공했어요.` : "주차 실패했어요."}
        </Typography>
        <Typography variant="BODY8" color="GRAY8" mt={4}>
          {formatDate(createdAt, "YYYY.MM.DD HH:mm")}
        </Typography>
      </View>
      <View style={styles.band} />
      <View style={styles.section}>
        <Typography variant="H5_B" color="GRAY11" mb={12} accessibilityRole="header">
          이동 경로
        </Typography>
        <RideMap device={device} stations={spotGroups} />
      </View>
      <View style={styles.band} />
      <View style={styles.section}>
        <RouteListItem
          label={`${device.pmCompanyName} 킥보드`}
          labelImageSource={device.pmCompanyLogo}
          isBottomLineVisible={Boolean(goal)}
        >
          <LabelValueRow label="시리얼 넘버" value={device.maskedSerial} />
          <LabelValueRow label="배터리" value={`${device.battRate ?? 0}%`} />
          <LabelValueRow label="위치" value={device.fullAddress ?? "-"} />
        </RouteListItem>
        {goal && <Goal station={goal} />}
      </View>
      {isSuccess && (
        <>
          <View style={styles.band} />
          <View style={[styles.section, styles.reward]}>
            <Typography variant="H7_B" color="GRAY11">
              성공 시 보상
            </Typography>
            <Typography variant="H5_B" color="MAIN5">
              {`${formattedRewardValue}P`}
            </Typography>
          </View>
        </>
      )}
    </ScrollView>
  );
};

const Goal = ({ station }: { station: ActivityHistoryDetail.SpotGroup }) => {
  // Shared by the link, which presents the sheet, and by the sheet's onClose, which closes it
  // through the same handle.
  const guide = useRef<SheetModalHandle>(null);
  // Name, address and photo may be missing; an empty label, "-" and no picture take their place.
  const { name, isRecommend, fullAddress, media } = station;
  return (
    <>
      <RouteListItem label={name ?? ""} labelImageSource={icons.REGION_ACTIVE_MOUNT_CIRCLE} isRecommended={isRecommend}>
        <LabelValueRow label="위치" value={fullAddress ?? "-"} />
        {media?.mediumFullUrl && <Photo source={media.mediumFullUrl} alt={`${name} 사진`} style={styles.photo} />}
      </RouteListItem>
      <IconLink icon="QUESTION_CIRCLE" label="주차 가능 위치" onPress={() => guide.current?.present()} />
      <DockOnPlusGuideSheet ref={guide} onClose={() => guide.current?.close()} />
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  section: { padding: 20 },
  band: { height: 10, backgroundColor: colors.GRAY1 },
  photo: { aspectRatio: 261 / 160, marginTop: 8, borderRadius: 8 },
  reward: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
