/*
 * Chooses what stands below the comments. By default that is HotPosts for the post's subject; for
 * those who came from a spot group it is a button to the posts of the region. Either way it
 * renders nothing when the post lacks what is needed.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components";
import { colors, postsByType } from "@/constants";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { HotPosts } from "./HotPosts";

const listTypes = { stationOnly: postsByType.STATION, virtualSpotOnly: postsByType.SHARED_SPOT };

type Props = { post: Post; isFromSpotGroup?: boolean };

/** The way on to more posts: of the subject, or of the neighbourhood for those who came from a place. */
export const Footer = ({ post, isFromSpotGroup = false }: Props) => {
  const navigation = useScreenNavigation();
  const { id, postSubject, spotGroup, regionId } = post;
  if (!isFromSpotGroup) return postSubject ? <HotPosts postId={id} postSubject={postSubject} /> : null;

  // Undefined without a spot group or when listTypes has no entry for its type, and then there is
  // no button.
  const type = spotGroup && listTypes[spotGroup.spotGroupType];
  if (!type) return null;
  const regionName = spotGroup.regionDepth3;
  return (
    <View style={styles.block}>
      <Button
        type="outline-black"
        size="H_48"
        label={`${regionName ?? ""} ${spotGroup.spotGroupTypeString} 글 보러가기`}
        onPress={() => {
          // Compared with undefined so that a region id of 0 would still count.
          if (regionId !== undefined) navigation.push("Posts", { type, regionName, postParams: { regionId } });
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { padding: 20, borderTopWidth: 10, borderTopColor: colors.GRAY1 },
});
