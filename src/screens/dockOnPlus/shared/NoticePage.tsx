/*
 * Lays out a page with a title, text, a picture and a main button, with an optional link below the
 * button. The caller supplies all words and actions; the page keeps no state.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { BottomBar, Button, Typography } from "@/components";
import { colors } from "@/constants";
import { TextLink } from "@/missions/TextLink";

type Props = {
  title: ReactNode;
  /** Under the title. */
  children: ReactNode;
  /**
   * A key of `images`, not a source.
   */
  picture: ImageName;
  button: string;
  /**
   * The result is `unknown` so that async handlers fit as well as plain ones.
   */
  onPress: () => unknown;
  /** The lesser way on. */
  link?: { label: string; onPress: () => void };
};

/** A page that tells one thing, and leads on. */
export const NoticePage = ({ title, children, picture, button, onPress, link }: Props) => (
  <View style={styles.screen}>
    <ScrollView contentContainerStyle={styles.contents}>
      <Typography variant="H2_B" color="GRAY11" mb={12} accessibilityRole="header">
        {title}
      </Typography>
      {children}
      <View style={styles.middle}>
        <Image source={images[picture]} style={styles.picture} resizeMode="contain" />
      </View>
    </ScrollView>
    <BottomBar>
      <Button label={button} onPress={onPress} />
      {link && <TextLink {...link} />}
    </BottomBar>
  </View>
);

export const NoticeText = ({ children }: { children: ReactNode }) => (
  <Typography variant="BODY5" color="GRAY8">
    {children}
  </Typography>
);

/**
 * `flexGrow` lets the contents fill the screen, and `middle` takes what the text leaves. It keeps
 * at least 120, of which 16 are padding, so under a long text the page scrolls instead of
 * squeezing the picture away.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { flexGrow: 1, padding: 20, paddingBottom: 12 },
  middle: { flex: 1, justifyContent: "center", minHeight: 120, paddingTop: 16 },
  /** Lower where a phone has less room. */
  picture: { flex: 1, width: "100%", height: "auto", maxHeight: 230 },
});
