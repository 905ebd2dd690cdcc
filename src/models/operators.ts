import { icons } from "@/assets";
import { pmCompanyEnum } from "@/constants";
import { maskingEndOfText } from "@/utils/numbers";

import type { AddressRecord } from "./records";

/** The looks of the partner operators; one that this build doesn't know has none. */
const operators = new Map<string, { name: string; active: keyof typeof icons; inactive: keyof typeof icons }>([
  [pmCompanyEnum.XING, { name: "씽씽", active: "PROVIDER_XING_ACTIVE", inactive: "PROVIDER_XING_INACTIVE" }],
  [pmCompanyEnum.GBIKE, { name: "지쿠", active: "PROVIDER_GBIKE_ACTIVE", inactive: "PROVIDER_GBIKE_INACTIVE" }],
  [pmCompanyEnum.ALPACA, { name: "알파카", active: "PROVIDER_ALPACA_ACTIVE", inactive: "PROVIDER_ALPACA_INACTIVE" }],
]);
if (pmCompanyEnum.DEER) {
  operators.set(pmCompanyEnum.DEER, {
    name: "디어",
    active: "PROVIDER_DEER_ACTIVE",
    inactive: "PROVIDER_DEER_INACTIVE",
  });
}

export const getPmCompanyLogo = (operator: string | undefined) =>
  icons[operators.get(operator ?? "")?.active ?? "PROVIDER_NONE"];

export const getInactivePmCompanyLogo = (operator: string | undefined) =>
  icons[operators.get(operator ?? "")?.inactive ?? "PROVIDER_NONE"];

export const getPmCompanyKoName = (operator: string | undefined): string => operators.get(operator ?? "")?.name ?? "";

/** A serial as the dock-on plus mission shows it. */
export const getMaskedSerial = (operator: string | undefined, serial = ""): string =>
  operator === pmCompanyEnum.GBIKE ? serial : maskingEndOfText(serial, 3);

/** A serial as the stations and the map show it: the last three characters give way to three stars. */
export const hideSerialEnd = (serial: string | undefined): string | undefined => serial && `${serial.slice(0, -3)}***`;

export const getFullAddress = (address: AddressRecord | undefined): string | undefined =>
  address?.street || address?.zibun || undefined;
