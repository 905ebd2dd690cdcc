/*
 * Lists the usable coupons page by page under a header with the total and the current order. The
 * options held here drive it all: the selected one gives the header's label and the sort fields of
 * the request, and a choice in the sheet replaces the options, which changes the query's key.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Icon, PagedList, Placeholder, Pressable, type SheetModalHandle, Typography } from "@/components";
import { queryKeys, usePagedQuery } from "@/query";

import { fetchCouponPage } from "../couponPages";
import { sortFields, sortingList } from "../sorting";
import { CouponGap, renderCoupon } from "./CouponRow";
import { SortSheet } from "./SortSheet";

/** What can still be used, in an order of choice. */
export const AvailableCoupons = () => {
  const sheet = useRef<SheetModalHandle>(null);
  const [options, setOptions] = useState(sortingList);
  // Exactly one option is selected as long as choose gets a label from the list; the first one is
  // the fallback. Choosing "사용 임박 순" gives the key EARLIEST, which sortFields turns into
  // useEndedAtSortDirection "ASC".
  const { key, label: order } = options.find(({ selected }) => selected) ?? options[0];
  const query = usePagedQuery({
    key: [...queryKeys.usableCoupons, options],
    queryFn: (page) => fetchCouponPage({ isUsedOrExpired: false, page, ...sortFields[key] }),
    retry: false,
    keepPrevious: true,
  });

  // Copies each option instead of changing it, because the state starts out as the shared
  // sortingList. Changing that in place would carry the choice over to the next opening.
  const choose = (label: string) => {
    setOptions(options.map((option) => ({ ...option, selected: option.label === label })));
    sheet.current?.close();
  };
  return (
    <>
      <PagedList
        query={query}
        renderItem={renderCoupon}
        ItemSeparatorComponent={CouponGap}
        empty={<Placeholder replace="보유한 쿠폰이 없어요" />}
        ListHeaderComponent={
          query.data && (
            <View style={styles.header}>
              <Pressable
                onPress={() => sheet.current?.present()}
                accessibilityLabel={`정렬: ${order}`}
                style={styles.order}
              >
                <Typography variant="H8_M" color="GRAY9">
                  {order}
                </Typography>
                <Icon name="CHEVRON_DOWN" size={16} color="GRAY9" />
              </Pressable>
              <Typography variant="H8_M" color="GRAY9">
                {`총 ${query.count ?? 0}개`}
              </Typography>
            </View>
          )
        }
        contentContainerStyle={styles.list}
      />
      <SortSheet ref={sheet} options={options} onPressSortingSheetItem={choose} />
    </>
  );
};

/**
 * The order's row is 44 high to be easy to hit; the negative margin takes back 8 of the list's
 * padding of 20, which leaves 12 above it.
 */
const styles = StyleSheet.create({
  list: { padding: 20 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: -8,
    marginBottom: 8,
  },
  order: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 },
});
