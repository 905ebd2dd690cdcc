/*
 * Registers the chosen reason with the service, writes it into the post's loaded row and goes back
 * with a message. The row is changed only after the request has succeeded, so a refused reason
 * doesn't show on the post.
 */
import { requestCreatePointUnpaidReason } from "@/api";
import { pointUnpaidReason, postPointStatus } from "@/constants";
import type { PostRow } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { changeWriting } from "@/query";
import { useSnackBarStore } from "@/stores";

import { ReasonForm } from "../shared/ReasonForm";

/** Tells why nobody gets the bounty of one's post. */
export default function ReportUnpaidReasonScreen() {
  const navigation = useScreenNavigation();
  const { id } = useScreenRoute<"ReportUnpaidReason">().params;
  return (
    <ReasonForm
      reasons={Object.values(pointUnpaidReason)}
      submitLabel="사유 등록하기"
      limit={100}
      onSubmit={async (reason) => {
        await requestCreatePointUnpaidReason({ postId: id, ...reason });
        // postPoint is taken out and put back with the new reason; where a post has none, && stops
        // there and no bounty is made up.
        changeWriting<PostRow>("post", id, ({ postPoint, ...row }) => ({
          ...row,
          description: postPointStatus.EXPIRED,
          postPoint: postPoint && { ...postPoint, reason: reason.reason },
        }));
        navigation.goBack();
        useSnackBarStore.getState().show({ label: "사유 등록이 완료되었습니다.", position: "top" });
      }}
    />
  );
}
