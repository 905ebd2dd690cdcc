import type { MapElementDevice } from "../../elements/types";
import { getDeviceIsGbike } from "../../rules";
import * as pictures from "./markers";

const deviceMarkerImages = { ...pictures };

type Device = Pick<MapElementDevice, "pmCompany" | "rxId" | "isLowBatt">;

const getKey = (device: Device, active: boolean) => {
  const operator = getDeviceIsGbike(device) ? "GCOOTER" : "XINGXING";
  const module = !device.rxId ? "" : device.isLowBatt ? "_PLUSPLUS" : "_PLUS";
  return `${operator}${module}${active ? "_ACTIVE" : ""}` as const;
};

export const getMarkerImage = (device: Device, active = false) => deviceMarkerImages[getKey(device, active)];
