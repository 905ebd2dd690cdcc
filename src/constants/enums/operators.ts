import { config } from "@/platform/config";

const XING = "xingxing";
const GBIKE = "gbike";
const DEER = "deer";
const ALPACA = "alpaca";

export type PmCompany = typeof XING | typeof GBIKE | typeof DEER | typeof ALPACA;

/** The partner operators of kickboards, in the order of the map's filters. */
export const pmCompanyEnum: { XING: "xingxing"; GBIKE: "gbike"; DEER?: "deer"; ALPACA: "alpaca" } =
  config.ENV === "DEVELOPMENT" ? { XING, GBIKE, DEER, ALPACA } : { XING, GBIKE, ALPACA };

/** The operators that take part in dock-on plus. */
export const plusPmCompanyEnum = { GBIKE, XING } as const;
export type PlusPmCompany = typeof GBIKE | typeof XING;
