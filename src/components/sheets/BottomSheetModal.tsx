import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Sheet, type SheetHandle, type SheetProps } from "./Sheet";
import { strongSheetShadow } from "./shadows";

export type SheetModalHandle<Data = void> = Pick<SheetHandle, "snapToIndex"> & {
  /** Shows the sheet; its contents receive `data`. */
  present: (data: Data) => void;
  dismiss: () => void;
  close: () => void;
};

type Props<Data> = Omit<SheetProps, "ref" | "children" | "index" | "contentsStyle" | "onClose"> & {
  ref?: Ref<SheetModalHandle<Data>>;
  /** The position it is presented at. */
  index?: number;
  children?: ReactNode | ((data: Data) => ReactNode);
  /** Replaces the room that is kept for the home indicator. */
  contentsContainerStyle?: StyleProp<ViewStyle>;
  /** True when the sheet has reached its first position, false otherwise. Takes the place of `onChange`. */
  onModalStateChange?: (isOpen: boolean) => void;
  /** After the sheet has gone, however it was closed. */
  onDismiss?: () => void;
};

/** A sheet above every screen, shown by `present()`. It goes with its own screen when another comes in front. */
export const BottomSheetModal = <Data = void,>({
  ref,
  index = 0,
  style,
  children,
  contentsContainerStyle,
  onModalStateChange,
  onChange,
  onDismiss,
  ...props
}: Props<Data>) => {
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const [presented, setPresented] = useState<{ data: Data }>();

  const dismiss = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    present: (data) => {
      setPresented({ data });
      sheet.current?.snapToIndex(index);
    },
    snapToIndex: (next) => sheet.current?.snapToIndex(next),
    dismiss,
    close: dismiss,
  }));
  const screen = useContext(NavigationContext);
  useEffect(() => screen?.addListener("blur", () => sheet.current?.close()), [screen]);

  if (!presented) return null;
  return (
    <Sheet
      isLifted
      ref={sheet}
      index={index}
      style={[strongSheetShadow, style]}
      contentsStyle={contentsContainerStyle ?? { paddingBottom: bottom }}
      onChange={onModalStateChange ? (next) => onModalStateChange(next === 0) : onChange}
      onClose={() => {
        setPresented(undefined);
        onDismiss?.();
      }}
      {...props}
    >
      {typeof children === "function" ? children(presented.data) : children}
    </Sheet>
  );
};
