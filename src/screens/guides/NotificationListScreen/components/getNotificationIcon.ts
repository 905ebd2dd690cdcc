/*
 * Maps the type of a notification to the icon shown beside it, through one table with a fallback
 * for types it doesn't list.
 */
import type { IconName } from "@/assets";
import { type NotificationType, notificationType } from "@/constants";

/**
 * Partial lets a type go without an entry, so a new NotificationType compiles before it has an
 * icon and shows the fallback until one is added here. The lookup below takes a plain string and
 * casts it, which checks nothing at run time: an undefined type finds no entry, and `??` then
 * supplies the fallback. Two types may share an icon, as COMMENT and COMMUNITY do.
 */
const notificationIcons: Partial<Record<NotificationType, IconName>> = {
  [notificationType.DELIVERY]: "NOTI_DELIVERY",
  [notificationType.DEVICE]: "NOTI_DEVICE",
  [notificationType.POINT]: "BENEFIT",
  [notificationType.ROULETTE]: "NOTI_ROULETTE",
  [notificationType.STAMP]: "NOTI_STAMP",
  [notificationType.OWNER]: "NOTI_OWNER",
  [notificationType.CHANGE_OWNER]: "NOTI_CHANGE_OWNER",
  [notificationType.COMMENT]: "NOTI_COMMENT",
  [notificationType.COMMUNITY]: "NOTI_COMMENT",
  [notificationType.COMMUNITY_CHECK]: "NOTI_COMMUNITY_CHECK",
  [notificationType.COMMUNITY_NOTI]: "NOTI_COMMUNITY_NOTI",
  [notificationType.COUPON]: "NOTI_COUPON",
  [notificationType.COUPON_NOTI]: "NOTI_COUPON_NOTI",
  [notificationType.DEAD_SPOT]: "NOTI_DEAD_SPOT",
  [notificationType.FLAG]: "NOTI_FLAG",
  [notificationType.SPOT_NOTI]: "NOTI_SPOT_NOTI",
  [notificationType.SPOT]: "NOTIFICATION_SPOT",
  [notificationType.SPOT_REGISTRATION]: "NOTIFICATION_SPOT_REGISTRATION",
  [notificationType.LIKE]: "NOTIFICATION_LIKE",
  [notificationType.GRAPE]: "NOTIFICATION_GRAPE",
  [notificationType.GRAPE_NOTI]: "NOTIFICATION_GRAPE_NOTI",
  [notificationType.COMMUNITY_REPORT]: "NOTIFICATION_COMMUNITY_REPORT",
  [notificationType.PUZZLE]: "NOTI_PUZZLE",
  [notificationType.STORE]: "NOTI_STORE",
  [notificationType.GOLDEN_CHANCE]: "NOTI_GOLDEN_CHANCE",
  [notificationType.GOLDEN_CHANCE_NOTI]: "NOTI_GOLDEN_CHANCE_NOTI",
};

/** The service's own icon stands for every other type. */
export const getNotificationIcon = (type?: string): IconName =>
  notificationIcons[type as NotificationType] ?? "NOTI_ORVESTA";
