/*
 * Renders one badge as a checkbox row with picture, title and price. It holds no state of its own:
 * a press reports the wanted new state to the list, which passes the row back with its mark
 * changed.
 */
import { Image, StyleSheet, View } from "react-native";

import type { BadgeRow } from "@/api";
import { getBadgeIconInfo, Icon, Pressable, Typography } from "@/components";

import { formatPoint } from "../../shared/formatPoint";

/**
 * `exchanged` serves as the row's picked mark here. `onChecked` gets its opposite, along with the
 * price the list needs to check the total.
 */
type Props = { badge: BadgeRow; onChecked: (key: BadgeRow["key"], isPicked: boolean, point: number) => void };

/** A badge with its price; a press anywhere on it picks it or puts it back. */
export const ExchangeableBadgeItem = ({ badge: { key, title, point, exchanged }, onChecked }: Props) => (
  <Pressable
    onPress={() => onChecked(key, !exchanged, point)}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: exchanged }}
    accessibilityLabel={`${title}, ${formatPoint(point)}`}
    style={styles.row}
  >
    <Image source={getBadgeIconInfo(key).activeIcon} style={styles.picture} />
    <View style={styles.texts}>
      <Typography variant="H6_M" color="GRAY11">
        {title}
      </Typography>
      <Typography variant="BODY5" color="GRAY8">
        {formatPoint(point)}
      </Typography>
    </View>
    <Icon name={exchanged ? "ACCEPTED_CHECK" : "CHECK"} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, gap: 2 },
});
