import { registerRootComponent } from "expo";

import { App } from "./main";

// At once, with the handlers of `main`: the system may have started the process for a push message alone.
registerRootComponent(App);
