import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { IconName } from "@/assets";
import { type ActivityDashboardRow, requestFetchSpotActivityDashBoard } from "@/api";
import { Icon, LoadFailure, Skeleton, Typography } from "@/components";
import { useServerQuery } from "@/query";
import { formatCurrency } from "@/utils";

import { feedKeys } from "../feed";
import { SectionTitle } from "./SectionTitle";

/** What everybody did today. */
export const Activities = () => {
  const {
    data: today,
    error,
    refetch,
  } = useServerQuery({ key: feedKeys.activities, queryFn: requestFetchSpotActivityDashBoard });
  return (
    <View>
      <SectionTitle>오늘 오르베스타의 활동이에요</SectionTitle>
      <View style={styles.note}>
        <Icon name="INFO_CIRCLE" size={16} style={styles.faded} />
        <Typography variant="BODY8" color="GRAY7">
          10분마다 업데이트 돼요
        </Typography>
      </View>
      <View style={styles.lines}>
        {today ? <Lines {...today} /> : error ? <LoadFailure failure={error} onRetry={refetch} /> : <LinesSkeleton />}
      </View>
    </View>
  );
};

const Lines = ({
  mostCheckInActiveRegionName: region,
  dockOnCnt,
  customerCnt,
  spotGroupCnt,
  checkInCnt,
}: ActivityDashboardRow) => {
  if (!region && !dockOnCnt && !customerCnt) {
    return <Line icon="REGION_ACTIVE_HOT_SPOT">지금 동네 스팟에 체크인해서 활발한 스팟으로 만들어 주세요.</Line>;
  }
  return (
    <>
      {!!region && (
        <Line icon="REGION_ACTIVE_HOT_SPOT">
          오늘 전국에서 체크인이 제일 활발한 동네는 <Strong>{region}</Strong> 이에요.
        </Line>
      )}
      {!!dockOnCnt && (
        <Line icon="REGION_ACTIVE_MOUNT">
          오늘 <Strong>{formatCurrency(dockOnCnt)}</Strong>개의 킥보드가 주워심어졌어요!
        </Line>
      )}
      {!!customerCnt && (
        <Line icon="REGION_ACTIVE_CHECK_IN">
          오늘 <Strong>{customerCnt}명</Strong>이 <Strong>{spotGroupCnt}개</Strong>의 스팟에서{" "}
          <Strong>{checkInCnt}회</Strong> 체크인을 완료했어요.
        </Line>
      )}
    </>
  );
};

const Line = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={32} />
    <Typography variant="BODY6" color="GRAY8" flex={1}>
      {children}
    </Typography>
  </View>
);

const Strong = ({ children }: { children: ReactNode }) => (
  <Typography inherit bold color="GRAY11">
    {children}
  </Typography>
);

const LinesSkeleton = () =>
  ["92%", "74%", "84%"].map((width) => (
    <View key={width} style={styles.line}>
      <Skeleton width={32} height={32} style={styles.disc} />
      <Skeleton width={`${parseInt(width) - 14}%`} height={18} />
    </View>
  ));

const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 4 },
  faded: { opacity: 0.6 },
  lines: { gap: 16, marginTop: 16 },
  line: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  disc: { borderRadius: 16 },
});
