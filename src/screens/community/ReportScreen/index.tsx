import {
  requestCreateReportNeighborhoodCommunity,
  requestReportComment,
  requestReportStoreSpotComment,
  requestUpdateMissionCommentReport,
} from "@/api";
import { reportReasons, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryClient } from "@/query";
import { useSnackBarStore } from "@/stores";

import { ReasonForm } from "../shared/ReasonForm";

/** What was reported may stand in any of these lists. */
const isOfComments = (part: unknown) => typeof part === "string" && /comments|reviews/.test(part);

/** Reports what others have written outside the community's posts. */
export default function ReportScreen() {
  const navigation = useScreenNavigation();
  const { id, isStoreComment, isNeighborhoodCommunity, isMissionComment } = useScreenRoute<"Report">().params;
  const report = () => {
    if (isStoreComment) return requestReportStoreSpotComment;
    if (isNeighborhoodCommunity) return requestCreateReportNeighborhoodCommunity;
    return isMissionComment ? requestUpdateMissionCommentReport : requestReportComment;
  };
  return (
    <ReasonForm
      reasons={Object.values(reportReasons)}
      submitLabel={strings.ACTION_REPORT}
      onSubmit={async (reason) => {
        await report()({ id, ...reason });
        void queryClient.invalidateQueries({ predicate: ({ queryKey }) => queryKey.some(isOfComments) });
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "신고되었습니다", position: "top" });
      }}
    />
  );
}
