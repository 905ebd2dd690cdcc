import { SERVICE_NAME } from "@/constants/service";

import { type ListBody, orWhenMissing } from "./page";
import { requestBody, requestList } from "./request";

/** A document that people agree to when they sign up. */
export type TermsRow = {
  id: number;
  title: string;
  /** Nobody has to agree to an optional one. */
  optionable: boolean;
  isMarketing: boolean;
  /** Asked for the dock-on plus missions, which need a driving licence. */
  isPlus: boolean;
  /** Agreed to at sign-up only, and not listed afterwards. */
  isOnlyAgreement: boolean;
};

/** An optional one with the customer's answer. */
export type MyTermsRow = TermsRow & { isAgree: boolean };

/** A revised one, with a second document that it refers to. */
export type RevisedTermsRow = TermsRow & {
  descriptionTitle: string | undefined;
  descriptionHtmlBody: string | undefined;
};

export type TermsHistoryRow = { id: number; releasedAt: string; body: string };

export const requestFetchTermsList = (): Promise<ListBody<TermsRow>> =>
  requestList<TermsRow>("/terms", { service: SERVICE_NAME });

/** The versions of one document. */
export const requestFetchTermsHistories = (
  termsId: number,
  page = 1,
  pageSize = 10,
): Promise<ListBody<TermsHistoryRow>> =>
  requestList<TermsHistoryRow>(`/terms/${termsId}/terms-histories`, { page, pageSize });

const pendingTerms = (url: string): Promise<ListBody<RevisedTermsRow>> =>
  orWhenMissing(requestList<RevisedTermsRow>(url), { rows: [] });

/** Revised necessary terms that the customer has to agree to again. */
export const requestFetchNeedAgreeTerms = () => pendingTerms("/customers/me/have-to-re-agreement-necessary-terms");

export const requestAgreeTerms = (): Promise<object> =>
  requestBody({ method: "put", url: "/customers/me/re-agree-necessary-terms" });

/** Optional terms that are new since the customer last saw them. */
export const requestFetchNeedAgreeOptionalTerms = () => pendingTerms("/customers/me/newly-formed-optional-terms");

export const requestReadOptionalTerms = async (): Promise<void> => {
  await requestBody({ method: "put", url: "/customers/me/read-optional-terms", isInPlace: true });
};

/** Revised terms that the customer only has to be told about. */
export const requestFetchNeedReadTerms = () => pendingTerms("/customers/me/have-to-check-terms");

export const requestReadTerms = (): Promise<object> =>
  requestBody({ method: "put", url: "/customers/me/check-terms", isInPlace: true });

export const requestMyTerms = (): Promise<ListBody<MyTermsRow>> =>
  requestList<MyTermsRow>("/customers/me/optional-terms");

export const requestUpdateMyTerms = async (termsId: number, isAgree: boolean): Promise<void> => {
  await requestBody({ method: "put", url: `/customers/me/optional-terms/${termsId}`, requestBody: { isAgree } });
};

export const requestUpdateMyTermsNotReturn = ({
  termsId,
  accept,
}: {
  termsId: number;
  accept: boolean;
}): Promise<void> => requestUpdateMyTerms(termsId, accept);

/** The same answer to several at once. */
export const requestUpdateMyOptionalTerms = async (answer: { termsIds: number[]; isAgree: boolean }): Promise<void> => {
  await requestBody({ method: "put", url: "/customers/me/optional-terms", requestBody: answer });
};
