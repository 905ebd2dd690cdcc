import { StyleSheet, View } from "react-native";

import type { PlantingStoreRow } from "@/api";
import { Icon, Typography, UnorderedListItem } from "@/components";
import { colors, strings } from "@/constants";
import { Store } from "@/missions/harvest/Store";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import { useScreenNavigation } from "@/navigation";

import { GuideLink } from "../GuideLink";
import { MissionHeadline } from "../MissionHeadline";
import { inHarvestOrder } from "./harvestOrder";

type Props = { spotGroupId: number; stores: PlantingStoreRow[] };

/** The stores where grapes can be planted for this spot. */
export const PremiumStores = ({ spotGroupId, stores }: Props) => {
  const navigation = useScreenNavigation();
  const { activities, proceeding, completed } = useGrapeActivitiesStore();
  const visible = inHarvestOrder(stores, { proceeding, completed }, spotGroupId);
  const whyNone = stores.length > 0 ? strings.PLANTED_ELSEWHERE : strings.PLANTABLE_STORES_IS_EMPTY;
  return (
    <View style={styles.section}>
      <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
        {strings.ACTION_GRAPE_HARVEST}
      </Typography>
      <View style={styles.card}>
        <MissionHeadline picture="APP_TECH">
          {visible.length > 0 ? strings.GRAPE_LIFETIME_DESCRIPTION : whyNone}
        </MissionHeadline>
      </View>
      <GuideLink
        label={strings.WONDER_GRAPE_LIFE}
        onPress={() => navigation.navigate("MissionGuide", { previous: "spotHarvest" })}
      />
      {visible.length > 0 && (
        <>
          <View style={styles.stores}>
            {visible.map((store) => (
              <Store
                key={store.id}
                spotGroupId={spotGroupId}
                store={store}
                activity={activities.find((activity) => activity.store?.id === store.id)}
              />
            ))}
          </View>
          <Notes />
        </>
      )}
    </View>
  );
};

const Notes = () => (
  <View>
    <View style={styles.noteHeading}>
      <Icon name="INFO_CIRCLE" size={16} />
      <Typography variant="H9_M" color="GRAY8">
        {strings.GRAPE_HARVEST_WARNING_HEADING}
      </Typography>
    </View>
    <UnorderedListItem listType="middot" label={strings.GRAPE_HARVEST_WARNING1} />
    <UnorderedListItem listType="middot" label={strings.GRAPE_HARVEST_WARNING3} />
  </View>
);

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  card: { marginTop: 12, padding: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
  stores: { gap: 24, paddingTop: 8, paddingBottom: 24 },
  noteHeading: { flexDirection: "row", alignItems: "center", gap: 4, marginBottom: 8 },
});
