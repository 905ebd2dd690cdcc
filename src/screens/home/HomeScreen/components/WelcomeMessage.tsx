import { StyleSheet, View } from "react-native";

import { type CustomerRow, requestFetchWelcomeMessage } from "@/api";
import { Skeleton, Typography } from "@/components";
import { useServerQuery } from "@/query";

import { feedKeys } from "../feed";
import { getWelcomeMessages, type WelcomeSegment } from "./getWelcomeMessages";

/** Each sentence has a line of its own, and a count stays with what it counts. */
const gapAfter = ({ text, hasSpace = true }: WelcomeSegment, isLast: boolean) => {
  if (!hasSpace || isLast) return "";
  if (/[.!?]$/.test(text)) return "\n";
  return /^[개회]$/.test(text) ? "\u00a0" : " ";
};

/** What the service has to say to this customer today; nothing when it is silent. */
export const WelcomeMessage = ({ user }: { user: CustomerRow }) => {
  const { data, isPending } = useServerQuery({
    key: [feedKeys.welcome, user],
    queryFn: requestFetchWelcomeMessage,
    retry: false,
    keepPrevious: true,
  });
  if (isPending) {
    return (
      <View style={[styles.room, styles.skeleton]}>
        <Skeleton width="88%" height={20} />
        <Skeleton width="52%" height={20} />
      </View>
    );
  }
  if (!data?.message) return null;
  return (
    <View style={styles.room}>
      <Typography variant="H5_B">
        {getWelcomeMessages(data.message).map((segment, index, { length }) => (
          <Typography key={index} inherit color={segment.isHighlight ? "MAIN5" : "GRAY11"}>
            {segment.text + gapAfter(segment, index === length - 1)}
          </Typography>
        ))}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  /** For two lines, so that nothing below moves when the message arrives. */
  room: { justifyContent: "center", minHeight: 52 },
  skeleton: { gap: 8 },
});
