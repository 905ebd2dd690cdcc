/*
 * Registers the user for a campaign and then opens the link that the answer brings. The steps run
 * inside `send`, whose state the button shows, and a failure among them ends in a dialog.
 */
import { AppError, type CampaignRow, requestCreateRewardCampaign, requestFetchRewardCampaignAttended } from "@/api";
import { useCreateOnce, useDialog, useSending } from "@/hooks";
import { getNetworkAddress } from "@/platform/connection";
import { openLink } from "@/utils";

import { requireAdvertisingId } from "../shared/requireAdvertisingId";
import { getTabLabel } from "./kinds";

/** The request's own failures stand behind this word. */
const withoutPrefix = (failure: unknown) =>
  AppError.of({ message: AppError.from(failure).message.replace(/^Error: /, "") });

/** Takes part in a campaign and opens its page. */
export const useJoin = ({ campid, sub_type }: CampaignRow) => {
  const { tellFailure } = useDialog();
  const { isSending, send } = useSending();
  const createOnce = useCreateOnce<{ lurl?: string }>();
  const join = () =>
    send(async () => {
      try {
        const ip = await getNetworkAddress();
        const adid = requireAdvertisingId();
        // Without an advertising id the attempt ends here, before anything is created.
        if (!adid) return;
        // For a user found to be taking part already, `find` gives an object without `lurl`, so no
        // link is opened below.
        const { lurl } = await createOnce({
          contents: campid,
          create: (deed) => requestCreateRewardCampaign({ campid, ip, adid, cbparam: getTabLabel(sub_type) }, deed),
          // Who takes part already isn't asked to.
          find: async () => ((await requestFetchRewardCampaignAttended(campid)).isAttended ? {} : undefined),
        });
        // Not awaited: joining counts as done once the link is handed over, and a link that won't
        // open raises no dialog.
        if (lurl) void openLink(lurl).catch(() => {});
      } catch (failure) {
        tellFailure(withoutPrefix(failure));
      }
    });
  return { isJoining: isSending, join };
};
