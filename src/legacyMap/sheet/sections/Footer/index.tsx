import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { useServerQuery } from "@/query";

import { spotGroupQuery } from "../../spotGroupQuery";
import { BookmarkToggle } from "./BookmarkToggle";
import { CheckInButton } from "./CheckInButton";

export const FOOTER_HEIGHT = 56;

type Props = {
  spotGroupId?: number;
  /** The sheet has done its work. */
  onDismiss: () => void;
};

/** What the user can do at the place; nothing where the place can't be read. */
export const Footer = ({ spotGroupId, onDismiss }: Props) => {
  const { data: spotGroup, isFetching, isError } = useServerQuery(spotGroupQuery(spotGroupId));
  if (!spotGroup && isError && !isFetching) return null;
  return (
    // A button's state belongs to one place.
    <View key={spotGroupId} style={styles.bar}>
      <BookmarkToggle spotGroup={spotGroup} />
      <CheckInButton spotGroup={spotGroup} isLoading={isFetching} onDismiss={onDismiss} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: "row", height: FOOTER_HEIGHT, backgroundColor: colors.WHITE },
});
