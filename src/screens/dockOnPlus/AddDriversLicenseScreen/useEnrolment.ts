/*
 * Runs the enrolment as one sequence: create the licence, check the length of its number, have it
 * validated, then close the pages and report success. A failure at any step jumps to a single
 * catch, which shows a message and leaves the form open for another try.
 */
import { useState } from "react";

import {
  AppError,
  type DriversLicense,
  requestCreateDriversLicense,
  requestFetchDriversLicense,
  requestValidateDriversLicense,
} from "@/api";
import { useSingleFlight } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { useSnackBarStore } from "@/stores";

type Entries = { name: string; birthday: string; licenseNumber: string; serialNumber: string };

const NUMBER_LENGTH = 12;

const toLicense = ({ name, birthday, licenseNumber, serialNumber }: Entries): DriversLicense => {
  // Expects three hyphens: "12-34-567890-12" gives "12", "34", "567890" and "12". With fewer
  // hyphens the last parts are undefined.
  const [lncAreaNumber, lncYearNumber, lncSerialNumber, lncNumber] = licenseNumber.split("-");
  return {
    name,
    jumin: birthday,
    lncAreaNumber,
    lncYearNumber,
    lncSerialNumber,
    lncNumber,
    pwdSerialNumber: serialNumber,
  };
};

const reasonOf = (failure: unknown): string => {
  const { errorCode, statusCode, message, isUncertain } = AppError.from(failure);
  if (errorCode === "DRIVING_LICENCE_CERTIFICATE_FAIL_001") return "운전면허와 회원 정보가 일치하지 않아요.";
  // Without a status code, or with an uncertain outcome, the failure's own message is shown;
  // otherwise the user is asked to check the entries.
  return statusCode === undefined || isUncertain ? message : "입력한 정보를 다시 확인해주세요.";
};

/**
 * A failed lookup counts as not certified, so the caller then reports the original failure.
 */
const isCertified = () =>
  requestFetchDriversLicense().then(
    ({ isDrivingLicenseCertificated }) => isDrivingLicenseCertificated,
    () => false,
  );

/** Hands the licence in and has it certified; then the way leads back to where it was asked for. */
export const useEnrolment = ({ hasTermsBelow }: { hasTermsBelow: boolean }) => {
  const navigation = useScreenNavigation();
  const [isSending, setIsSending] = useState(false);
  const tell = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

  const enrol = useSingleFlight(async (entries: Entries) => {
    setIsSending(true);
    const license = toLicense(entries);
    try {
      await requestCreateDriversLicense(license);
      // Hyphens are stripped before counting, so "12-34-567890-1" has 11 digits and is turned down
      // before validation.
      if (entries.licenseNumber.replace(/\D/g, "").length < NUMBER_LENGTH) {
        throw AppError.of({ statusCode: 400, message: "The licence number is too short" });
      }
      await requestValidateDriversLicense(license).catch(async (failure) => {
        // It may have been certified, and only the answer was lost.
        if (!AppError.from(failure).isUncertain || !(await isCertified())) throw failure;
      });
      // Two pages go when the terms page lies underneath, so the user doesn't land on consent
      // already given.
      navigation.pop(hasTermsBelow ? 2 : 1);
      tell("운전면허가 등록되었습니다.");
    } catch (failure) {
      // Failures marked isGivenUp end silently.
      if (!AppError.from(failure).isGivenUp) tell(reasonOf(failure));
    }
    // Reached after success and failure alike, because the catch doesn't throw again.
    setIsSending(false);
  });

  return { enrol, isSending };
};
