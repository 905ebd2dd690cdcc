/*
 * Draws a full-width button in the look of one social provider. The provider picks an entry from a
 * table, whose colour names are turned into colours while drawing and whose label is put into the
 * sentence shown. The sign-in itself is the caller's: a press just calls `onPress`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import type { icons } from "@/assets";
import { type ColorName, colors, type Social, strings } from "@/constants";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Typo } from "../primitives/Typo";

type SocialLook = {
  icon: keyof typeof icons;
  label: string;
  primaryColor: ColorName;
  textColor: ColorName;
  /**
   * Without it no border is drawn at all.
   */
  borderColor?: ColorName;
};

/**
 * The `Record` type demands an entry for each `Social`, so a new provider doesn't compile until it
 * has its look here.
 */
const looks: Record<Social, SocialLook> = {
  kakao: { icon: "SOCIAL_KAKAO", label: strings.KAKAO, primaryColor: "KAKAO_YELLOW", textColor: "GRAY11" },
  naver: { icon: "SOCIAL_NAVER", label: strings.NAVER, primaryColor: "NAVER_GREEN", textColor: "WHITE" },
  google: {
    icon: "SOCIAL_GOOGLE",
    label: strings.GOOGLE,
    primaryColor: "WHITE",
    textColor: "GRAY11",
    borderColor: "GRAY3",
  },
  apple: { icon: "SOCIAL_APPLE", label: strings.EN_APPLE, primaryColor: "BLACK", textColor: "WHITE" },
};

/**
 * Admits undefined although the table is complete by type; a value unknown at run time then draws
 * nothing instead of failing on its missing look.
 */
const getSocialUiInfo = (provider: Social): SocialLook | undefined => looks[provider];

type Props = { social: Social; onPress?: () => void; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** Signs in with one provider. */
export const SocialButton = ({ social, onPress, disabled, style }: Props) => {
  const look = getSocialUiInfo(social);
  if (!look) return null;
  const { icon, label, primaryColor, textColor, borderColor } = look;
  // Both shown and read aloud; for kakao it is "카카오로 로그인", by which the tests find the button.
  const text = strings.TEMPLATE_SIGN_IN_LABEL_WITH_SOCIAL(label);
  return (
    <Pressable onPress={onPress} disabled={disabled} accessibilityLabel={text} style={[styles.button, style]}>
      <View
        style={[
          styles.box,
          { backgroundColor: colors[primaryColor] },
          borderColor && { borderWidth: 1, borderColor: colors[borderColor] },
        ]}
      >
        <Icon name={icon} style={styles.icon} />
        <Typo type="H6_M" style={{ color: colors[textColor] }}>
          {text}
        </Typo>
      </View>
    </Pressable>
  );
};

/**
 * The icon is taken out of the flow, so the text is centred in the whole box and not in what the
 * icon leaves.
 */
const styles = StyleSheet.create({
  button: { alignSelf: "stretch" },
  box: { alignItems: "center", justifyContent: "center", height: 56, borderRadius: 8 },
  icon: { position: "absolute", left: 24 },
});
