/*
 * Edits a story or review: its topic, text and photos, with the address shown but not editable.
 * Submitting runs in a fixed order: the photos are uploaded first, their ids go into the update
 * request, and the row that comes back is merged into the loaded one. Then the screen either
 * returns to the story it came from or opens the Community tab with the new row.
 */
import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { type NeighborhoodRow, requestUpdateNeighborhoodCommunity } from "@/api";
import { BusyCover, HeaderAction, Icon, KeyboardSpacer, SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";
import { useBegunForm, useEvent, useLeaveQuestion, useSelectPhoto, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute, useWhenInFront } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { changeWriting } from "@/query";

import { TextWithPhotos } from "../shared/neighborhood/TextWithPhotos";
import { TopicField } from "../shared/neighborhood/TopicField";

/** Changes a story or review that one has written; its place stays. */
export default function UpdateCommunityScreen() {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const { type, previous, neighborhoodCommunity: written } = useScreenRoute<"UpdateCommunity">().params;
  const begun = useBegunForm<{ topic: string; description: string }>();
  // Values from a form begun earlier win over what was written. With ?? an emptied text stays
  // empty, where || would bring the old one back.
  const [topic, setTopic] = useState(begun?.values.topic ?? written.topic);
  const [description, setDescription] = useState(begun?.values.description ?? written.description);
  // The topic and text go along beside the photos, in the same shape that useBegunForm gives back
  // above.
  const photos = useSelectPhoto({
    images: written.neighborhoodCommunityMedias ?? [],
    beside: { topic, description },
  });
  const { isSending, send } = useSending();
  const hasText = description.trim() !== "";
  useLeaveQuestion({
    isChanged: hasText,
    title: "다음에 수정할까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  const submit = useEvent(() =>
    send(async () => {
      const neighborhoodCommunityMediaIds = await photos.uploadImages("neighborhood-story");
      // Without ids nothing is sent and the form stays open. An empty array is truthy, so it still
      // goes on to the request.
      if (!neighborhoodCommunityMediaIds) return;
      const { row } = await requestUpdateNeighborhoodCommunity({
        id: written.id,
        topic,
        description,
        neighborhoodCommunityMediaIds,
      });
      changeWriting<NeighborhoodRow>("story", written.id, (shown) => ({ ...shown, ...row }));
      // For someone who came from the story page going back is enough, as the loaded row has just
      // been changed; otherwise the Community tab gets the new row as a param.
      if (previous === "CommunityStory") return navigation.goBack();
      whenInFront(() =>
        navigation.navigate("MainTab", { screen: "Community", params: { neighborhoodCommunity: row } }),
      );
    }),
  );
  // type is listed for the title and hasText for the button; submit comes from useEvent, so the
  // current topic, text and photos needn't be listed.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: type === "Story" ? "동네 이야기 수정" : "동네 리뷰 수정",
      headerRight: () => <HeaderAction label="수정하기" isEnabled={hasText} onPress={submit} />,
    });
  }, [hasText, navigation, submit, type]);

  // The first of these that isn't empty is shown: street, then zibun, then the three regions
  // joined, as in "서울 마포구 서교동".
  const { street, zibun, regionDepth1, regionDepth2, regionDepth3 } = written;
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage>
        <View style={styles.address}>
          <Icon name="NAV_MAP_INACTIVE" />
          <Typography variant="H7_M" color="GRAY11" flex={1}>
            {street || zibun || [regionDepth1, regionDepth2, regionDepth3].join(" ")}
          </Typography>
        </View>
        <View style={styles.bar} />
        <TopicField type={type} topic={topic} onChange={setTopic} />
        <View style={styles.bar} />
        <TextWithPhotos
          title="동네 이야기"
          placeholder="어떤 재미있는 이야기가 있나요?"
          description={description}
          setDescription={setDescription}
          photos={photos}
        />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  address: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 56, paddingHorizontal: 20 },
  bar: { height: 10, backgroundColor: colors.GRAY1 },
});
