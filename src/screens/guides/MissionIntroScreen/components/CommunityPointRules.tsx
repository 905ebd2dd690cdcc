/*
 * Draws the rules for community points: a stack of pictures, then notes set as text. Both come
 * from tables in this module, so a change of content needs no change of layout. A note may hold a
 * link among its words or a list of penalties, which is drawn indented below it. The page sets no
 * background of its own and relies on the screen around it for the dark ground, in the same colour
 * that the header gets here.
 */
import { StyleSheet, View } from "react-native";

import type { ImageName } from "@/assets";
import { Typography, UnorderedListItem } from "@/components";
import { URL_WEB_SITE } from "@/constants";
import { openLink } from "@/utils";

import { COMMUNITY_GROUND } from "../pages";
import { DarkHeader } from "./DarkHeader";
import { Picture } from "./Picture";

/**
 * Listed in the order they are shown. Each height belongs to a page 375 wide and is turned into an
 * aspect ratio, so the first picture, 923 high there, is 1846 high on a page 750 wide. A height
 * that doesn't fit the image would distort its frame. Names also serve as keys and must not
 * repeat.
 */
const pictures: [name: ImageName, height: number][] = [
  ["COMMUNITY_POINT_GUIDE1", 923],
  ["COMMUNITY_POINT_GUIDE2", 532],
  ["COMMUNITY_POINT_GUIDE3", 659],
  ["COMMUNITY_POINT_GUIDE4", 424],
  ["COMMUNITY_POINT_GUIDE5", 976],
  ["COMMUNITY_POINT_GUIDE6", 855],
  ["COMMUNITY_POINT_GUIDE7", 769],
];

/**
 * An element rather than a component: it takes no props, so it can be made once and set into the
 * sentence of a rule below. It has to be declared before `rules`, which uses it as soon as the
 * module loads.
 */
const policyLink = (
  <Typography
    inherit
    bold
    underline
    accessibilityRole="link"
    onPress={() => openLink(`${URL_WEB_SITE}/terms/operationalPolicy`)}
  >
    운영 정책
  </Typography>
);

/**
 * `penalties` is optional, and the rendering takes an empty list in its place. The penalty texts
 * are their own keys, so within one rule they must differ.
 */
const rules = [
  {
    text: "보유 포인트를 확인한 뒤 포인트를 걸어 요청해 주세요. 잔액이 부족해 지급하지 못하면 패널티가 부과될 수 있어요.",
  },
  { text: "지급된 포인트는 환불이 불가능해요." },
  { text: "궁금해요, 해주세요를 통해 지급받은 포인트의 유효기간은 지급 받은 날로부터 12개월이에요." },
  {
    text: (
      <>
        궁금해요는 포인트 지급 기간이 없고 지급이 의무는 아니에요. 다만 고의로 계속 지급하지 않는다고 판단되면{" "}
        {policyLink}에 따라 이용이 제한될 수 있어요.
      </>
    ),
  },
  {
    text: "해주세요의 경우 포인트 지급 기간 내 댓글을 선택하여 지급하지 않을 경우, 미지급 횟수에 따라 패널티가 부과돼요.",
    penalties: [
      "누적 1회 미지급 시, 경고 1회",
      "누적 2회 미지급 시, 경고 2회",
      "누적 3회 미지급 시, 7일 간 전체 커뮤니티 내 신규 게시글 업로드 불가",
    ],
  },
  {
    text: "부득이한 사유로 지급이 어렵다면, 지급 기간 내 해주세요 게시글에 [포인트 미지급 사유]를 입력해 주세요. 패널티를 피할 수 있어요.",
  },
  { text: "해주세요 게시글을 등록할 때 개인정보가 노출되지 않도록 주의해 주세요." },
];

/** How points are asked for and paid among neighbours. */
export const CommunityPointRules = () => (
  <View>
    <DarkHeader ground={COMMUNITY_GROUND} />
    {pictures.map(([name, height]) => (
      <Picture key={name} name={name} height={height} />
    ))}
    <View style={styles.rules}>
      <Typography variant="H7_B" color="WHITE" accessibilityRole="header">
        유의사항
      </Typography>
      {rules.map(({ text, penalties = [] }, index) => (
        <View key={index} style={styles.rule}>
          <Rule>{text}</Rule>
          {penalties.map((penalty) => (
            <View key={penalty} style={styles.penalty}>
              <Rule>{penalty}</Rule>
            </View>
          ))}
        </View>
      ))}
    </View>
  </View>
);

/**
 * Used for notes and penalties alike. The same grey goes to the dot and to the words, and flex
 * lets long words wrap beside the dot.
 */
const Rule = ({ children }: { children: React.ReactNode }) => (
  <UnorderedListItem listType="middot" labelStyle={styles.text}>
    <Typography variant="BODY7" style={[styles.text, styles.words]}>
      {children}
    </Typography>
  </UnorderedListItem>
);

const styles = StyleSheet.create({
  rules: { gap: 10, marginTop: 50, paddingHorizontal: 20, paddingBottom: 40 },
  rule: { gap: 4 },
  penalty: { paddingLeft: 14 },
  text: { color: "#B6B8BA" },
  words: { flex: 1 },
});
