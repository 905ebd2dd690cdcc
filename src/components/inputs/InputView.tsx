/*
 * Combines the text field with a control at its end and a message below. The parent owns the text:
 * each change goes to it at once and also into a debounce, which leads to `onDebounce` when the
 * text rests. Clearing takes the same path as typing, so the parent and the debounce both learn of
 * the empty text.
 */
import { type Ref, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from "react-native";

import type { icons } from "@/assets";
import type { ColorName } from "@/constants";
import { useInputDebounce } from "@/hooks/useInputDebounce";
import { useEvent } from "@/platform/useEvent";

import { Icon } from "../primitives/Icon";
import { Pressable } from "../primitives/Pressable";
import { Input, type InputProps } from "./Input";
import { InputMessage, type InputMessageValue } from "./InputMessage";

/**
 * `error` and `right` are left out because they are worked out here, from `inputMessage` and from
 * the state of the field.
 */
type Props = Omit<InputProps, "style" | "right" | "error" | "onSubmitEditing"> & {
  ref?: Ref<TextInput>;
  /** Called once the text has rested for `debounceDelay` milliseconds. */
  onDebounce?: (text: string) => void;
  debounceDelay?: number;
  inputMessage?: InputMessageValue | null;
  /** The return key, and the search icon of an empty search field. */
  onSubmitEditing?: () => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: InputProps["style"];
};

/** The text field of forms and search boxes, with its message and the icon that clears, reveals or searches. */
export const InputView = ({
  value,
  onChangeText,
  onDebounce,
  debounceDelay = 500,
  secureTextEntry = false,
  inputMessage,
  disabled = false,
  returnKeyType,
  onSubmitEditing,
  style,
  inputStyle,
  ...props
}: Props) => {
  // `secureTextEntry` sets just the starting state; from then on the reveal control decides.
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const { state: restedText, setDebouncedState: debounce } = useInputDebounce(value, debounceDelay);
  const reportRested = useEvent((text: string) => onDebounce?.(text));
  // Undefined means there is no text to report, but an empty string is reported, so a cleared
  // search reaches `onDebounce` too. The effect also runs on mount, so a text present from the
  // start is reported without any typing.
  useEffect(() => {
    if (restedText !== undefined) reportRested(restedText);
  }, [restedText, reportRested]);

  const change = (text: string) => {
    debounce(text);
    onChangeText?.(text);
  };

  const controlStyle = props.multiline && styles.topControl;
  // A search field shows the search icon while empty, the clear icon once it holds "abc", and the
  // search icon again after clearing. Other empty fields get no control, and a disabled field
  // never offers to clear or reveal.
  const trailingControl = () => {
    if (disabled || !value) {
      return (
        returnKeyType === "search" && (
          <Control icon="SEARCH" label="검색" style={controlStyle} onPress={() => onSubmitEditing?.()} />
        )
      );
    }
    if (!secureTextEntry) {
      return <Control icon="CLOSE_BASIC" label="지우기" style={controlStyle} onPress={() => change("")} />;
    }
    // The label names what a press will do, while the colour marks the present state: MAIN5 as
    // long as the text is hidden.
    return (
      <Control
        icon="VISIBLE"
        label={isHidden ? "표시" : "숨기기"}
        color={isHidden ? "MAIN5" : "GRAY6"}
        onPress={() => setIsHidden(!isHidden)}
      />
    );
  };

  // An empty field isn't coloured as an error, though its message still shows. A disabled field
  // shows no message at all.
  return (
    <View style={style}>
      <Input
        value={value}
        onChangeText={change}
        secureTextEntry={isHidden}
        disabled={disabled}
        error={inputMessage?.type === "error" && !!value}
        returnKeyType={returnKeyType}
        onSubmitEditing={() => onSubmitEditing?.()}
        style={inputStyle}
        right={trailingControl()}
        {...props}
      />
      {!disabled && <InputMessage inputMessage={inputMessage} style={styles.message} />}
    </View>
  );
};

type ControlProps = {
  icon: keyof typeof icons;
  label: string;
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

const Control = ({ icon, label, color, style, onPress }: ControlProps) => (
  <Pressable onPress={onPress} accessibilityLabel={label} style={[styles.control, style]}>
    <Icon name={icon} color={color} />
  </Pressable>
);

/**
 * The field's box centres its contents vertically, so in a tall multiline field `topControl` is
 * what holds the icon at the top.
 */
const styles = StyleSheet.create({
  message: { marginTop: 8 },
  control: { alignItems: "center", justifyContent: "center", width: 44, height: 44, marginRight: 4 },
  topControl: { alignSelf: "flex-start", marginTop: 4 },
});
