/*
 * Searches places by name and lets the user pick one from the results. The typed text is part of
 * the query key, but the request goes out from the keyboard's search key and not while typing. The
 * picked id is looked up in the current results, and that place is what the button hands to
 * onSubmit. While a search runs a loader stands in for the list, and when there is nothing to list
 * the search tips do.
 */
import { type RefObject, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { requestFetchSpotGroupTag } from "@/api";
import {
  BottomSheetFlatList,
  BottomSheetModal,
  Button,
  Icon,
  InputView,
  Loading,
  Pressable,
  type SheetModalHandle,
  Typography,
  useBottomSpace,
  useSafeAreaInsets,
} from "@/components";
import { colors } from "@/constants";
import { useKeyboardVisible } from "@/hooks";
import type { Post } from "@/models";
import { dismissKeyboard } from "@/platform/keyboard";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

type Props = { ref: RefObject<SheetModalHandle | null>; onSubmit: (spot: Post.RefSpotGroup) => void };

/** Finds a place by its name. What was searched and picked is there again when the sheet comes back. */
export const SpotSearchSheet = ({ ref, onSubmit }: Props) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();
  const isTyping = useKeyboardVisible();
  const [text, setText] = useState("");
  // An id and not the place itself, so that a pick counts while the results contain it and comes
  // back when they contain it again.
  const [pickedId, setPickedId] = useState<number>();
  const {
    data: spots = [],
    isFetching,
    refetch,
  } = useServerQuery({
    key: ["requestFetchSpotGroupTag", text],
    // Runs through refetch because of enabled: false; onSubmitEditing skips that call for an empty
    // text or while a fetch is under way.
    queryFn: () => requestFetchSpotGroupTag(text),
    enabled: false,
    retry: false,
  });
  // Another search may not have found it.
  const picked = spots.find(({ id }) => id === pickedId);
  // The fetching check must come first: during a first search spots is still empty, and the tips
  // would show instead of the loader.
  const results = () => {
    if (isFetching) return <Loading />;
    if (spots.length === 0) return <Tips />;
    return (
      <BottomSheetFlatList
        data={spots}
        keyExtractor={({ id }: Post.RefSpotGroup) => String(id)}
        renderItem={({ item }: { item: Post.RefSpotGroup }) => (
          <Result spot={item} isPicked={item.id === pickedId} onPress={() => setPickedId(item.id)} />
        )}
        keyboardShouldPersistTaps="handled"
      />
    );
  };

  return (
    <BottomSheetModal
      ref={ref}
      snapPoints={[height * 0.8]}
      // The keyboard lifts it as far as it can go.
      topInset={top}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={[styles.sheet, { paddingBottom: isTyping ? 12 : bottomSpace }]}
    >
      <InputView
        value={text}
        onChangeText={setText}
        placeholder="스팟 이름을 검색해보세요"
        returnKeyType="search"
        onSubmitEditing={() => text && !isFetching && void refetch()}
        style={styles.field}
      />
      <View style={styles.results}>{results()}</View>
      <Button
        label="선택"
        disabled={!picked}
        onPress={() => {
          dismissKeyboard();
          // Closing comes before onSubmit, so the caller may go on to open another sheet; the map
          // screen does so half a second later.
          ref.current?.close();
          if (picked) onSubmit(picked);
        }}
      />
    </BottomSheetModal>
  );
};

const Result = ({ spot, isPicked, onPress }: { spot: Post.RefSpotGroup; isPicked: boolean; onPress: () => void }) => {
  const userId = useUserStore(({ user }) => user?.id);
  // The station icon wins over the owner's, while the crown beside the name depends on ownership
  // alone, so a station of the user's own shows both.
  const isStation = spot.spotGroupType === "stationOnly";
  // Without a user in the store there is no id, and isOwner is false without asking the spot.
  const isOwner = userId !== undefined && spot.isOwner(userId);
  return (
    <Pressable
      hitSlop={0}
      accessibilityRole="radio"
      accessibilityState={{ checked: isPicked }}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={isStation ? "MODAL_STATION" : isOwner ? "MODAL_SHARED_SPOT_OWNER" : "MODAL_SHARED_SPOT"} size={52} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <Typography variant="H7_B" color="GRAY11" numberOfLines={1} style={styles.shrink}>
            {spot.name}
          </Typography>
          {isOwner && <Icon name="CROWN_IN_YELLOW_CIRCLE" size={18} />}
        </View>
        <Typography variant="BODY7" color="GRAY7" mt={2}>
          {spot.fullRegionName}
        </Typography>
      </View>
      <Icon name={isPicked ? "ACCEPTED_RADIO" : "RADIO"} />
    </Pressable>
  );
};

/**
 * The text doubles as React key, so no two tips may be alike. An example closes its group with a
 * margin of 16 where other lines have 4.
 */
const tips = [
  { text: "아래와 같은 조합으로 검색을 하시면 더욱 정확한 결과가 검색됩니다." },
  { text: "행정동 + 숫자 4자리" },
  { text: "예) 역삼동2542, 도담동6458", isExample: true },
  { text: "스테이션 이름" },
  { text: "예) 수원 시청역 3번출구, 아름동 행정복지센터 옆", isExample: true },
];

const Tips = () => (
  <View style={styles.tips}>
    {tips.map(({ text, isExample }) => (
      <Typography key={text} variant="BODY6" color={isExample ? "MAIN5" : "GRAY8"} mb={isExample ? 16 : 4}>
        {text}
      </Typography>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: 24, paddingHorizontal: 20 },
  field: { marginBottom: 16 },
  results: { flex: 1, marginBottom: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 14 },
  texts: { flex: 1 },
  name: { flexDirection: "row", alignItems: "center", gap: 6 },
  shrink: { flexShrink: 1 },
  tips: { flex: 1, padding: 20, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
