/*
 * Provides interactive samples of text styles, buttons and inputs. The text sampler only draws
 * what it is given. The button and input samplers hold their own switches and pass the state on to
 * the components they show.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button, type ButtonSize, type ButtonType, Icon, InputView, type InputMessageValue, Typo } from "@/components";
import { colors, type TypoPresetName } from "@/constants";

export const TypoSampler = ({ presets }: { presets: [TypoPresetName, string][] }) =>
  presets.map(([preset, text]) => (
    <Typo key={preset} type={preset} style={styles.text}>
      {text}
    </Typo>
  ));

/**
 * Each size name is used as key, size and visible label, so a button says which size it is.
 */
const sizes: ButtonSize[] = ["H_56", "H_48", "H_32", "H_26"];

export const ButtonSampler = ({ type }: { type: ButtonType }) => {
  const [disabled, setDisabled] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  // Shared by all the samples, so one switch changes them together. The two switch buttons do not
  // take it and stay usable.
  const sample = { type, disabled, isLoading };
  // These elements are placed twice, in a wrapping row and then straight in the parent, to compare
  // the widths. React mounts a separate button for each place.
  const labelled = sizes.map((size) => <Button key={size} {...sample} size={size} label={size} />);
  // The icon is left out while loading. With no text to read, each button gets an accessibility
  // label such as "QR H_48".
  const withIcon = sizes.map((size) => (
    <Button key={size} {...sample} size={size} accessibilityLabel={`QR ${size}`}>
      {isLoading ? undefined : <Icon name="QR_SCANNER" size={20} />}
    </Button>
  ));
  return (
    <>
      <View style={styles.row}>
        <Button size="H_48" label="Disabled" onPress={() => setDisabled(!disabled)} />
        <Button size="H_48" label="Loading" onPress={() => setIsLoading(!isLoading)} />
      </View>
      <View style={styles.row}>{labelled}</View>
      <View style={styles.row}>{withIcon}</View>
      {labelled}
      {withIcon}
    </>
  );
};

/**
 * The first entry is null, for an input with no message. The toggle steps through the list and
 * wraps: from index 3, (3 + 1) % 4 is 0 again.
 */
const messages: (InputMessageValue | null)[] = [
  null,
  { type: "error", message: "양식이 올바르지 않습니다" },
  { type: "verified", message: "확인되었습니다" },
  {
    type: "plain",
    message: "인풋 필드 가이드입니다 아이콘은 필요한 경우 사용하고 아니면 Inactive로 표현합니다",
  },
];

export const InputSampler = () => {
  const [text, setText] = useState("");
  const [disabled, setDisabled] = useState(false);
  const [message, setMessage] = useState(0);
  // Also the input's key, so switching it mounts a new input instead of changing the old one. The
  // text survives because it is held in this component.
  const [isSecret, setIsSecret] = useState(false);
  return (
    <>
      <View style={styles.row}>
        <Button size="H_32" label="Disabled" onPress={() => setDisabled(!disabled)} />
        <Button size="H_32" label="Toggle Message" onPress={() => setMessage((message + 1) % messages.length)} />
        <Button size="H_32" label="SecureMode" onPress={() => setIsSecret(!isSecret)} />
      </View>
      <InputView
        key={String(isSecret)}
        label="이름"
        placeholder="이름을 작성해주세요"
        value={text}
        onChangeText={setText}
        disabled={disabled}
        inputMessage={messages[message]}
        secureTextEntry={isSecret}
      />
    </>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.GRAY11 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
});
