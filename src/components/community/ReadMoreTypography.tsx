import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, Pressable, StyleSheet, View } from "react-native";

import { type ColorName, strings } from "@/constants";
import { keepHashtags } from "@/utils";

import { Typography, type TypographyProps } from "../primitives/Typography";

type Props = Omit<TypographyProps, "children"> & {
  /** Lines that show before the text is unfolded. */
  line?: number;
  linkColor?: ColorName;
  children?: string;
  /** Drawn in place of the plain text: the same words, some of them as links. */
  contents?: ReactNode;
  /** What a press on the text does; then only the link unfolds it. */
  onPressText?: () => void;
};

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** A text that is cut after a few lines until the reader asks for the rest. */
export const ReadMoreTypography = ({
  line = 3,
  linkColor = "GRAY8",
  children,
  contents,
  onPressText,
  ...props
}: Props) => {
  const text = children && keepHashtags(children);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [shownHeight, setShownHeight] = useState<number>();
  // An unseen copy of the whole text tells its height, and then leaves.
  const [measured, setMeasured] = useState<{ text?: string; height: number }>();
  const isMeasured = measured !== undefined && measured.text === children;
  const isLong = isMeasured && shownHeight !== undefined && measured.height > shownHeight + 1;
  const canUnfold = isLong && !isUnfolded;
  const unfold = () => setIsUnfolded(true);
  const press = onPressText ?? (canUnfold ? unfold : undefined);
  return (
    <Pressable disabled={!press} onPress={press} accessible={!!press} accessibilityRole={press ? "button" : undefined}>
      <Typography
        numberOfLines={isUnfolded ? undefined : line}
        onLayout={(event) => !isUnfolded && setShownHeight(heightOf(event))}
        {...props}
      >
        {contents ?? text}
      </Typography>
      {!isMeasured && (
        <View style={styles.copy} aria-hidden importantForAccessibility="no-hide-descendants">
          <Typography onLayout={(event) => setMeasured({ text: children, height: heightOf(event) })} {...props}>
            {text}
          </Typography>
        </View>
      )}
      {canUnfold && (
        <Typography variant="BODY6" color={linkColor} mt={2} onPress={onPressText && unfold}>
          {strings.VIEW_MORE}
        </Typography>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  copy: { position: "absolute", top: 0, left: 0, right: 0, opacity: 0, pointerEvents: "none" },
});
