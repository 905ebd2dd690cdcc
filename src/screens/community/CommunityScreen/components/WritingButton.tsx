/*
 * Floats a round button over the community list that opens the form for a new post. The chosen
 * subject goes along to the form, or undefined if the writer is to choose there.
 */
import { StyleSheet } from "react-native";

import type { CommunitySubjectRow } from "@/api";
import { Icon, Pressable } from "@/components";
import { colors, shadowPresets } from "@/constants";
import { usePenaltyCheckNavigation } from "@/hooks";
import { isMember } from "@/stores";

type Props = {
  /** What the post will be about, unless its writer chooses. */
  subject?: CommunitySubjectRow;
  /**
   * Distance from the lower edge of the parent; the caller adds the height of the tab bar.
   */
  bottom: number;
};

export const WritingButton = ({ subject, bottom }: Props) => {
  const navigation = usePenaltyCheckNavigation();
  const write = () => {
    // Membership is asked at the press and not while drawing, so a login in the meantime counts.
    // For others nothing is opened from here.
    if (isMember()) navigation.navigate("CommunityPosting", { postSubject: subject });
  };
  return (
    <Pressable onPress={write} accessibilityLabel="글쓰기" style={[styles.button, { bottom }]}>
      <Icon name="PENCIL" size={28} color="WHITE" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 20,
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: colors.MAIN5,
    ...shadowPresets.MAP_DP2,
  },
});
