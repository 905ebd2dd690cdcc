/*
 * Shows a map with the user's location, a path and a marker, and writes what the map reports into
 * the text below it. Camera moves, presses on the ground and presses on the marker all go through
 * tell, while the button goes the other way and moves the camera through the ref.
 */
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";

import { markers } from "@/assets";
import { Button, MyLocationMarker, Typography } from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { type MapHandle, MapView, Marker, Path } from "@/platform/map";

import { Section } from "./Section";

const { latitude, longitude } = DEFAULT_LOCATION;
/**
 * A thousandth of a degree of latitude is about 111 metres, so the spot lies a short walk to the
 * north-east, at the far end of the path.
 */
const spot = { latitude: latitude + 0.001, longitude: longitude + 0.001 };

export const Maps = () => {
  const map = useRef<MapHandle>(null);
  const [events, setEvents] = useState<string[]>([]);
  // Appends to the latest list, not to the one of this render, so two events in a row both stay:
  // "ground" and then "marker" read "ground, marker". The list only grows.
  const tell = (event: string) => setEvents((told) => [...told, event]);

  // The button's box reaches 0.0005 degrees from the spot to each side, so it is 0.001 wide and
  // high with the spot in its middle; the south-western corner comes first.
  return (
    <Section title="Map">
      <MapView
        ref={map}
        initialCamera={DEFAULT_LOCATION}
        onCameraChange={({ zoom }) => tell(`camera ${zoom.toFixed(1)}`)}
        onPress={() => tell("ground")}
        style={styles.map}
      >
        <MyLocationMarker location={DEFAULT_LOCATION} radius={100} />
        <Path
          points={[DEFAULT_LOCATION, spot]}
          width={7}
          color={colors.MAIN5}
          outlineWidth={2}
          outlineColor={colors.WHITE}
        />
        <Marker
          {...spot}
          image={markers.ADD_SPOT_PERSONAL_SPOT}
          width={68}
          height={95}
          caption={{ text: "우리집 앞" }}
          onPress={() => tell("marker")}
        />
      </MapView>
      <Typography variant="BODY9" color="GRAY7" testID="map-events">
        {events.join(", ")}
      </Typography>
      <Button
        label="Fit the spot"
        onPress={() =>
          map.current?.fitBox(
            { latitude: spot.latitude - 0.0005, longitude: spot.longitude - 0.0005 },
            { latitude: spot.latitude + 0.0005, longitude: spot.longitude + 0.0005 },
          )
        }
      />
    </Section>
  );
};

const styles = StyleSheet.create({ map: { height: 360, borderRadius: 12 } });
