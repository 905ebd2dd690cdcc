import type { CustomerRow, RevisedTermsRow, SignUpParams } from "@/api";
import type { TutorialCardKey } from "@/models";

/** What has been gathered when a step of the sign-up opens; each step hands it on with its own part. */
type KnownIdentity = Pick<SignUpParams, "socialParams">;
type AcceptedTerms = KnownIdentity & Pick<SignUpParams, "optionalTermsIds" | "pushReceivable" | "marketingReceivable">;
type CheckedPerson = AcceptedTerms & Pick<SignUpParams, "authResult">;

/** The first start, sign-up, terms and withdrawal. */
export type StartParams = {
  Splash: undefined;
  Tutorial: undefined;
  AccessPermission: undefined;
  AppVersion: undefined;
  SignUpIntro: { signUpParams: KnownIdentity };
  AcceptTerms: { signUpParams: KnownIdentity };
  Authentication: { signUpParams: AcceptedTerms };
  AgeLimit: undefined;
  /** Without parameters the signed-in user changes the nickname. */
  InputNickname: { signUpParams: CheckedPerson; isReSignUp: boolean } | undefined;
  SignUpComplete: { user: CustomerRow; receiveInviteReward?: boolean };
  AcceptRevisedTerms: { terms: RevisedTermsRow[] };
  Exit: undefined;
  MyTerms: undefined;
  License: undefined;
  /** `canGetPoint`: the card still pays points. */
  TutorialGuide: { id: number; tutorialCardKey: TutorialCardKey; canGetPoint?: boolean; isSuccess?: boolean };
};
