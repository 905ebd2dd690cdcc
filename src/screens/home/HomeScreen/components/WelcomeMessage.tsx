import { StyleSheet, View } from "react-native";

import { type CustomerRow, requestFetchWelcomeMessage } from "@/api";
import { Skeleton, Typography } from "@/components";
import { useServerQuery } from "@/query";

import { feedKeys } from "../feed";
import { getWelcomeMessages } from "./getWelcomeMessages";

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
        {getWelcomeMessages(data.message).map(({ text, isHighlight, hasSpace = true }, index) => (
          <Typography key={index} inherit color={isHighlight ? "MAIN5" : "GRAY11"}>
            {hasSpace ? `${text} ` : text}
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
