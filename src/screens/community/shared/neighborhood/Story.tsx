/*
 * Stacks a story's topic, writer, text, photos and comment count, and leaves what a press does to
 * the screen that shows it. The whole story is spread into Writer, which takes the customer and
 * the date from it, while the heart goes in as its child and so lands before the menu's button.
 */
import { StyleSheet, View } from "react-native";

import type { NeighborhoodRow } from "@/api";
import { Icon, ImageGrid, Pressable, Typography } from "@/components";

import { Heart } from "./Heart";
import { TopicPill } from "./TopicPill";
import { Writer } from "./Writer";

type Props = {
  story: NeighborhoodRow;
  onPressMore: () => void;
  /**
   * Handed to ImageGrid as it is, undefined included.
   */
  onPressPhotos?: () => void;
  /**
   * Without it the count is still shown, but is disabled and has the role "none", so it isn't
   * announced as a button.
   */
  onPressComments?: () => void;
  /**
   * Goes straight to Heart; no failure is handled here.
   */
  onHeartFailed?: (failure: unknown) => void;
};

/** A story of the neighbourhood without its comments. */
export const Story = ({ story, onPressMore, onPressPhotos, onPressComments, onHeartFailed }: Props) => (
  <View style={styles.story}>
    <TopicPill topic={story.topic} />
    <Writer {...story} onPressMore={onPressMore}>
      <View style={styles.heart}>
        <Heart story={story} onFailed={onHeartFailed} />
      </View>
    </Writer>
    <Typography variant="BODY5" color="GRAY10">
      {story.description}
    </Typography>
    <ImageGrid images={story.neighborhoodCommunityMedias} onPress={onPressPhotos} />
    <Pressable
      disabled={!onPressComments}
      onPress={onPressComments}
      role={onPressComments ? "button" : "none"}
      accessibilityLabel={`댓글 ${story.totalCommentsCnt}`}
      style={styles.count}
    >
      <Icon name="SPEECH_BUBBLE_GRAY" />
      <Typography variant="BODY7" color="GRAY8">
        {story.totalCommentsCnt}
      </Typography>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  story: { gap: 12 },
  // A thumb tells the heart from the menu beside it.
  heart: { marginRight: 14 },
  // The padding widens the target, the margin keeps it out of the layout.
  count: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4, padding: 10, margin: -10 },
});
