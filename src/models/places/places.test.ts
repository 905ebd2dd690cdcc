/*
 * Checks the place classes by building them from small rows and reading their getters. Each test
 * spreads a shared base row and changes only the columns it is about, so what a base row leaves
 * out also shows how missing columns are read. The clock stands still during each test, which the
 * coupon tests need for exact day counts. The groups go from what places have in common to shared
 * spots, stores and stations.
 */
import dayjs from "dayjs";

import { icons } from "@/assets";
import { colors } from "@/constants";

import { build } from "../model";
import type { PmCompanyRecord, PmDeviceRow, SlotRow } from "../records";
import {
  Device,
  NeighborhoodSharedSpot,
  PersonalSpot,
  SharedSpot,
  type SharedSpotRow,
  Spot,
  StationSpot,
  type StoreCouponRow,
  type StoreReviewRow,
  StoreSpot,
  type StoreSpotRow,
} from ".";

const place = { id: 1, name: "정자 쉼터", lat: 37.5, lng: 127 };
const sharedRow: SharedSpotRow = {
  ...place,
  spotGroupType: "virtualSpotOnly",
  status: "visible",
  myCheckInCnt: 2,
  totalCheckInCnt: 30,
  rewardAvailable: true,
  rewardStatus: "yellow",
};
/**
 * Holds hardly more than the required columns; each store test adds the one it examines.
 */
const storeRow: StoreSpotRow = { ...place, rewardStatus: "yellow", operationalStatus: "Normal" };
const picture = { id: 7, largeFullUrl: "/a.jpg" };

// Freezes the time so that dates made in a test and the days counted from them start at the same
// instant. With a running clock an end exactly 9 days away would already be a little nearer when
// read, and count as 8.
beforeEach(() => jest.useFakeTimers({ now: new Date("2024-06-01T12:00:00Z") }));
afterEach(() => jest.useRealTimers());

describe("every place", () => {
  // A missing region part joins as an empty text and keeps its space, hence two spaces in the
  // fifth case and a text of two spaces in the last. An empty detail adds nothing, not even a
  // space. "세종시" as the second part is left out, so only the first and third remain.
  test.each([
    [["경기도", "수원시", "매탄동"], undefined, "경기도 수원시 매탄동"],
    [["경기도", "수원시", "매탄동"], "12-3", "경기도 수원시 매탄동 12-3"],
    [["경기도", "수원시", "매탄동"], "", "경기도 수원시 매탄동"],
    [["세종특별자치시", "세종시", "나성동"], undefined, "세종특별자치시 나성동"],
    [["경기도", undefined, "매탄동"], undefined, "경기도  매탄동"],
    [[undefined, undefined, undefined], undefined, "  "],
  ])("%j with the detail %j has the lot number address %j", (regions, detail, address) => {
    const [regionDepth1, regionDepth2, regionDepth3] = regions;
    // `zibun` is set in every case and turns up in no expected address: the getter uses only the
    // regions and the detail.
    const spot = build(SharedSpot, { ...sharedRow, regionDepth1, regionDepth2, regionDepth3, detail, zibun: "1" });
    expect(spot.lotNumberAddress).toBe(address);
  });

  test("takes check-ins below 100 m", () => {
    const spot = build(SharedSpot, sharedRow);
    // A point that many metres due north. Metres divided by the earth's radius give an angle in
    // radians, and 180/π turns it into degrees: 99.9 m is about 0.0009 degrees of latitude. The
    // longitude stays the same, so no correction for latitude is needed.
    const at = (meters: number) => ({ latitude: 37.5 + (meters / 6371000) * (180 / Math.PI), longitude: 127 });
    expect(spot.getDistance(spot.location)).toBe(0);
    // Tries both sides of the limit rather than exactly 100 m, where rounding of the
    // floating-point distance could decide the result.
    expect([0, 99.9, 100.1].map((meters) => spot.canCheckIn(at(meters)))).toEqual([true, true, false]);
  });

  test("keeps nothing that its table doesn't name", () => {
    const row = { ...sharedRow, secret: 1 };
    const spot = build(SharedSpot, row);
    // A missing address reads as an empty text and missing lists as empty lists, while a missing
    // date or owner stays undefined.
    expect(spot).toMatchObject({ streetAddress: "", top10: [], stores: [], deletedAt: undefined, owner: undefined });
    expect(spot).not.toHaveProperty("secret");
    expect(build(SharedSpot, undefined)).toBeUndefined();
    expect(spot).toBeInstanceOf(Spot);
    // Statics are inherited through the class chain, so every subclass gives the very same object
    // and its values can be compared across classes.
    expect(PersonalSpot.RewardStatus).toBe(Spot.RewardStatus);
  });
});

describe("shared spot", () => {
  test("reads rank, ranking period and bookmark", () => {
    const read = (row: Partial<SharedSpotRow>) => {
      const { rank, rankResetAt, isBookmarked } = build(SharedSpot, { ...sharedRow, ...row });
      return [rank, rankResetAt?.toISOString(), isBookmarked];
    };
    // Rank 0 means no rank, and a mission without an end date gives no reset date.
    expect(read({ rnk: 0, mission: {} })).toEqual([undefined, undefined, false]);
    expect(read({ rnk: 3, mission: { missionToDate: "2024-07-01T00:00:00Z" }, spotBookMarks: { id: 1 } })).toEqual([
      3,
      "2024-07-01T00:00:00.000Z",
      true,
    ]);
  });

  test("toggles give a changed copy and leave the original", () => {
    const spot = build(SharedSpot, sharedRow);
    const marked = spot.toggleBookmarked();
    // The original is read after both toggles and is still false, which shows that toggling
    // changes a copy.
    expect([spot, marked, marked.toggleBookmarked()].map((each) => each.isBookmarked)).toEqual([false, true, false]);
    expect(marked).toBeInstanceOf(SharedSpot);
    // `toBe` compares identity: the copy is shallow and shares its nested objects with the
    // original, so these must not be changed in place.
    expect(marked.location).toBe(spot.location);

    const comment = build(SharedSpot.Comment, {
      id: 1,
      createdAt: "2024-05-01T00:00:00Z",
      description: "좋아요",
      totalLikeCnt: 5,
      isLiked: true,
      commentMedias: [{ media: picture }],
      childComments: [{ id: 2, createdAt: "2024-05-01T00:00:00Z", description: "저도요" }],
    });
    // The count moves with the flag, from 5 to 4 on taking the like back and to 5 again on the
    // second toggle, so the two can't drift apart.
    expect(comment.toggleLiked()).toMatchObject({ liked: false, likedCount: 4 });
    expect(comment.toggleLiked().toggleLiked()).toMatchObject({ liked: true, likedCount: 5 });
    expect(comment).toMatchObject({ images: [picture], replies: [{ body: "저도요" }] });
  });

  // A requested spot gets the fixed title even though it has an owner's name. A shared one is
  // titled by its owner, and an empty name counts as no owner.
  test.each([
    [{ status: "request", ownerNick: "보라" }, "생성예정 스팟"],
    [{ status: "shared", ownerNick: "보라" }, "보라"],
    [{ status: "shared", ownerNick: "" }, "아직 주인이 없는 스팟이에요"],
  ] as const)("in a list, %j is titled %j", (row, title) => {
    const top4 = { top2Profile: picture };
    const base = { spotGroupId: 1, spotGroupName: "쉼터", lat: 37.5, lng: 127, checkInUserCnt: 0, top4 };
    const spot = build(NeighborhoodSharedSpot, { ...base, ...row });
    expect(spot).toMatchObject({ spotname: title, canGetBenefit: false, rewardStatus: "none" });
    // Ranks start at 1. Only the second place has a picture, so rank 1 is empty and rank 5 lies
    // outside the four.
    expect([1, 2, 5].map((rank) => spot.top4?.getImageByRank(rank))).toEqual([undefined, picture, undefined]);
  });
});

describe("store", () => {
  // The four values stand in the order of the getters read below: benefit, check-in or stamp,
  // ongoing event, takes part. "gray_with_point" parts the second from the third, as the event
  // runs on after this user has been paid.
  test.each([
    ["yellow_with_point", [true, true, true, true]],
    ["gray_with_point", [false, false, true, true]],
    ["yellow", [false, true, false, true]],
    ["gray", [false, false, false, true]],
    ["none", [false, false, false, false]],
  ] as const)("with the reward state %s", (rewardStatus, expected) => {
    const store = build(StoreSpot, { ...storeRow, rewardStatus });
    expect([
      store.canGetBenefitStore,
      store.canGetCheckInOrStampStore,
      store.isOngoingCheckInAd,
      store.isCheckInSpot,
    ]).toEqual(expected);
  });

  test("is bookmarked from one bookmark on", () => {
    const counts = [undefined, 0, 1];
    expect(counts.map((myBookmarkCnt) => build(StoreSpot, { ...storeRow, myBookmarkCnt }).isBookmarked)).toEqual([
      false,
      false,
      true,
    ]);
  });

  test("only a text dates the owner's reply", () => {
    const reply = (commentedAt: unknown) => {
      // The cast lets a number into a column typed as text, to try what the type alone would
      // forbid.
      const row = { id: 1, createdAt: "2024-05-01T00:00:00Z", description: "", commentedAt } as StoreReviewRow;
      return build(StoreSpot.Comment, row).storeOwnerRepliedAt;
    };
    expect([reply(undefined), reply(1717200000000)]).toEqual([undefined, undefined]);
    expect(reply("2024-05-02T00:00:00Z")?.toISOString()).toBe("2024-05-02T00:00:00.000Z");
  });

  test("a coupon counts the days of the user's copy, else those of the download", () => {
    const inHours = (hours: number) => dayjs().add(hours, "hour").toISOString();
    const row: StoreCouponRow = {
      id: 1,
      couponName: "커피",
      couponContent: "1+1",
      isDownloaded: false,
      couponTarget: "ALL",
      issueEndedAt: inHours(24 * 9),
    };
    const copy = (useEndedAt: string) => ({ id: 2, useStartedAt: inHours(-99), useEndedAt, isUsed: false });
    // The copy ends in 36 hours and the download in 216, so the two sources give different day
    // counts, 1 and 9, and a mix-up would show.
    const held = build(StoreSpot.Coupon, { ...row, downloadedCoupon: copy(inHours(36)) });
    expect([build(StoreSpot.Coupon, row).dday, held.dday, held.downloadedCoupon?.isExpired]).toEqual([9, 1, false]);
    // 0.02 hours is 72 seconds, so the copy has only just run out.
    expect(build(StoreSpot.DownloadedCoupon, copy(inHours(-0.02))).isExpired).toBe(true);
    expect(held.toggleDownloaded().isDownloaded).toBe(true);
  });
});

describe("station", () => {
  const company = (pmCompanyEnum: PmCompanyRecord["pmCompanyEnum"]) => ({ name: "", pmCompanyEnum });
  const report = { serial_number: "AB1234", lat: 37.5, lng: 127, scooter_status: "visible" };
  const xing: PmDeviceRow = { id: 1, activated: true, pmCompany: company("xingxing"), pmServerDevice: report };
  // Keeps the report's "visible", which is a free status for xingxing but not for gbike. The
  // change of company alone therefore makes this kickboard a stopped one.
  const gbike: PmDeviceRow = { ...xing, pmCompany: company("gbike") };

  const stopped = "킥보드사에서 사용을 중지한 기기예요";
  // Rows name only what matters to their case, since `toMatchObject` ignores keys that are not
  // expected. "out of order" carries a charged kickboard on purpose: the disabled slot must win
  // over it in colour, image and texts. The two stopped cases keep `canRental` true, as that
  // getter looks only at the slot and the activation.
  test.each<[string, Partial<SlotRow>, object]>([
    [
      "out of order",
      { slotStatus: "disable", pmDevice: xing, shouldDockOut: true },
      {
        color: colors.SLOT_RED,
        canRental: false,
        providerImage: icons.PROVIDER_NONE,
        slotDescription: "이 슬롯은 이용할 수 없어요",
        slotSubDescription: "이 슬롯은 현재 점검중이에요",
      },
    ],
    [
      "empty",
      { pmDevice: undefined },
      {
        color: colors.GRAY4,
        canRental: false,
        providerImage: icons.PROVIDER_NONE,
        slotDescription: "이 슬롯에 킥보드를 주차해 보세요!",
        slotSubDescription: "이 슬롯은 현재 비어있어요",
      },
    ],
    [
      "charged",
      { pmDevice: xing, shouldDockOut: true },
      {
        color: colors.SLOT_BLUE,
        canRental: true,
        providerImage: icons.PROVIDER_XING_ACTIVE,
        slotDescription: "이 킥보드를 이용해 보세요",
        slotSubDescription: "",
      },
    ],
    ["charging", { pmDevice: xing }, { color: colors.SLOT_GREEN, canRental: true }],
    [
      "stopped by its operator",
      { pmDevice: gbike },
      { canRental: true, providerImage: icons.PROVIDER_GBIKE_INACTIVE, slotDescription: stopped },
    ],
    [
      "not reported",
      { pmDevice: { ...gbike, pmServerDevice: undefined } },
      { canRental: true, slotDescription: stopped },
    ],
    [
      "not activated",
      { pmDevice: { ...xing, activated: undefined } },
      {
        canRental: false,
        providerImage: icons.PROVIDER_XING_INACTIVE,
        slotDescription: "이 킥보드는 이용할 수 없어요",
      },
    ],
  ])("slot: %s", (_, row, expected) => {
    const { color, canRental, providerImage, slotDescription, slotSubDescription } = build(StationSpot.Slot, {
      id: 1,
      ...row,
    });
    expect({ color, canRental, providerImage, slotDescription, slotSubDescription }).toMatchObject(expected);
  });

  test("joins the slots of its spots and counts them", () => {
    const row = { ...place, totalCheckInCnt: 0, myCheckInCnt: 0 };
    // Gives the slot ids in order, whether the station operates, the kickboards to rent and the
    // slots to park in.
    const read = (spots?: { spotSlots?: SlotRow[] }[]) => {
      const station = build(StationSpot, { ...row, spots });
      const { slots, isOperating, countOfUseableKickboard, countOfParkableSlot } = station;
      return [slots.map(({ id }) => id), isOperating, countOfUseableKickboard, countOfParkableSlot];
    };
    expect(read()).toEqual([[], false, 0, 0]);
    // The disabled slot is listed but counts neither as rentable nor as free, and a spot without
    // `spotSlots` adds nothing.
    expect(read([{ spotSlots: [{ id: 1, slotStatus: "disable", pmDevice: xing }] }, {}])).toEqual([[1], false, 0, 0]);
    // Slots keep the order of their spots. Slot 1 holds an active kickboard, and slots 2 and 3 are
    // empty, hence 1 and 2.
    expect(read([{ spotSlots: [{ id: 1, pmDevice: xing }, { id: 2 }] }, { spotSlots: [{ id: 3 }] }])).toEqual([
      [1, 2, 3],
      true,
      1,
      2,
    ]);
  });

  test("reads a kickboard's zeros and empty texts as unknown", () => {
    // The spread is shallow: a given `pmServerDevice` replaces the whole report, so `zeros` has to
    // repeat the other columns.
    const device = (row: Partial<PmDeviceRow>) => build(Device, { ...xing, ...row });
    const zeros = { ...report, serial_number: "", lat: 0, battery_rate: 0 };
    const blank = device({ pmId: "XY9", rxId: "", pmServerDevice: zeros });
    // With the operator's serial empty, "XY9" comes from `pmId`. The last three characters are
    // hidden, which here leaves none to see.
    expect(blank).toMatchObject({ serial: "XY9", maskedSerial: "***", hasRxModule: false });
    expect([blank.location, blank.battery, blank.farePolicy]).toEqual([undefined, undefined, undefined]);
    expect(device({ rxId: "r" })).toMatchObject({ maskedSerial: "AB1***", hasRxModule: true });
    // `xing` has no `pmId`, so without a report there is no serial to fall back on or to mask.
    expect(device({ pmServerDevice: undefined }).maskedSerial).toBeUndefined();
  });
});
