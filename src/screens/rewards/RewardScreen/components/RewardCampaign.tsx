/*
 * Previews a few campaigns on the reward page: at most one large card and then the medium ones.
 * Whatever is pressed, heading or card, leads to the same campaign screen and not to the campaign
 * itself, and only if an advertising id is there.
 */
import { StyleSheet, View } from "react-native";

import type { CampaignRow } from "@/api";
import { Icon, Pressable, Skeleton, ThumbnailAdCard, Typography } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

import { requireAdvertisingId } from "../../shared/requireAdvertisingId";

type Props = {
  /** Meanwhile the section keeps the room that its campaigns will take. */
  isLoading: boolean;
  adBanners?: CampaignRow[];
  adList?: CampaignRow[];
};

/** A taste of what advertisers pay points for; all of it leads to the whole list. */
export const RewardCampaign = ({ isLoading, adBanners = [], adList = [] }: Props) => {
  const navigation = useScreenNavigation();
  // With nothing to show, the heading and the band below go too, so the page has no empty section.
  // While loading it stays, since empty lists then mean nothing yet.
  if (!isLoading && !adBanners.length && !adList.length) return null;

  const open = () => {
    if (requireAdvertisingId()) navigation.navigate("RewardCampaign");
  };
  return (
    <>
      <View style={styles.section}>
        <Pressable opacity={0.5} onPress={open} style={styles.heading}>
          <Typography variant="H4_B" color="GRAY11">
            추가 적립 포인트 받기
          </Typography>
          <Icon name="CHEVRON_RIGHT" color="GRAY6" />
        </Pressable>
        {isLoading ? (
          <>
            <Skeleton height="auto" style={styles.large} />
            {[1, 2, 3].map((row) => (
              <Skeleton key={row} height={100} />
            ))}
          </>
        ) : (
          <>
            {adBanners.slice(0, 1).map((banner) => (
              <ThumbnailAdCard key={banner.campid} data={banner} type="lg" onPress={open} />
            ))}
            {adList.map((campaign) => (
              <ThumbnailAdCard key={campaign.campid} data={campaign} type="md" onPress={open} />
            ))}
          </>
        )}
      </View>
      <View style={styles.band} />
    </>
  );
};

/**
 * The large skeleton has the proportions 335 to 208: in a window 375 wide, the side paddings leave
 * 335, so it is 208 high. The three rows under it match the three medium campaigns that
 * `RewardScreen` asks for.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingTop: 32, paddingBottom: 40, paddingHorizontal: 20 },
  large: { aspectRatio: 335 / 208 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  band: { height: 10, backgroundColor: colors.GRAY2 },
});
