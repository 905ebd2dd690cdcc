import { pmCompanyEnum } from "@/constants";

type SerialDevice = { companyEnum: string; serial?: string; maskedSerial?: string };

/** Some operators print the serial where everybody sees it; the others' ends are hidden. */
export const getShownSerial = ({ companyEnum, serial, maskedSerial }: SerialDevice): string | undefined =>
  companyEnum === pmCompanyEnum.GBIKE || companyEnum === pmCompanyEnum.ALPACA ? serial : maskedSerial;
