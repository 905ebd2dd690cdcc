/*
 * Lists a store's facts as labelled rows: prices, opening hours, menu, homepage and introduction.
 * Each row is left out when the store has nothing for it, so a store without any of them shows
 * nothing at all. `Row` sets the label beside its values, and `Value` gives plain texts one look.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { PublicStoreRow } from "@/api";
import { Typography } from "@/components";
import { strings } from "@/constants";
import { formatCurrency, openWebLink } from "@/utils";

/** What the store has told about itself. */
export const Information = ({ store }: { store: PublicStoreRow }) => {
  const { priceRange, businessDayString, storeMenus, homepageUrl, introduction } = store;
  // The double negation matters: a bare empty string or a menu length of 0 would itself be
  // rendered, and React Native doesn't allow text outside a text component. Opening hours are
  // split at line breaks, so "Mon 9-18\nTue 9-15" becomes two values under one label.
  return (
    <>
      {!!priceRange && (
        <Row label={strings.PRICE_RANGE}>
          <Value>{priceRange}</Value>
        </Row>
      )}
      {!!businessDayString && (
        <Row label={strings.BUSINESS_HOURS}>
          {businessDayString.split("\n").map((hours, index) => (
            <Value key={index}>{hours}</Value>
          ))}
        </Row>
      )}
      {!!storeMenus?.length && (
        <Row label="메뉴">
          {storeMenus.map(({ id, name, price }) => (
            <View key={id} style={styles.menu}>
              <Typography variant="BODY7" color="GRAY11" flex={1}>
                {name}
              </Typography>
              <Value>{strings.TEMPLATE_PRICE(formatCurrency(price))}</Value>
            </View>
          ))}
        </Row>
      )}
      {!!homepageUrl && (
        <Row label={strings.HOMEPAGE}>
          <Typography
            variant="BODY7"
            color="INFO6"
            underline
            accessibilityRole="link"
            onPress={() => void openWebLink(homepageUrl)}
            style={styles.link}
          >
            {homepageUrl}
          </Typography>
        </Row>
      )}
      {!!introduction && (
        <Row label={strings.INTRODUCTION}>
          <Value>{introduction}</Value>
        </Row>
      )}
    </>
  );
};

/**
 * The values may be several children; they stand below one another beside a single label.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Typography variant="H9_M" color="GRAY7" style={styles.label}>
      {label}
    </Typography>
    <View style={styles.values}>{children}</View>
  </View>
);

const Value = ({ children }: { children: string }) => (
  <Typography variant="BODY7" color="GRAY11">
    {children}
  </Typography>
);

/**
 * Label and values share the width 1 to 5 once the gap is taken off: of 312, 12 go to the gap, 50
 * to the label and 250 to the values. The link's padding of 12 makes it easier to hit, and the
 * equal negative margin keeps the row from growing.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  label: { flex: 1 },
  values: { flex: 5, gap: 6 },
  menu: { flexDirection: "row", gap: 12 },
  link: { paddingVertical: 12, marginVertical: -12 },
});
