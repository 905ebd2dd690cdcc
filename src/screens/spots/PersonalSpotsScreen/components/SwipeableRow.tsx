import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Swipeable, { type SwipeableMethods } from "react-native-gesture-handler/ReanimatedSwipeable";
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { Pressable, Typography } from "@/components";
import { type ColorName, colors } from "@/constants";

export type SwipeableRowHandle = Pick<SwipeableMethods, "close">;

type Action = { label: string; color: ColorName; onPress: () => void };

type Props = {
  /** From left to right. */
  actions: Action[];
  /** A finger begins to draw the row aside. */
  onOpen: (row: SwipeableRowHandle) => void;
  onPress: () => void;
  children: ReactNode;
};

const ACTION_WIDTH = 56;

/** A row that is drawn to the left to show what can be done with it. */
export const SwipeableRow = ({ actions, onOpen, onPress, children }: Props) => {
  const row = useRef<SwipeableMethods>(null);
  /** With a mouse, the end of a drag is a press, too. */
  const isDrawn = useRef(false);
  return (
    <Swipeable
      ref={row}
      overshootFriction={8}
      onSwipeableOpenStartDrag={() => {
        isDrawn.current = true;
        if (row.current) onOpen(row.current);
      }}
      onSwipeableClose={() => {
        isDrawn.current = false;
      }}
      renderRightActions={(progress) => (
        <View style={styles.actions}>
          {actions.map((action, index) => (
            <RowAction
              key={action.label}
              progress={progress}
              start={(actions.length - index) * ACTION_WIDTH}
              {...action}
            />
          ))}
        </View>
      )}
      containerStyle={styles.row}
    >
      <Pressable hitSlop={0} onPress={() => !isDrawn.current && onPress()}>
        {children}
      </Pressable>
    </Swipeable>
  );
};

type RowActionProps = Action & {
  progress: SharedValue<number>;
  /** How far to the right it comes from. */ start: number;
};

const RowAction = ({ label, color, onPress, progress, start }: RowActionProps) => {
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [start, 0], Extrapolation.CLAMP) }],
  }));
  return (
    <Animated.View style={slide}>
      {/* A keyboard can't draw the row aside: it finds the same on the page that the row opens. */}
      <Pressable
        tabIndex={-1}
        hitSlop={0}
        onPress={onPress}
        style={[styles.action, { backgroundColor: colors[color] }]}
      >
        <Typography variant="H8_M" color="WHITE">
          {label}
        </Typography>
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { backgroundColor: colors.GRAY6 },
  actions: { flexDirection: "row" },
  action: { flex: 1, alignItems: "center", justifyContent: "center", width: ACTION_WIDTH },
});
