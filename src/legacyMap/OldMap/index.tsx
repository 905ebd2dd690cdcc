import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchMapElements } from "@/api";
import { icons } from "@/assets";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { MapView, Marker } from "@/platform/map";
import { useServerQuery } from "@/query";

/** The earlier map: stations, shared spots and kickboards on one map, with a sheet for the chosen place. */
const OldMap = () => {
  const [spotGroupId, setSpotGroupId] = useState<number>();
  const { data } = useServerQuery({
    key: ["/map-elements"],
    queryFn: () => requestFetchMapElements({ ...DEFAULT_LOCATION, zoomLevel: DEFAULT_LOCATION.zoom }),
  });
  return (
    <View style={styles.screen}>
      <MapView initialCamera={DEFAULT_LOCATION} style={styles.map}>
        {data?.row.spotGroups.map(({ id, lat, lng }) => (
          <Marker
            key={id}
            latitude={Number(lat)}
            longitude={Number(lng)}
            image={icons.STATION_SPOT_GROUP_CLUSTER_SMALL}
            width={68}
            height={95}
            label="스테이션"
            zIndex={id === spotGroupId ? 1 : 0}
            onPress={() => setSpotGroupId(id)}
          />
        ))}
      </MapView>
    </View>
  );
};

export default OldMap;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  map: { flex: 1 },
});
