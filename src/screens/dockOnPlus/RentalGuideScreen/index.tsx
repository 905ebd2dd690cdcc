/*
 * Shows the safety rules for a partner's kickboard and opens the partner's app to rent it. The
 * device from the route decides both: `hasRxModule` whether points are mentioned at all, company
 * and serial which app link is opened. The page is left for the first one through the link's
 * success callback, not by the press itself.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Typography, UnorderedListItem } from "@/components";
import { colors, pmCompanyEnum } from "@/constants";
import { getDeepLinkOfPmService, useDialog, useOpenAppLink } from "@/hooks";
import { ridingRules } from "@/missions/ridingRules";
import { Rules } from "@/missions/Rules";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useDeviceSheetStore } from "@/stores";

/**
 * The texts serve as list keys, so no two may be alike. `isInner` marks a note that belongs to the
 * one above it: it gets a dash and is moved in by 20.
 */
const NOTES = [
  { text: "동일 기기는 1일 1회 포인트가 지급됩니다." },
  { text: "zuva 또는 타고심기 1일 1회", isInner: true },
  { text: "타고심기는 1일 5회 포인트가 지급됩니다." },
  { text: "스테이션에 있는 킥보드를 빌려 탄 후 1분 이내 스테이션에 주차할 경우 포인트가 지급되지 않습니다." },
];

const RIDDEN_AND_PARKED = "스테이션 주차하면 ‘타고심기'가 완료돼요";

/** Riding a partner's kickboard back to a station, and what that pays. */
export default function RentalGuideScreen() {
  // A caller that says nothing about the benefit gets the heading without points, so nothing is
  // promised by mistake.
  const { device, canGetBenefit = false } = useScreenRoute<"RentalGuide">().params;
  const { popToTop } = useScreenNavigation();
  const { openAppLink } = useOpenAppLink();
  const { alert } = useDialog();
  const { companyEnum, serial, hasRxModule } = device;

  const openPartnerApp = () => {
    // Closed first, whether or not the partner turns out to be supported. There may be no sheet,
    // hence the `?.`.
    useDeviceSheetStore.getState().sheetRef?.close();
    const { GBIKE, XING, ALPACA } = pmCompanyEnum;
    // Links are built for these three companies only. For another one an alert names company and
    // serial, no app is opened and the page stays.
    if (![GBIKE, XING, ALPACA].some((company) => company === companyEnum)) {
      return alert("Error", `The rental of [${companyEnum.toUpperCase()} - ${serial}] is not supported.`);
    }
    return openAppLink({ url: getDeepLinkOfPmService(companyEnum, serial), onSuccess: popToTop });
  };

  // Without `hasRxModule` both the reward and the notes on points are left out; the rules and the
  // button remain.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        {hasRxModule && <Reward canGetBenefit={canGetBenefit} />}
        <Rules heading={"킥보드 이용 시 안전 수칙을\n꼭 확인해 주세요"} rules={ridingRules} />
        {hasRxModule && (
          <View style={styles.notes}>
            <Typography variant="H7_B" color="GRAY11" mb={8} accessibilityRole="header">
              안내사항
            </Typography>
            {NOTES.map(({ text, isInner }) => (
              <UnorderedListItem
                key={text}
                listType={isInner ? "dash" : "middot"}
                label={text}
                labelStyle={styles.note}
                style={isInner && styles.inner}
              />
            ))}
          </View>
        )}
      </ScrollView>
      <BottomBar>
        <Button label="킥보드 앱으로 이동하기" onPress={openPartnerApp} />
      </BottomBar>
    </View>
  );
}

/**
 * The line about completing the mission is shown either way; the roulette and the 3,000P appear
 * only with the benefit.
 */
const Reward = ({ canGetBenefit }: { canGetBenefit: boolean }) => (
  <View>
    <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
      {canGetBenefit ? (
        <>
          {"다 타신 후 스테이션에 주차하고\n"}
          <Typography inherit color="MAIN5">
            최대 3,000P를 받으세요
          </Typography>
        </>
      ) : (
        "다 타신 후 스테이션에\n안전하게 주차해 주세요"
      )}
    </Typography>
    <Typography variant="BODY5" color="GRAY8" mt={8}>
      {canGetBenefit ? `${RIDDEN_AND_PARKED}\n룰렛을 돌리고 포인트를 받아보세요` : RIDDEN_AND_PARKED}
    </Typography>
    <Image source={images.POINT} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { gap: 28, padding: 20 },
  picture: { width: "100%", height: "auto", aspectRatio: 1.875, marginTop: 20 },
  notes: { gap: 4 },
  note: { color: colors.GRAY8 },
  inner: { marginLeft: 20 },
});
