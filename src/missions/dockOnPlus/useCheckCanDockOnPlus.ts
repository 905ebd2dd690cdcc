import { requestFetchDriversLicense, requestFetchUser } from "@/api";
import { useEvent } from "@/hooks";
import { type ScreenNavigation, useScreenNavigation } from "@/navigation";

/** What somebody stakes who takes part. */
const STAKE = 1000;

type Gate = {
  canDockOnPlus: boolean;
  /** Opens the screen on which the first unmet condition can be met. */ callback?: () => void;
};

/** The first condition that the customer doesn't meet decides. */
const checkGates = async ({ navigate }: ScreenNavigation): Promise<Gate["callback"]> => {
  const { row: customer } = await requestFetchUser();
  const licence = await requestFetchDriversLicense();
  if (customer.json?.isAgreePointDeductionGuide !== true) {
    return () => navigate("PlusPointDeductionConfirm");
  }
  if (!(customer.totalPoint >= STAKE)) return () => navigate("PlusLowPoints");
  if (licence.shouldAgreeTermsList.length > 0) {
    return () => navigate("AcceptDriversLicenseTerms", { driversLicense: licence });
  }
  if (!licence.isDrivingLicenseCertificated) {
    return () => navigate("AddDriversLicense");
  }
  return undefined;
};

/** Whether the customer may take part in the dock-on plus mission: reserve a kickboard, or ride one. */
export const useCheckCanDockOnPlus = () => {
  const navigation = useScreenNavigation();
  const checkCanDockOnPlus = useEvent(async (): Promise<Gate> => {
    const callback = await checkGates(navigation);
    return { callback, canDockOnPlus: callback === undefined };
  });

  /** Leads to whatever is missing. */
  const checkAndNavigate = useEvent(async (): Promise<boolean> => {
    const { callback, canDockOnPlus } = await checkCanDockOnPlus();
    callback?.();
    return canDockOnPlus;
  });

  return { checkCanDockOnPlus, checkAndNavigate };
};
