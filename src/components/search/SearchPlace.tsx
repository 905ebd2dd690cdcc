/*
 * Lists places for a keyword that the caller owns, loading further pages as the end of the list
 * comes near. The query supplies both the rows and the state that decides what an empty list
 * shows. A tap hands the whole row back to the caller.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { FlatList } from "react-native-gesture-handler";

import { type AddressRow, requestFetchPlaceList } from "@/api";
import { colors } from "@/constants";
import { usePagedQuery } from "@/query";

import { LoadFailure } from "../lists/LoadFailure";
import { Placeholder } from "../lists/Placeholder";
import { Typography } from "../primitives/Typography";

type Props = {
  /** What the caller's own field holds; each change is a new search. */
  keyword: string;
  /** `detail` is the place's name. */
  onSelect: (place: AddressRow) => void;
  /**
   * Applied before the list's own `flexGrow`, which therefore wins.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The shops and buildings that match a keyword. */
export const SearchPlace = ({ keyword, onSelect, contentContainerStyle, style }: Props) => {
  // There is no pause for typing here, so a caller that passes each keystroke starts a search with
  // each. One character is enough; an empty keyword asks for nothing. With `staleTime` 0 a stored
  // answer counts as old at once and may be shown while it is fetched again.
  const { rows, loadMore, isFetching, isError, error, refetch } = usePagedQuery({
    key: ["/keywords", { keyword }],
    queryFn: (page) => requestFetchPlaceList(keyword, page),
    enabled: keyword !== "",
    staleTime: 0,
  });
  // The order matters: fetching comes before the error, so a retry shows the spinner instead of
  // the old failure. The placeholder is left for a search that ended without rows.
  const emptyState = () => {
    if (isFetching) return <ActivityIndicator color={colors.MAIN5} style={styles.spinner} />;
    if (isError) return <LoadFailure failure={error} onRetry={refetch} />;
    return keyword ? <Placeholder prefix="검색 결과" style={styles.nothing} /> : null;
  };
  // `emptyState()` is called here, not passed: as a component it would be a new type with each
  // render and be mounted anew.
  return (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <PlaceItem place={item} onPress={() => onSelect(item)} />}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={emptyState()}
      onEndReached={loadMore}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[contentContainerStyle, styles.list]}
      style={style}
    />
  );
};

/**
 * `||` also passes over an empty `street`, where `??` would show a blank line.
 */
const PlaceItem = ({ place, onPress }: { place: AddressRow; onPress: () => void }) => (
  <TouchableOpacity activeOpacity={0.5} onPress={onPress} accessibilityRole="button" style={styles.place}>
    <Typography variant="H7_M" color="GRAY11">
      {place.detail}
    </Typography>
    <Typography variant="BODY7" color="GRAY7" mt={2}>
      {place.street || place.zibun}
    </Typography>
  </TouchableOpacity>
);

const Separator = () => <View style={styles.separator} />;

/**
 * The growing contents give the spinner a full height to be centred in.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  spinner: { flex: 1 },
  /** In sight above the keyboard. */
  nothing: { flexGrow: 0, paddingVertical: 40 },
  place: { paddingVertical: 12 },
  separator: { height: 1, backgroundColor: colors.GRAY3 },
});
