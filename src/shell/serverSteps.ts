import { type AxiosRequestConfig, CanceledError, isAxiosError } from "axios";

import { client } from "@/api/client";
import { useUserStore } from "@/stores";

import { handleServerFailure } from "./serverFailures";

declare module "axios" {
  interface AxiosRequestConfig {
    /** The session in which the call was made. */
    session?: number;
  }
}

/**
 * Whether somebody had begun this who has signed out since. The next steps would be taken, and told, as the next user's: it
 * counts as given up, and ends without a word.
 */
const isLeftBehind = ({ method, session, startsSession }: AxiosRequestConfig) =>
  method !== "get" && !startsSession && session !== useUserStore.getState().session;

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
      if (isLeftBehind(answer.config)) throw new CanceledError("The session is over", answer.config);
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
      if (!isAxiosError(failure)) throw failure;
      // Asked first: the failure itself may end the session, and is told then.
      const isPast = !!failure.config && isLeftBehind(failure.config);
      handleServerFailure(failure);
      throw isPast ? new CanceledError("The session is over", failure.config) : failure;
    },
  );
};
