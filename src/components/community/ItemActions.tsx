import { StyleSheet, TouchableOpacity } from "react-native";

import { useSingleFlight } from "@/hooks/useSingleFlight";

import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";

export type ItemAction = "Edit" | "Delete" | "Report";

const rows = {
  Edit: { icon: "PENCIL", label: "수정하기" },
  Delete: { icon: "TRASH", label: "삭제하기" },
  Report: { icon: "WARNING", label: "신고하기" },
} as const;

type Props = {
  isMine: boolean;
  /** While a promise that it gave is pending, further choices are ignored. */
  onAction: (action: ItemAction) => unknown;
};

/** What a user can do with something written: the writer edits and deletes it, everybody else reports it. */
export const ItemActions = ({ isMine, onAction }: Props) => {
  const choose = useSingleFlight(onAction);
  const actions: ItemAction[] = isMine ? ["Edit", "Delete"] : ["Report"];
  return actions.map((action) => (
    <TouchableOpacity
      key={action}
      activeOpacity={0.5}
      onPress={() => choose(action)}
      accessibilityRole="button"
      style={styles.row}
    >
      <Icon name={rows[action].icon} />
      <Typography variant="H7_M" color="GRAY11" ml={10}>
        {rows[action].label}
      </Typography>
    </TouchableOpacity>
  ));
};

const styles = StyleSheet.create({
  // The padding is the space between the rows, so that a thumb can't miss.
  row: { flexDirection: "row", alignItems: "center", padding: 20 },
});
