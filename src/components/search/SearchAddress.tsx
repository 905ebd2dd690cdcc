/*
 * Searches addresses in two steps: `text` follows each keystroke, while `keyword` changes only
 * after typing has paused, and only `keyword` drives the query. The rows that come back fill the
 * list, and scrolling asks for more of them. Without rows the list shows either the failure or the
 * guide.
 */
import { useState } from "react";
import {
  ActivityIndicator,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from "react-native";

import { type AddressRow, requestFetchAddressList } from "@/api";
import { colors, strings } from "@/constants";
import { useFocusOnArrival } from "@/hooks/useFocusOnArrival";
import { usePagedQuery } from "@/query";

import { LoadFailure } from "../lists/LoadFailure";
import { InputView } from "../inputs/InputView";
import { useBottomSpace } from "../primitives/useSafeAreaInsets";
import { AddressItem } from "./AddressItem";
import { SearchGuideView } from "./SearchGuideView";

/**
 * Milliseconds without typing before `text` becomes `keyword`.
 */
const REST_BEFORE_SEARCH = 1000;
/**
 * Counted in characters of `keyword`: "판" asks for nothing, "판교" does.
 */
const SHORTEST_KEYWORD = 2;

/** Finds an address by a part of it. */
export const SearchAddress = ({ onSelect }: { onSelect: (address: AddressRow) => void }) => {
  const field = useFocusOnArrival();
  const bottomSpace = useBottomSpace();
  const [text, setText] = useState("");
  const [keyword, setKeyword] = useState("");
  const isSearching = keyword.length >= SHORTEST_KEYWORD;
  // The keyword is part of the key, so pages of different searches don't mix. Without retries a
  // failure reaches the list after the first failed request.
  const { rows, loadMore, isFetching, isError, error, refetch } = usePagedQuery({
    key: ["requestFetchAddressList", keyword],
    queryFn: (page) => requestFetchAddressList({ keyword, pageParam: page }),
    enabled: isSearching,
    retry: false,
  });
  /** The next page comes only to who scrolls towards it. */
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // What is left below the visible part. With contents of 2000 and a view of 800, an offset of
    // 700 leaves 500, which is not under 400; an offset of 900 leaves 300 and loads. Several
    // events of one drag can pass this test, so `loadMore` may be called repeatedly.
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (rest < layoutMeasurement.height / 2) loadMore();
  };

  // A retry after a failure swaps the failure for the guide with its spinner, because `isFetching`
  // is checked too. The footer spinner needs rows, or two would turn at once. The bottom padding
  // also waits for rows, since the guide brings its own.
  return (
    <View style={styles.fill}>
      <InputView
        ref={field}
        value={text}
        onChangeText={setText}
        onDebounce={setKeyword}
        debounceDelay={REST_BEFORE_SEARCH}
        placeholder={strings.HINT_SEARCH_ADDRESS1}
        returnKeyType="search"
        style={styles.field}
      />
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <AddressItem address={item} onPress={() => onSelect(item)} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          isError && !isFetching ? (
            <LoadFailure failure={error} onRetry={refetch} style={styles.failure} />
          ) : (
            <SearchGuideView isSearching={isSearching && isFetching} />
          )
        }
        ListFooterComponent={rows.length > 0 && isFetching ? <ActivityIndicator color={colors.MAIN5} /> : null}
        initialNumToRender={10}
        onScroll={followScroll}
        scrollEventThrottle={50}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.list, rows.length > 0 && { paddingBottom: bottomSpace + 12 }]}
        style={styles.results}
      />
    </View>
  );
};

/**
 * Defined outside the component so that its identity stays the same; a new one with each render
 * would be mounted anew between all rows.
 */
const Separator = () => <View style={styles.separator} />;

/**
 * `flexGrow` on the contents lets the guide fill the list's height when there are no rows.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: { marginTop: 12, marginHorizontal: 20 },
  results: { flex: 1, marginTop: 20, borderTopWidth: 8, borderTopColor: colors.GRAY1 },
  list: { flexGrow: 1 },
  failure: { paddingVertical: 40 },
  separator: { height: 1, backgroundColor: colors.GRAY1 },
});
