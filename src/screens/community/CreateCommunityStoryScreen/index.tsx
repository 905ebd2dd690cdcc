import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { BusyCover, HeaderAction, KeyboardSpacer, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";

import { MiniMap } from "../shared/neighborhood/MiniMap";
import { TextWithPhotos } from "../shared/neighborhood/TextWithPhotos";
import { TopicField } from "../shared/neighborhood/TopicField";
import { useNewWriting } from "../shared/neighborhood/useNewWriting";
import { useSetCoordinate } from "../shared/neighborhood/useSetCoordinate";

/** A new story of the neighbourhood at the place that was chosen. */
export default function CreateCommunityStoryScreen() {
  const navigation = useScreenNavigation();
  const { params } = useScreenRoute<"CreateCommunityStory">();
  const [address] = useState(params.address);
  const place = useSetCoordinate(address);
  const story = useNewWriting({ type: "Story", address, coordinate: place.coordinate });

  const isReady = !!story.topic && story.description.trim() !== "" && !!place.coordinate;
  const submit = useEvent(() => story.submit());
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderAction label="완료" isEnabled={isReady} onPress={submit} /> });
  }, [isReady, navigation, submit]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage>
        <MiniMap {...place} />
        <View style={styles.bar} />
        <TopicField type="Story" topic={story.topic} onChange={story.setTopic} />
        <View style={styles.bar} />
        <TextWithPhotos title="동네 이야기" placeholder="어떤 재미있는 이야기가 있나요?" {...story} />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {story.isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ bar: { height: 10, backgroundColor: colors.GRAY1 } });
