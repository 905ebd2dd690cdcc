/*
 * Fetches the customer's welcome message and shows it as one paragraph with highlighted parts. The
 * customer is part of the query key, so another customer has an entry of their own. While the
 * first answer is pending two grey bars hold the place; a failed or empty answer renders nothing.
 */
import { StyleSheet, View } from "react-native";

import { type CustomerRow, requestFetchWelcomeMessage } from "@/api";
import { Skeleton, Typography } from "@/components";
import { useServerQuery } from "@/query";

import { feedKeys } from "../feedKeys";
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
      <View style={styles.skeleton}>
        <Skeleton width="88%" height={20} />
        <Skeleton width="52%" height={20} />
      </View>
    );
  }
  if (!data?.message) return null;
  // The parts are nested inside one text so that they wrap together like a sentence. Each part
  // ends with a space unless its hasSpace is false.
  return (
    <Typography variant="H5_B" color="GRAY11" style={styles.text}>
      {getWelcomeMessages(data.message).map(({ text, isHighlight, hasSpace = true }, index) => (
        <Typography key={index} inherit color={isHighlight ? "MAIN5" : "GRAY11"}>
          {hasSpace ? `${text} ` : text}
        </Typography>
      ))}
    </Typography>
  );
};

const styles = StyleSheet.create({
  text: { marginVertical: 4 },
  skeleton: { justifyContent: "space-evenly", height: 52, marginVertical: 4 },
});
