import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendEventOfDockOnPlusReport } from "@/analytics";
import { icons } from "@/assets";
import {
  Button,
  DockOnPlusGuideSheet,
  LabelValueRow,
  Photo,
  ReservationGuideSheet,
  RouteListItem,
  type SheetModalHandle,
  Skeleton,
  Typography,
} from "@/components";
import { colors, strings } from "@/constants";
import { CustomerDetail, type NewPmDetail } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { copyText } from "@/platform/clipboard";
import { useSnackBarStore } from "@/stores";

import { IconLink } from "./IconLink";

const { NORMAL, RESERVED, ONGOING, OTHER_DEVICE_ONGOING } = CustomerDetail.ProgressStatus;

const reservationGuideEvents: Record<CustomerDetail.ProgressStatus, string> = {
  [NORMAL]: events.KICKMAP_PLUS_MODAL_NOSTAT_INFOII_BTN,
  [RESERVED]: events.KICKMAP_PLUS_MODAL_BOOK_INFOII_BTN,
  [ONGOING]: events.KICKMAP_PLUS_MODAL_PROG_INFOII_BTN,
  [OTHER_DEVICE_ONGOING]: events.KICKMAP_PLUS_MODAL_ALRD_INFOII_BTN,
};

/** The way over the kickboard to the station, stop by stop. A skeleton stands in until it is known. */
export const PlusDeviceContents = ({ detail }: { detail?: NewPmDetail }) => {
  const navigation = useScreenNavigation();
  const parkingGuide = useRef<SheetModalHandle>(null);
  const reservationGuide = useRef<SheetModalHandle>(null);
  if (!detail) return <DetailSkeleton />;

  const { customer, pmDevice, spotGroup } = detail;
  const photo = spotGroup.media?.mediumFullUrl;
  return (
    <View>
      <View style={styles.section}>
        <Typography variant="H5_B" color="GRAY11" mb={16} accessibilityRole="header">
          이동경로
        </Typography>
        <RouteListItem label="현 위치" isBottomLineVisible>
          <Address address={customer.fullAddress} />
        </RouteListItem>
        <RouteListItem
          label={`${pmDevice.pmCompanyName} 킥보드`}
          labelImageSource={pmDevice.pmCompanyLogo}
          isBottomLineVisible
        >
          <LabelValueRow label="시리얼 넘버" value={pmDevice.maskedSerial} />
          <LabelValueRow label="배터리" value={pmDevice.battery === undefined ? "-" : `${pmDevice.battery}%`} />
          <Address address={pmDevice.fullAddress} />
        </RouteListItem>
        <RouteListItem
          label={spotGroup.name}
          labelImageSource={icons.REGION_ACTIVE_MOUNT_CIRCLE}
          isRecommended={spotGroup.isRecommend}
        >
          <LabelValueRow label="빈 슬롯" value={`${spotGroup.emptySlotCnt} 슬롯`} />
          <Address address={spotGroup.fullAddress} />
          {photo && <Photo source={photo} alt={`${spotGroup.name} 사진`} style={styles.photo} />}
        </RouteListItem>
        <IconLink icon="QUESTION_CIRCLE" label="주차 가능 위치" onPress={() => parkingGuide.current?.present()} />
      </View>
      <View style={styles.band} />
      <View style={[styles.section, styles.reward]}>
        <Typography variant="H7_B" color="GRAY11">
          성공 시 보상
        </Typography>
        <Typography variant="H5_B" color="MAIN5">
          {`${pmDevice.formattedRewardValue}P`}
        </Typography>
      </View>
      <View style={styles.line} />
      <View style={styles.section}>
        <IconLink
          icon="QUESTION_CIRCLE"
          label="예약하는 방법"
          onPress={() => {
            sendClick(reservationGuideEvents[customer.progressStatus]);
            reservationGuide.current?.present();
          }}
        />
        <Button
          type="outline-black"
          size="H_48"
          label={strings.GO_TO_ERROR_REPORT}
          onPress={() => {
            sendEventOfDockOnPlusReport(customer.progressStatus);
            navigation.navigate("ErrorReport", { targetPmId: pmDevice.targetPmId, spotGroupId: spotGroup.id });
          }}
          style={styles.report}
        />
      </View>
      <DockOnPlusGuideSheet ref={parkingGuide} onClose={() => parkingGuide.current?.close()} />
      <ReservationGuideSheet ref={reservationGuide} onClose={() => reservationGuide.current?.close()} />
    </View>
  );
};

const copy = async (text: string | undefined) => {
  if (text) await copyText(text);
  const label = text ? "주소가 복사되었습니다." : "복사할 텍스트를 찾을 수 없습니다.";
  useSnackBarStore.getState().show({ label, position: "top" });
};

const Address = ({ address }: { address?: string }) => (
  <>
    <LabelValueRow label="위치" value={address || "-"} />
    <IconLink icon="COPY" label="주소 복사" isAtEnd onPress={() => copy(address)} />
  </>
);

const DetailSkeleton = () => (
  <View style={[styles.section, styles.skeleton]} accessibilityLabel="불러오는 중">
    <Skeleton width={100} height={24} />
    {[0, 1, 2].map((stop) => (
      <View key={stop} style={styles.skeletonStop}>
        <Skeleton width={42} height={42} style={styles.circle} />
        <View style={styles.skeletonTexts}>
          <Skeleton width="50%" height={20} />
          <Skeleton height={72} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { padding: 20 },
  photo: { aspectRatio: 1.63125, marginTop: 8, borderRadius: 8 },
  band: { height: 10, backgroundColor: colors.GRAY1 },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.GRAY3 },
  reward: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  report: { marginTop: 12 },
  skeleton: { gap: 40 },
  skeletonStop: { flexDirection: "row", gap: 8 },
  skeletonTexts: { flex: 1, gap: 10 },
  circle: { borderRadius: 21 },
});
