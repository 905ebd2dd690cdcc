export { useDynamicLinkHandler } from "./useDynamicLinkHandler";
export { useDynamicLinks } from "./useDynamicLinks";
export { useNotification } from "./useNotification";
export { getFcmToken, handlePayloadNavigate, notificationChannelInfo, requestNotificationPermission } from "./push";
export { getRewardIds, getSpotInfo } from "./pushRoutes";
