/*
 * Draws the body of the update alert, with title and text looked up by kind. The buttons, and
 * whether the alert can be dismissed, are decided by the version gate that opens it.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typo } from "@/components";
import { colors } from "@/constants";

/**
 * The keys are the allowed values of kind, so a new entry here is a new kind.
 */
const texts = {
  must: { title: "업데이트해 주세요", body: "새로운 버전의 앱이 출시되어\n업데이트가 필요해요." },
  may: { title: "업데이트 가능해요", body: "새로운 버전으로 업데이트하면\n안정적으로 앱을 이용할 수 있어요." },
};

/** What the alert shows when a newer version of the app waits in the store. */
export const UpdatePopup = ({ kind }: { kind: keyof typeof texts }) => (
  <View style={styles.popup}>
    <Typo type="H3_B" style={styles.title}>
      {texts[kind].title}
    </Typo>
    <Image source={images.UPDATE_POPUP} style={styles.picture} resizeMode="contain" />
    <Typo type="BODY5" style={styles.body}>
      {texts[kind].body}
    </Typo>
  </View>
);

/**
 * The picture's height follows from its width: 295 wide gives 295 × 44 / 59 = 220.
 */
const styles = StyleSheet.create({
  popup: { gap: 16, paddingBottom: 24 },
  title: { textAlign: "center", color: colors.GRAY11 },
  picture: { width: "100%", height: "auto", aspectRatio: 59 / 44, borderRadius: 12 },
  body: { textAlign: "center", color: colors.GRAY8 },
});
