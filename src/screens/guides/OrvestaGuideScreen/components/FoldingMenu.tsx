/*
 * Draws a row that shows or hides its children when pressed. The flag lives in each instance, so
 * opening one menu leaves its neighbours as they are.
 */
import { type ReactNode, useState } from "react";
import { Image, type ImageRequireSource, StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

type Props = { title: string; image: ImageRequireSource; children?: ReactNode };

/** A group of steps that opens at a press. */
export const FoldingMenu = ({ title, image, children }: Props) => {
  // Starts closed. Children are mounted only while it's true, so state inside them is lost on
  // closing.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }} style={styles.row}>
        <Image source={image} style={styles.picture} resizeMode="contain" />
        <Typography variant="H7_M" color="GRAY11" flex={1}>
          {title}
        </Typography>
        <Icon name="CHEVRON_DOWN" style={isOpen && styles.turned} />
      </Pressable>
      {isOpen && <View style={styles.contents}>{children}</View>}
    </>
  );
};

/**
 * The contents get no side padding, because the steps inside bring their own 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingVertical: 8, paddingHorizontal: 20 },
  picture: { width: 52, height: 52 },
  turned: { transform: [{ rotate: "180deg" }] },
  contents: { paddingTop: 20 },
});
