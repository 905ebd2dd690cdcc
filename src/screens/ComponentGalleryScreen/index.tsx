/*
 * Stacks the sample sections in one padded scroll view under a header that stays put. The overlays
 * are mounted beside the scroll view instead of in it, so they add no 40-point gap to the page.
 */
import { ScrollView, StyleSheet } from "react-native";

import { MainHeader, SafeAreaView } from "@/components";
import { colors } from "@/constants";

import { Buttons } from "./components/Buttons";
import { Inputs } from "./components/Inputs";
import { Overlays } from "./components/Overlays";
import { Pieces } from "./components/Pieces";

/** For development: every component in its states, side by side. */
const ComponentGalleryScreen = () => (
  <SafeAreaView backgroundColor={colors.WHITE}>
    <MainHeader title="Components" />
    <ScrollView contentContainerStyle={styles.page}>
      <Buttons />
      <Inputs />
      <Pieces />
    </ScrollView>
    <Overlays />
  </SafeAreaView>
);

export default ComponentGalleryScreen;

const styles = StyleSheet.create({ page: { padding: 20, gap: 40 } });
