import { useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  BusyCover,
  type ChosenPhoto,
  ChosenPhotos,
  Icon,
  InputView,
  KeyboardSpacer,
  Pressable,
  SectionTitle,
  Typography,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useBegunForm, useLeaveQuestion, usePersonalSpotsQuery } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { useUserStore } from "@/stores";
import { cutText } from "@/utils";

import { ChosenPlace } from "../shared/ChosenPlace";
import { defaultSpotName, SPOT_NAME_LIMIT } from "../shared/spotNames";
import { useHeaderAction } from "../shared/useHeaderAction";
import { useChangeSpot } from "./useChangeSpot";

/** Changes the name, the picture and the place of one of the user's own spots, or deletes it. */
export default function PersonalSpotModifyScreen() {
  const navigation = useScreenNavigation();
  const { spot } = useScreenRoute<"PersonalSpotModify">().params;
  const nick = useUserStore(({ user }) => user?.nick);
  const begun = useBegunForm<{ name: string }>();
  const [name, setName] = useState(begun?.values.name ?? spot.name);
  const [photo, setPhoto] = useState<ChosenPhoto | undefined>(begun?.photos.at(-1) ?? spot.media);
  const isChanged = name !== spot.name || photo !== spot.media;
  const { data: spots } = usePersonalSpotsQuery();
  /** The spot may have been moved from here. */
  const { streetAddress, lotNumberAddress } = spots?.find(({ id }) => id === spot.id) ?? spot;
  const { isSending, save, askToDelete } = useChangeSpot(spot);
  const bottomSpace = useBottomSpace();

  useLeaveQuestion({ isChanged, title: "다음에 수정할까요?" });
  useHeaderAction({ label: "수정하기", onPress: () => save({ name: name || defaultSpotName(nick), photo }) });

  return (
    <View style={styles.screen}>
      <FormPage contentContainerStyle={[styles.form, { paddingBottom: bottomSpace }]}>
        <ChosenPlace
          address={streetAddress || lotNumberAddress}
          onChange={() =>
            navigation.navigate("AddSpotSearchOnMap", { type: SpotType.PERSONAL, spotId: spot.id, isEdited: isChanged })
          }
        />
        <View>
          <SectionTitle>스팟 이름</SectionTitle>
          <InputView
            value={name}
            onChangeText={(text) => setName(cutText(text, SPOT_NAME_LIMIT))}
            placeholder={defaultSpotName(nick)}
            accessibilityLabel="스팟 이름"
            returnKeyType="done"
          />
        </View>
        <View>
          <SectionTitle>사진</SectionTitle>
          <ChosenPhotos
            photos={photo ? [photo] : []}
            onChange={([chosen]) => setPhoto(chosen)}
            max={1}
            beside={{ name }}
          />
        </View>
        <Pressable onPress={askToDelete} style={styles.remove}>
          <Icon name="TRASH" size={20} />
          <Typography variant="BODY6" color="GRAY8">
            스팟 삭제하기
          </Typography>
        </Pressable>
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isSending && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  form: { flexGrow: 1, gap: 28, paddingTop: 20, paddingHorizontal: 20 },
  remove: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 6,
    minHeight: 44,
    marginTop: "auto",
    paddingHorizontal: 12,
  },
});
