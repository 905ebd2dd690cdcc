import { useEffect, useState } from "react";

import { client } from "@/api/client";
import { bundleId } from "@/platform/app";
import { fetchRemoteValue } from "@/platform/remoteConfig";
import { systemAlert } from "@/platform/systemAlert";

/**
 * The administrator build sends a code with every call of the service. It is fetched before anything is
 * drawn, lives in the request header alone and is neither shown nor stored.
 */
export const useAccessCode = () => {
  const [isWaiting, setIsWaiting] = useState(() => bundleId().includes("admin"));

  useEffect(() => {
    if (!isWaiting) return;
    const prepare = async () => {
      try {
        const accessCode = await fetchRemoteValue("access-code");
        client.interceptors.request.use((call) => {
          call.headers.set("access-code", accessCode);
          return call;
        });
      } catch {
        systemAlert({ title: "An error occurred while getting the access-code." });
      }
      setIsWaiting(false);
    };
    void prepare();
  }, [isWaiting]);

  return isWaiting;
};
