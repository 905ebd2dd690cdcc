/*
 * Tells the user that the kickboard wasn't parked at a station, so the 1,000P stay gone, and lists
 * where parking is forbidden. It holds no state and decides nothing: both actions at the bottom
 * come in as props. The zone texts serve as list keys too, so they have to differ from each other.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Icon, Typography, UnorderedListItem } from "@/components";
import { colors, radii, strings } from "@/constants";
import { TextLink } from "@/missions/TextLink";

/**
 * onPress belongs to the large photo button, link to the text link below it. The button's
 * accessibility label names the action first and then that it is required, while on screen the
 * badge stands in front.
 */
type Props = { onPress: () => void; link: { label: string; onPress: () => void } };

/** The stake is gone, and the kickboard may stand where it gets towed. */
export const Failure = ({ onPress, link }: Props) => (
  <View style={styles.screen}>
    <ScrollView contentContainerStyle={styles.contents}>
      <Typography variant="H2_B" color="GRAY11" mx={20} accessibilityRole="header">
        {"스테이션에 킥보드가 주차되지 않아 "}
        <Typography inherit color="MAIN5">
          1,000P
        </Typography>
        가 반환되지 않아요.
      </Typography>
      <Typography variant="BODY5" color="GRAY8" mt={12} mx={20}>
        주차된 위치가 주차금지구역이 아닌지 확인해주세요. 견인되는 경우, 견인비가 청구될 수 있어요.
      </Typography>
      <Image source={images.NO_PARKING_ZONE_MAP} style={styles.picture} />
      <View style={styles.zones}>
        <Typography variant="H5_B" color="GRAY11" mb={12} accessibilityRole="header">
          주차금지구역 안내
        </Typography>
        <View style={styles.intro}>
          <Icon name="NAV_MAP_ACTIVE" />
          <Typography variant="BODY6" color="GRAY11" flex={1}>
            {"아래 장소는 "}
            <Typography inherit bold>
              주차금지구역
            </Typography>
            에 해당돼요.
          </Typography>
        </View>
        {strings.NO_PARKING_ZONE_DESCRIPTIONS.map((zone) => (
          <UnorderedListItem key={zone} listType="middot" label={zone} labelStyle={styles.zone} style={styles.item} />
        ))}
      </View>
    </ScrollView>
    <BottomBar>
      <Button onPress={onPress} accessibilityLabel="현장 사진 촬영하기, 필수">
        <View style={styles.badge}>
          <Typography variant="H11_M" color="MAIN5">
            필수
          </Typography>
        </View>
        <Typography variant="BUTTON2" color="WHITE">
          현장 사진 촬영하기
        </Typography>
      </Button>
      <TextLink {...link} />
    </BottomBar>
  </View>
);

/**
 * The picture's auto sizes put aside any size it brings along, so that it fills the width between
 * its margins and takes its height from the ratio. On a screen 375 wide that is 335 by 120. The
 * list items are indented by 32, which sets them under the intro's text rather than its icon.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { paddingTop: 20, paddingBottom: 24 },
  picture: { width: "auto", height: "auto", aspectRatio: 67 / 24, margin: 20 },
  zones: { paddingHorizontal: 20 },
  intro: { flexDirection: "row", alignItems: "center", gap: 8, marginBottom: 8 },
  item: { marginLeft: 32, marginTop: 4 },
  zone: { color: colors.GRAY8 },
  badge: {
    marginRight: 8,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radii.full,
    backgroundColor: colors.WHITE,
  },
});
