import type { Ref } from "react";
import { StyleSheet } from "react-native";

import type { NeighborhoodRow } from "@/api";
import { BottomSheetContentsFit, Loading, Pressable, type SheetHandle, useBottomSpace } from "@/components";
import { useScreenNavigation } from "@/navigation";

import { Story } from "../../shared/neighborhood/Story";

type Props = {
  ref: Ref<SheetHandle>;
  story?: NeighborhoodRow;
  onPressMoreButton: (story: NeighborhoodRow) => void;
  onClose: () => void;
};

/** The chosen story; a press leads to its comments. */
export const StoryBottomSheet = ({ ref, story, onPressMoreButton, onClose }: Props) => {
  const navigation = useScreenNavigation();
  const paddingBottom = useBottomSpace();
  return (
    <BottomSheetContentsFit ref={ref} isScrollable onClose={onClose} contentsStyle={{ paddingBottom }}>
      {story ? (
        <Pressable
          opacity={0.8}
          // Its own buttons must stay within a screen reader's reach.
          accessible={false}
          accessibilityRole="none"
          onPress={() => navigation.navigate("CommunityStory", { neighborhoodStoryId: story.id })}
          style={styles.card}
        >
          <Story story={story} onPressMore={() => onPressMoreButton(story)} />
        </Pressable>
      ) : (
        <Loading style={styles.wait} />
      )}
    </BottomSheetContentsFit>
  );
};

const styles = StyleSheet.create({ card: { padding: 20 }, wait: { height: 120 } });
