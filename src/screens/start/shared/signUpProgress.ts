import { create } from "zustand";

import type { SignUpParams } from "@/api";

type Identity = { authResult: SignUpParams["authResult"]; isReSignUp: boolean };

type Progress = {
  /** Who the person is, once that has been checked. */
  identity?: Identity;
  nickname: string;
};

/** What is done after the terms lives as long as they are open: a look back at them costs nothing of it. */
export const useSignUpProgress = create<Progress>()(() => ({ nickname: "" }));

export const endSignUpProgress = () => useSignUpProgress.setState({ identity: undefined, nickname: "" });
