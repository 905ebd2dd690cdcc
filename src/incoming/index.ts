export { useDynamicLinkHandler } from "./useDynamicLinkHandler";
export { useDynamicLinks } from "./useDynamicLinks";
export { useNotification } from "./useNotification";
export { getFcmToken, handlePayloadNavigate, notificationChannelInfo, openRoute } from "./push";
export { getRewardIds, getSpotInfo, type Payload, routeOfRoulette } from "./pushRoutes";
