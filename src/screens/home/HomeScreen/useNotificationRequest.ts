import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

import { storageKey } from "@/constants";
import { appPlatform } from "@/platform/app";
import { checkPermission, requestPermission } from "@/platform/permissions";
import { storage } from "@/platform/storage";

const { ANDROID_PUSH_REQUESTED } = storageKey.common;

const askOnce = async () => {
  if (await storage.getItem(ANDROID_PUSH_REQUESTED)) return;
  const status = await checkPermission("push");
  if (status !== "granted" && status !== "limited") await requestPermission("push");
  await storage.setItem(ANDROID_PUSH_REQUESTED, "true");
};

/** Android lets apps notify only after the user has agreed, so each installation asks once. */
export const useNotificationRequest = () => {
  const isOpen = useIsFocused();
  useEffect(() => {
    // Whatever fails is tried again at the next visit.
    if (isOpen && appPlatform === "android") void askOnce().catch(() => {});
  }, [isOpen]);
};
