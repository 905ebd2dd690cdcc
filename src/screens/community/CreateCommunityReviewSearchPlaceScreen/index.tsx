import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Icon, InputView, Pressable, SafeAreaView, SearchPlace, Typography } from "@/components";
import { colors } from "@/constants";
import { useFocusOnArrival } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

/** Finds the place that a review is about by its name. */
export default function CreateCommunityReviewSearchPlaceScreen() {
  const navigation = useScreenNavigation();
  const [keyword, setKeyword] = useState("");
  const field = useFocusOnArrival();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <View style={styles.page}>
        <InputView
          ref={field}
          value={keyword}
          onChangeText={setKeyword}
          placeholder="장소를 입력해 주세요"
          returnKeyType="search"
        />
        <Pressable
          onPress={() => navigation.navigate("CommunitySearchAddress", { type: "Review" })}
          style={styles.toMap}
        >
          <Typography variant="BODY7" color="GRAY8" flex={1}>
            찾고 있는 장소가 없나요?
          </Typography>
          <Typography variant="H9_M" color="GRAY11">
            지도에서 찾기
          </Typography>
          <Icon name="CHEVRON_RIGHT" size={20} />
        </Pressable>
        <SearchPlace
          keyword={keyword}
          onSelect={(address) =>
            navigation.navigate("CreateCommunityReview", { address, previous: "CreateCommunityReviewSearchPlace" })
          }
          style={styles.places}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, paddingBottom: 0 },
  toMap: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 48, marginTop: 8 },
  places: { flex: 1, marginTop: 12 },
});
