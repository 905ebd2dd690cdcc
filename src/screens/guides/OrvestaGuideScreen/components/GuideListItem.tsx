/*
 * Lays out a list of steps: GuideSteps numbers them and hands them to GuideListItem, which stacks
 * title, description, picture, text under the picture and children beside a numbered circle.
 * Description and Picture fill in the text style and the picture size where a step leaves them
 * open.
 */
import type { ReactNode } from "react";
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

type Props = {
  /**
   * Set by GuideSteps from the array index plus 1.
   */
  count: number;
  title?: string;
  description?: ReactNode;
  /**
   * A size left out falls back to 291 wide or 300 high.
   */
  image?: { source: ImageRequireSource; width?: number; height?: number };
  /**
   * Follows the same rule as description: a string gets the text style.
   */
  descriptionUnderImage?: ReactNode;
  /** The line that leads to the next step. */
  isDashedVisible?: boolean;
  children?: ReactNode;
};

/** A numbered step with its picture. */
const GuideListItem = ({
  count,
  title,
  description,
  image,
  descriptionUnderImage,
  isDashedVisible = true,
  children,
}: Props) => (
  <View style={styles.step}>
    {isDashedVisible && <View style={styles.line} />}
    <View style={styles.count}>
      <Typography variant="H9_M" color="WHITE">
        {count}
      </Typography>
    </View>
    <View style={styles.contents}>
      {!!title && (
        <Typography variant="H7_M" color="GRAY11" style={styles.title}>
          {title}
        </Typography>
      )}
      <Description>{description}</Description>
      {image && <Picture {...image} />}
      {descriptionUnderImage && (
        <View style={styles.below}>
          <Description>{descriptionUnderImage}</Description>
        </View>
      )}
      {children}
    </View>
  </View>
);

/**
 * Only a plain string is wrapped in text; an element is passed through untouched, so it must bring
 * its own style and spacing.
 */
const Description = ({ children }: { children: ReactNode }) =>
  typeof children === "string" ? (
    <Typography variant="BODY7" color="GRAY8" mt={4}>
      {children}
    </Typography>
  ) : (
    children
  );

/**
 * The height serves for the ratio alone: 291 by 300 in a space of 200 becomes about 206 high.
 */
const Picture = ({ source, width = 291, height = 300 }: NonNullable<Props["image"]>) => (
  <Image source={source} style={[styles.picture, { width, aspectRatio: width / height }]} />
);

/**
 * Count and line are left out because a step is spread after them and would override them.
 */
type GuideStep = Omit<Props, "count" | "isDashedVisible">;

/** Steps from 1 on, each joined to the next. */
export const GuideSteps = ({ steps }: { steps: GuideStep[] }) =>
  steps.map((step, index) => (
    <GuideListItem key={index} count={index + 1} isDashedVisible={index < steps.length - 1} {...step} />
  ));

/**
 * The line is 1 wide, two borders of 0.5, so left is 20 of padding plus 14, half the circle, less
 * 0.5. It spans the bottom padding too and so reaches the next step.
 */
const styles = StyleSheet.create({
  step: { flexDirection: "row", gap: 16, paddingHorizontal: 20, paddingBottom: 40 },
  /** Phones draw dashes only with all four borders. */
  line: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 33.5,
    width: 0,
    borderWidth: 0.5,
    borderStyle: "dashed",
    borderColor: colors.GRAY5,
  },
  count: {
    alignItems: "center",
    justifyContent: "center",
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.GRAY11,
  },
  contents: { flex: 1 },
  title: { paddingTop: 3 },
  picture: { maxWidth: "100%", height: "auto", marginTop: 20 },
  below: { marginTop: 16 },
});
