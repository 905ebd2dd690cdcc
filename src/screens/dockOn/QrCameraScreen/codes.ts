import { type PmCompany, pmCompanyEnum } from "@/constants";
import { config } from "@/platform/config";

/** What follows a code's first question mark. */
const parseQueryString = (text: string): URLSearchParams =>
  new URLSearchParams(text.includes("?") ? text.slice(text.indexOf("?")) : "");

const parameter = (name: string) => (text: string) => parseQueryString(text).get(name) ?? "";
const ending = (text: string) => text.slice(-6);

/** How each operator marks its codes, and where in them a kickboard's id stands; the first that fits decides. */
const codes: { company?: PmCompany; marker: string; getId: (text: string) => string }[] = [
  { company: pmCompanyEnum.XING, marker: "xingxing", getId: parameter("c") },
  { company: pmCompanyEnum.GBIKE, marker: "gbike", getId: ending },
  // An operator of development builds only.
  { company: pmCompanyEnum.DEER, marker: "deer", getId: parameter("name") },
  { company: pmCompanyEnum.ALPACA, marker: config.ALPACA_QR_MARKER, getId: ending },
];

const codeOf = (text: string) => codes.find(({ company, marker }) => company && marker && text.includes(marker));

export const getCompany = (text: string): PmCompany | null => codeOf(text)?.company ?? null;

/** Empty where the code names no kickboard. */
export const getPmId = (text: string): string => codeOf(text)?.getId(text) ?? "";
