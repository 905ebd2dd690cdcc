/*
 * Draws a ticket of two parts: a body for the caller's texts and a stub with an icon and a short
 * word. Four flags are reduced to at most one state, and having a state or none then decides the
 * colours, the icon and the word. Without a state the stub invites to download.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";

import { type ColorName, colors } from "@/constants";

import { Icon } from "./Icon";
import { Typography } from "./Typography";

type Props = {
  used?: boolean;
  unavailable?: boolean;
  expired?: boolean;
  downloaded?: boolean;
  /** The colour of the page behind the ticket, which shows through its notches. */
  dotBackgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children?: ReactNode;
};

/**
 * The order is the precedence: a coupon both used and expired reads "사용완료". With no flag set the
 * result is undefined, which means that it can still be fetched. The const assertion keeps the
 * icon a literal name, as a plain string wouldn't do for the Icon.
 */
const statusOf = ({ used, unavailable, expired, downloaded }: Props) => {
  if (used) return { text: "사용완료" };
  if (unavailable) return { text: "이용불가" };
  if (expired) return { text: "기간만료" };
  if (downloaded) return { text: "받은쿠폰", icon: "COUPON_CHECK" } as const;
};

/** The ticket that frames a coupon's texts, with its state on the stub that is torn off. */
export const Coupon = (props: Props) => {
  const { dotBackgroundColor = "WHITE", style, onPress, children } = props;
  const status = statusOf(props);
  const edge = status ? colors.GRAY4 : colors.MAIN2;
  const color = status ? "GRAY5" : "MAIN5";
  // Of the four states just the downloaded one has an icon; the others show their word alone.
  const icon = status ? status.icon : "DOWNLOAD";
  const text = status?.text ?? "쿠폰받기";
  const notch = [styles.notch, { backgroundColor: colors[dotBackgroundColor], borderColor: edge }];
  // A state greys the stub but doesn't disable it; that depends on onPress alone, so the owner
  // leaves it out where a press should do nothing.
  return (
    <View style={[styles.ticket, style]}>
      <View style={styles.body}>{children}</View>
      <View style={[styles.stub, { backgroundColor: status ? colors.GRAY3 : "#EFE8FC", borderColor: edge }]}>
        <TouchableOpacity
          activeOpacity={0.8}
          onPress={onPress}
          disabled={!onPress}
          accessibilityRole="button"
          accessibilityLabel={text}
          style={styles.stubContents}
        >
          <View style={[styles.seam, { backgroundColor: edge }]} />
          <View style={[notch, styles.topNotch]} />
          <View style={[notch, styles.bottomNotch]} />
          {icon && <Icon name={icon} color={color} />}
          <Typography variant="H12_M" color={color} mt={2}>
            {text}
          </Typography>
        </TouchableOpacity>
      </View>
    </View>
  );
};

/**
 * A notch is a circle 12 wide, set 6 to the left so that its centre lies on the seam, and 8
 * outwards so that the ticket clips all but its inner part. Each colours two neighbouring sides
 * like the body; the turn by 45 degrees brings that half round to face left. The opposite signs
 * are needed because the upper notch uses its top side and the lower one its bottom side.
 */
const styles = StyleSheet.create({
  ticket: { flexDirection: "row", minHeight: 100, overflow: "hidden" },
  body: {
    flex: 1,
    backgroundColor: colors.WHITE,
    borderColor: colors.GRAY4,
    borderWidth: 1,
    borderRightWidth: 0,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  stub: { width: 56, marginLeft: -1.5, borderWidth: 1, borderLeftWidth: 0, borderRadius: 6 },
  stubContents: { flex: 1, alignItems: "center", justifyContent: "center" },
  seam: { position: "absolute", left: 0, top: 0, bottom: 0, width: 1 },
  // One half of a notch's edge lies against the body, the other against the stub.
  notch: { position: "absolute", left: -6, width: 12, height: 12, borderRadius: 6, borderWidth: 1 },
  topNotch: {
    top: -8,
    borderTopColor: colors.GRAY4,
    borderLeftColor: colors.GRAY4,
    transform: [{ rotate: "-45deg" }],
  },
  bottomNotch: {
    bottom: -8,
    borderBottomColor: colors.GRAY4,
    borderLeftColor: colors.GRAY4,
    transform: [{ rotate: "45deg" }],
  },
});
