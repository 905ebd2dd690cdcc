/*
 * Loads the coupon number that belongs to one activity and helps the user carry it by hand into
 * the partner's app: copy it, then open that app. The query result drives the whole page, and its
 * states matter: undefined while nothing has arrived, an empty string when the answer held no
 * number, and otherwise the number itself. The card in the page and the button in the bottom bar
 * share one copy handler and differ in the event they report.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { requestFetchGBikeCoupon } from "@/api";
import type { IconName } from "@/assets";
import { BottomBar, Button, Icon, LoadingOrFailure, Pressable, Typography } from "@/components";
import { type ColorName, colors, pmServiceScreenUrl, radii } from "@/constants";
import { useOpenAppLink } from "@/hooks";
import { IconLink } from "@/missions/dockOnPlus/IconLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { copyText } from "@/platform/clipboard";
import { useServerQuery } from "@/query";
import { useSnackBarStore } from "@/stores";

/** The partner's coupon for a ride, to be taken over into the partner's app. */
export default function GBikeCouponRegisterScreen() {
  const { activityId } = useScreenRoute<"GBikeCouponRegister">().params;
  const navigation = useScreenNavigation();
  const { openAppLink } = useOpenAppLink();
  useEffect(() => sendView(events.PLUS_COUPON), []);

  const coupon = useServerQuery({
    key: ["/rozode-vuzed-plus/activity/coupon", activityId],
    // An answer without a row becomes an empty string, because undefined is what the render below
    // reads as nothing loaded yet.
    queryFn: async () => (await requestFetchGBikeCoupon(activityId)).row ?? "",
  });
  // Both copy buttons pass in their own event. It is sent before the outcome is known, so a tap
  // counts even if there is no number to copy.
  const copy = async (event: string) => {
    sendClick(event);
    // The clipboard is written before the message is shown, so the success text appears after the
    // write has finished. With an empty string nothing is written, and the message says that no
    // text was found.
    if (coupon.data) await copyText(coupon.data);
    const label = coupon.data ? "지쿠 쿠폰 번호가 복사되었습니다." : "복사할 텍스트를 찾을 수 없습니다.";
    useSnackBarStore.getState().show({ label, position: "top" });
  };

  // Compares with undefined instead of testing for a falsy value: an empty string must get
  // through, so that the page appears with "-" in place of the number.
  if (coupon.data === undefined) return <LoadingOrFailure failure={coupon.error} onRetry={coupon.refetch} />;
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H9_M" color="MAIN5">
          zuva 플러스
        </Typography>
        <Typography variant="H2_B" color="GRAY11" mt={4} mb={20} accessibilityRole="header">
          {"지쿠 쿠폰을 복사한 후\n지쿠앱에 등록해 주세요"}
        </Typography>
        <Step icon="COPY_FILL_GRAY" text="아래 쿠폰 번호를 복사해 주세요." />
        <Step icon="COUPON" color="GREEN4" text="지쿠 앱 쿠폰등록란에 붙여넣기하면 끝!" />
        <Pressable
          hitSlop={0}
          onPress={() => copy(events.PLUS_COUPON_COPY_ONPAGE_BTN)}
          accessibilityLabel={`쿠폰번호 ${coupon.data} 복사하기`}
          style={styles.coupon}
        >
          <Typography variant="BODY7" color="GRAY8">
            쿠폰번호
          </Typography>
          <Typography variant="H3_B" color="GRAY11" textAlign="center" mt={4}>
            {coupon.data || "-"}
          </Typography>
          <View style={styles.pill}>
            <Typography variant="H10_M" color="WHITE">
              복사하기
            </Typography>
          </View>
        </Pressable>
        <IconLink
          icon="QUESTION_CIRCLE"
          label="더 자세히 알고 싶어요"
          onPress={() => {
            sendClick(events.PLUS_COUPON_GUIDE_BTN);
            navigation.navigate("GBikeCouponRegisterGuide");
          }}
        />
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <Button
            type="solid-light-gray"
            label="쿠폰 복사하기"
            onPress={() => copy(events.PLUS_COUPON_COPY_BTN)}
            style={styles.button}
            contentsStyle={styles.buttonContents}
          />
          <Button
            label="지쿠 앱으로 이동"
            onPress={() => {
              sendClick(events.PLUS_COUPON_TOGCOO_BTN);
              // goBack is handed over as the success callback instead of being called here, so the
              // user stays on the page with the number if the app can't be opened.
              return openAppLink({ url: pmServiceScreenUrl.gbike.COUPON_LIST, onSuccess: navigation.goBack });
            }}
            style={styles.button}
            contentsStyle={styles.buttonContents}
          />
        </View>
      </BottomBar>
    </View>
  );
}

const Step = ({ icon, color, text }: { icon: IconName; color?: ColorName; text: string }) => (
  <View style={styles.step}>
    <Icon name={icon} color={color} />
    <Typography variant="BODY6" color="GRAY10" flex={1}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { padding: 20 },
  step: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 32 },
  coupon: { alignItems: "center", marginVertical: 20, padding: 24, borderRadius: 16, backgroundColor: colors.GRAY1 },
  pill: {
    marginTop: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY10,
  },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
  buttonContents: { paddingHorizontal: 8 },
});
