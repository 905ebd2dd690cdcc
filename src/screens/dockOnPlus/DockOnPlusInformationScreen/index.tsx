/*
 * Shows the mission's explanation as a column of full-width pictures, with a button below that
 * goes back. Each entry pairs a picture with its height at a width of 375, from which the layout
 * derives its proportions, so space is reserved before the picture is drawn.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, useSafeAreaInsets } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

/** The pictures and their heights at a width of 375. */
const PAGES = [
  [images.DOCK_ON_PLUS_INFORMATION_1, 650],
  [images.DOCK_ON_PLUS_INFORMATION_2, 444],
  [images.DOCK_ON_PLUS_INFORMATION_3, 520],
  [images.DOCK_ON_PLUS_INFORMATION_4, 755],
  [images.DOCK_ON_PLUS_INFORMATION_5, 534],
  [images.DOCK_ON_PLUS_INFORMATION_6, 983],
  [images.DOCK_ON_PLUS_INFORMATION_7, 834],
  [images.DOCK_ON_PLUS_INFORMATION_8, 639],
  [images.DOCK_ON_PLUS_INFORMATION_9, 708],
  [images.DOCK_ON_PLUS_INFORMATION_10, 756],
  [images.DOCK_ON_PLUS_INFORMATION_11, 748],
] as const;

/** The mission told in pictures. */
export default function DockOnPlusInformationScreen() {
  // The screen pads itself by the top inset, which keeps the first picture clear of the status
  // bar.
  const { top } = useSafeAreaInsets();
  const { goBack } = useScreenNavigation();
  // The height doubles as the React key, so the heights in the list have to stay distinct. A new
  // picture with a height already used would need another key.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.pages}>
        {PAGES.map(([source, height], index) => (
          <Image
            key={height}
            source={source}
            style={[styles.page, { aspectRatio: 375 / height }]}
            alt={`zuva 플러스 안내 ${index + 1}/${PAGES.length}`}
          />
        ))}
      </ScrollView>
      <BottomBar>
        <Button label="확인했어요" onPress={goBack} />
      </BottomBar>
    </View>
  );
}

/**
 * Width and ratio determine the height: a picture listed with 650 becomes 676 high on a screen 390
 * wide.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  pages: { paddingVertical: 12 },
  page: { width: "100%", height: "auto" },
});
