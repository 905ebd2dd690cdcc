import { useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  BusyCover,
  type ChosenPhoto,
  ChosenPhotos,
  InputView,
  KeyboardSpacer,
  SectionTitle,
  useBottomSpace,
} from "@/components";
import { colors } from "@/constants";
import { useBegunForm, useFocusOnArrival, useLeaveQuestion } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { dismissKeyboard } from "@/platform/keyboard";
import { useUserStore } from "@/stores";

import { ChosenPlace } from "../shared/ChosenPlace";
import { forAddedSpots } from "../shared/forAddedSpots";
import { defaultSpotName, SPOT_NAME_LIMIT, suggestedSpotName } from "../shared/spotNames";
import { useHeaderAction } from "../shared/useHeaderAction";
import { PlaceOnMap } from "./components/PlaceOnMap";
import { useCreateSpot } from "./useCreateSpot";

/** What a new spot is called and looks like. */
function AddSpotFormScreen() {
  const navigation = useScreenNavigation();
  const { type, address, fromMap, location } = useScreenRoute<"AddSpotForm">().params;
  const isPersonal = type === SpotType.PERSONAL;
  const nick = useUserStore(({ user }) => user?.nick);
  const [firstName] = useState(isPersonal && nick ? suggestedSpotName(nick) : "");
  const begun = useBegunForm<{ name: string }>();
  const [name, setName] = useState(begun?.values.name ?? firstName);
  const [photos, setPhotos] = useState<ChosenPhoto[]>(begun?.photos ?? []);
  const { isCreating, createSpot } = useCreateSpot();
  const bottomSpace = useBottomSpace();
  useLeaveQuestion({
    isChanged: name !== firstName || photos.length > 0,
    title: "스팟 만들기를 취소할까요?",
    description: "지금까지 쓴 내용은 저장되지 않아요.",
  });

  /** The map lies over the form, which keeps what is written; the chosen place comes back in its parameters. */
  const changePlace = () => navigation.push("AddSpotSearchOnMap", { type, fromMap, location });

  useHeaderAction({
    label: "만들기",
    onPress: () => {
      dismissKeyboard();
      createSpot({ name: name || defaultSpotName(nick), photo: photos[0] });
    },
  });

  return (
    <View style={styles.screen}>
      <FormPage contentContainerStyle={[styles.form, { paddingBottom: bottomSpace }]}>
        <ChosenPlace address={address.street || address.zibun || ""} onChange={changePlace} />
        {isPersonal && (
          <View>
            <SectionTitle>스팟 이름</SectionTitle>
            <NameField
              value={name}
              placeholder={defaultSpotName(nick ?? "-")}
              onChangeText={(text) => text.length <= SPOT_NAME_LIMIT && setName(text)}
            />
          </View>
        )}
        <View>
          <SectionTitle>사진</SectionTitle>
          <ChosenPhotos photos={photos} onChange={setPhotos} max={1} beside={{ name }} />
        </View>
        {location && (
          <PlaceOnMap
            key={`${location.latitude} ${location.longitude}`}
            type={type}
            location={location}
            onPress={changePlace}
          />
        )}
      </FormPage>
      <KeyboardSpacer offsetBottom={0} />
      {isCreating && <BusyCover />}
    </View>
  );
}

export default forAddedSpots(AddSpotFormScreen);

type NameFieldProps = { value: string; placeholder: string; onChangeText: (text: string) => void };

const NameField = (props: NameFieldProps) => (
  <InputView ref={useFocusOnArrival()} accessibilityLabel="스팟 이름" returnKeyType="done" {...props} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  form: { gap: 28, paddingTop: 20, paddingHorizontal: 20 },
});
