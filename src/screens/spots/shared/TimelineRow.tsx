import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";

import { Photo } from "@/components";
import { colors } from "@/constants";

type Props = {
  /** The address of a photo, or a picture of the app; none leaves the place empty. */
  picture?: string | number;
  pictureSize?: number;
  /** Of its day; a line leads from the others to the next. */
  isLast: boolean;
  children: ReactNode;
};

/** An entry of a history, hung on the line of its day. */
export const TimelineRow = ({ picture, pictureSize = 42, isLast, children }: Props) => {
  const circle = { width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2 };
  return (
    <View style={styles.row}>
      <View style={[styles.rail, { width: pictureSize }]}>
        {typeof picture === "string" ? (
          <Photo source={picture} style={circle} />
        ) : (
          picture && <Image source={picture} style={circle} />
        )}
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.contents, !isLast && styles.apart]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingHorizontal: 20 },
  rail: { alignItems: "center" },
  line: { flex: 1, width: 2, backgroundColor: colors.GRAY3 },
  contents: { flex: 1 },
  apart: { paddingBottom: 20 },
});
