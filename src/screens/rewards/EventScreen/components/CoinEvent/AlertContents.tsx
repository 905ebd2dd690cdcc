/*
 * Stacks title, text, picture and notes for an alert. The picture comes in as a ready node, so
 * each alert can bring its own.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

/**
 * Each note is also its React key, so the same text must not occur twice in notes.
 */
type Props = { title: string; text: string; picture: ReactNode; notes: string[] };

/** What the coin event's alerts hold: good news with a picture, and what to know besides. */
export const AlertContents = ({ title, text, picture, notes }: Props) => (
  <View style={styles.contents}>
    <Typography variant="H4_B" color="GRAY11" textAlign="center">
      {title}
    </Typography>
    <Typography variant="BODY6" color="GRAY8" textAlign="center">
      {text}
    </Typography>
    {picture}
    <View style={styles.notes}>
      {notes.map((note) => (
        <Typography key={note} variant="BODY7" color="GRAY8" textAlign="center">
          {note}
        </Typography>
      ))}
    </View>
  </View>
);

/**
 * The contents are centred, so the box of notes needs alignSelf "stretch" to take the full width.
 * It is drawn even for an empty list, 24 high from its padding.
 */
const styles = StyleSheet.create({
  contents: { alignItems: "center", gap: 12 },
  notes: { alignSelf: "stretch", padding: 12, borderRadius: 8, backgroundColor: colors.GRAY1 },
});
