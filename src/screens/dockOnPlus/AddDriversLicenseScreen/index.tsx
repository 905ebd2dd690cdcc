/*
 * Gathers the four entries of a driving licence and hands them to useEnrolment, which does the
 * requests and the navigation afterwards. Each entry is local state, and the birthday has a
 * validation message beside it. The button asks for four filled fields and no birthday error; the
 * count of digits in the licence number is checked later, in the hook. While anything is typed,
 * leaving is covered by a question.
 */
import { type ComponentProps, useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, InputView, KeyboardSpacer, SectionTitle } from "@/components";
import { colors } from "@/constants";
import { useLeaveQuestion } from "@/hooks";
import { useScreenRoute } from "@/navigation";
import { FormPage } from "@/platform/formPage";
import { formateDriversLicenseString, validator } from "@/utils";

import { useEnrolment } from "./useEnrolment";

const BIRTHDAY_LENGTH = 6;

/** The driving licence, which the service has certified. What is typed here is kept nowhere on the phone. */
export default function AddDriversLicenseScreen() {
  // The route may be opened without parameters; previous is then undefined and only this page is
  // closed after success.
  const { previous } = useScreenRoute<"AddDriversLicense">().params ?? {};
  const [name, setName] = useState("");
  const [birthday, setBirthday] = useState("");
  // Starts with what the validator gives for no value at all. Later messages are set on blur only,
  // so an error stays visible while the birthday is being corrected and goes once the field is
  // left.
  const [birthdayMessage, setBirthdayMessage] = useState(() => validator("birthday"));
  const [licenseNumber, setLicenseNumber] = useState("");
  const [serialNumber, setSerialNumber] = useState("");
  const { enrol, isSending } = useEnrolment({ hasTermsBelow: previous === "AcceptDriversLicenseTerms" });

  // One non-empty field is enough to count as changed, and emptying them all again takes that
  // back.
  useLeaveQuestion({
    isChanged: [name, birthday, licenseNumber, serialNumber].some((text) => text !== ""),
    title: "운전면허 등록을 취소할까요?",
  });

  // Tests only for non-empty texts. The licence field's limit of 15 characters fits 12 digits and
  // the three hyphens at which the hook splits the number.
  const isFilled = Boolean(name && birthday && licenseNumber && serialNumber);
  return (
    <View style={styles.screen}>
      <FormPage contentContainerStyle={styles.contents}>
        <Field title="이름" placeholder="이름을 입력해 주세요" maxLength={10} value={name} onChangeText={setName} />
        <Field
          title="생년월일"
          placeholder="생년월일 6자리를 입력해 주세요"
          keyboardType="number-pad"
          value={birthday}
          onChangeText={(text) => {
            // A text that is too long is refused as a whole and not cut: pasting eight digits
            // leaves the previous value standing.
            if (text.length <= BIRTHDAY_LENGTH) setBirthday(text);
          }}
          onBlur={() => setBirthdayMessage(validator("birthday", birthday))}
          inputMessage={birthdayMessage}
        />
        <Image source={images.DRIVERS_LICENSE_EXAMPLE} style={styles.example} alt="운전면허증 예시" />
        <Field
          title="면허증 번호"
          placeholder="면허증 번호 12자리를 입력해 주세요"
          keyboardType="number-pad"
          maxLength={15}
          value={licenseNumber}
          onChangeText={(text) => setLicenseNumber(formateDriversLicenseString(text))}
        />
        <Field
          title="일련번호"
          placeholder="일련번호 6자리를 입력해 주세요"
          maxLength={6}
          autoCapitalize="characters"
          value={serialNumber}
          onChangeText={setSerialNumber}
        />
      </FormPage>
      <BottomBar>
        <Button
          label="등록하기"
          disabled={!isFilled || birthdayMessage?.type === "error"}
          isLoading={isSending}
          onPress={() => enrol({ name, birthday, licenseNumber, serialNumber })}
        />
      </BottomBar>
      <KeyboardSpacer offsetBottom={0} />
    </View>
  );
}

/**
 * Accepts whatever InputView accepts, plus the title, which serves as both the visible heading and
 * the accessibility label.
 */
type FieldProps = ComponentProps<typeof InputView> & { title: string };

/**
 * The caller's props are spread last, so a field can override the defaults for autocomplete,
 * correction and label.
 */
const Field = ({ title, ...input }: FieldProps) => (
  <View>
    <SectionTitle>{title}</SectionTitle>
    <InputView accessibilityLabel={title} autoComplete="off" autoCorrect={false} {...input} />
  </View>
);

/**
 * The example picture gets its height from its ratio: 335 wide gives 335 × 36 / 67, which is 180.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { gap: 24, padding: 20 },
  example: { width: "100%", height: "auto", aspectRatio: 67 / 36, borderRadius: 12 },
});
