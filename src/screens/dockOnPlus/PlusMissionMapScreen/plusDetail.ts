import { requestFetchPlusPmDeviceNew } from "@/api";
import { build, NewPmDetail, type TargetStation } from "@/models";
import type { Location } from "@/utils";

/** The kickboard with one of its stations. Without a position there is no address at which the user could be. */
export const fetchPlusDetail = async (
  { targetPm, spotGroup }: TargetStation,
  position: Location | undefined,
): Promise<NewPmDetail> => {
  const row = await requestFetchPlusPmDeviceNew({
    targetPmId: targetPm.id,
    spotGroupId: spotGroup.id,
    ...(position ?? targetPm.pmLocation),
  });
  return build(NewPmDetail, position ? row : { ...row, customer: { ...row.customer, address: undefined } });
};
