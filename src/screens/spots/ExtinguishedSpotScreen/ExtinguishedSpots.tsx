import { Image, StyleSheet, View } from "react-native";

import { requestFetchExtinguishedSpots } from "@/api";
import { images } from "@/assets";
import { PagedList, Photo, Pressable, Typography, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import type { SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";

import { EmptySpots } from "../shared/EmptySpots";
import { wholeList } from "../shared/wholeList";

type Props = { type: "owner" | "comment"; emptyText: string };

export const ExtinguishedSpots = ({ type, emptyText }: Props) => {
  const bottomSpace = useBottomSpace();
  const spots = useServerQuery({
    key: ["/customers/me/extinguished-spot-groups", { filterType: type }],
    queryFn: () => requestFetchExtinguishedSpots(type),
  });
  return (
    <PagedList
      query={wholeList(spots)}
      renderItem={({ item }) => <SpotRow spot={item} />}
      empty={<EmptySpots text={emptyText} />}
      contentContainerStyle={[styles.list, { paddingBottom: bottomSpace }]}
    />
  );
};

const SpotRow = ({ spot }: { spot: SharedSpot }) => {
  const navigation = useScreenNavigation();
  return (
    <Pressable
      hitSlop={0}
      opacity={0.5}
      onPress={() => navigation.navigate("SharedSpot", { id: spot.id })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Typography variant="H10_M" color="GRAY9">
          동네 스팟
        </Typography>
        <Typography variant="H7_B" color="GRAY11" numberOfLines={2} mt={2}>
          {spot.name}
        </Typography>
      </View>
      {spot.media?.bufferFullUrl ? (
        <Photo source={spot.media.bufferFullUrl} style={styles.picture} />
      ) : (
        <Image source={images.EMPTY_FARM} style={styles.picture} />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  list: { paddingTop: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingVertical: 12, paddingHorizontal: 20 },
  texts: { flex: 1 },
  picture: { width: 64, height: 64, borderWidth: 1, borderColor: colors.GRAY4, borderRadius: 32 },
});
