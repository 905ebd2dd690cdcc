/*
 * Shows the current item in a field and offers all items in a bottom sheet. The choice is kept
 * here as an index, so it works with or without a parent that stores it: picking an item updates
 * the index, tells the parent and closes the sheet. The close button leaves the choice as it was.
 */
import { useRef, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { colors } from "@/constants";

import { DropdownItem } from "../lists/DropdownItem";
import { Icon } from "../primitives/Icon";
import { IconButton } from "../primitives/IconButton";
import { Typography } from "../primitives/Typography";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { BottomSheetModal, type SheetModalHandle } from "../sheets/BottomSheetModal";

type Props = {
  /**
   * Equal texts are allowed, since choices are told apart by index.
   */
  items: string[];
  /** Indexes of `items`. When `value` changes, the field takes it; a choice shows at once. */
  defaultValue?: number;
  /**
   * When left out it takes `defaultValue`, so a later change of that default moves the field too.
   */
  value?: number;
  onChange?: (index: number) => void;
  /** The title of the choices. */
  heading?: string;
};

/** A field with one of a few choices, which open in a sheet. */
export const DropDown = ({ items, defaultValue = 0, value = defaultValue, onChange, heading }: Props) => {
  const bottomSpace = useBottomSpace();
  const sheet = useRef<SheetModalHandle>(null);
  const [current, setCurrent] = useState(value);
  // The last `value` received, which is not always the item shown: after a pick, `current` can
  // differ from it.
  const [lastValue, setLastValue] = useState(value);
  // Setting state while rendering makes React start over before it paints the old item, and
  // recording `lastValue` keeps this from looping. Say `value` is 0 and the user picks 2:
  // `current` becomes 2 while `value` and `lastValue` stay 0, so the pick stands. Should the
  // parent later pass 1, both states become 1.
  if (value !== lastValue) {
    setLastValue(value);
    setCurrent(value);
  }
  const close = () => sheet.current?.close();
  // Picking the item that is already current calls `onChange` again as well.
  const choose = (index: number) => {
    setCurrent(index);
    onChange?.(index);
    close();
  };
  return (
    <>
      <TouchableOpacity
        activeOpacity={0.8}
        onPress={() => sheet.current?.present()}
        accessibilityRole="combobox"
        accessibilityLabel={heading}
        accessibilityValue={{ text: items[current] }}
        style={styles.field}
      >
        <Typography variant="BODY5" color="GRAY11" numberOfLines={1} flex={1}>
          {items[current]}
        </Typography>
        <Icon name="CHEVRON_LEFT" size={28} style={styles.down} />
      </TouchableOpacity>
      <BottomSheetModal
        ref={sheet}
        backdrop="dim"
        handleComponent={null}
        isScrollable
        contentsContainerStyle={{ paddingBottom: bottomSpace }}
      >
        <View style={styles.header}>
          <View style={styles.start} />
          <Typography variant="H4_M" color="GRAY11">
            {heading}
          </Typography>
          <IconButton name="CLOSE_BASIC" label="닫기" onPress={close} />
        </View>
        {items.map((item, index) => (
          <DropdownItem key={index} label={item} isSelected={index === current} onPress={() => choose(index)} />
        ))}
      </BottomSheetModal>
    </>
  );
};

/**
 * The empty `start` box is the third part that `space-between` needs to keep the heading away from
 * the left edge.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: 8,
  },
  down: { transform: [{ rotate: "270deg" }] },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 56,
    paddingHorizontal: 20,
  },
  start: { width: 24 },
});
