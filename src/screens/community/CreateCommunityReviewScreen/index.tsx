import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { BusyCover, HeaderAction, KeyboardSpacer, SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";
import { useDialog, useEvent } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";

import { MiniMap } from "../shared/neighborhood/MiniMap";
import { TextWithPhotos } from "../shared/neighborhood/TextWithPhotos";
import { TopicField } from "../shared/neighborhood/TopicField";
import { useNewWriting } from "../shared/neighborhood/useNewWriting";
import { useSetCoordinate } from "../shared/neighborhood/useSetCoordinate";
import { PlaceLine } from "./components/PlaceLine";

/** A new review of a place of the neighbourhood. */
export default function CreateCommunityReviewScreen() {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const { address, previous } = useScreenRoute<"CreateCommunityReview">().params;
  // A search by name brings the place's own name, one for an address only where it lies.
  const [hasName] = useState(previous === "CreateCommunityReviewSearchPlace");
  const [hasAddress] = useState(previous === "SearchAddress");
  const [title, setTitle] = useState((hasName && address.detail) || "");
  const [detail, setDetail] = useState("");
  const place = useSetCoordinate(address);
  const review = useNewWriting({ type: "Review", address, coordinate: place.coordinate });

  const isFilled = title.trim() !== "" && !!review.topic && review.description.trim() !== "";
  const submit = useEvent(() => {
    if (isFilled && place.coordinate) return review.submit({ title, ...(detail && { detail }) });
    void alert("필수값이 입력되지 않았습니다");
  });
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderAction label="완료" isEnabled={isFilled} onPress={submit} /> });
  }, [isFilled, navigation, submit]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FormPage>
        {hasAddress && (
          <>
            <MiniMap {...place} />
            <Typography variant="BODY6" color="GRAY11" style={styles.address}>
              {address.street || address.zibun}
            </Typography>
            <View style={styles.bar} />
            <PlaceLine
              icon="NAV_MAP_INACTIVE"
              text={detail}
              onChange={setDetail}
              placeholder="상세 주소를 입력해주세요(선택)"
            />
          </>
        )}
        <PlaceLine
          icon="STORE_DARK_GRAY"
          text={title}
          onChange={hasName ? undefined : setTitle}
          placeholder="장소 이름을 입력해주세요(필수)"
        />
        <TopicField
          type="Review"
          topic={review.topic}
          onChange={review.setTopic}
          placeholder="게시글 주제를 선택해주세요(필수)"
        />
        <View style={styles.bar} />
        <TextWithPhotos title="동네 리뷰" placeholder="어떤 것이 좋았나요?" {...review} />
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {review.isSending && <BusyCover />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: { height: 10, backgroundColor: colors.GRAY1 },
  address: { marginTop: -8, marginHorizontal: 20, marginBottom: 20 },
});
