import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import { Dialog } from "./Dialog";
import { Layer } from "./Layer";

type Props = {
  visible: boolean;
  /** When false the dialog closes only through its own controls. */
  dismissable?: boolean;
  onDismiss?: () => void;
  maxWidth?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A dialog over every screen and sheet, shown while `visible`. */
export const Modal = ({ visible, dismissable = true, onDismiss, maxWidth, contentContainerStyle, children }: Props) =>
  visible ? (
    <Layer name="dialog">
      <Dialog onClose={dismissable ? () => onDismiss?.() : undefined} maxWidth={maxWidth} style={contentContainerStyle}>
        {children}
      </Dialog>
    </Layer>
  ) : null;
