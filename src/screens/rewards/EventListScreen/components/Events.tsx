/*
 * Lists the events of one tab. The screen runs the query and hands it in; this component reads its
 * data and error and calls refetch for both a pull and a retry. The rows are filtered by the
 * stored region while rendering, so a change of region needs no new request from here.
 */
import { FlatList, StyleSheet } from "react-native";

import type { EventRow, requestFetchEvents } from "@/api";
import { ListRow, LoadFailure, Placeholder, RefreshControl, useBottomSpace } from "@/components";
import { useRefreshControl } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import type { useServerQuery } from "@/query";
import { useUserRegionStore } from "@/stores";
import { filterDatasByRegion } from "@/utils";

import { EventItem } from "./EventItem";

/**
 * Taken from the request itself, so the rows' type follows the API; the import is for types only.
 */
type Answer = Awaited<ReturnType<typeof requestFetchEvents>>;
type Props = { query: ReturnType<typeof useServerQuery<Answer>>; title: string };

/** The events for everyone and those for the user's region. */
export const Events = ({ query: { data, error, refetch }, title }: Props) => {
  const navigation = useScreenNavigation();
  const paddingBottom = useBottomSpace();
  const region = useUserRegionStore((state) => state.region);
  const refreshControl = useRefreshControl(refetch);
  // The empty view tells two cases apart by this value: an empty array is truthy and means there
  // is nothing to show for the region, while no value at all counts as a failed load.
  const events = filterDatasByRegion(data?.rows, region);
  const renderEvent = ({ item }: { item: EventRow }) => (
    <EventItem
      title={item.title?.trim()}
      createdAt={item.createdAt}
      thumbnailImage={item.eventBannerMedia?.mediumFullUrl}
      onPress={() => navigation.navigate("Event", { id: item.id })}
    />
  );
  return (
    <FlatList
      data={events}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl {...refreshControl} />}
      contentContainerStyle={[styles.list, { paddingBottom }]}
      ListEmptyComponent={
        events ? (
          <Placeholder prefix={title} />
        ) : (
          <LoadFailure failure={error} onRetry={refetch} style={styles.failure} />
        )
      }
      renderItem={({ item }) => <ListRow item={item} render={renderEvent} />}
    />
  );
};

/**
 * flexGrow stretches the contents to the height of the list, which gives the failure view room to
 * centre itself when there are no rows.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 24, paddingTop: 20, paddingHorizontal: 20 },
  failure: { flex: 1, justifyContent: "center" },
});
