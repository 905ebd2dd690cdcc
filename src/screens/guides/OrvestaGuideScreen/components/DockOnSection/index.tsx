/*
 * Draws the page on bringing stray kickboards back to a station: six numbered steps, then a grey
 * block of cautions outside the numbering. The steps hold panels built from the small components
 * below, and the repeated parts are mapped from the arrays cautions and ways. Those constants
 * stand below DockOnSection, which works because they are read at render time, after the module
 * has finished loading.
 */
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";

import { Typography, UnorderedListItem } from "@/components";
import { colors, radii } from "@/constants";

import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { ModulePanel, Panel, PicturePair } from "../panels";
import {
  CIRCLE,
  CROSS,
  DOCK_ON1_2,
  DOCK_ON1_5,
  DOCK_ON1_6,
  DOCK_ON1_7,
  DOCK_ON1_FOOTER_HEADING,
  DOCK_ON2,
  DOCK_ON3_1,
  DOCK_ON3_2,
  DOCK_ON3_3,
  DOCK_ON3_HEADING,
  DOCK_ON4_1,
  DOCK_ON5_3,
  DOCK_ON5_4,
  DOCK_ON5_5,
  DOCK_ON5_6,
} from "./assets";

/**
 * The steps hand their pictures over as children instead of image, so the default picture size of
 * GuideSteps doesn't apply and the sizes are set here. Children come last in a step, which puts
 * the panels below title and description.
 */
export const DockOnSection = () => (
  <GuidePage title="zuva" subTitle={"길거리에 방치되어 있는 킥보드를\n빌려타지 않고 스테이션에 정리하는 것을 말해요."}>
    <GuideSteps
      steps={[
        {
          title: "스테이션 근처에서 ‘포인트 라벨’이 표시된 킥보드를 찾아 주세요",
          description: <ModulePanel />,
          children: <WaysToStart />,
        },
        {
          title: "잠금이 풀린 킥보드를 가까운 스테이션까지 옮겨 주세요. 꼭 걸어서 이동해야 해요",
          description: "제한시간은 3분이에요!",
          children: <PicturePanel source={DOCK_ON2} width={291} height={252} />,
        },
        { title: "킥보드를 스테이션에 주차하여 정리해 주세요", children: <ParkingCheck /> },
        {
          title: "주차 완료하면 포인트를 받을 수 있어요",
          children: <PicturePanel source={DOCK_ON4_1} width={220} height={348} />,
        },
        {
          title: "zuva를 반복하면, 최대 3,000P를\n받을 수 있는 황금 킥보드가 생성돼요",
          description: "황금 킥보드를 zuva 해보세요!",
          children: (
            <Panel>
              <PicturePair pictures={[{ source: DOCK_ON5_3 }, { source: DOCK_ON5_4 }]} />
            </Panel>
          ),
        },
        {
          title: "주차 후 오르베스타 앱에서 zuva 현황을\n확인할 수 있어요",
          children: (
            <Panel>
              <PicturePair
                pictures={[
                  { source: DOCK_ON5_5, caption: "‘현황목록’ 선택" },
                  { source: DOCK_ON5_6, caption: "zuva 현황 확인" },
                ]}
              />
            </Panel>
          ),
        },
      ]}
    />
    <View style={styles.cautions}>
      {cautions.map(({ heading, rows }) => (
        <View key={heading} style={styles.cautionList}>
          <Typography variant="H7_B" color="GRAY11" accessibilityRole="header">
            {heading}
          </Typography>
          {rows.map((row) => (
            <UnorderedListItem key={row} listType="middot" label={row} labelStyle={styles.caution} />
          ))}
        </View>
      ))}
    </View>
  </GuidePage>
);

/**
 * Headings and rows also serve as React keys, so headings must differ from one another, and so
 * must the rows under one heading.
 */
const cautions = [
  {
    heading: "zuva 안전 유의사항",
    rows: [
      "킥보드를 스테이션까지 옮길 때는 반드시 걸어서 이동해 주세요. (킥보드에 탑승하면 안돼요.)",
      "이동할 때 보행자나 길거리 시설물에 부딪히지 않도록 주의해 주세요.",
      "주어진 시간 안에 주차까지 완료되어야 하며 시간 초과시 실패 처리 됩니다. 혼잡한 거리나 신호 대기로 시간이 부족할 수 있으니 여유 있게 진행해 주세요.",
    ],
  },
  {
    heading: "책임한계 고지",
    rows: [
      "zuva는 사용자의 자발적인 활동이며, 활동 중 발생한 안전사고에 대해 오르베스타는 어떠한 책임도 지지 않습니다.",
    ],
  },
];

/**
 * The satisfies clause holds pictures to exactly two entries while keeping their inferred shape.
 * Without it pictures would widen to an array of any length, and a way with one picture would pass
 * unnoticed. The field order is the React key and must be unique.
 */
const ways = [
  {
    order: "첫번째 방법",
    name: "QR로 탐색하기",
    pictures: [
      { source: DOCK_ON1_5, caption: "지도 QR 선택" },
      { source: DOCK_ON1_2, caption: "QR로 킥보드 촬영" },
    ],
  },
  {
    order: "두번째 방법",
    name: "지도에서 탐색하기",
    pictures: [
      { source: DOCK_ON1_6, caption: "포인트 확인 후 킥보드 선택" },
      { source: DOCK_ON1_7, caption: "‘zuva’ 버튼 선택" },
    ],
  },
] satisfies { pictures: [object, object]; [text: string]: unknown }[];

/**
 * Both ways and the tip share one panel. The pair is taken apart and put together again as [first,
 * second], which gives PicturePair the two-entry tuple it demands.
 */
const WaysToStart = () => (
  <Panel style={styles.ways}>
    {ways.map(({ order, name, pictures: [first, second] }) => (
      <View key={order}>
        <Typography variant="H12_M" color="MAIN5">
          {order}
        </Typography>
        <Typography variant="H7_M" color="GRAY11" mb={12}>
          {name}
        </Typography>
        <PicturePair pictures={[first, second]} />
      </View>
    ))}
    <View style={styles.tip}>
      <Image source={DOCK_ON1_FOOTER_HEADING} style={{ width: 47, height: 19 }} alt="TIP!" />
      <Typography variant="BODY9" color="GRAY8" textAlign="center">
        {"킥보드의 QR 코드를 촬영한 뒤\n"}
        <Typography inherit bold>
          잠금이 풀렸는지
        </Typography>
        {" 확인하고 zuva를 시작해 주세요."}
      </Typography>
    </View>
  </Panel>
);

/**
 * Width and height are the full size; the height itself is only used for the ratio. Where the
 * panel is narrower, maxWidth cuts the width and the height follows: 291 by 252 in a space of 200
 * becomes about 173 high.
 */
const PicturePanel = ({ source, width, height }: { source: ImageRequireSource; width: number; height: number }) => (
  <Panel style={styles.picturePanel}>
    <Image source={source} style={[styles.picture, { width, aspectRatio: width / height }]} />
  </Panel>
);

/**
 * Uses the picture style directly instead of PicturePanel, because the heading, the text and the
 * two lights stand on the same ground as the picture.
 */
const ParkingCheck = () => (
  <Panel style={styles.picturePanel}>
    <Image source={DOCK_ON3_1} style={[styles.picture, { width: 252, aspectRatio: 252 / 187 }]} />
    <Image source={DOCK_ON3_HEADING} style={{ width: 41, height: 19, marginTop: 20 }} alt="체크" />
    <Typography variant="H9_M" color="GRAY8" textAlign="center" mt={8} mb={16}>
      스테이션에 정상적으로 주차됐는지 확인!
    </Typography>
    <View style={styles.lights}>
      <Light source={DOCK_ON3_2} mark={CIRCLE} text={"초록불과\n‘충전이 시작되었습니다’\n음성을 확인해 주세요."} />
      <Light
        source={DOCK_ON3_3}
        mark={CROSS}
        text={"혹시 빨간불이 나왔다면\n초록불로 바뀔 때까지\n조금만 기다려 주세요."}
      />
    </View>
  </Panel>
);

/**
 * The column may shrink so that two of them fit side by side. Its picture shrinks along and stays
 * square, while the mark keeps its 24 by 24.
 */
const Light = ({ source, mark, text }: { source: ImageRequireSource; mark: ImageRequireSource; text: string }) => (
  <View style={styles.light}>
    <Image source={source} style={styles.lightPicture} />
    <Image source={mark} style={{ width: 24, height: 24 }} />
    <Typography variant="H12_M" color="GRAY8" textAlign="center">
      {text}
    </Typography>
  </View>
);

/**
 * Panel applies a passed style after its own, so ways replaces the ground colour and keeps the
 * padding. The lights row needs alignSelf "stretch": its parent centres its children, and a row as
 * narrow as its contents would leave space-between nothing to share out. A height of "auto"
 * overrides the height a bundled image brings along, so that aspectRatio can set it.
 */
const styles = StyleSheet.create({
  ways: { gap: 28, backgroundColor: colors.GRAY2 },
  tip: { alignItems: "center", gap: 8, padding: 16, borderRadius: radii.sm, backgroundColor: colors.MAIN1 },
  picturePanel: { alignItems: "center" },
  picture: { maxWidth: "100%", height: "auto" },
  lights: { flexDirection: "row", justifyContent: "space-between", alignSelf: "stretch", gap: 8 },
  light: { flexShrink: 1, alignItems: "center", gap: 8 },
  lightPicture: { width: 110, maxWidth: "100%", height: "auto", aspectRatio: 1 },
  cautions: { gap: 28, paddingVertical: 28, paddingHorizontal: 20, backgroundColor: colors.GRAY1 },
  cautionList: { gap: 8 },
  caution: { color: colors.GRAY11 },
});
