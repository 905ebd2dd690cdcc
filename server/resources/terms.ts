import { Hono } from "hono";

import type { Sent } from "@/api/sent";
import type { MyTermsRow, RevisedTermsRow, TermsRow } from "@/api/terms";

import { bodyOf, flag, many, whole } from "../body";
import {
  answerDone,
  answerPage,
  answerRows,
  type Call,
  idOf,
  notFound,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import type { Terms } from "../world/content";
import type { PendingTerms } from "../world/customers";

const termsRow = ({ id, title, optionable, isMarketing, isPlus, isOnlyAgreement }: Terms): TermsRow => ({
  id,
  title,
  optionable,
  isMarketing,
  isPlus,
  isOnlyAgreement,
});

const termsOf = (call: Call): Terms => {
  const terms = call.get("world").content.terms.find(({ id }) => id === idOf(call));
  if (!terms) throw notFound("없는 약관입니다");
  return terms;
};

/** The terms of one kind that wait for the customer; none is a 404. */
const answerPending = (call: Call, kind: keyof PendingTerms) => {
  const ids = requireCustomer(call).pendingTerms[kind];
  if (!ids.length) throw notFound();
  const rows = call.get("world").content.terms.filter(({ id }) => ids.includes(id));
  return answerRows(
    call,
    rows.map((terms): Sent<RevisedTermsRow> => ({
      ...termsRow(terms),
      descriptionTitle: terms.descriptionTitle,
      descriptionHtmlBody: terms.descriptionHtmlBody,
    })),
  );
};

const settle = (call: Call, kind: keyof PendingTerms) => {
  requireCustomer(call).pendingTerms[kind] = [];
  return answerDone(call);
};

const agree = (call: Call, termsIds: number[], isAgree: boolean) => {
  const customer = requireCustomer(call);
  const others = customer.agreedTermsIds.filter((id) => !termsIds.includes(id));
  customer.agreedTermsIds = isAgree ? [...others, ...termsIds] : others;
  return answerDone(call);
};

export const terms = new Hono<ServiceEnv>()
  // Those for the dock-on plus missions are asked when somebody first joins one.
  .get("/terms", (call) => {
    const general = call.get("world").content.terms.filter(({ isPlus }) => !isPlus);
    return answerRows(call, general.map(termsRow));
  })
  .get("/terms/:id/terms-histories", (call) => answerPage(call, termsOf(call).histories))
  .get("/customers/me/have-to-re-agreement-necessary-terms", (call) => answerPending(call, "toAgree"))
  .put("/customers/me/re-agree-necessary-terms", (call) => settle(call, "toAgree"))
  .get("/customers/me/newly-formed-optional-terms", (call) => answerPending(call, "toChoose"))
  .put("/customers/me/read-optional-terms", (call) => settle(call, "toChoose"))
  .get("/customers/me/have-to-check-terms", (call) => answerPending(call, "toRead"))
  .put("/customers/me/check-terms", (call) => settle(call, "toRead"))
  .get("/customers/me/optional-terms", (call) => {
    const { agreedTermsIds } = requireCustomer(call);
    const optional = call.get("world").content.terms.filter(({ optionable }) => optionable);
    return answerRows(
      call,
      optional.map((row): MyTermsRow => ({ ...termsRow(row), isAgree: agreedTermsIds.includes(row.id) })),
    );
  })
  .put("/customers/me/optional-terms", async (call) => {
    const { termsIds = [], isAgree = false } = await bodyOf(call, { termsIds: many(whole), isAgree: flag });
    return agree(call, termsIds, isAgree);
  })
  .put("/customers/me/optional-terms/:id", async (call) => {
    const { isAgree = false } = await bodyOf(call, { isAgree: flag });
    return agree(call, [termsOf(call).id], isAgree);
  });
