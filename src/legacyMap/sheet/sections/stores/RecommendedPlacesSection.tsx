import { StyleSheet, View } from "react-native";

import type { PlantingStoreRow } from "@/api";
import { Photo, Placeholder, Pressable, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";

type Props = { spotGroupId: number; stores: PlantingStoreRow[] };

/** The other stores around. */
export const RecommendedPlacesSection = ({ spotGroupId, stores }: Props) => {
  const navigation = useScreenNavigation();
  return (
    <View style={styles.section}>
      <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
        {strings.RECOMMENDED_PLACES_AROUND}
      </Typography>
      {stores.length === 0 && <Placeholder replace={strings.RECOMMENDED_PLACES_IS_EMPTY} style={styles.empty} />}
      {stores.map(({ id, name, regionDepth1, regionDepth2, regionDepth3, thumbnailMedia }) => (
        <Pressable
          key={id}
          hitSlop={0}
          onPress={() => navigation.navigate("SpotStoreDetail", { spotGroupId, storeId: id })}
          style={styles.row}
        >
          <View style={styles.texts}>
            <Typography variant="H7_M" color="GRAY11">
              {name}
            </Typography>
            <Typography variant="BODY8" color="GRAY8" mt={2}>
              {[regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ")}
            </Typography>
          </View>
          <Photo source={thumbnailMedia?.largeFullUrl ?? null} alt={name} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 24, paddingVertical: 24, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  empty: { flexGrow: 0, height: 250 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1 },
  picture: { width: 64, height: 64, borderRadius: 32 },
});
