/*
 * Offers a list of reasons and sends the chosen one through the request that fits the kind of
 * comment. The route's flags decide which request that is. Once it has succeeded the screen closes
 * and a message appears, while a failure leaves the form open.
 */
import {
  requestCreateReportNeighborhoodCommunity,
  requestReportComment,
  requestReportStoreSpotComment,
  requestUpdateMissionCommentReport,
} from "@/api";
import { reportReasons, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useSnackBarStore } from "@/stores";

import { ReasonForm } from "../shared/ReasonForm";

/** Reports what others have written outside the community's posts. */
export default function ReportScreen() {
  const navigation = useScreenNavigation();
  const { id, isStoreComment, isNeighborhoodCommunity, isMissionComment } = useScreenRoute<"Report">().params;
  // Returns the request itself and not its result, hence the double call below. The flags are
  // tried in order, store, neighbourhood, mission; with none set it is requestReportComment.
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
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "신고되었습니다", position: "top" });
      }}
    />
  );
}
