/*
 * Shows two groups of rules, on safety and on use, between choosing a kickboard and the guide
 * where its dock-on starts. Confirming records the click and carries the device and the benefit
 * flag on to the guide. The rules are plain constants, and no answer of the customer is kept.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { BottomBar, Button, Typography } from "@/components";
import { type Rule, Rules } from "@/missions/Rules";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { useDockOnHeader } from "../useDockOnHeader";

/**
 * Rules takes the list as it stands.
 */
const SAFETY: Rule[] = [
  {
    picture: "CHARACTER_WORKING",
    title: "걸어서 이동",
    description: "킥보드에 탑승하지 않고, 반드시 걸어서 킥보드를 이동시켜주세요.",
  },
  {
    picture: "CHARACTER_BUMP_RISK",
    title: "주변 환경 확인",
    description: "킥보드 이동 시 주변 행인, 시설물과 부딪히지 않도록 유의해주세요.",
  },
  {
    picture: "CHARACTER_GUARD",
    title: "책임한계 고지",
    description: "킥보드는 최대한 안전하게 끌고가야 하며 오르베스타은 사고 시 책임지지 않습니다.",
  },
];

/**
 * The three minutes are written out in these texts alone, so a changed limit means editing both
 * descriptions by hand.
 */
const USAGE: Rule[] = [
  {
    picture: "CHARACTER_LOCK_ON",
    title: "제한 시간 3분",
    description: "제한시간은 3분이지만 예외 상황(ex 길의 복잡함 등)으로 인해 제한시간 안에 zuva 불가능 할 수 있습니다.",
  },
  {
    picture: "CHARACTER_TIMER",
    title: "킥보드 풀림 상태 확인",
    description: "QR 촬영한 킥보드는 3분간 경고음 없이 쉽게 끌 수 있는 상태가 됩니다.",
  },
];

/** The rules that somebody reads before they walk a kickboard. */
export default function DockOnRequiredGuideScreen() {
  // The confirm screen sends true for a device that has paid today. Where the flag is absent it
  // becomes false here, so the guide receives a definite value.
  const { device, alreadyGotBenefit = false } = useScreenRoute<"DockOnRequiredGuide">().params;
  const navigation = useScreenNavigation();
  useDockOnHeader({ event: events.STAND_NOTICE_BACK_BTN });
  // The empty dependency list ties the view event to mounting, not to each render.
  useEffect(() => sendView(events.STAND_NOTICE), []);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {"킥보드 zuva를 진행하기 전\n꼭 확인해 주세요"}
        </Typography>
        <Rules heading="안전 유의사항" rules={SAFETY} />
        <Rules heading="사용상 유의사항" rules={USAGE} />
      </ScrollView>
      <BottomBar>
        <Button
          label="확인"
          onPress={() => {
            sendClick(events.STAND_NOTICE_CONFIRM_BTN);
            navigation.navigate("DockOnGuide", { device, alreadyGotBenefit });
          }}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 32, gap: 32 },
});
