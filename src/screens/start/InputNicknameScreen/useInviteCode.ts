import { useEffect, useState } from "react";

import { requestIsInviteCode } from "@/api";
import { useServerQuery } from "@/query";
import { DynamicLinkType, useDynamicLinkStore } from "@/stores";

const codeOfLink = () => {
  const { link } = useDynamicLinkStore.getState();
  return link?.type === DynamicLinkType.JOIN ? link.data.code : undefined;
};

/** The invitation code: at first that of the link which brought the person here. */
export const useInviteCode = () => {
  const [inviteCode, setInviteCode] = useState(codeOfLink);
  const { data: isValid } = useServerQuery({
    key: ["requestIsInviteCode", inviteCode],
    queryFn: () => requestIsInviteCode(inviteCode ?? ""),
    enabled: !!inviteCode,
  });

  useEffect(() => {
    const { link, clearLink } = useDynamicLinkStore.getState();
    if (link?.type === DynamicLinkType.JOIN) clearLink();
  }, []);

  return { inviteCode, setInviteCode, isRefused: !!inviteCode && isValid === false };
};
