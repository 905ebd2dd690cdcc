import { StyleSheet, View } from "react-native";

import { HeaderRight, Typo } from "@/components";
import { colors } from "@/constants";

import { wholePieces } from "../wholePieces";

/** One piece at full size under a small close button. */
export const WholePiece = ({ name }: { name: string }) => {
  const Piece = wholePieces[name]?.().default;
  return (
    <View style={styles.page}>
      {Piece ? <Piece /> : <Typo>{Object.keys(wholePieces).join("\n")}</Typo>}
      <View style={styles.close}>
        <HeaderRight />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.WHITE },
  close: { position: "absolute", top: 4, left: 4, opacity: 0.6 },
});
