/*
 * Shows a sample of campaigns in titled blocks, with the sum that can be earned above them. A
 * single request brings the campaigns sorted by kind; `fetchOverview` joins some kinds and draws
 * lots, and the component lays the result out as carousels or plain columns. Pressing a card hands
 * its campaign to the parent, while pressing a block's heading asks the parent for another tab.
 * The request is enabled only while this tab is the focused one.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { type CampaignRow, requestFetchRewardCampaignAll } from "@/api";
import { Icon, LoadingOrFailure, Pressable, RefreshControl, ThumbnailAdCard, Typography } from "@/components";
import { colors } from "@/constants";
import { useRefreshControl } from "@/hooks";
import { appPlatform } from "@/platform/app";
import { useServerQuery } from "@/query";
import { formatAmount } from "@/utils";

import { Carousel } from "./Carousel";
import { TabPlaceholder } from "./TabPlaceholder";

const SOME = 3;

/** Up to three of them, drawn by lot. */
const drawSome = (campaigns: CampaignRow[]): CampaignRow[] => {
  // `splice` takes each drawn campaign out, so it works on a copy, and no entry can be drawn
  // twice. With five campaigns and a random 0.5, the index is floor(0.5 * 5) = 2: the third goes,
  // and the next draw is among four. Fewer than three are all taken, in a shuffled order, and none
  // gives an empty list.
  const left = [...campaigns];
  return Array.from(
    { length: Math.min(SOME, left.length) },
    () => left.splice(Math.floor(Math.random() * left.length), 1)[0],
  );
};

/** Drawn here, so that the cards stay the same until the next answer. */
const fetchOverview = async () => {
  const found = await requestFetchRewardCampaignAll({
    platform: appPlatform,
    isRandom: true,
    pageSize: 5,
    st0PageSize: 10,
    st1PageSize: 10,
    st2PageSize: 10,
    st5PageSize: 10,
  });
  // The defaults let a kind that is absent from the answer count as an empty list, so the spreads
  // and `drawSome` below needn't check. Kinds 3 and 4 share one draw: four of one and two of the
  // other make six candidates for three places.
  const { st0 = [], st1 = [], st2 = [], st3 = [], st4 = [], st5 = [], st6 = [], totalPrice } = found;
  const stores = drawSome([...st3, ...st4]);
  const others = drawSome([...st0, ...st5]);
  return { quizzes: st2, social: st6, places: st1, stores, others, totalPrice };
};

type Props = {
  focused: boolean;
  onPressCard: (campaign: CampaignRow) => void;
  onChangeTab: (index: number) => void;
};

/** Some campaigns of every kind. */
export const AllSection = ({ focused, onPressCard, onChangeTab }: Props) => {
  const { data, error, refetch } = useServerQuery({
    key: "requestFetchRewardCampaignAll",
    queryFn: fetchOverview,
    enabled: focused,
    retry: false,
  });
  const refreshControl = useRefreshControl(refetch);
  // Only missing data leads here; an error that stands beside data isn't shown, and the campaigns
  // stay.
  if (!data) return <LoadingOrFailure failure={error} onRetry={refetch} />;

  const { quizzes, social, places, stores, others, totalPrice } = data;
  // When every block is empty the placeholder stands alone: the total is then left out too, even
  // if the answer has one.
  const isEmpty = [quizzes, social, places, stores, others].every((campaigns) => !campaigns.length);
  const cards = (campaigns: CampaignRow[]) => (
    <View style={styles.cards}>
      {campaigns.map((campaign) => (
        <ThumbnailAdCard key={campaign.campid} data={campaign} type="md" onPress={() => onPressCard(campaign)} />
      ))}
    </View>
  );
  const carousel = (campaigns: CampaignRow[]) => <Carousel data={campaigns} onPressCard={onPressCard} />;
  // `tab` is a position in `tabs` of `kinds.ts`, where 0 is this section itself, so reordering the
  // tabs there means changing these numbers. For example, 4 leads to the store tab with kinds 3
  // and 4. The drawing follows the tab's `cardType` as well: a carousel where it is "lg", a column
  // where it is "md".
  const blocks: { title: string; tab: number; campaigns: CampaignRow[]; draw: typeof cards }[] = [
    { title: "퀴즈 맞추고 포인트 받기", tab: 1, campaigns: quizzes, draw: carousel },
    { title: "SNS 활동하고 포인트 받기", tab: 2, campaigns: social, draw: cards },
    { title: "플레이스 저장하고 포인트 받기", tab: 3, campaigns: places, draw: carousel },
    { title: "상품 확인하고 포인트 받기", tab: 4, campaigns: stores, draw: cards },
    { title: "참여하고 포인트 받기", tab: 5, campaigns: others, draw: carousel },
  ];
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl {...refreshControl} />}
      contentContainerStyle={styles.page}
    >
      {isEmpty && <TabPlaceholder />}
      {!isEmpty && totalPrice !== undefined && (
        <View style={styles.total}>
          <Typography variant="BODY6" color="GRAY8">
            받을 수 있는 최대 포인트
          </Typography>
          <Typography variant="H1_B" color="MAIN5">
            {formatAmount(totalPrice, "P")}
          </Typography>
        </View>
      )}
      {blocks.map(
        ({ title, tab, campaigns, draw }) =>
          campaigns.length > 0 && (
            <Block key={title} title={title} onPress={() => onChangeTab(tab)}>
              {draw(campaigns)}
            </Block>
          ),
      )}
    </ScrollView>
  );
};

const Block = ({ title, onPress, children }: { title: string; onPress: () => void; children: ReactNode }) => (
  <View>
    <Pressable hitSlop={0} onPress={onPress} style={styles.heading}>
      <Typography variant="H5_B" color="GRAY11">
        {title}
      </Typography>
      <Icon name="CHEVRON_RIGHT" color="GRAY6" />
    </Pressable>
    {children}
  </View>
);

/**
 * `flexGrow` lets the content fill the view when there is little of it, and the blocks keep no
 * outer margin because `gap` sets them apart.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 32, paddingBottom: 40 },
  total: { alignItems: "center", paddingVertical: 24, backgroundColor: colors.WHITE },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 44,
    marginBottom: 8,
    paddingHorizontal: 20,
  },
  cards: { gap: 16, paddingHorizontal: 20 },
});
