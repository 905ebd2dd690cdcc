import KitSheet, {
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
  BottomSheetScrollView,
  BottomSheetView,
} from "@gorhom/bottom-sheet";
import { NavigationContext } from "@react-navigation/native";
import {
  type ComponentRef,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSharedValue } from "react-native-reanimated";

import { colors } from "@/constants";
import { onBackPress } from "@/platform/backPress";
import { FocusTrap } from "@/platform/focusTrap";
import { useEvent } from "@/platform/useEvent";

import { Layer } from "../overlays/Layer";
import { SectionBoundary } from "../overlays/SectionBoundary";
import { InsideSheetContext } from "./insideSheet";
import { SheetBackdrop } from "./SheetBackdrop";
import { useCovering } from "./UnderSheets";

const CLOSED = -1;
/** Milliseconds that the kit takes to bring a sheet to another position, at most. */
const SNAP_TIME = 500;
/**
 * Points after which it is plain where a finger goes. By itself the kit takes every drag, and on Android keeps those that
 * go sideways from the photos, banners and strips in a sheet.
 */
const PLAIN: [number, number] = [-8, 8];

const FooterContext = createContext<ReactNode>(null);

/** The kit takes a component, and would mount a new one anew. */
const Footer = (props: BottomSheetFooterProps) => (
  <BottomSheetFooter {...props}>{useContext(FooterContext)}</BottomSheetFooter>
);

/** The kit's own would be read as a slider with an English name. */
const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** Only fingers can use it; the kit would name it, as the sheet, in English. */
const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...props}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);

export type SheetHandle = {
  /** Opens the sheet at its highest position. */
  expand: () => void;
  snapToIndex: (index: number) => void;
  close: () => void;
};

export type SheetProps = Omit<BottomSheetProps, "children" | "footerComponent"> & {
  ref?: Ref<SheetHandle>;
  children?: ReactNode;
  contentsStyle?: StyleProp<ViewStyle>;
  /** Stays at the lower edge of what shows of the sheet. */
  footer?: ReactNode;
  /** Covers the screen behind, darkened or not. A tap on it closes the sheet. */
  backdrop?: "dim" | "clear";
  /** Drawn over everything, wherever it stands itself. While another screen is in front it is away, and then comes back. */
  isLifted?: boolean;
  /** For contents that may be higher than a small phone. */
  isScrollable?: boolean;
  /** When false the user can't leave the sheet by dragging, beside it or with the back button. */
  dismissable?: boolean;
};

/**
 * The kit's sheet with the app's look and habits: closed at first, as high as its contents unless it has snap points,
 * in the page only while it is open, and one position down (at last closed) with each back press.
 */
export const Sheet = ({
  ref,
  children,
  contentsStyle,
  footer,
  backdrop,
  isLifted = false,
  isScrollable = false,
  dismissable = true,
  index = CLOSED,
  snapPoints,
  onChange,
  onClose,
  onAnimate,
  ...kitProps
}: SheetProps) => {
  const kitSheet = useRef<ComponentRef<typeof KitSheet>>(null);
  /** Each opening has a number, and a sheet of the kit for itself: what the last one still has to tell is of no interest. */
  const [opening, setOpening] = useState({ index, number: 0 });
  const lastNumber = useRef(0);
  /** Where it stands or is on its way to. */
  const current = useRef(CLOSED);
  const sentAt = useRef(0);
  const isLaidOut = useRef(false);
  const position = useSharedValue(CLOSED);
  const isOpen = opening.index !== CLOSED;

  const begin = (next: number) => {
    isLaidOut.current = false;
    current.current = CLOSED;
    lastNumber.current += 1;
    setOpening({ index: next, number: lastNumber.current });
  };
  const leavePage = () => {
    begin(CLOSED);
    onClose?.();
  };

  const screen = useContext(NavigationContext);
  const close = () => {
    const isInView = position.get() > CLOSED && (!screen || screen.isFocused());
    // The kit forgets a close that comes before anything shows of the sheet, or while another screen covers it.
    if (isLaidOut.current && isInView) {
      current.current = CLOSED;
      kitSheet.current?.close();
    } else if (isOpen) leavePage();
    else begin(CLOSED);
  };
  const snapToIndex = (next: number) => {
    if (next === CLOSED) close();
    else if (isLaidOut.current && current.current !== CLOSED) {
      current.current = next;
      sentAt.current = Date.now();
      kitSheet.current?.snapToIndex(next);
    } else begin(next);
  };
  const expand = () => snapToIndex(Array.isArray(snapPoints) ? snapPoints.length - 1 : 0);
  useImperativeHandle(ref, () => ({ expand, snapToIndex, close }));

  /**
   * The kit doesn't tell of every position that a finger has taken the sheet to; where it rests it can be read, unless it
   * has just been sent elsewhere.
   */
  const standsAt = () => {
    if (Date.now() - sentAt.current < SNAP_TIME) return current.current;
    const nearest = Math.round(position.get());
    return Math.abs(position.get() - nearest) < 0.01 ? nearest : current.current;
  };
  const isClosing = () => isLaidOut.current && current.current === CLOSED;
  const handleBackPress = useEvent(() => {
    if (screen && !screen.isFocused()) return false;
    if (isClosing()) return false;
    if (dismissable) snapToIndex(Math.max(standsAt(), 0) - 1);
    return true;
  });
  useEffect(() => (isOpen ? onBackPress(handleBackPress) : undefined), [isOpen, handleBackPress]);
  const handleBlur = useEvent(() => {
    if (!isLifted || !isOpen) return;
    if (isClosing()) leavePage();
    else if (isLaidOut.current) setOpening({ ...opening, index: Math.max(standsAt(), 0) });
  });
  useEffect(() => screen?.addListener("blur", handleBlur), [screen, handleBlur]);

  useCovering(isOpen && !isLifted);

  if (!isOpen) return null;
  const contents = <SectionBoundary subject={children}>{children}</SectionBoundary>;
  const sheet = (
    <FooterContext value={footer}>
      <InsideSheetContext value={true}>
        <KitSheet
          key={opening.number}
          ref={kitSheet}
          index={opening.index}
          snapPoints={snapPoints}
          enableDynamicSizing={!snapPoints}
          enablePanDownToClose={dismissable}
          keyboardBlurBehavior="restore"
          activeOffsetY={PLAIN}
          failOffsetX={PLAIN}
          animatedIndex={position}
          backgroundComponent={Background}
          backgroundStyle={styles.background}
          handleComponent={Handle}
          handleStyle={styles.handle}
          handleIndicatorStyle={styles.indicator}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          footerComponent={footer ? Footer : undefined}
          onAnimate={(from, to, ...positions) => {
            if (opening.number !== lastNumber.current) return;
            isLaidOut.current = true;
            current.current = to;
            onAnimate?.(from, to, ...positions);
          }}
          onChange={(to, ...change) => {
            if (opening.number !== lastNumber.current) return;
            // Where the phone is set to move less, a sheet that opens tells only this.
            if (!isLaidOut.current) current.current = to;
            isLaidOut.current = true;
            onChange?.(to, ...change);
          }}
          onClose={() => opening.number === lastNumber.current && leavePage()}
          {...kitProps}
        >
          {snapPoints ? (
            <View style={[styles.fill, contentsStyle]}>{contents}</View>
          ) : isScrollable ? (
            <BottomSheetScrollView contentContainerStyle={contentsStyle}>{contents}</BottomSheetScrollView>
          ) : (
            <BottomSheetView style={StyleSheet.flatten(contentsStyle)}>{contents}</BottomSheetView>
          )}
        </KitSheet>
      </InsideSheetContext>
    </FooterContext>
  );
  const covering = (
    <FocusTrap
      backdrop={
        backdrop && (
          <SheetBackdrop
            position={position}
            opacity={backdrop === "dim" ? 0.4 : 0}
            onPress={dismissable ? close : undefined}
          />
        )
      }
      isPassable={!backdrop}
      onReachBelow={() => isClosing() || expand()}
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
    >
      {sheet}
    </FocusTrap>
  );
  return isLifted ? <Layer name="sheet">{covering}</Layer> : covering;
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { backgroundColor: colors.WHITE, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  handle: { paddingTop: 12, paddingBottom: 4 },
  indicator: { width: 48, height: 4, backgroundColor: colors.GRAY8 },
});
