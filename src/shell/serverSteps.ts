import { isAxiosError } from "axios";

import { client } from "@/api/client";
import { useUserStore } from "@/stores";

import { handleServerFailure } from "./serverFailures";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The session in which the call was made. */
    session?: number;
  }
}

/** What the client does around every call of the service: the session's token, and the failures that concern the whole app. */
export const registerServerSteps = () => {
  client.interceptors.request.use((call) => {
    const { authorization, session } = useUserStore.getState();
    if (authorization) call.headers.set("authorization", authorization);
    call.session = session;
    return call;
  });

  client.interceptors.response.use(
    (answer) => {
      const token: unknown = answer.headers.authorization;
      const { session, saveAuthorization, clearUser } = useUserStore.getState();
      const { startsSession } = answer.config;
      // An answer that arrives after a sign-out doesn't bring the session back, nor one to a sign-in that was given up.
      const isWanted = startsSession ? startsSession() : answer.config.session === session;
      if (typeof token !== "string" || !token || !isWanted) return answer;
      if (startsSession) clearUser();
      saveAuthorization(token);
      return answer;
    },
    (failure: unknown) => {
      if (isAxiosError(failure)) handleServerFailure(failure);
      return Promise.reject(failure);
    },
  );
};
