import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { BusyCover, CentrePin, Icon, MapButton, MapSearchBar, useCentring, useLiftedPin } from "@/components";
import { DEFAULT_LOCATION } from "@/constants";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { type MapCamera, type MapHandle, MapView, Marker, Polygon } from "@/platform/map";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { addedSpotKinds, PIN_SIZE } from "../shared/addedSpotKinds";
import { forAddedSpots } from "../shared/forAddedSpots";
import { PlacePanel } from "./components/PlacePanel";
import { takenAreas } from "./takenAreas";
import { useMoveSpot } from "./useMoveSpot";
import { usePlaceAt } from "./usePlaceAt";

/** Where a new spot will stand, or where one of the user's own moves to: the place below the pin. */
function AddSpotSearchOnMapScreen() {
  const navigation = useScreenNavigation();
  const { location, ...purpose } = useScreenRoute<"AddSpotSearchOnMap">().params;
  const { type, spotId, fromMap, isEdited } = purpose;
  const { pin: picture, boundary } = addedSpotKinds[type];
  const map = useRef<MapHandle>(null);
  const [camera, setCamera] = useState<MapCamera>({ ...DEFAULT_LOCATION, ...location });
  const [searched, setSearched] = useState(location);
  if (location !== searched) {
    // Before the map sets out for it, a quick press would take the place where it stood.
    setSearched(location);
    if (location) setCamera({ ...location, zoom: camera.zoom });
  }
  /** What the map is on its way to counts at once, and stays as exact as it was found. */
  const target = useRef<Location>(undefined);
  const takeReport = ({ latitude, longitude, zoom }: MapCamera) => {
    const isThere = target.current && getCoordDistanceMeter(target.current, { latitude, longitude }) < 1;
    target.current = undefined;
    if (!isThere) setCamera({ latitude, longitude, zoom });
  };
  const pin = useLiftedPin();
  const { isSettled, isOnTheWay, locateMe, keepStill } = useCentring({
    map,
    location,
    onShow: (found) => {
      target.current = found;
      setCamera(({ zoom }) => ({ ...found, zoom }));
    },
  });
  const place = usePlaceAt({ camera, type, spotId });
  const { isMoving, moveSpot } = useMoveSpot();

  const searchPlace = () => navigation.navigate("AddSpotSearchPlace", purpose);
  const takePlace = () => {
    const { address } = place;
    if (!address) return;
    if (type === SpotType.PERSONAL && spotId !== undefined) {
      return moveSpot({ spotId, address, location: camera, isEdited });
    }
    navigation.navigate("AddSpotForm", { type, address, fromMap, location: camera });
  };

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>
        <MapView
          ref={map}
          initialCamera={location ? { ...location, zoom: DEFAULT_LOCATION.zoom } : DEFAULT_LOCATION}
          minZoom={13}
          maxZoom={21}
          onTouchStart={() => {
            keepStill();
            pin.lift();
          }}
          onTouchEnd={pin.release}
          onMove={pin.follow}
          onCameraChange={(report) => {
            takeReport(report);
            pin.lower();
          }}
          style={styles.screen}
        >
          {takenAreas(place.spots, boundary).map(({ id, points }) => (
            <Polygon key={`area ${id}`} points={points} color="rgba(242, 67, 74, 0.32)" />
          ))}
          {place.spots.map(({ id, name, lat, lng }) => (
            <Marker key={id} latitude={lat} longitude={lng} image={picture} {...PIN_SIZE} label={name} />
          ))}
        </MapView>
        <CentrePin
          picture={picture}
          size={PIN_SIZE}
          middle={45}
          top={85}
          isLifted={isSettled && pin.isLifted}
          hasHint={!(isSettled && pin.wasLifted)}
        />
        <MapSearchBar label="장소 검색으로 찾기" onPress={searchPlace} />
        <MapButton label="내 위치로 이동" onPress={locateMe} style={styles.locate}>
          <Icon name="CURRENT_LOCATION" />
        </MapButton>
      </View>
      <PlacePanel place={place} isAtRest={!pin.isLifted && !isOnTheWay} onChange={searchPlace} onSubmit={takePlace} />
      {isMoving && <BusyCover />}
    </View>
  );
}

export default forAddedSpots(AddSpotSearchOnMapScreen);

const styles = StyleSheet.create({ screen: { flex: 1 }, locate: { position: "absolute", right: 20, bottom: 84 } });
