/*
 * Draws one store as a row that opens its detail screen when pressed. The user's planting decides
 * what the row shows: after today's harvest a single grey pill with the points received, otherwise
 * the points to be had and the days left. The same decision picks the grape icon on the picture.
 * The component is memoized, so it draws anew for changed props only when they are new values or
 * objects; a store or planting altered in place would go unnoticed.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { IconName } from "@/assets";
import type { PlantingStoreRow } from "@/api";
import { Icon, Photo, Pressable, Typography } from "@/components";
import { type ColorName, colors, radii, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { daysToHarvest, isGrowing, isHarvestedToday, type Planting } from "./planting";

type Props = {
  /** The spot for which grapes are planted here. */
  spotGroupId: number;
  store: PlantingStoreRow;
  /** The user's planting at this store. */
  activity?: Planting;
};

/** A store at which grapes can be planted, and how those of the user stand. */
export const Store = memo(function Store({ spotGroupId, store, activity }: Props) {
  // `checkInExpireDay` is the number of days allowed, not a date. With 3 allowed, grapes planted
  // yesterday leave 2 on the label; with nothing growing it shows the full 3, and from the third
  // day on "Day".
  const { id: storeId, name, thumbnailMedia, pointAmount, checkInExpireDay } = store;
  const navigation = useScreenNavigation();
  const isHarvested = isHarvestedToday(activity);
  // Completes the icon's name below, as in `STORE_GRAPE_PLANTED`, so a new state needs an icon of
  // that name. A harvest from an earlier day and a failed planting both fall through to
  // `PLANTABLE`.
  const state = isHarvested ? "HARVESTED" : isGrowing(activity) ? "PLANTED" : "PLANTABLE";
  return (
    <Pressable
      hitSlop={0}
      onPress={() => navigation.navigate("SpotStoreDetail", { spotGroupId, storeId })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Typography variant="H7_M" color="GRAY11">
          {name}
        </Typography>
        <Typography variant="BODY8" color="GRAY8" mt={2}>
          {[store.regionDepth1, store.regionDepth2, store.regionDepth3].filter(Boolean).join(" ")}
        </Typography>
        <View style={styles.pills}>
          {isHarvested ? (
            <Pill icon="BENEFIT_DISABLED" ground="GRAY2" color="GRAY7">
              {strings.TEMPLATE_RECEIVED_POT(pointAmount)}
            </Pill>
          ) : (
            <>
              <Pill icon="BENEFIT" ground="YELLOW1" color="GRAY11">
                {`${pointAmount}P`}
              </Pill>
              <Pill icon="STOPWATCH" ground="MAIN1" color="MAIN5">
                {strings.TEMPLATE_HARVESTING_DEADLINE(daysToHarvest(checkInExpireDay, activity))}
              </Pill>
            </>
          )}
        </View>
      </View>
      <View>
        <Photo source={thumbnailMedia?.largeFullUrl ?? null} style={styles.picture} />
        <Icon name={`STORE_GRAPE_${state}`} size={42} style={styles.state} />
      </View>
    </Pressable>
  );
});

/**
 * `children` is one string, which is why the points are passed as a template: `{pointAmount}P` in
 * JSX would give two children and not fit the type.
 */
type PillProps = { icon: IconName; ground: ColorName; color: ColorName; children: string };

const Pill = ({ icon, ground, color, children }: PillProps) => (
  <View style={[styles.pill, { backgroundColor: colors[ground] }]}>
    <Icon name={icon} size={16} />
    <Typography variant="H11_M" color={color}>
      {children}
    </Typography>
  </View>
);

/**
 * The picture's radius is half its side, 34 of 68, which makes it a circle. The state icon lies
 * over its lower right corner and sticks out by 8 on both sides.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 20 },
  texts: { flex: 1 },
  pills: { flexDirection: "row", flexWrap: "wrap", gap: 6, marginTop: 8 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: radii.full,
  },
  picture: { width: 68, height: 68, borderRadius: 34 },
  state: { position: "absolute", right: -8, bottom: -8 },
});
