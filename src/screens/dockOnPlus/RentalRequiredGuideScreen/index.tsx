/*
 * Shows four safety rules and then opens the operator's app for the kickboard named by `company`
 * and `pmId` in the route. Viewing the page, going back and pressing the button each have their
 * own analytics event.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customDockOffEventCategories as events, sendClick, sendView } from "@/analytics";
import { BottomBar, Button, Typography, useBackArrow } from "@/components";
import { colors } from "@/constants";
import { getDeepLinkOfPmService, useOpenAppLink } from "@/hooks";
import { type Rule, Rules } from "@/missions/Rules";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

/**
 * Passed to `Rules` without a heading, since this page draws its own above them.
 */
const SAFETY: Rule[] = [
  { picture: "CHARACTER_HELMET", title: "헬멧 착용", description: "안전을 위해 헬멧을 꼭 착용합니다." },
  { picture: "CHARACTER_DEVICE_CHECK", title: "킥보드 상태 확인", description: "탑승전 킥보드 상태를 확인해 주세요." },
  { picture: "CHARACTER_DRUNK", title: "음주운전 금지", description: "음주운전은 절대 하지마세요!" },
  {
    picture: "CHARACTER_TWINS",
    title: "2인 이상 탑승 금지",
    description: "한 킥보드에는 반드시 한 명만 탑승해야 합니다.",
  },
];

/** The rules of riding, before the operator's own app takes over. */
export default function RentalRequiredGuideScreen() {
  // Both are needed for the app link and have no fallback here; the route's row lists them under
  // `needs`.
  const { company, pmId } = useScreenRoute<"RentalRequiredGuide">().params;
  const { popToTop } = useScreenNavigation();
  const { openAppLink } = useOpenAppLink();
  useBackArrow({ event: events.KICK_RENT_NOTICE_NORX_BACK_BTN });
  // The empty list keeps later renders from sending the view again.
  useEffect(() => sendView(events.KICK_RENT_NOTICE_NORX), []);

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" mb={24} accessibilityRole="header">
          {"킥보드 이용 시 안전 수칙을\n꼭 확인해 주세요"}
        </Typography>
        <Rules rules={SAFETY} />
      </ScrollView>
      <BottomBar>
        <Button
          label="킥보드 앱으로 이동하기"
          onPress={() => {
            // Sent before the app is opened, so the press is counted even if opening fails.
            // `popToTop` is left to the success callback, which keeps the page in place otherwise.
            sendClick(events.KICK_RENT_NOTICE_NORX_GOTOAPP_BTN);
            return openAppLink({ url: getDeepLinkOfPmService(company, pmId), onSuccess: popToTop });
          }}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { padding: 20 },
});
