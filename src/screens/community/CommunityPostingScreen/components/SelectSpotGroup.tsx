/*
 * Draws the place section of the posting form in one of two states: a minimap with edit and remove
 * buttons when a spot is set, or a search chip followed by recommended spots when none is. The
 * spot itself is held by the parent and changes through onSubmit. A recommended chip calls it with
 * its spot, the remove button calls it with nothing to clear the spot, and the map screen receives
 * it as a route param.
 */
import { type Ref, useImperativeHandle } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchSpotRecommend } from "@/api";
import { SectionTitle, SpotGroupMinimap } from "@/components";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { Chip } from "./Chip";

export type SelectSpotGroupHandle = {
  /** Opens the map to choose on. */
  present: () => void;
};

type Props = {
  ref?: Ref<SelectSpotGroupHandle>;
  spotGroup?: Post.RefSpotGroup;
  onSubmit: (spotGroup?: Post.RefSpotGroup) => void;
};

/** The place that the post is about. */
export const SelectSpotGroup = ({ ref, spotGroup, onSubmit }: Props) => {
  const navigation = useScreenNavigation();
  const userId = useUserStore(({ user }) => user?.id);
  // Without an argument the map opens with no spot to edit; the edit button passes the present
  // one.
  const choose = (editSpotInfo?: Post.RefSpotGroup) =>
    navigation.navigate("CommunityPostingMap", { onSubmit, editSpotInfo });
  // With no dependency list the handle is rebuilt after each render, so present uses the current
  // onSubmit.
  useImperativeHandle(ref, () => ({ present: () => choose() }));
  return (
    <>
      <SectionTitle>스팟 추가</SectionTitle>
      {spotGroup ? (
        <SpotGroupMinimap
          location={spotGroup.location}
          spotGroupType={spotGroup.spotGroupType}
          spotGroupName={spotGroup.name}
          spotGroupFullAddress={spotGroup.fullRegionName}
          isOwner={userId !== undefined && spotGroup.isOwner(userId)}
          removeButton={() => onSubmit()}
          editButton={() => choose(spotGroup)}
        />
      ) : (
        <View style={styles.chips}>
          <Chip isMain icon="SEARCH" label="검색" onPress={() => choose()} />
          <Recommended onSubmit={onSubmit} />
        </View>
      )}
    </>
  );
};

/** The places around the writer, if the app may know where that is. */
const Recommended = ({ onSubmit }: Pick<Props, "onSubmit">) => {
  // Stays an empty list while loading and after a failure, so the search chip then stands alone.
  const { data: spotGroups = [] } = useServerQuery({
    key: "requestFetchSpotRecommend",
    // The request needs the position, so a rejected position fails the query before anything is
    // requested.
    queryFn: async () => requestFetchSpotRecommend(await getCurrentPosition()),
    retry: false,
  });
  return spotGroups.map((spotGroup) => (
    <Chip key={spotGroup.id} label={spotGroup.name} onPress={() => onSubmit(spotGroup)} />
  ));
};

const styles = StyleSheet.create({ chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 } });
