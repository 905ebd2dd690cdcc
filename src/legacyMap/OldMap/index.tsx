import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchMapElements } from "@/api";
import { icons } from "@/assets";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import { MapView, Marker } from "@/platform/map";
import { useServerQuery } from "@/query";

import { SpotGroupInformationSheet, type SpotGroupSheetHandle, useCheckInActivitiesStore } from "../sheet";

/** The earlier map: stations, shared spots and kickboards on one map, with a sheet for the chosen place. */
const OldMap = () => {
  const sheet = useRef<SpotGroupSheetHandle>(null);
  const [spotGroupId, setSpotGroupId] = useState<number>();
  const { data, refetch } = useServerQuery({
    key: ["/map-elements"],
    queryFn: () => requestFetchMapElements({ ...DEFAULT_LOCATION, zoomLevel: DEFAULT_LOCATION.zoom }),
  });
  const showPlace = (id: number) => {
    setSpotGroupId(id);
    sheet.current?.present();
  };

  // Where the user has checked in lately, and what grows where.
  useEffect(() => {
    useCheckInActivitiesStore.getState().refetch();
    useGrapeActivitiesStore.getState().refetch();
  }, []);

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
            onPress={() => showPlace(id)}
          />
        ))}
      </MapView>
      <SpotGroupInformationSheet
        ref={sheet}
        spotGroupId={spotGroupId}
        onDismiss={() => sheet.current?.dismiss()}
        refetch={refetch}
      />
    </View>
  );
};

export default OldMap;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  map: { flex: 1 },
});
