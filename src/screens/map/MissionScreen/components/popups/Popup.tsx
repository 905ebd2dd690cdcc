/*
 * Draws one of three announcements in a modal over the map. The caller owns the visibility: an
 * undefined notice hides the modal, and a press on the button does no more than call back, so the
 * caller has to clear the notice to close it. The notice's `type` picks the body, which is put
 * together from small title, picture and box pieces. The title and the box are exported because
 * the store invitation is built from them too.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Button, Modal, Typo } from "@/components";
import { colors } from "@/constants";

/** What the map has to tell today. */
export type Notice =
  | { type: "pickupPlus"; region: string }
  | { type: "region"; regions: string }
  | { type: "goldenChance"; isLastDay: boolean };

/**
 * There is no separate flag for visibility, so a shown card without contents can't be asked for.
 */
type Props = { notice?: Notice; onDismiss: () => void };

/** A notice in the middle of the map, closed by its button alone. */
export const Popup = ({ notice, onDismiss }: Props) => (
  <Modal visible={notice !== undefined} dismissable={false} contentContainerStyle={styles.card}>
    {notice && <Contents {...notice} />}
    <Button label="확인" onPress={onDismiss} style={styles.button} />
  </Modal>
);

/**
 * Takes the notice spread out as its props, so that a check of `type` narrows the other fields. It
 * is mounted only while there is a notice. There is no default case, so a new type of notice needs
 * its own case here.
 */
const Contents = (notice: Notice) => {
  switch (notice.type) {
    case "goldenChance":
      return <GoldenChance isLastDay={notice.isLastDay} />;
    // With no `regions` the title and the picture stay and the box is left out. The `!!` matters:
    // an empty string would otherwise itself become a child of the modal, and React Native takes
    // bare strings only inside a text.
    case "region":
      return (
        <>
          <Title>{"오르베스타 킥보드 서비스를\n많은 분들이 이용할 수 있도록\n지역을 넓히고 있어요!"}</Title>
          <Picture source={images.STATION_AREA_POPUP} />
          {!!notice.regions && (
            <Box>{`현재는 ${notice.regions}\n지역에서 이용할 수 있어요.\n곧 다른 지역에서도 만나요!`}</Box>
          )}
        </>
      );
    case "pickupPlus":
      return (
        <>
          <Title>
            <Typo style={styles.product}>zuva 플러스</Typo>
            {" 서비스를\n많은 분들이 이용할 수 있도록\n지역을 넓히고 있어요!"}
          </Title>
          <Picture source={images.STATION_PICKUP_PLUS_POPUP} />
          <Box>{`현재는 ${notice.region} 지역에서 이용할 수 있어요.\n곧 다른 지역에서도 만나요!`}</Box>
        </>
      );
  }
};

/**
 * Knows two endings only: "오늘" on the last day and "내일" otherwise. The sentence is therefore right
 * on the last day and on the day before it, not earlier.
 */
const GoldenChance = ({ isLastDay }: { isLastDay: boolean }) => (
  <>
    <Title>{"지도에 황금 킥보드가\n생성되었어요!"}</Title>
    <Typo type="BODY6" style={styles.description}>
      {`황금킥보드는 ${isLastDay ? "오늘" : "내일"} 밤 12시에 사라져요!`}
    </Typo>
    <View style={styles.golden}>
      <Image source={images.GOLDEN_CHANCE} style={styles.scooter} resizeMode="contain" />
      <View style={styles.prize}>
        <Typo type="H8_M" style={styles.prizeText}>
          {"황금 킥보드 zuva 후\n최대 3,000P를 획득해 보세요!"}
        </Typo>
      </View>
    </View>
  </>
);

export const Title = ({ children }: { children: ReactNode }) => (
  <Typo type="H4_B" style={styles.title}>
    {children}
  </Typo>
);

const Picture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} style={styles.picture} resizeMode="contain" />
);

export const Box = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <Typo type="BODY7" style={styles.boxText}>
      {children}
    </Typo>
  </View>
);

/**
 * The picture's height follows from its width through the ratio: 295 points of width give 126 of
 * height, and 590 would give 252.
 */
const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 12 },
  title: { textAlign: "center", color: colors.GRAY11 },
  product: { color: colors.MAIN6 },
  picture: { width: "100%", height: "auto", aspectRatio: 295 / 126, marginTop: 12, borderRadius: 12 },
  box: { marginTop: 12, padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
  boxText: { textAlign: "center", color: colors.GRAY8 },
  description: { marginTop: 8, textAlign: "center", color: colors.GRAY9 },
  golden: {
    alignItems: "center",
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.YELLOW10,
  },
  scooter: { width: 178, height: 121 },
  prize: { alignSelf: "stretch", padding: 10, borderRadius: 8, backgroundColor: colors.YELLOW11 },
  prizeText: { textAlign: "center", color: colors.GRAY11 },
  button: { marginTop: 24 },
});
