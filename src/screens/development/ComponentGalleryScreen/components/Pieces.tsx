/*
 * Lays out small display components in their variants, one section for each group, using fixed
 * data and press handlers that do nothing. Nothing here holds state or loads anything, so what
 * shows depends only on the props written below and on the shared constants.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import {
  BottomSheetXCloseHandle,
  Coupon,
  Gradient,
  ImageCarousel,
  Indicator,
  Loading,
  ProfileBadge,
  Progress,
  Shadow,
  Skeleton,
  SocialButton,
  SubjectButton,
  Typography,
  ZoomableView,
} from "@/components";
import { colors, socials } from "@/constants";

import { Section } from "./Section";

/**
 * Base for every subject button; the variants spread it and change only the title, icon type or
 * highlight. `as const` keeps "NONE" a literal type, where a plain object would widen it to
 * string.
 */
const subject = {
  id: 1,
  title: "우리동네",
  viewable: true,
  iconType: "NONE",
  isHighlighted: false,
  isHotSubject: false,
  sorting: 1,
  text: "",
} as const;

/**
 * React Native's bundler turns an imported picture into a numeric id, which is what the cast tells
 * the type checker.
 */
const pictures = [images.GOLDEN_CHANCE, images.STATION_AREA_POPUP, images.STORE_ONBOARDING_POPUP] as number[];

/**
 * Takes its props from `Coupon` itself, so a new coupon state can be shown without touching this
 * type. The empty `onPress` comes after the spread and wins over one passed in; the content is
 * fixed as well.
 */
const Ticket = (state: Parameters<typeof Coupon>[0]) => (
  <Coupon {...state} onPress={() => {}}>
    <View style={styles.ticket}>
      <Typography variant="H7_B" color="GRAY11">
        아메리카노 1,000원 할인
      </Typography>
      <Typography variant="BODY9" color="GRAY6" mt={4}>
        2026.12.31까지 사용 가능
      </Typography>
    </View>
  </Coupon>
);

/**
 * The social buttons use the values of `socials` as keys, so those values must differ. In the
 * shadow list `as const` keeps the names as literal types, and each name serves as key, shadow
 * type and caption.
 */
export const Pieces = () => (
  <>
    <Section title="ProfileBadge" row>
      <ProfileBadge label="우리동네" />
      <ProfileBadge label="답변완료" colorScheme="purple" />
      <ProfileBadge label="마감임박" colorScheme="red" />
      <ProfileBadge label="3일 남음" colorScheme="point" point={500} />
      <ProfileBadge label="채택완료" colorScheme="point" />
    </Section>
    <Section title="SubjectButton" row>
      <SubjectButton subject={subject} selected />
      <SubjectButton subject={subject} />
      <SubjectButton subject={{ ...subject, title: "해주세요", iconType: "POINT" }} />
      <SubjectButton subject={{ ...subject, title: "해주세요", iconType: "POINT" }} selected />
      <SubjectButton subject={{ ...subject, title: "이벤트", iconType: "EVENT", isHighlighted: true }} />
    </Section>
    <Section title="Coupon">
      <Ticket />
      <Ticket downloaded />
      <Ticket used />
    </Section>
    <Section title="SocialButton">
      {Object.values(socials).map((social) => (
        <SocialButton key={social} social={social} />
      ))}
    </Section>
    <Section title="Indicator, Progress, Skeleton, Loading">
      <Indicator page={1} totalPage={4} />
      <Progress percentage={60} />
      <Skeleton height={72} />
      <Loading />
    </Section>
    <Section title="Shadow, Gradient" row>
      {(["DP1", "DP2", "DP4", "DP8", "DP16"] as const).map((type) => (
        <Shadow key={type} type={type} style={styles.tile}>
          <Typography variant="BODY9" color="GRAY8">
            {type}
          </Typography>
        </Shadow>
      ))}
      <Gradient degree={180} colors={colors.GRADIENT} style={styles.tile} />
    </Section>
    <Section title="ImageCarousel, ZoomableView, BottomSheetXCloseHandle">
      <View style={styles.wide}>
        <ImageCarousel images={pictures} ratioX={5} ratioY={3} onPress={() => {}} />
      </View>
      <View style={styles.frame}>
        <ZoomableView h={160} testID="zoomed">
          <Image source={images.STATION_AREA_POPUP} style={styles.picture} resizeMode="contain" />
        </ZoomableView>
      </View>
      <BottomSheetXCloseHandle onDismiss={() => {}} />
    </Section>
  </>
);

/**
 * `wide` takes back the 20 of padding that the gallery page adds on each side, so the carousel
 * reaches the edges; change the two together. `frame` clips the picture when it is zoomed past its
 * box, which would otherwise cover the neighbouring sections.
 */
const styles = StyleSheet.create({
  ticket: { padding: 16 },
  wide: { marginHorizontal: -20 },
  frame: { overflow: "hidden" },
  picture: { width: "100%", height: "100%" },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    width: 72,
    height: 72,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
});
