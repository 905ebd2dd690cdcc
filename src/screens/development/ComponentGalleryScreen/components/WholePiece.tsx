/*
 * Shows a single component picked by name, filling the space under a close button. An unknown name
 * lists the names that can be used.
 */
import { StyleSheet, View } from "react-native";

import { HeaderRight, SafeAreaView, Typo } from "@/components";
import { colors } from "@/constants";

import { wholePieces } from "../wholePieces";

/** One piece at full size under a small close button. */
export const WholePiece = ({ name }: { name: string }) => {
  // The piece's module is loaded by this call, not at import. A name without an entry skips the
  // call and leaves `Piece` undefined.
  const Piece = wholePieces[name]?.().default;
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <View style={styles.close}>
        <HeaderRight />
      </View>
      <View style={styles.piece}>{Piece ? <Piece /> : <Typo>{Object.keys(wholePieces).join("\n")}</Typo>}</View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  close: { alignSelf: "flex-start", padding: 4 },
  piece: { flex: 1 },
});
