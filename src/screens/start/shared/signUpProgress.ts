import { create } from "zustand";

import type { SignUpParams } from "@/api";

type Identity = { authResult: SignUpParams["authResult"]; isReSignUp: boolean };

type Progress = {
  /** The proof of an identity check that was passed, while what follows from it couldn't be read. */
  passed?: SignUpParams["authResult"];
  /** Who the person is, once that has been checked. */
  identity?: Identity;
  nickname: string;
  /** As it was typed; until then that of the invitation's link holds. */
  inviteCode?: string;
};

/** What is done after the terms lives as long as they are open: a look back at them costs nothing of it. */
export const useSignUpProgress = create<Progress>()(() => ({ nickname: "" }));

export const endSignUpProgress = () => useSignUpProgress.setState({ nickname: "" }, true);
