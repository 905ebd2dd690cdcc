/*
 * Keeps the contents of the spot guides as constants and exports a sheet component for each. They
 * share one wrapper, which holds its own handle on the sheet so that the confirm button can close
 * it, and hands that handle on to the caller's `ref`. The caller opens the sheet through that ref;
 * nothing here does.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { UnorderedListItem } from "../lists/UnorderedListItem";
import type { SheetModalHandle } from "../sheets/BottomSheetModal";
import { type Guide, GuideSheet } from "./GuideSheet";

type Props = { ref?: Ref<SheetModalHandle> };

/** A guide that its own button closes. */
const SpotGuideSheet = ({ ref, guide }: Props & { guide: Guide }) => {
  // The caller's `ref` may be missing or be a function, so the button can't rely on it and needs a
  // ref of its own.
  const sheet = useRef<SheetModalHandle>(null);
  // Having no dependency list, this runs again after each render and passes on whatever `sheet`
  // holds by then. React attaches the refs of children before those of their parents, so the inner
  // one comes first. The cast merely drops null from the type.
  useImperativeHandle(ref, () => sheet.current as SheetModalHandle);
  return <GuideSheet ref={sheet} guide={guide} onConfirm={() => sheet.current?.close()} />;
};

/**
 * Lies outside the component, so renders share one object. A row without `iconColor` leaves the
 * colour to `Icon`.
 */
const personalSpotGuide: Guide = {
  picture: "PERSONAL_SPOT_GUIDE_IMAGE",
  heading: "내가 자주 가는 곳 어디든 내 스팟을\n만들고 체크인 할 수 있어요!",
  rows: [
    { icon: "COLORED_PIN", iconColor: "MAIN5", text: "원하는 곳 어디든 만들 수 있어요." },
    { icon: "HAND", text: "최대 5개까지 만들 수 있어요." },
    { icon: "PENCIL", text: "내 스팟의 위치와 이름은 언제든지 수정할 수 있어요." },
  ],
};

export const PersonalSpotGuideSheet = ({ ref }: Props) => <SpotGuideSheet ref={ref} guide={personalSpotGuide} />;

const sharedSpotGuide: Guide = {
  picture: "SHARED_SPOT_GUIDE_IMAGE",
  heading: "동네 스팟 만들고 이웃들과 함께\n체크인 해요!",
  rows: [
    { icon: "COLORED_PIN", text: "동네 스팟은 체크인 30회 달성 시\n만들 수 있어요." },
    { icon: "CROWN", text: "동네 스팟은 모두가 볼 수 있는 스팟이에요." },
    {
      icon: "CHECK_IN_FLAG",
      text: "체크인 수로 랭킹을 확인할 수 있고, 사람들의 방문이 적은 곳은 소멸돼요.",
    },
  ],
};

export const SharedSpotGuideSheet = ({ ref }: Props) => <SpotGuideSheet ref={ref} guide={sharedSpotGuide} />;

const storeSpotGuide: Guide = {
  picture: "STORE_SPOT_GUIDE_IMAGE",
  heading: "우리 동네 가볼 만한 매장 정보를\n손쉽게 확인해 보세요",
  rows: [
    {
      icon: "COLORED_PIN",
      iconColor: "MAIN5",
      text: "내 주변에 위치한 매장 정보를\n지도에서 확인할 수 있어요",
    },
    { icon: "COUPON", iconColor: "RED4", text: "쿠폰이 발행된 매장을 쉽게 확인할 수 있어요" },
    {
      icon: "POINT_COIN",
      text: "매장 스팟 중 체크인 할 수 있는 곳을 찾아 보세요 체크인 후 포인트를 받을 수 있어요",
    },
  ],
};

export const StoreSpotGuideSheet = ({ ref }: Props) => <SpotGuideSheet ref={ref} guide={storeSpotGuide} />;

/**
 * Each rule is its own React key below, so no two may read the same.
 */
const rankingRules = [
  "초기화시점부터 누적된 체크인이 랭킹에 반영돼요.",
  "체크인 랭킹 순위는 한 시간에 한 번 업데이트돼요.",
  "체크인 수가 같은 경우, 먼저 체크인 한 사용자가 앞선 순위에 선정돼요.",
];

/**
 * Must stay above `checkInRankingGuide`, as must `rankingRules`: that constant builds its
 * `details` element while the module loads and reads both at once. Placed after it, they would not
 * be ready and loading would fail.
 */
const styles = StyleSheet.create({
  rules: { gap: 8, marginTop: 8 },
  rule: { fontSize: 14, lineHeight: 19, color: colors.GRAY6 },
});

/**
 * The first row carries a ready-made element in `details`, which lists the ranking rules under its
 * text. It is built once and reused by every render.
 */
const checkInRankingGuide: Guide = {
  picture: "SHARED_SPOT_GUIDE_IMAGE",
  heading: "동네 스팟에서 체크인 랭킹1위를 달성하고\n스팟 주인이 되어보세요",
  rows: [
    {
      icon: "CROWN",
      text: "체크인 랭킹은 2주마다 초기화돼요.",
      details: (
        <View style={styles.rules}>
          {rankingRules.map((rule) => (
            <UnorderedListItem key={rule} listType="middot" label={rule} labelStyle={styles.rule} />
          ))}
        </View>
      ),
    },
    {
      icon: "POINT_COIN",
      text: "스팟 주인이 되면 방문자들이 체크인을 많이 할 수록 추가 혜택을 받을 수 있어요.",
    },
    { icon: "PENCIL", text: "스팟 주인은 동네 스팟의 소개글을 작성할 수 있어요." },
  ],
};

export const CheckInRankingGuideSheet = ({ ref }: Props) => <SpotGuideSheet ref={ref} guide={checkInRankingGuide} />;
