/*
 * Draws the map with its markers, the overlay with the filter and write button, and the sheets
 * that show what is selected. The camera, the filter and the selected rows live in this
 * component's state and feed useMapElements, which answers with the rows and markers to draw. A
 * marker press goes through open, which sets the selection and raises the matching sheet. A row
 * handed over in the route params goes through show, which clears the param, moves the map and
 * opens the sheet later. Leaving cancels that wait and closes what is open.
 */
import { type RouteProp, useIsFocused, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { type NeighborhoodRow, requestDeleteNeighborhoodCommunity } from "@/api";
import {
  CommunityMoreSheet,
  type CommunityMoreSheetHandle,
  type ItemAction,
  MyLocationMarker,
  type SheetHandle,
} from "@/components";
import { DEFAULT_LOCATION, strings } from "@/constants";
import { useBackPressExitApp, useDialog, useEvent, useLocationPermission, useOnLeave } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { type MapCamera, type MapHandle, MapView } from "@/platform/map";
import { changeWriting } from "@/query";
import type { Location } from "@/utils";

import { CommunityMarker } from "./components/CommunityMarker";
import { MapOverlay } from "./components/MapOverlay";
import { ReviewBottomSheet } from "./components/ReviewBottomSheet";
import { StoryBottomSheet } from "./components/StoryBottomSheet";
import { type CommunityType, isSamePlace } from "./markerRows";
import { useMapElements } from "./useMapElements";

/** Degrees that the map shows on every side of a point that it is taken to. */
const AROUND = 0.0005;
/** The map moves to what was just written before its sheet rises. */
const SHEET_DELAY = 500;

/** Any route may host the map, and hand it what was just written. */
type Host = RouteProp<{ Lounge: { neighborhoodCommunity?: NeighborhoodRow } | undefined }>;

/** The neighbourhood's stories and reviews on a map. */
export default function LoungeScreen() {
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const written = useRoute<Host>().params?.neighborhoodCommunity;
  // Starts at the same place as the map's initialCamera, so the first query asks about the view
  // that is shown.
  const [camera, setCamera] = useState<MapCamera>(DEFAULT_LOCATION);
  const [communityType, setCommunityType] = useState<CommunityType>("All");
  // One row stands for its whole place: the sheet lists each loaded row that isSamePlace matches
  // with it, and the marker is compared by place too, as its own row may be another review.
  const [review, setReview] = useState<NeighborhoodRow>();
  const [story, setStory] = useState<NeighborhoodRow>();
  const [isOpened, setIsOpened] = useState(false);
  const map = useRef<MapHandle>(null);
  const reviewSheet = useRef<SheetHandle>(null);
  const storySheet = useRef<SheetHandle>(null);
  const menu = useRef<CommunityMoreSheetHandle<NeighborhoodRow>>(null);
  const { location, isPermitted, getCurrentLocation } = useLocationPermission();
  // The camera, the filter and both selections are part of the query key, so moving the map or
  // opening or closing a sheet asks the service again.
  const elements = useMapElements({ communityType, camera, review, story });
  const { alert, tellFailure } = useDialog();
  useBackPressExitApp();

  // The box reaches AROUND to each side, so latitude 37.5 gives 37.4995 to 37.5005. Without a
  // mounted map nothing happens.
  const moveTo = ({ latitude, longitude }: Location) =>
    map.current?.fitBox(
      { latitude: latitude - AROUND, longitude: longitude - AROUND },
      { latitude: latitude + AROUND, longitude: longitude + AROUND },
    );
  const moveToCurrentLocation = useEvent(async () => {
    // A failed lookup becomes undefined and the map stays where it is.
    const position = await getCurrentLocation().catch(() => undefined);
    if (position) moveTo(position);
  });

  const open = (element: NeighborhoodRow) => {
    // Whatever isn't a review goes to the story sheet. The sheet not needed is told to close, and
    // its onClose drops its own selection.
    if (element.type === "Review") {
      setReview(element);
      storySheet.current?.close();
      reviewSheet.current?.snapToIndex(0);
    } else {
      setStory(element);
      reviewSheet.current?.close();
      storySheet.current?.expand();
    }
  };
  /** Their closing clears the selection. */
  const closeSheets = () => {
    reviewSheet.current?.close();
    storySheet.current?.close();
    menu.current?.close();
  };

  const sheetDelay = useRef<ReturnType<typeof setTimeout>>(undefined);
  const show = useEvent((element: NeighborhoodRow) => {
    // The param goes first: left in place, it would make the effect below show the same row again
    // whenever the screen regains focus.
    navigation.setParams({ neighborhoodCommunity: undefined });
    // No filter may hide it.
    if (communityType !== element.type) setCommunityType("All");
    moveTo({ latitude: element.lat, longitude: element.lng });
    // Kept in a ref so that leaving within the delay can cancel it; otherwise a sheet would rise
    // on a screen the user has left.
    sheetDelay.current = setTimeout(() => open(element), SHEET_DELAY);
  });
  // Waits for focus, as the param may arrive while another screen is in front. Once show has
  // cleared it, the effect runs again and does nothing.
  useEffect(() => {
    if (isFocused && written) show(written);
  }, [isFocused, show, written]);
  useOnLeave(() => {
    clearTimeout(sheetDelay.current);
    closeSheets();
    setIsOpened(false);
  });

  // Whoever has just written something is taken there instead.
  const [opensAtUser] = useState(!written);
  // opensAtUser keeps its value from the first render, so clearing the param later doesn't pull
  // the map away from the new writing.
  useEffect(() => {
    if (isPermitted && opensAtUser) void moveToCurrentLocation();
  }, [isPermitted, moveToCurrentLocation, opensAtUser]);

  const act = async (element: NeighborhoodRow, action: ItemAction) => {
    if (!element.topic) {
      void alert(strings.MESSAGE_INVALID_ACCESS);
    } else if (action === "Edit") {
      // The update screen is given one of two types, so each type other than Review is edited as a
      // story.
      const type = element.type === "Review" ? "Review" : "Story";
      navigation.navigate("UpdateCommunity", { type, previous: "Community", neighborhoodCommunity: element });
    } else if (action === "Report") {
      navigation.navigate("Report", { id: element.id, isNeighborhoodCommunity: true });
    } else {
      try {
        // The cached writing changes and the sheets close after the service has agreed; on a
        // failure both stay as they are and the dialog tells why.
        await requestDeleteNeighborhoodCommunity(element.id);
        changeWriting("story", element.id, () => undefined);
        closeSheets();
      } catch (failure) {
        tellFailure(failure);
      }
    }
    // Reached from each branch, so the menu also closes after a refusal or a failed deletion.
    menu.current?.close();
  };

  return (
    <View style={styles.screen}>
      <MapView ref={map} initialCamera={DEFAULT_LOCATION} onCameraChange={setCamera} style={styles.screen}>
        {location && <MyLocationMarker location={location} radius={20} />}
        {elements.mapElementMarkers.map((element) => (
          <CommunityMarker
            key={element.id}
            element={element}
            isActive={element.type === "Review" ? !!review && isSamePlace(element, review) : element.id === story?.id}
            onPress={() => {
              open(element);
              moveTo({ latitude: element.lat, longitude: element.lng });
            }}
          />
        ))}
      </MapView>
      <MapOverlay
        isOpened={isOpened}
        selectedFilter={communityType}
        isFailed={!!elements.error}
        onToggleFab={() => setIsOpened(!isOpened)}
        onPressFilter={(filter) => {
          // The open row may not belong to the new filter, so its sheet closes before the filter
          // changes.
          closeSheets();
          setCommunityType(filter);
        }}
        refetchMapElements={elements.refetch}
        moveToCurrentLocation={moveToCurrentLocation}
      />
      <StoryBottomSheet
        ref={storySheet}
        story={story}
        onPressMoreButton={(element) => menu.current?.expand(element)}
        onClose={() => setStory(undefined)}
      />
      <ReviewBottomSheet
        ref={reviewSheet}
        reviews={review ? elements.mapElements.filter((element) => isSamePlace(element, review)) : []}
        elements={elements}
        onPressMoreButton={(element) => menu.current?.expand(element)}
        onClose={() => setReview(undefined)}
      />
      <CommunityMoreSheet ref={menu} onAction={act} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
