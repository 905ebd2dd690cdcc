import { requestIsInviteCode } from "@/api";
import { useServerQuery } from "@/query";
import { useDynamicLinkStore } from "@/stores";

import { useSignUpProgress } from "../shared/signUpProgress";

/** The invitation code: at first that of the link which brought the person here. */
export const useInviteCode = () => {
  const { inviteCode: linkedCode, endInvitation } = useDynamicLinkStore();
  const inviteCode = useSignUpProgress((state) => state.inviteCode) ?? linkedCode;
  // A copied text brings its blanks along.
  const setInviteCode = (text: string) => useSignUpProgress.setState({ inviteCode: text.trim() });
  const { data: isValid } = useServerQuery({
    key: ["requestIsInviteCode", inviteCode],
    queryFn: () => requestIsInviteCode(inviteCode ?? ""),
    enabled: !!inviteCode,
  });
  return { inviteCode, setInviteCode, endInvitation, isRefused: !!inviteCode && isValid === false };
};
