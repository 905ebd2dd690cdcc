import { useCallback, useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";

import { type CampaignRow, requestFetchRewardCampaigns } from "@/api";
import { PagedList, ThumbnailAdCard } from "@/components";
import { appPlatform } from "@/platform/app";
import { reset, usePagedQuery } from "@/query";

import { TabPlaceholder } from "./TabPlaceholder";

type Props = {
  kinds: number[];
  cardType?: "lg" | "md";
  /** Its tab is the one on show; each time that it comes to be, the list is read anew. */
  focused: boolean;
  onPressCard: (campaign: CampaignRow) => void;
};

/** The lists are shuffled, so a campaign may come on two pages: by its `id` the list leaves out the second. */
const fetchPage = async (subType: number[], pageParam: number) => {
  const page = await requestFetchRewardCampaigns({ platform: appPlatform, subType, isRandom: true, pageParam });
  return { ...page, nextPage: pageParam + 1, rows: page.rows.map((row) => ({ ...row, id: row.campid })) };
};

/** All campaigns of some kinds. */
export const CampaignList = ({ kinds, cardType, focused, onPressCard }: Props) => {
  const key = ["requestFetchRewardCampaigns", kinds.join(",")];
  const query = usePagedQuery({
    key,
    queryFn: (page) => fetchPage(kinds, page),
    enabled: focused,
    retry: false,
  });
  // Each visit brings another order: a long list begins anew, rather than to be read again page by page.
  const beginAnew = useEffectEvent(() => {
    if (query.data && query.data.pages.length > 1) void reset(key);
  });
  useEffect(() => {
    if (focused) beginAnew();
  }, [focused]);

  const renderCard = useCallback(
    ({ item }: { item: CampaignRow }) => (
      <ThumbnailAdCard data={item} type={cardType} onPress={() => onPressCard(item)} />
    ),
    [cardType, onPressCard],
  );
  return (
    <PagedList
      query={query}
      renderItem={renderCard}
      ItemSeparatorComponent={Gap}
      empty={<TabPlaceholder />}
      contentContainerStyle={styles.list}
    />
  );
};

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ list: { padding: 20 }, gap: { height: 16 } });
