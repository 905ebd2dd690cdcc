import type { ComponentProps, ReactNode } from "react";
import { ScrollView } from "react-native";

import { TabHeader } from "./TabHeader";

type Props = ComponentProps<typeof TabHeader> & {
  /** Leaves room below the last step. */
  hasRoomBelow?: boolean;
  children: ReactNode;
};

/** One activity: its heading, and below it steps, groups and panels. */
export const GuidePage = ({ hasRoomBelow, children, ...heading }: Props) => (
  <ScrollView contentContainerStyle={hasRoomBelow && { paddingBottom: 80 }}>
    <TabHeader {...heading} />
    {children}
  </ScrollView>
);
