/*
 * Renders two alternative bodies for a result page: one built from a point history row, the other
 * made of fixed texts. The sign of the row's value decides the headline, the amount's template and
 * whether the expiry notice shows, and all three ask isSpent, so they can't disagree. Neither body
 * brings a container of its own, so the caller has to supply the layout around it.
 */
import { StyleSheet } from "react-native";

import type { PointHistoryRow } from "@/api";
import { lotties } from "@/assets";
import { Typography } from "@/components";
import { strings } from "@/constants";
import { Animation } from "@/platform/animation";
import { formatCurrency } from "@/utils";

/** What the points were earned by, as far as their entry says. */
const headlineOf = ({ description = "" }: PointHistoryRow): string | undefined => {
  // The words are looked for anywhere inside the description, and this pair is tested first: a
  // description that holds one of them and the dock-on word as well gets the dock-off headline.
  if ([strings.ACTION_RENTAL, strings.ACTION_DOCK_OFF].some((word) => description.includes(word))) {
    return strings.DOCK_OFF_COMPLETE;
  }
  // With no match the result is undefined, and PointChange then leaves the headline out and starts
  // with the amount.
  return description.includes(strings.DOCK_ON) ? strings.DOCK_ON_COMPLETE : undefined;
};

/** Without an activity of its own the page shows the last change of the balance, which may be points spent since. */
export const isSpent = ({ value }: PointHistoryRow): boolean => value < 0;

export const PointChange = ({ entry }: { entry: PointHistoryRow }) => {
  // A value of -300 takes the used-points headline and TEMPLATE_POINT, and hides the expiry
  // notice. A value of 0 isn't below zero, so it is shown as points received. The value goes into
  // the template with its sign.
  const headline = isSpent(entry) ? strings.USED_POINT_HISTORIES : headlineOf(entry);
  const template = isSpent(entry) ? strings.TEMPLATE_POINT : strings.TEMPLATE_GET_POINT;
  return (
    <>
      {headline && (
        <Typography variant="H3_B" color="MAIN5" textAlign="center">
          {headline}
        </Typography>
      )}
      <Typography variant="H1_B" color="MAIN5" textAlign="center" mt={8} accessibilityRole="header">
        {formatCurrency(template(entry.value))}
      </Typography>
      <Typography variant="BODY5" color="GRAY11" textAlign="center" mt={12}>
        {formatCurrency(strings.TEMPLATE_TOTAL_POINT(entry.totalPoint))}
      </Typography>
      {!isSpent(entry) && (
        <Typography variant="BODY8" color="GRAY7" textAlign="center" mt={8}>
          {strings.POINT_EXPIRY_DATE_NOTICE}
        </Typography>
      )}
    </>
  );
};

/** Points there are only once a day. */
export const Done = () => (
  <>
    <Animation source={lotties.CHECK} autoPlay style={styles.check} />
    <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={20} accessibilityRole="header">
      {strings.DOCK_OFF_COMPLETE_DESCRIPTION}
    </Typography>
    <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={8}>
      {strings.TAKE_ADDITIONAL_POINT_FROM_DOCK_OFF_DESCRIPTION}
    </Typography>
  </>
);

const styles = StyleSheet.create({ check: { width: 100, height: 100 } });
