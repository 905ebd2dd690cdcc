import { useEffect, useState } from "react";

import { getPmDeviceFarePolicy } from "@/hooks";

type FaredDevice = Parameters<typeof getPmDeviceFarePolicy>[0];

/** What a ride on the kickboard costs; nothing until that is known. A late answer for another kickboard is dropped. */
export const useFarePolicy = (device: FaredDevice | undefined): string | undefined => {
  const [answer, setAnswer] = useState<{ serial?: string; text: string }>();
  useEffect(() => {
    if (!device) return;
    let isOnShow = true;
    void getPmDeviceFarePolicy(device).then((text) => {
      if (isOnShow) setAnswer({ serial: device.serial, text });
    });
    return () => {
      isOnShow = false;
    };
  }, [device]);
  return device && answer?.serial === device.serial ? answer?.text : undefined;
};
