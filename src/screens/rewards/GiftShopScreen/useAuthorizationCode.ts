import { useEffect, useState } from "react";

import { AppError, requestCreateAuthCode } from "@/api";
import { strings } from "@/constants";
import { useDialog, useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { isGuestRefused } from "@/stores";

/**
 * By this code the shop knows the user, for one visit; empty until it has come. Without one the screen is left. `renew`
 * asks for that of another visit.
 */
export const useAuthorizationCode = () => {
  const navigation = useScreenNavigation();
  const { tell } = useDialog();
  const goBack = useEvent(() => navigation.goBack());
  const [code, setCode] = useState("");
  const [visit, setVisit] = useState(1);

  useEffect(() => {
    let isOpen = true;
    const fetchCode = async () => {
      try {
        const { row } = await requestCreateAuthCode();
        if (!row.authorizationCode) throw new TypeError("The answer holds no code");
        if (isOpen) setCode(row.authorizationCode);
      } catch (failure) {
        const isRefused = await isGuestRefused(failure);
        if (!isOpen) return;
        if (isRefused) return goBack();
        tell({
          title: "문제가 발생했습니다. 다시 시도해 주세요.",
          description: AppError.from(failure).message,
          actions: [{ label: strings.SUBMIT }],
          onDismiss: goBack,
        });
      }
    };
    void fetchCode();
    return () => {
      isOpen = false;
    };
  }, [goBack, tell, visit]);

  const renew = () => {
    setCode("");
    setVisit((last) => last + 1);
  };
  return { code, renew };
};
