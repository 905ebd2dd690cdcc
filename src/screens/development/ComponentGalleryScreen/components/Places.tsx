/*
 * Shows map, parking slot and coupon components with fixed data placed around the default
 * location. The data is built once when the module loads and shared by the variants, which differ
 * only in the props added in the markup.
 */
import { View } from "react-native";

import { CouponView, DockOnPlusStatusBox, NoParkingZoneMap, SpotGroupMinimap, SpotSlotList } from "@/components";
import { DEFAULT_LOCATION } from "@/constants";
import { CustomerDetail, type SlotRow } from "@/models";
import { now } from "@/utils";

import { Section } from "./Section";

const { latitude, longitude } = DEFAULT_LOCATION;

/**
 * The company value doubles as its display name. Every device gets the same `id`, so only the
 * slot's own `id` tells the rows apart.
 */
const device = (pmCompanyEnum: "gbike" | "xingxing", activated: boolean) => ({
  id: 1,
  rxId: "RX1",
  activated,
  pmCompany: { name: pmCompanyEnum, pmCompanyEnum },
});

/**
 * Covers a slot that is disabled, one that is free, and ones whose device is activated or not. The
 * order counts: the first list selects `slots[1]`, and the second shows just the first two.
 */
const slots: SlotRow[] = [
  { id: 1, slotStatus: "enable", shouldDockOut: true, pmDevice: device("gbike", true) },
  { id: 2, slotStatus: "enable", pmDevice: device("xingxing", false) },
  { id: 3, slotStatus: "disable" },
  { id: 4, slotStatus: "enable" },
  { id: 5, slotStatus: "enable", pmDevice: device("xingxing", true) },
];

/**
 * Corners are offsets in degrees from the default location, so the zone follows if that moves. A
 * negative first number lies south: the last corner is 0.0003 degrees below the centre.
 */
const zone = [
  [0.0004, 0.0006],
  [0.0009, 0.0012],
  [0.0002, 0.0019],
  [-0.0003, 0.0009],
].map(([north, east]) => ({ latitude: latitude + north, longitude: longitude + east }));

const way = { pmDistance: 320, pmTime: 5, stationDistance: 1500, stationTime: 90 };
/**
 * Worked out at load, so it does not move while the app runs. The 5 days here and `dday` below
 * must agree.
 */
const soon = now().add(5, "day");
const coupon = {
  storeName: "한강 커피",
  couponName: "아메리카노 1,000원 할인",
  couponContent: "매장에서 주문할 때 보여 주세요",
  downloadDueAt: soon,
  expiredAt: soon,
  usedAt: now(),
  dday: 5,
  onPressLeft: () => {},
  onPressRight: () => {},
};

/**
 * The status boxes come from the values of `ProgressStatus`, so a new status appears without an
 * edit here. All of them share the same distances and times.
 */
export const Places = () => (
  <>
    <Section title="SpotGroupMinimap">
      <SpotGroupMinimap
        location={{ latitude, longitude }}
        spotGroupType="virtualSpotOnly"
        spotGroupName="여의도 물빛광장"
        spotGroupFullAddress="서울 영등포구 여의동로 330"
        isOwner
        removeButton={() => {}}
        editButton={() => {}}
      />
      <SpotGroupMinimap
        location={{ latitude, longitude }}
        spotGroupType="stationOnly"
        spotGroupName="여의나루역 2번 출구"
        isOwner={false}
        onPress={() => {}}
      />
    </Section>
    <Section title="SpotSlotList">
      <SpotSlotList slotList={slots} selectedSpotSlot={slots[1]} onSlotSelect={() => {}} />
      <SpotSlotList slotList={slots.slice(0, 2)} />
    </Section>
    <Section title="DockOnPlusStatusBox">
      {Object.values(CustomerDetail.ProgressStatus).map((status) => (
        <DockOnPlusStatusBox key={status} status={status} {...way} />
      ))}
    </Section>
    <Section title="NoParkingZoneMap">
      <View style={{ height: 240 }}>
        <NoParkingZoneMap polygons={[zone]} />
      </View>
    </Section>
    <Section title="CouponView">
      <CouponView {...coupon} />
      <CouponView {...coupon} downloaded />
      <CouponView {...coupon} downloaded used />
      <CouponView {...coupon} downloaded expired />
      <CouponView {...coupon} storeName="" unavailable />
    </Section>
  </>
);
