import type * as Library from "airbridge-react-native-sdk";

import { config } from "@/platform/config";

/** The service's library; none in a build without its keys. It sets to work as soon as it is loaded. */
export const attributionLibrary = (): typeof Library | undefined =>
  config.AIRBRIDGE_APP_NAME && config.AIRBRIDGE_APP_TOKEN ? require("airbridge-react-native-sdk") : undefined;
