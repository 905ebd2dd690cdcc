import { reportTimeOut } from "@/analytics";
import { AppError } from "@/api/AppError";
import type { HttpClientError } from "@/api/client";
import { TIME_OUT_CODE } from "@/api/client";
import { errors, strings, URL_KAKAO_BIZ_CONSULT } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import { exitApp } from "@/platform/app";
import { sessionIsStored, tellAnywhere, useUserStore } from "@/stores";
import { openLink } from "@/utils";

import { Maintenance } from "./Maintenance";

const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);

const tellDuplicateLogin = (message?: string, subMessage?: string) => {
  useUserStore.getState().clearUser();
  navigationRef.goHome();
  tellAnywhere({
    title: message,
    description: subMessage,
    dismissable: false,
    actions: [{ label: strings.SUBMIT }],
  });
};

const tellSuspended = () => {
  const { clearUser } = useUserStore.getState();
  tellAnywhere({
    title: errors.NOT_ACTIVATED_USER,
    description: strings.PLEASE_CONTACT_CUSTOMER_CENTER,
    dismissable: false,
    actions: [
      {
        label: strings.ACTION_CONSULT,
        onPress: () => {
          void openLink(URL_KAKAO_BIZ_CONSULT);
          clearUser();
          navigationRef.navigate("MainTab", { screen: "Home" });
        },
      },
      {
        label: strings.SUBMIT,
        onPress: () => {
          clearUser();
          void sessionIsStored().then(exitApp, exitApp);
        },
      },
    ],
  });
};

const tellMaintenance = (message?: string, subMessage?: string) =>
  tellAnywhere({
    title: message,
    contents: () => <Maintenance message={message} subMessage={subMessage} />,
    dismissable: false,
    actions: [{ label: strings.SUBMIT, onPress: exitApp }],
  });

/** When the user was last told that the service is slow. */
let toldAt = -Infinity;

const tellTimeOut = (failure: HttpClientError) => {
  const { method, baseURL, url, params, timeout = 0, isBackground } = failure.config ?? {};
  // Whatever was on its way by then is the same trouble.
  const isTold = Date.now() - timeout < toldAt;
  // Whoever wanted to change something finds out whether it was done, and tells that.
  const isRead = method === "get";
  if (isRead && !isBackground && !isTold) {
    toldAt = Date.now();
    tellAnywhere({ title: AppError.from(failure).message, actions: [{ label: strings.SUBMIT }] });
  }
  reportTimeOut(
    JSON.stringify({
      name: failure.name,
      message: failure.message,
      code: failure.code,
      status: failure.response?.status ?? null,
      config: { method, baseURL, url, params: params as unknown, timeout },
    }),
  );
};

/** The four failures that concern the whole app; every other one is the caller's alone. */
export const handleServerFailure = (failure: HttpClientError) => {
  const { errorCode, message, subMessage } = failure.response?.data ?? {};
  /** The customer has been signed out since, or somebody else is here. */
  const isPast = failure.config?.session !== useUserStore.getState().session;
  switch (errorCode) {
    case "alreadyLogOutedBecauseOfDuplicateLogin":
      if (!isPast) tellDuplicateLogin(textOf(message), textOf(subMessage));
      return;
    case "notActivatedUser":
      if (!isPast) tellSuspended();
      return;
    case "inMaintenance":
      return tellMaintenance(textOf(message), textOf(subMessage));
  }
  if (failure.code === TIME_OUT_CODE) tellTimeOut(failure);
};
