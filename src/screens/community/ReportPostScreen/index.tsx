/*
 * Sends the chosen reason for one entry, then marks that entry's loaded row as reported and leaves
 * with a message. These steps wait for the request, so when it fails nothing is marked and the
 * form stays open with its text.
 */
import { requestCreatePostReport } from "@/api";
import { reportPostReason, strings } from "@/constants";
import type { ChildPostRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";

import { ReasonForm } from "../shared/ReasonForm";

/** Reports a post, a comment or a reply. */
export default function ReportPostScreen() {
  const navigation = useScreenNavigation();
  const { id, postType } = useScreenRoute<"ReportPost">().params;
  return (
    <ReasonForm
      reasons={Object.values(reportPostReason)}
      submitLabel={strings.ACTION_REPORT}
      limit={100}
      onSubmit={async (report) => {
        await requestCreatePostReport({ postId: id, ...report });
        // Sets the flag on the loaded row directly, without reading the post again.
        changeWriting<ChildPostRow>("post", id, (row) => ({ ...row, isBlindedOrReported: true }));
        // Nobody goes back to a post that they have reported.
        if (postType === "POST") navigation.popToTop();
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "신고되었습니다.", position: "top" });
      }}
    />
  );
}
