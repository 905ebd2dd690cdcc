import { requestFetchTargetStation } from "@/api/dockOnPlus";
import { build, type CustomerDetail, TargetStation } from "@/models";

/** The stations to which a kickboard may be ridden. They are read anew whenever a mission starts or ends. */
export const targetStationsQuery = (targetPmId: number, progress: CustomerDetail.ProgressStatus) => ({
  key: ["requestFetchTargetStation", targetPmId, progress],
  queryFn: async () => build(TargetStation, await requestFetchTargetStation(targetPmId)),
});
