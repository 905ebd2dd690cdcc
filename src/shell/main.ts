import "react-native-reanimated";

// Each has to act as the process begins, not when a screen first uses it: iOS hands a waiting task over at once, and the
// system's splash stays only if it is told so before the first picture.
import "@/platform/background";
import "@/platform/splash";

import { reportStart } from "@/analytics";
import { notificationChannelInfo, onNotification } from "@/incoming/push";
import { openNamed } from "@/navigation/navigationRef";
import { createNotificationChannel, onNotificationTap, setBackgroundMessageHandler } from "@/platform/push";
import { offerScreens } from "@/platform/screenControl";
import { googleKit } from "@/platform/signIn";
import { readThroughTunnels } from "@/query";

import { App } from "./App";
import { registerServerSteps } from "./serverSteps";
import { followSession } from "./session";

registerServerSteps();
readThroughTunnels();
followSession();
reportStart();
offerScreens(openNamed);
googleKit.configure();

// Before any screen: a tap may have started the process.
onNotificationTap(onNotification);
createNotificationChannel(notificationChannelInfo).catch(() => {});
// The system has shown the message; the app has nothing to do until it is tapped.
setBackgroundMessageHandler(() => {});

export { App };
