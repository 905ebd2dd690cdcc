import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeInDown } from "react-native-reanimated";

import { Icon, Pressable, Typography } from "@/components";
import { colors, shadowPresets } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { useAnimation } from "./useAnimation";

type Props = { isOpened: boolean; onToggle: () => void; bottom: number };

/** The button that offers the two ways to write, over a darkened screen. */
export const WriteMenu = ({ isOpened, onToggle, bottom }: Props) => {
  const navigation = useScreenNavigation();
  const look = useAnimation({ isOpened });
  return (
    <>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.dim, look.dimOpacity]}
        pointerEvents={isOpened ? "auto" : "none"}
      >
        {isOpened && <Pressable accessibilityLabel="닫기" onPress={onToggle} style={StyleSheet.absoluteFill} />}
      </Animated.View>
      <View style={[styles.corner, { bottom }]} pointerEvents="box-none">
        {isOpened && (
          <Animated.View entering={FadeIn.duration(150)} style={styles.menu}>
            <Animated.View entering={FadeInDown.delay(150)}>
              <Pressable
                onPress={() => navigation.navigate("CommunitySearchAddress", { type: "Story" })}
                style={styles.choice}
              >
                <Icon name="SPEECH_BUBBLE_PURPLE" />
                <Typography variant="H7_M" color="GRAY11">
                  동네 이야기 작성
                </Typography>
              </Pressable>
            </Animated.View>
            <Animated.View entering={FadeInDown.delay(300)}>
              <Pressable onPress={() => navigation.navigate("CreateCommunityReviewSearchPlace")} style={styles.choice}>
                <Icon name="PENCIL_PURPLE" />
                <Typography variant="H7_M" color="GRAY11">
                  동네 리뷰 작성
                </Typography>
              </Pressable>
            </Animated.View>
          </Animated.View>
        )}
        <Pressable
          accessibilityLabel={isOpened ? "글쓰기 메뉴 닫기" : "글쓰기"}
          accessibilityState={{ expanded: isOpened }}
          onPress={onToggle}
        >
          <Animated.View style={[styles.button, look.circleSize, look.circleBackgroundColor]}>
            <Animated.View style={look.plusIconRotate}>
              <Icon name="CLOSE_BASIC" color="GRAY11" />
              <Animated.View style={[StyleSheet.absoluteFill, look.plusIconColor]}>
                <Icon name="CLOSE_BASIC" color="WHITE" />
              </Animated.View>
            </Animated.View>
            <Animated.View style={[styles.label, look.textOpacity, look.textWidth]}>
              <Typography variant="H10_M" color="GRAY11" numberOfLines={1}>
                동네리뷰
              </Typography>
            </Animated.View>
          </Animated.View>
        </Pressable>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  dim: { backgroundColor: colors.BLACK },
  corner: { position: "absolute", right: 16, alignItems: "flex-end", gap: 16 },
  menu: { gap: 8 },
  choice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: colors.WHITE,
  },
  button: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderRadius: 24,
    ...shadowPresets.MAP_DP2,
  },
  label: { overflow: "hidden" },
});
