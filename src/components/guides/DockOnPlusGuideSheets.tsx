/*
 * Holds the fixed texts and pictures of four guides, and for each a thin component that hands them
 * to GuideSheet with the owner's ref and confirm handler. The guides are built once, when the
 * module loads, and shared by every render, so they can't depend on props or on anything that
 * changes later. Two of the confirm handlers are wrapped to send a click event first.
 */
import type { Ref } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories, sendClick } from "@/analytics";
import { colors, strings } from "@/constants";

import { UnorderedListItem } from "../lists/UnorderedListItem";
import { Typography } from "../primitives/Typography";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";
import { type Guide, GuideSheet } from "./GuideSheet";

type Props = {
  ref?: Ref<SheetModalHandle>;
  /** The confirm button; it is the owner's to close the sheet. */
  onClose?: () => void;
};

/** Two of the guides report that they were confirmed, under one name. */
const reported = (onClose?: () => void) =>
  onClose &&
  (() => {
    // The event goes out before the owner's handler, so it is sent even if that one throws.
    // Without a handler there is no wrapper either, and nothing is reported.
    sendClick(customDockOnPlusEventCategories.PLUS_INFOII_MODAL_CONFIRM_BTN);
    onClose();
  });

/**
 * The pictures and icons are given by name; drawing them is left to GuideSheet.
 */
const parkingPhotoGuide: Guide = {
  picture: "PARKING_PHOTO_MAP",
  heading: "현장 사진 촬영 안내",
  rows: [
    {
      icon: "NOTIFICATION_COMMUNITY_REPORT",
      text: "주차한 곳이 주차금지구역인 경우 추후 패널티가 부여될 수 있으니, 현장 사진을 촬영해 주세요.",
    },
    { icon: "CAMERA", text: "킥보드와 주변 환경이 함께 나오도록 촬영해 주세요." },
  ],
};

const parkingPhotoNotes = [
  "현장 사진 촬영이 필수는 아니지만, 촬영하는 것을 권장해요.",
  "촬영 가이드를 준수하지 않으면 추후 패널티가 부여될 수 있어요.",
];

/**
 * The confirm press goes to the owner directly and isn't reported.
 */
export const ParkingPhotoGuideSheet = ({ ref, onClose }: Props) => (
  <GuideSheet ref={ref} guide={parkingPhotoGuide} notes={parkingPhotoNotes} onConfirm={onClose} />
);

const dockOnPlusGuide: Guide = {
  picture: "DOCK_ON_PLUS_MAP",
  heading: "주차 가능 위치 안내",
  rows: [
    {
      icon: "NAV_MAP_ACTIVE",
      text: "지도에서 킥보드 핀을 선택하면 킥보드 1대 당 주차 가능한 스테이션 3곳이 안내돼요",
    },
    {
      icon: "NOTICE_HORN",
      text: "제한시간 내 킥보드를 3곳 중 원하는 스테이션에 주차하면 성공처리 돼요",
    },
    { icon: "POINT_COIN", text: "성공 시, 스테이션 지도핀 위에 안내된 포인트를 받을 수 있어요" },
  ],
};

const dockOnPlusNotes = [
  "주차 가능한 스테이션 3곳이 아닌 다른 스테이션에 주차하면 실패처리되지 않지만, 포인트도 지급되지 않아요.",
  "제한시간 초과하여 주차하면 실패 처리되며, 포인트가 지급되지 않아요.",
];

/**
 * The event carries nothing that tells this guide from the reservation guide.
 */
export const DockOnPlusGuideSheet = ({ ref, onClose }: Props) => (
  <GuideSheet ref={ref} guide={dockOnPlusGuide} notes={dockOnPlusNotes} onConfirm={reported(onClose)} />
);

/**
 * The ten minutes and the limit of one scooter are only words here. If the rules change, these
 * texts have to be changed by hand.
 */
const reservationGuide: Guide = {
  picture: "RESERVATION_MAP",
  heading: "예약하는 방법",
  rows: [
    {
      icon: "CALENDER",
      text: "킥보드를 10분 동안 예약할 수 있어요",
      details: (
        <Typography variant="BODY7" color="GRAY6" lineHeight={19}>
          예약하지 않아도 zuva 플러스 시작 가능!
        </Typography>
      ),
    },
    { icon: "CLOCK", text: "예약 후 10분 내 킥보드를 찾아서 zuva 플러스를 시작해 주세요" },
    { icon: "ONE", text: "예약은 한 번에 한 대의 킥보드만 가능해요" },
  ],
};

const reservationNotes = [
  "킥보드와 나의 위치가 너무 멀리 떨어져 있으면 예약이 불가능 할 수 있어요.",
  "킥보드 고장, 배터리 방전 등으로 인해 zuva 플러스 진행이 어려울 수 있습니다. 이 경우에는 오류 제보를 통해 알려주세요.",
];

export const ReservationGuideSheet = ({ ref, onClose }: Props) => (
  <GuideSheet ref={ref} guide={reservationGuide} notes={reservationNotes} onConfirm={reported(onClose)} />
);

/**
 * Must stay above the guide below. Its rows are built while the module loads and read these styles
 * at once, so moving this line to the end, where other components have it, would throw on import.
 */
const styles = StyleSheet.create({ zones: { marginTop: 8, gap: 4 }, zone: { color: colors.GRAY8 } });

/**
 * The zones come from the shared strings. Each text is also its row's key, so no two may be the
 * same.
 */
const noParkingZoneGuide: Guide = {
  picture: "NO_PARKING_ZONE_MAP",
  heading: "주차금지구역 안내",
  rows: [
    {
      icon: "NAV_MAP_ACTIVE",
      text: strings.NO_PARKING_ZONE_TITLE,
      details: (
        <View style={styles.zones}>
          {strings.NO_PARKING_ZONE_DESCRIPTIONS.map((zone) => (
            <UnorderedListItem key={zone} listType="middot" label={zone} labelStyle={styles.zone} />
          ))}
        </View>
      ),
    },
    { icon: "NOTICE_HORN", text: "주차금지구역에 주차하는 경우 견인비가 청구될 수 있어요." },
    {
      icon: "POINT_COIN",
      text: "견인비가 발생하면 보유 포인트에서 자동 차감되고, 부족한 금액은 별도로 청구돼요.",
    },
  ],
};

/**
 * This guide has no notes, so the list is empty, and its confirm press isn't reported.
 */
export const NoParkingZoneGuideSheet = ({ ref, onClose }: Props) => (
  <GuideSheet ref={ref} guide={noParkingZoneGuide} notes={[]} onConfirm={onClose} />
);
