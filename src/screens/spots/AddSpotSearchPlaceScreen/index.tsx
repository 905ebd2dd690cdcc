/*
 * Lets the user type the name of a place and pick one of the results, which then goes on to the
 * map. The keyword lives in this screen alone: the input writes it, and the result list reads it
 * on each render. A chosen result goes straight to the handler of the shared hook, whose busy flag
 * lays a cover over the whole screen in the meantime. Someone who can't find the place by name
 * goes over to the search by address, which receives the same route params.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  BusyCover,
  Gradient,
  Icon,
  InputView,
  Pressable,
  SafeAreaView,
  SearchPlace,
  Typography,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useFocusOnArrival } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { dismissKeyboard } from "@/platform/keyboard";

import { forAddedSpots } from "../shared/forAddedSpots";
import { useFoundPlace } from "../shared/useFoundPlace";

/** Finds the place for a spot by the name of a shop or a building. */
function AddSpotSearchPlaceScreen() {
  const navigation = useScreenNavigation();
  const { params } = useScreenRoute<"AddSpotSearchPlace">();
  // Passed on to the list as typed, with no trimming or delay here. Submitting from the keyboard
  // therefore starts no search; it only puts the keyboard away.
  const [keyword, setKeyword] = useState("");
  const field = useFocusOnArrival();
  const bottomSpace = useBottomSpace();
  const { isLocating, showOnMap } = useFoundPlace();

  // The params go along unchanged, so that the address search works for the same kind of spot and
  // the same task as this screen. The keyboard is dismissed before the navigation starts.
  const searchAddress = () => {
    dismissKeyboard();
    navigation.navigate("AddSpotSearchAddress", params);
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <InputView
        ref={field}
        value={keyword}
        onChangeText={setKeyword}
        placeholder="장소를 입력해 주세요"
        returnKeyType="search"
        onSubmitEditing={dismissKeyboard}
        style={styles.field}
      />
      <View style={styles.other}>
        <Typography variant="BODY7" color="GRAY7">
          찾고 있는 장소가 없나요?
        </Typography>
        <Pressable onPress={searchAddress} style={styles.link}>
          <Typography variant="H8_M" color="MAIN5">
            주소로 찾기
          </Typography>
          <Icon name="CHEVRON_RIGHT" size={20} color="MAIN5" />
        </Pressable>
      </View>
      <View style={styles.results}>
        <SearchPlace
          keyword={keyword}
          onSelect={showOnMap}
          contentContainerStyle={[styles.list, { paddingBottom: bottomSpace }]}
        />
        <Gradient colors={["#FFFFFF00", colors.WHITE]} style={styles.fade} />
      </View>
      {isLocating && <BusyCover />}
    </SafeAreaView>
  );
}

export default forAddedSpots(AddSpotSearchPlaceScreen);

/**
 * The fade lies over the top 20 points of the list and takes no pointer events, so that rows
 * beneath it can still be pressed and scrolled.
 */
const styles = StyleSheet.create({
  field: { marginTop: 12, marginHorizontal: 20 },
  other: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 52,
    paddingHorizontal: 20,
  },
  link: { flexDirection: "row", alignItems: "center", gap: 2, minHeight: 44 },
  results: { flex: 1 },
  list: { paddingTop: 12, paddingHorizontal: 20 },
  fade: { position: "absolute", top: 0, left: 0, right: 0, height: 20, pointerEvents: "none" },
});
