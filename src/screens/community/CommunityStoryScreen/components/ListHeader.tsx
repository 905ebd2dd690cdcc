/*
 * Puts the story at the top of its comment list and opens its photos in a zoom viewer. The viewer
 * stays mounted beside the story and is opened through its ref, so no state is needed here.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { NeighborhoodRow } from "@/api";
import { type ImageZoomHandle, ImageZoomModal } from "@/components";
import { colors } from "@/constants";
import { useDialog } from "@/hooks";
import { mediaOf } from "@/models";

import { Story } from "../../shared/neighborhood/Story";

type Props = { story: NeighborhoodRow; onPressMoreButton: (story: NeighborhoodRow) => void };

/** The story above its comments. */
export const ListHeader = ({ story, onPressMoreButton }: Props) => {
  const { tellFailure } = useDialog();
  const viewer = useRef<ImageZoomHandle>(null);
  // flatMap drops the media without a large picture, as an empty array adds nothing: "a", null,
  // "b" becomes "a", "b".
  const photos = mediaOf(story.neighborhoodCommunityMedias).flatMap(({ largeFullUrl }) => largeFullUrl ?? []);
  return (
    <View style={styles.block}>
      <Story
        story={story}
        onPressMore={() => onPressMoreButton(story)}
        onPressPhotos={() => viewer.current?.present()}
        onHeartFailed={tellFailure}
      />
      <ImageZoomModal ref={viewer} images={photos} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { padding: 20, borderBottomWidth: 10, borderBottomColor: colors.GRAY1 },
});
