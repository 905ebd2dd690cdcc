/*
 * Picks the success or the failure page by the route's isSuccess and gives it its actions. Ids in
 * the route may be missing, so each action checks its own before it navigates and shows an alert
 * otherwise.
 */
import { useEffect } from "react";

import { customDockOnPlusEventCategories as events, sendClick, sendView } from "@/analytics";
import { useBackArrow } from "@/components";
import { strings } from "@/constants";
import { useDialog, useDockOnPlusHeader } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { openPlusMap } from "../shared/openPlusMap";
import { Failure } from "./Failure";
import { Success } from "./Success";

/** How the ride has ended, and what is left to do. */
export default function DockOnPlusResultScreen() {
  const { isSuccess, targetPmId, activityId, spotGroupId } = useScreenRoute<"DockOnPlusResult">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  useDockOnPlusHeader();
  useBackArrow({});
  // Counted once on opening, and again only if the outcome itself changes.
  useEffect(() => sendView(isSuccess ? events.PLUS_SUCCESS : events.PLUS_FAIL_NOPARKING), [isSuccess]);

  const takePhoto = async () => {
    // The camera needs the ride's id. Without one nothing can be photographed, and the user goes
    // back to the top.
    if (typeof activityId === "number") return navigation.openOverTabs("ParkingCamera", { activityId });
    await alert("촬영 가능한 액티비티가 없습니다.");
    navigation.popToTop();
  };
  // Unlike takePhoto, a missing id leaves the user on this page, where the other button still
  // works.
  const report = async () => {
    if (!isSuccess) sendClick(events.PLUS_FAIL_NOPARKING_ERROR_BTN);
    if (typeof targetPmId === "number") return navigation.navigate("ErrorReport", { targetPmId, spotGroupId });
    await alert("오류 제보가 가능한 기기를 찾을 수 없습니다.");
  };
  const link = { label: strings.GO_TO_ERROR_REPORT, onPress: report };

  return isSuccess ? (
    <Success targetPmId={targetPmId} spotGroupId={spotGroupId} onPress={openPlusMap} link={link} />
  ) : (
    <Failure onPress={takePhoto} link={link} />
  );
}
