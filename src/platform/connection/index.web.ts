/*
 * Passes on the browser's online and offline events; importing it also sets up the handling of
 * lost pictures.
 */
import "./lostPictures.web";

import type { Connection } from "./types";

/**
 * Nothing is told at the start, only at a change.
 */
export const onConnection: Connection["onConnection"] = (tell) => {
  const listen = () => tell(navigator.onLine);
  window.addEventListener("online", listen);
  window.addEventListener("offline", listen);
  return () => {
    window.removeEventListener("online", listen);
    window.removeEventListener("offline", listen);
  };
};

export const getNetworkAddress: Connection["getNetworkAddress"] = async () => "127.0.0.1";
