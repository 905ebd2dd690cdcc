import { useLayoutEffect, useRef } from "react";
import { StyleSheet } from "react-native";

import {
  Icon,
  IconButton,
  PersonalSpotGuideSheet,
  Pressable,
  SafeAreaView,
  SharedSpotGuideSheet,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { colors } from "@/constants";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { addedSpotKinds } from "../shared/addedSpotKinds";
import { forAddedSpots } from "../shared/forAddedSpots";

/** The two ways to the place of a new spot: by its address, or on the map. */
function AddSpotIntroScreen() {
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const { type, fromMap } = useScreenRoute<"AddSpotIntro">().params;
  const { name } = addedSpotKinds[type];
  const guide = useRef<SheetModalHandle>(null);
  const GuideSheet = type === SpotType.PERSONAL ? PersonalSpotGuideSheet : SharedSpotGuideSheet;

  useLayoutEffect(
    () =>
      setOptions({
        title: `${name} 설정`,
        headerRight: () => (
          <IconButton name="QUESTION_CIRCLE" label={`${name} 안내`} onPress={() => guide.current?.present()} />
        ),
      }),
    [setOptions, name],
  );

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <Pressable onPress={() => navigation.navigate("AddSpotSearchAddress", { type, fromMap })} style={styles.search}>
        <Typography variant="BODY5" color="GRAY6" numberOfLines={1} flex={1}>
          지번, 도로명, 건물명으로 검색
        </Typography>
        <Icon name="SEARCH" />
      </Pressable>
      <Pressable
        hitSlop={0}
        onPress={() => navigation.navigate("AddSpotSearchOnMap", { type, fromMap })}
        style={styles.row}
      >
        <Icon name="CURRENT_LOCATION" />
        <Typography variant="H6_M" color="GRAY11" flex={1}>
          지도에서 위치 확인
        </Typography>
        <Icon name="CHEVRON_RIGHT" />
      </Pressable>
      <GuideSheet ref={guide} />
    </SafeAreaView>
  );
}

export default forAddedSpots(AddSpotIntroScreen);

const styles = StyleSheet.create({
  search: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    height: 56,
    marginTop: 12,
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.GRAY4,
    borderRadius: 10,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 10, height: 64, marginTop: 8, paddingHorizontal: 20 },
});
