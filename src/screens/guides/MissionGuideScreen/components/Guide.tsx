/*
 * Lays out a mission guide as a scrolling page with a button bar below it. A Guide takes its
 * chapters as children, a Chapter sets a heading over whatever it is given, and Steps and Bullets
 * turn arrays into list items. Mark, Pin and FilterChip are small views made to stand among the
 * words of a step. Nothing here holds state: the caller supplies the words, the button's label and
 * what a press does.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { type IconName, icons, type ImageName, images } from "@/assets";
import { BottomBar, Button, OrderedListItem, Typography, UnorderedListItem } from "@/components";
import { colors, radii, strings } from "@/constants";

// What the guides to the missions are put together from, from top to bottom.

type GuideProps = {
  title: string;
  character: ImageName;
  /** The way into the mission; without a label it waits. */
  action: { label?: string; onPress: () => unknown };
  children: ReactNode;
};

/**
 * A missing or empty label does two things at once: the button shows that it is loading and takes
 * no press. A caller whose label depends on data can thus render the guide at once and pass the
 * label later. The bar stands outside the ScrollView, so it keeps its place while cover and
 * chapters scroll.
 */
export const Guide = ({ title, character, action, children }: GuideProps) => (
  <View style={styles.screen}>
    <ScrollView>
      <View style={styles.cover}>
        <Typography variant="H3_B" color="GRAY11" flex={1} accessibilityRole="header">
          {title}
        </Typography>
        <Image source={images[character]} style={styles.character} />
      </View>
      {children}
    </ScrollView>
    <BottomBar>
      <Button label={action.label} isLoading={!action.label} disabled={!action.label} onPress={action.onPress} />
    </BottomBar>
  </View>
);

/**
 * The space between chapters comes from the 32 above each one; there is none below, so whatever
 * follows a chapter has to bring its own.
 */
export const Chapter = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.chapter}>
    <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
      {heading}
    </Typography>
    {children}
  </View>
);

type Step = {
  /** May hold `Mark`s and `FilterChip`s among its words. */
  text: ReactNode;
  /** What belongs to the step, below its text. */
  extra?: ReactNode;
};

/**
 * Numbers come from the position in the array, so index 0 is shown as 1. With three steps, indexes
 * 0 and 1 are below 2 and get the line and the 28 of padding that make room before the next step;
 * the last gets neither. The index is also the key, which suits lists whose order stays fixed.
 */
export const Steps = ({ steps }: { steps: Step[] }) => (
  <View>
    {steps.map(({ text, extra }, index) => (
      <OrderedListItem key={index} order={index + 1} isBottomLineVisible={index < steps.length - 1}>
        <View style={[styles.step, index < steps.length - 1 && styles.stepBefore]}>
          <Typography variant="BODY5" color="GRAY11">
            {text}
          </Typography>
          {extra}
        </View>
      </OrderedListItem>
    ))}
  </View>
);

/** One of the map's own signs, as tall as the words around it. */
export const Mark = ({ name, ratio = 1 }: { name: IconName; ratio?: number }) => (
  <Image source={icons[name]} style={[styles.mark, { width: MARK * ratio }]} resizeMode="contain" />
);

/** A place's pin on the map. */
export const Pin = ({ name }: { name: IconName }) => <Mark name={name} ratio={42 / 51} />;

/** A filter of the map, as it looks there. */
export const FilterChip = ({ label }: { label: string }) => (
  <View style={styles.chip}>
    <Typography variant="H11_M" color="WHITE">
      {label}
    </Typography>
  </View>
);

/**
 * Items may be nodes as well as strings, which is how a caller puts bold words inside one. The dot
 * takes its colour from labelStyle and the words from the Typography, so both have to be changed
 * together.
 */
export const Bullets = ({ items }: { items: ReactNode[] }) => (
  <View style={styles.bullets}>
    {items.map((item, index) => (
      <UnorderedListItem key={index} listType="middot" labelStyle={styles.bullet}>
        <Typography variant="BODY6" color="GRAY9" flex={1}>
          {item}
        </Typography>
      </UnorderedListItem>
    ))}
  </View>
);

/** The grey end of a guide. */
export const Cautions = ({ items, children }: { items: ReactNode[]; children?: ReactNode }) => (
  <View style={styles.cautions}>
    <View style={styles.cautionList}>
      <Typography variant="H7_B" color="GRAY11" accessibilityRole="header">
        {strings.CAUTION}
      </Typography>
      <Bullets items={items} />
    </View>
    {children}
  </View>
);

/**
 * Mark reads this constant and the styles only when it renders, after the whole module has run, so
 * it may stand above them. The style below needs it at once, so it must stay above that. A Pin is
 * 24 high and 24 * 42 / 51, or about 19.8, wide.
 */
const MARK = 24;

/**
 * The negative margins of `mark` take 8 off the 24 it would claim in the layout, so that a sign
 * does not push the lines of text apart. Its translateY lowers it by 3 without moving anything
 * else.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  cover: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 20,
    paddingLeft: 20,
    borderRadius: radii.md,
    backgroundColor: colors.GRAY1,
  },
  character: { width: 136, height: 162 },
  chapter: { gap: 16, paddingTop: 32, paddingHorizontal: 20 },
  step: { flex: 1, gap: 8, paddingTop: 2 },
  stepBefore: { paddingBottom: 28 },
  mark: { height: MARK, marginVertical: -4, marginHorizontal: 2, transform: [{ translateY: 3 }] },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    marginHorizontal: 2,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY11,
  },
  bullets: { gap: 8 },
  bullet: { color: colors.GRAY9 },
  cautions: { marginTop: 40, backgroundColor: colors.GRAY1 },
  cautionList: { gap: 12, padding: 20, paddingBottom: 28 },
});
