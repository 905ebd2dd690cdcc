import { requestIsInviteCode } from "@/api";
import { useServerQuery } from "@/query";
import { useDynamicLinkStore } from "@/stores";

/** The invitation code: at first that of the link which brought the person here. */
export const useInviteCode = () => {
  const { inviteCode, setInviteCode, endInvitation } = useDynamicLinkStore();
  const { data: isValid } = useServerQuery({
    key: ["requestIsInviteCode", inviteCode],
    queryFn: () => requestIsInviteCode(inviteCode ?? ""),
    enabled: !!inviteCode,
  });
  return { inviteCode, setInviteCode, endInvitation, isRefused: !!inviteCode && isValid === false };
};
