/*
 * Provides the frame for a titled group of stores and the plain line for one store. The frame
 * takes its stores as children, so lines and banners fit alike, and puts a refresh button below
 * them when it is given a handler.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Photo, Pressable, Typography } from "@/components";
import type { Media } from "@/models";

import { SectionHeader } from "../../sections/posts";
import { RefreshButton } from "../../sections/RefreshButton";

type Props = {
  title: string;
  /** Shows other stores; without it there are no others. */
  onRefresh?: () => unknown;
  /**
   * Reaches the refresh button alone: the stores stay in place during a fetch, and without
   * onRefresh it has no effect.
   */
  isFetching?: boolean;
  children: ReactNode;
};

/** Stores around a shared spot. */
export const StoreSection = ({ title, onRefresh, isFetching, children }: Props) => (
  <View style={styles.section}>
    <SectionHeader title={title} />
    <View style={styles.stores}>{children}</View>
    {onRefresh && <RefreshButton label="더 볼래요" isFetching={isFetching} onPress={onRefresh} />}
  </View>
);

type StoreLineProps = { name: string; address: string; media?: Media; onPress: () => void };

/**
 * No extra touch area, as lines lie just 12 apart and widened ones could overlap. A store without
 * a picture gets the stock image.
 */
export const StoreLine = ({ name, address, media, onPress }: StoreLineProps) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.line}>
    <Photo source={media?.mediumFullUrl ?? images.EMPTY_64X64} style={styles.picture} />
    <View style={styles.texts}>
      <Typography variant="H7_B" color="GRAY11" numberOfLines={1}>
        {name}
      </Typography>
      <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
        {address}
      </Typography>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  stores: { gap: 12 },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  picture: { width: 58, height: 58, borderRadius: 29 },
  texts: { flex: 1 },
});
