/*
 * Lists notices page by page, keeps those that fit the user's region and opens one when pressed.
 * The server is asked for all pages alike; the region is applied afterwards to the rows already
 * loaded.
 */
import { StyleSheet, View } from "react-native";

import { requestFetchNoticeList } from "@/api";
import { PagedList, Placeholder, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { usePagedQuery } from "@/query";
import { useUserRegionStore } from "@/stores";
import { filterDatasByRegion } from "@/utils";

import { NoticeItem } from "./components/NoticeItem";

/**
 * Declared outside the screen so that the list gets the same component on every render and need
 * not mount its separators anew.
 */
const Line = () => <View style={styles.line} />;

/** The notices for everyone and those for the user's region. */
export default function NoticeListScreen() {
  const navigation = useScreenNavigation();
  // Not part of the query's key or request: a change of region filters the loaded rows again
  // without fetching.
  const region = useUserRegionStore((state) => state.region);
  const query = usePagedQuery({
    key: "requestFetchNoticeList",
    queryFn: (page) => requestFetchNoticeList({ pageParam: page, pageSize: 10 }),
    retry: false,
  });
  // Filtering can leave fewer rows than the 10 asked for per page, or none. Should the filter
  // return nothing at all, an empty list stands in, so `rows` is always set.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <PagedList
        query={{ ...query, rows: filterDatasByRegion(query.rows, region) ?? [] }}
        empty={<Placeholder prefix={strings.NOTICE} />}
        renderItem={({ item: { id, title, createdAt } }) => (
          <NoticeItem
            title={title?.trim()}
            createdAt={createdAt}
            onPress={() => navigation.navigate("Notice", { id })}
          />
        )}
        ItemSeparatorComponent={Line}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colors.GRAY2 } });
