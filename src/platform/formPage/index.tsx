import { useImperativeHandle, useRef } from "react";
import { ScrollView, TextInput } from "react-native";

import type { FormPageProps } from "./types";

/** Below the field, for its message or its count. */
const ROOM = 28;

/** The fields of a form: the one that is being written stays in sight when the keyboard makes the page lower. */
export const FormPage = ({ ref, ...props }: FormPageProps) => {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView);
  const scrolled = useRef(0);

  const showField = () =>
    page.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) =>
      // There is none where nothing is being written.
      (TextInput.State.currentlyFocusedInput() as ReturnType<ScrollView["getNativeScrollRef"]>)?.measureInWindow(
        (_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
          const hidden = fieldTop + fieldHeight + ROOM - (top + height);
          const distance = Math.min(hidden, fieldTop - top);
          if (distance > 0) page.current?.scrollTo({ y: scrolled.current + distance, animated: false });
        },
      ),
    );

  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      onLayout={showField}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      {...props}
    />
  );
};
