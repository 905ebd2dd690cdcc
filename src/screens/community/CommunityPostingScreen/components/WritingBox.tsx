import { type RefObject, useState } from "react";
import { StyleSheet, type TextInput } from "react-native";

import { Pressable, TextBox, Typography } from "@/components";

import { MAX_BODY } from "../usePostDraft";

type Selection = { start: number; end: number };

type Props = {
  /** What posts on the subject are about. */
  placeHolder?: string;
  body: string;
  setBody: (body: string) => void;
  bodyRef: RefObject<TextInput | null>;
  /** Moves the cursor after something was put in; otherwise it is the writer's. */
  selection?: Selection;
  onSelect: (selection: Selection) => void;
};

/** The post's text. */
export const WritingBox = ({ placeHolder, body, setBody, bodyRef, selection, onSelect }: Props) => {
  const hint = placeHolder || "내용을 자유롭게 작성해주세요 (필수)";
  return (
    <TextBox
      ref={bodyRef}
      title="글쓰기"
      value={body}
      onChangeText={setBody}
      limit={MAX_BODY}
      selection={selection}
      onSelectionChange={({ nativeEvent }) => onSelect(nativeEvent.selection)}
    >
      {/* Another subject brings another hint. */}
      <Hint key={hint} text={hint} isNeeded={body === ""} onPress={() => bodyRef.current?.focus()} />
    </TextBox>
  );
};

type HintProps = { text: string; isNeeded: boolean; onPress: () => void };

/** Lies over the empty field until it is tapped. */
const Hint = ({ text, isNeeded, onPress }: HintProps) => {
  const [isDismissed, setIsDismissed] = useState(false);
  if (!isNeeded || isDismissed) return null;
  return (
    <Pressable
      accessible={false}
      hitSlop={0}
      onPress={() => {
        setIsDismissed(true);
        onPress();
      }}
      style={styles.hint}
    >
      <Typography variant="BODY5" color="GRAY6" numberOfLines={4}>
        {text}
      </Typography>
      <Typography variant="BODY8" color="GRAY6" numberOfLines={2} mt={8}>
        건전한 커뮤니티 문화를 위해 욕설, 비방 등 타인을 불쾌하게 하는 글의 등록은 삼가주세요.
      </Typography>
    </Pressable>
  );
};

const styles = StyleSheet.create({ hint: { ...StyleSheet.absoluteFill, padding: 16 } });
