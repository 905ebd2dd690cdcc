import "react-native-reanimated";

import { registerRootComponent } from "expo";

import { App } from "@/App";

import { registerServerSteps } from "./serverSteps";

registerServerSteps();

registerRootComponent(App);
