import "react-native-reanimated";

import dayjs from "dayjs";
import "dayjs/locale/ko";
import relativeTime from "dayjs/plugin/relativeTime";
import { registerRootComponent } from "expo";

import { reportStart } from "@/analytics";
import { App } from "@/App";
import { navigationRef } from "@/navigation/navigationRef";
import { startWithFonts } from "@/platform/fonts";
import { offerScreens } from "@/platform/screenControl";

import { registerServerSteps } from "./serverSteps";

dayjs.extend(relativeTime);
dayjs.locale("ko");

registerServerSteps();
reportStart();
offerScreens(navigationRef.navigateTo);

startWithFonts(() => registerRootComponent(App));
