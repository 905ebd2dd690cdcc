import "react-native-reanimated";

import dayjs from "dayjs";
import "dayjs/locale/ko";
import relativeTime from "dayjs/plugin/relativeTime";
import { registerRootComponent } from "expo";

import { reportStart } from "@/analytics";
import { App } from "@/App";

import { registerServerSteps } from "./serverSteps";

dayjs.extend(relativeTime);
dayjs.locale("ko");

registerServerSteps();
reportStart();

registerRootComponent(App);
