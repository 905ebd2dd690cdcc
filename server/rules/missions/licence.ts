import type { DriversLicense } from "@/api/dockOnPlus";

/** Belongs to somebody else than the customer, for trying a refusal. */
const FOREIGN_NAME = "남의이름";

/** The numbers printed on a licence have these lengths, and the birth date is a real one. */
export const isPlausibleLicence = ({
  name = "",
  jumin = "",
  lncAreaNumber = "",
  lncYearNumber = "",
  lncSerialNumber = "",
  lncNumber = "",
  pwdSerialNumber = "",
}: Partial<DriversLicense>) => {
  const number = [lncAreaNumber, lncYearNumber, lncSerialNumber, lncNumber].join("-");
  const [, month, day] = /^\d\d(\d\d)(\d\d)$/.exec(jumin) ?? [];
  return (
    name.trim() !== "" &&
    name !== FOREIGN_NAME &&
    /^\d{2}-\d{2}-\d{6}-\d{2}$/.test(number) &&
    /^[0-9A-Za-z]{6}$/.test(pwdSerialNumber) &&
    Number(month) >= 1 &&
    Number(month) <= 12 &&
    Number(day) >= 1 &&
    Number(day) <= 31
  );
};
