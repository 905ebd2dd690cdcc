import { RefreshControl as ToolkitRefreshControl, type RefreshControlProps } from "react-native";

import { colors } from "@/constants";

export const RefreshControl = (props: RefreshControlProps) => (
  <ToolkitRefreshControl colors={[colors.MAIN5]} tintColor={colors.MAIN5} {...props} />
);
