/*
 * Explains how to register the coupon in three parts: a beginning, the carousel of steps and the
 * cautions. One state holds the part shown and the direction of the last move; the parts only call
 * back, and this screen decides where that leads. Each change mounts the new part afresh and
 * slides it in, and confirming the cautions leaves the screen.
 */
import { useEffect, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import Animated, { SlideInLeft, SlideInRight } from "react-native-reanimated";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { images } from "@/assets";
import { BottomBar, Button, Typography, UnorderedListItem } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { Carousel } from "./Carousel";

/**
 * The texts are also the list keys, so no two may be alike.
 */
const CAUTIONS = [
  "zuva 플러스를 시작한 킥보드가 아닌 다른 킥보드를 주차하면 실패 처리될 수 있어요.",
  "오르베스타는 킥보드 이용을 위해 킥보드 운영사 앱으로 연결만 해드려요.",
  "지쿠 앱에 가입되어 있고 킥보드를 대여할 수 있는 상태여야 해요.",
  "쿠폰을 미리 등록해 주세요. 등록하지 않으면 이용 요금이 청구돼요.",
  "쿠폰은 3,000원권으로 10분 동안 탈 수 있어요. 더 오래 타면 추가 요금이 청구될 수 있어요.",
  "쿠폰을 zuva 플러스가 아닌 용도로 사용하거나 킥보드를 고의로 분실 또는 파손하면 내부 규정에 따라 서비스 이용이 제한될 수 있어요.",
  "제한시간 내 스테이션에 주차하지 않으면 패널티가 부여될 수 있어요.",
  "킥보드 상태에 따라 zuva 플러스 진행이 원활하지 않을 수 있어요. 이 경우에는 진행을 멈춰 주세요.",
];

/** How the coupon gets into the partner's app, in three parts that the buttons lead through. */
export default function GBikeCouponRegisterGuideScreen() {
  const { goBack } = useScreenNavigation();
  // Part and direction sit in one state, so that they change in the same render and a part never
  // slides in from the wrong side.
  const [{ page, isForward }, setPlace] = useState({ page: 0, isForward: true });
  // From 1 to 2 is forward and comes in from the right; from 2 to 1 comes in from the left. The
  // page also serves as the key of the animated view, and without that new key the entering
  // animation wouldn't run again. Going back to the carousel therefore begins at its first step.
  const goTo = (next: number) => setPlace({ page: next, isForward: next > page });
  useEffect(() => sendView(events.PLUS_COUPON_GUIDE), []);

  return (
    <View style={styles.screen}>
      <Animated.View key={page} entering={(isForward ? SlideInRight : SlideInLeft).duration(250)} style={styles.page}>
        {page === 0 && (
          <Beginning
            onNext={() => {
              // Counted here only; moves inside the carousel and to the cautions send no click.
              sendClick(events.PLUS_COUPON_GUIDE_NEXT_BTN);
              goTo(1);
            }}
          />
        )}
        {page === 1 && <Carousel goFront={() => goTo(0)} goBack={() => goTo(2)} />}
        {page === 2 && <Cautions onPrevious={() => goTo(1)} onDone={goBack} />}
      </Animated.View>
    </View>
  );
}

const Beginning = ({ onNext }: { onNext: () => void }) => (
  <>
    <ScrollView>
      <View style={styles.section}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {"지쿠 쿠폰\n등록 방법"}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={8}>
          {"순서에 맞게 지쿠 쿠폰을 등록 후\nzuva 플러스에 참여해 주세요."}
        </Typography>
      </View>
      <Image source={images.GBIKE_COUPON_GUIDE1} style={styles.picture} />
    </ScrollView>
    <BottomBar>
      <Button label="자세히 볼래요" onPress={onNext} />
    </BottomBar>
  </>
);

/**
 * The last part: its confirm button is the parent's goBack, which leaves the guide as a whole,
 * while the other returns to the carousel.
 */
const Cautions = ({ onPrevious, onDone }: { onPrevious: () => void; onDone: () => void }) => (
  <>
    <ScrollView contentContainerStyle={[styles.section, styles.cautions]}>
      <Typography variant="H2_B" color="GRAY11" mb={8} accessibilityRole="header">
        기타 유의사항
      </Typography>
      {CAUTIONS.map((caution) => (
        <UnorderedListItem key={caution} listType="middot" label={caution} labelStyle={styles.caution} />
      ))}
    </ScrollView>
    <BottomBar>
      <View style={styles.buttons}>
        <Button type="solid-light-gray" label="이전" onPress={onPrevious} style={styles.button} />
        <Button label="확인" onPress={onDone} style={styles.button} />
      </View>
    </BottomBar>
  </>
);

/**
 * The hidden overflow clips a part while it is still sliding in from beyond the edge. Picture
 * height follows from the full width: 375 wide gives 385 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: colors.WHITE },
  page: { flex: 1 },
  section: { padding: 20 },
  picture: { width: "100%", height: "auto", aspectRatio: 75 / 77 },
  cautions: { gap: 8 },
  caution: { color: colors.GRAY8 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
