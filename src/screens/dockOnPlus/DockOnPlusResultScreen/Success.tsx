/*
 * Congratulates on a ride that ended at a station and names the points earned. The reward is
 * fetched by kickboard and station, and the page doesn't wait for it: until it is there, the title
 * speaks of points in general.
 */
import type { ComponentProps } from "react";

import { requestFetchPlusPmDeviceNew } from "@/api";
import { Typography } from "@/components";
import { DEFAULT_LOCATION } from "@/constants";
import { getCurrentPosition } from "@/platform/location";
import { queryKeys, useServerQuery } from "@/query";
import { formatCurrency } from "@/utils";

import { NoticePage, NoticeText } from "../shared/NoticePage";

type Props = Pick<ComponentProps<typeof NoticePage>, "onPress" | "link"> & {
  targetPmId?: number;
  spotGroupId?: number;
};

/** What this station has paid for this kickboard; nothing while that isn't known. */
const useReward = ({ targetPmId, spotGroupId }: Pick<Props, "targetPmId" | "spotGroupId">) =>
  useServerQuery({
    key: [queryKeys.plusDetail, targetPmId, spotGroupId],
    // The casts below hold because the query is enabled only when both ids are numbers.
    queryFn: async () => {
      // Without a position the default one is sent, so a denied or failed lookup doesn't cost the
      // user the amount.
      const { latitude, longitude } = await getCurrentPosition().catch(() => DEFAULT_LOCATION);
      const ids = { targetPmId: targetPmId as number, spotGroupId: spotGroupId as number };
      const { pmDevice } = await requestFetchPlusPmDeviceNew({ ...ids, latitude, longitude });
      return pmDevice.rewardValue ?? null;
    },
    enabled: typeof targetPmId === "number" && typeof spotGroupId === "number",
  }).data;

export const Success = ({ targetPmId, spotGroupId, ...page }: Props) => {
  // Undefined, null and 0 all lead to the general wording, so the title never says 0P.
  const reward = useReward({ targetPmId, spotGroupId });
  return (
    <NoticePage
      title={
        <>
          {"축하합니다!\nzuva 플러스 성공으로\n"}
          <Typography inherit color="MAIN5">
            {reward ? `${formatCurrency(reward)}P ` : "포인트를 "}
          </Typography>
          획득했어요.
        </>
      }
      picture="POINT_GUIDE1"
      button="지도로 이동"
      {...page}
    >
      <NoticeText>
        {
          "참여 포인트 1,000P도 반환 완료!\n지도에서 다른 zuva 플러스 기기를 찾아 스테이션에 주차하고 포인트를 획득하세요."
        }
      </NoticeText>
    </NoticePage>
  );
};
