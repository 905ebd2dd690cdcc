/*
 * Takes a scanned kickboard to the rental guide unless it turns out to be unavailable or in use.
 * An availability request comes first, and its failure ends the scan; then the service's record of
 * the kickboard is looked up and, if there is one, its running walks. A kickboard without a record
 * still goes on, since the guide needs just the scanned id and company.
 */
import { customDockOnPlusEventCategories as events, sendView } from "@/analytics";
import {
  AppError,
  requestCheckPlusPmServerAvailable,
  requestTodaysSpotActivities,
  requestPmDeviceWithPmServerInfo,
} from "@/api";
import { useDialog } from "@/hooks";
import { build, MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";

import type { Scan } from "./scan";

const OTHER_KICKBOARD = "선택한 킥보드와 다른 킥보드의\nQR코드가 촬영되었습니다";

type Options = {
  /** The kickboard that was picked on the map. */
  picked?: MapElements.Device;
  /** In development: tells what the service answered. */
  isTalkative: boolean;
};

/** From the scanned kickboard to its operator's app. */
export const useRentalScan = ({ picked, isTalkative }: Options): Scan => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();

  const tellUnavailable = async (failure: unknown) => {
    const { errorCode, isPassing, message } = AppError.from(failure);
    if (isPassing) await alert(message);
    else if (errorCode === "CANNOT_START_ACTIVITY_BECAUSE_OF_MY_PLUS_ACTIVITY") {
      sendView(events.POPUP_PLUS_QR, { label: errorCode });
      await alert("현재 zuva 플러스 진행중인 킥보드예요", "진행중인 zuva 플러스를 완료해 주세요.");
    } else {
      await alert("이 킥보드는 현재 이용할 수 없어요", "다른 킥보드를 이용해 주세요.");
    }
  };

  /** Nothing for a kickboard that the service doesn't know: its operator may. */
  const find = async (pmId: string): Promise<MapElements.Device | undefined> => {
    // Hands back the very object that was picked; the message for a taken kickboard compares by
    // identity to tell whether another one was scanned.
    if (picked?.serial === pmId) return picked;
    try {
      const { rows } = await requestPmDeviceWithPmServerInfo(pmId);
      return build(MapElements.Device, rows.at(0));
    } catch (failure) {
      // A 404 alone counts as unknown; other failures go on to the error dialog of the scan.
      if (AppError.from(failure).statusCode === 404) return undefined;
      throw failure;
    }
  };

  /** Whether somebody is walking it to a station; undefined when nobody could tell. */
  const isWalked = async ({ id }: MapElements.Device): Promise<boolean | undefined> => {
    try {
      const filters = { pmDeviceId: id, isSuccessNull: true, includeOtherPeople: true };
      const { rows } = await requestTodaysSpotActivities({ ...filters, spotActivityTypes: ["DockOn"] });
      // One row is enough, as the filters ask for DockOn activities of this kickboard, other
      // people's included.
      return rows.length > 0;
    } catch {
      return undefined;
    }
  };

  return async ({ pmId, company }) => {
    if (!pmId || !company) {
      if (picked) await alert(`${OTHER_KICKBOARD}.`, "촬영한 킥보드는 빌려타기 불가능한 기기예요.");
      else await alert("빌려타기 불가능한 기기예요.");
      return;
    }
    const goOn = () => navigation.navigate("RentalRequiredGuide", { company, pmId });

    // Has its own try, so that a refusal here gets the texts of tellUnavailable and not the
    // general error dialog below.
    try {
      await requestCheckPlusPmServerAvailable(pmId);
    } catch (failure) {
      return tellUnavailable(failure);
    }

    try {
      const device = await find(pmId);
      if (!device) {
        if (isTalkative) await alert("[DEV]", "조회되지 않는 기기");
        return goOn();
      }
      const isTaken = await isWalked(device);
      // Undefined is told apart from false: a question that got no answer doesn't count as a free
      // kickboard.
      if (isTaken === undefined) return;
      if (isTaken) {
        if (picked && picked !== device) await alert(OTHER_KICKBOARD, "촬영한 킥보드는 현재 이용 중인 기기예요.");
        else await alert("현재 이용 중인 기기예요");
        return;
      }
      // Navigation comes before the development message, which therefore doesn't hold up the
      // guide.
      goOn();
      if (isTalkative) await alert("[DEV]", `주차 ${device.isParked}, 이용 중 ${device.isUsing}`);
    } catch (failure) {
      const { name, message } = AppError.from(failure);
      await alert(name, message, { type: "Error", dismissable: false });
    }
  };
};
