import "react-native-reanimated";

import dayjs from "dayjs";
import "dayjs/locale/ko";
import relativeTime from "dayjs/plugin/relativeTime";
import { registerRootComponent } from "expo";

import { reportStart } from "@/analytics";
import { App } from "@/App";
import { startWithFonts } from "@/platform/fonts";

import { registerServerSteps } from "./serverSteps";

dayjs.extend(relativeTime);
dayjs.locale("ko");

registerServerSteps();
reportStart();

startWithFonts(() => registerRootComponent(App));
