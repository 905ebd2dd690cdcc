import type { RefreshControlProps } from "react-native";

import { colors } from "@/constants";
import { RefreshControl as PlatformRefreshControl } from "@/platform/refreshControl";

/** What a list is pulled down for, in the app's colour. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PlatformRefreshControl colors={[colors.MAIN5]} tintColor={colors.MAIN5} {...props} />
);
