import { requestFetchAlpacaFarePolicy, requestFetchXingxingFarePolicy } from "@/api";
import { pmCompanyEnum, URL_PM_SERVICE, URL_PM_STORE } from "@/constants";
import type { Device } from "@/models";
import { openUrl } from "@/platform/links";
import { tellAnywhere } from "@/stores";

type AppLink = { url?: string; onSuccess?: () => void; onFail?: () => void };

const storePageOf = (url: string): string | undefined =>
  url.includes(pmCompanyEnum.XING) ? URL_PM_STORE.xingxing : undefined;

const openAppLink = async ({ url, onSuccess, onFail }: AppLink) => {
  if (!url) return onFail?.();
  try {
    await openUrl(url);
    return onSuccess?.();
  } catch {
    // The operator's app isn't there.
  }
  const storePage = storePageOf(url);
  if (!storePage) {
    tellAnywhere({ title: "앱이 설치되어있지 않습니다", actions: [{ label: "확인" }] });
    return;
  }
  await openUrl(storePage)
    .then(onSuccess)
    .catch(() => {});
};

/** Opens a partner operator's app, or the page from which it can be installed. */
export const useOpenAppLink = () => ({ openAppLink });

/** The link that starts a ride on a kickboard in its operator's app; empty when there is none. */
export const getDeepLinkOfPmService = (operator: string, serial?: string): string => {
  if (!serial) return "";
  switch (operator) {
    case pmCompanyEnum.XING:
      return `${URL_PM_SERVICE.XING}${encodeURIComponent(serial)}`;
    case pmCompanyEnum.GBIKE:
      return URL_PM_SERVICE.GBIKE;
    case pmCompanyEnum.ALPACA:
      return URL_PM_SERVICE.ALPACA;
    default:
      return "";
  }
};

type FaredDevice = Pick<Device, "companyEnum" | "hasRxModule" | "serial" | "location" | "farePolicy">;

const fetchFarePolicy = async ({ companyEnum, hasRxModule, serial, location }: FaredDevice) => {
  if (companyEnum === pmCompanyEnum.XING && hasRxModule && serial) {
    return (await requestFetchXingxingFarePolicy({ pmId: serial })).row.fare_policy;
  }
  if (companyEnum === pmCompanyEnum.ALPACA && location) {
    return (await requestFetchAlpacaFarePolicy({ location })).row.fare_policy;
  }
  return undefined;
};

/** What a ride costs: as the operator says now, or else as the service knew it. */
export const getPmDeviceFarePolicy = async (device: FaredDevice): Promise<string> => {
  const farePolicy = await fetchFarePolicy(device).catch(() => undefined);
  return farePolicy ?? device.farePolicy ?? "";
};
