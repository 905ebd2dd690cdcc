/*
 * Leads through the coupon steps with one picture per page, moved by swiping or by the buttons.
 * The scroll position decides: a button only scrolls, onScroll works out the page shown, and the
 * step set from it changes the texts and the dots. Past either end the parent takes over.
 */
import { useRef, useState } from "react";
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Indicator, Typography } from "@/components";
import { useAnnouncement } from "@/hooks";

/**
 * Order matters here: a step's index is also its page in the pager and its dot.
 */
const STEPS = [
  {
    title: "오르베스타 앱에서\n쿠폰 복사하기",
    text: "쿠폰 번호를 복사한 다음 ‘지쿠 앱으로 이동’ 버튼을 눌러 주세요.",
    picture: images.GBIKE_COUPON_GUIDE2,
  },
  {
    title: "지쿠 앱에서\n쿠폰 등록하러 가기",
    text: "지쿠 앱 메인 화면에서 쿠폰 메뉴를 선택해 주세요.",
    picture: images.GBIKE_COUPON_GUIDE3,
  },
  {
    title: "쿠폰 번호 붙여넣은 후\n등록하기",
    text: "복사한 쿠폰 번호를 입력란에 붙여넣고 등록 버튼을 눌러 주세요.",
    picture: images.GBIKE_COUPON_GUIDE4,
  },
  {
    title: "지쿠 앱에서\n킥보드 대여하기",
    text: "지쿠 앱의 대여 전 화면에서 등록한 쿠폰을 선택해 주세요.",
    picture: images.GBIKE_COUPON_GUIDE5,
  },
  {
    title: "킥보드 대여 중\n쿠폰 적용하기",
    text: "킥보드를 대여한 다음에도 쿠폰을 적용하거나 바꿀 수 있어요.",
    picture: images.GBIKE_COUPON_GUIDE6,
  },
];

type Props = {
  /** From the first step back. */
  goFront: () => void;
  /** On from the last step. */
  goBack: () => void;
};

/** The steps of the registration. The texts follow the picture that is swiped to. */
export const Carousel = ({ goFront, goBack }: Props) => {
  // Each picture is as wide as the window, so that one page of the pager holds exactly one picture
  // and offsets divide evenly.
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [step, setStep] = useState(0);
  // Doesn't set the step itself, as onScroll does so on the way. With five steps, back from 0
  // gives -1 and calls goFront, on from 4 gives 5 and calls goBack; at a width of 390, step 2
  // scrolls to 780.
  const goTo = (next: number) => {
    if (next < 0) goFront();
    else if (next >= STEPS.length) goBack();
    else pager.current?.scrollTo({ x: next * width });
  };
  const { title, text } = STEPS[step];
  // A swipe changes texts that lie above the finger, so they are announced for those who don't see
  // them change.
  useAnnouncement(`${title} ${text}`);

  return (
    <>
      <ScrollView>
        <View style={styles.texts}>
          <Typography variant="H2_B" color="GRAY11" textAlign="center" accessibilityRole="header">
            {title}
          </Typography>
          <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
            {text}
          </Typography>
        </View>
        <Indicator page={step} totalPage={STEPS.length} gap={6} style={styles.dots} />
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={50}
          onScroll={({ nativeEvent }) => {
            // The nearer page wins: at a width of 390 an offset of 190 is still page 0, and 200 is
            // already page 1.
            const shown = Math.round(nativeEvent.contentOffset.x / width);
            // Overscrolling can give offsets before the first or beyond the last page. Without the
            // clamp STEPS[step] would be undefined and the render would fail.
            setStep(Math.min(Math.max(shown, 0), STEPS.length - 1));
          }}
        >
          {STEPS.map(({ picture }, index) => (
            <Image key={index} source={picture} style={[styles.picture, { width }]} />
          ))}
        </ScrollView>
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <Button type="solid-light-gray" label="이전" onPress={() => goTo(step - 1)} style={styles.button} />
          <Button label="다음" onPress={() => goTo(step + 1)} style={styles.button} />
        </View>
      </BottomBar>
    </>
  );
};

/**
 * The minimum height keeps the dots and pictures in place when a step has a shorter text.
 */
const styles = StyleSheet.create({
  texts: { minHeight: 136, padding: 20, paddingBottom: 12 },
  dots: { marginBottom: 12 },
  picture: { height: "auto", aspectRatio: 75 / 77 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
