/*
 * Puts the gallery's sections into one scrolling page, or shows a single piece when the route
 * names one in `whole`. The inline sheet is a sibling of the scroll view, so it stays over the
 * page while the content moves. Its ref lives here to link the two: a button in `Overlays` calls
 * back, and the sheet opens.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { MainHeader, SafeAreaView, type SheetHandle } from "@/components";
import { colors } from "@/constants";
import { useScreenRoute } from "@/navigation";

import { Buttons } from "./components/Buttons";
import { Community } from "./components/Community";
import { Guides } from "./components/Guides";
import { HomeSections } from "./components/HomeSections";
import { Inputs } from "./components/Inputs";
import { Maps } from "./components/Maps";
import { Lists } from "./components/Lists";
import { InlineSheet, Overlays } from "./components/Overlays";
import { Paging } from "./components/Paging";
import { Pieces } from "./components/Pieces";
import { Places } from "./components/Places";
import { Rewards } from "./components/Rewards";
import { Search } from "./components/Search";
import { SpotSections } from "./components/SpotSections";
import { WholePiece } from "./components/WholePiece";

/** For development: every component in its states, side by side. */
const ComponentGalleryScreen = () => {
  // Index 0 is the sheet's first snap point, "30%", so the button opens it to the lowest of its
  // three heights.
  const inlineSheet = useRef<SheetHandle>(null);
  // Params may be absent when the screen is opened plainly, which leads to the full gallery.
  const whole = useScreenRoute<"ComponentGallery">().params?.whole;
  // Returns after both hooks, so their order holds whichever view is shown.
  if (whole) return <WholePiece name={whole} />;
  return (
    <SafeAreaView backgroundColor={colors.WHITE}>
      <MainHeader title="Components" />
      <ScrollView contentContainerStyle={styles.page}>
        <Overlays openInlineSheet={() => inlineSheet.current?.snapToIndex(0)} />
        <Buttons />
        <Inputs />
        <Pieces />
        <Lists />
        <Paging />
        <Community />
        <HomeSections />
        <Places />
        <SpotSections />
        <Rewards />
        <Guides />
        <Search />
        <Maps />
      </ScrollView>
      <InlineSheet ref={inlineSheet} />
    </SafeAreaView>
  );
};

export default ComponentGalleryScreen;

const styles = StyleSheet.create({ page: { padding: 20, gap: 40 } });
