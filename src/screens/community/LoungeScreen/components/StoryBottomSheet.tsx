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
  const open = () => story && navigation.navigate("CommunityStory", { neighborhoodStoryId: story.id });
  const paddingBottom = useBottomSpace();
  return (
    <BottomSheetContentsFit ref={ref} isScrollable onClose={onClose} contentsStyle={{ paddingBottom }}>
      {story ? (
        <Pressable
          opacity={0.8}
          // Screen readers must reach its own buttons, of which that of the comments leads the same way.
          accessible={false}
          accessibilityRole="none"
          onPress={open}
          style={styles.card}
        >
          <Story story={story} onPressMore={() => onPressMoreButton(story)} onPressComments={open} />
        </Pressable>
      ) : (
        <Loading style={styles.wait} />
      )}
    </BottomSheetContentsFit>
  );
};

const styles = StyleSheet.create({ card: { padding: 20 }, wait: { height: 120 } });
