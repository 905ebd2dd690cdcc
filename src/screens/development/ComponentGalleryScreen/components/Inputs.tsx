/*
 * Shows the input components in their states: plain, with an error or a confirmation, secret,
 * disabled and multiline. The values live in this component, and several samples share one, so a
 * change in one place shows in the others.
 */
import { useState } from "react";

import {
  Checkbox,
  type ChosenPhoto,
  ChosenPhotos,
  InputView,
  Radio,
  RadioGroup,
  StarRating,
  ToggleSwitch,
  Typography,
} from "@/components";

import { Section } from "./Section";

export const Inputs = () => {
  // Shared by four fields: the first nickname, the one with the error, the verified one and the
  // multiline one. Typing in any of them changes all four, while the messages are fixed and don't
  // react to the text.
  const [text, setText] = useState("오르베스타");
  // Apart from text, so that this field starts empty and shows its placeholder.
  const [search, setSearch] = useState("");
  // Drives two switches, the second with the opposite value: at true the first is on and the
  // second off, and pressing either swaps both.
  const [isOn, setIsOn] = useState(true);
  const [isChecked, setIsChecked] = useState(true);
  // Starts empty; ChosenPhotos hands back the new list through onChange and is told to take at
  // most three.
  const [photos, setPhotos] = useState<ChosenPhoto[]>([]);
  // Samples with a fixed value and no change handler stay as they are. The radio group's handler
  // is empty, so its value remains "first".
  return (
    <>
      <Section title="InputView">
        <InputView label="닉네임" value={text} onChangeText={setText} />
        <InputView label="닉네임" value="" placeholder="2~10자로 입력해주세요" />
        <InputView value={search} onChangeText={setSearch} placeholder="주소를 검색해주세요" returnKeyType="search" />
        <InputView
          value={text}
          onChangeText={setText}
          inputMessage={{ type: "error", message: "이미 사용 중인 닉네임이에요" }}
        />
        <InputView
          value={text}
          onChangeText={setText}
          inputMessage={{ type: "verified", message: "사용할 수 있는 닉네임이에요" }}
        />
        <InputView value="비밀번호" secureTextEntry />
        <InputView label="주소" value="판교역로 235" disabled />
        <InputView label="내용" value={text} onChangeText={setText} multiline inputStyle={{ minHeight: 112 }} />
      </Section>
      <Section title="ToggleSwitch, Checkbox, Radio" row>
        <ToggleSwitch isOn={isOn} onToggle={() => setIsOn(!isOn)} accessibilityLabel="알림" />
        <ToggleSwitch isOn={!isOn} onToggle={() => setIsOn(!isOn)} accessibilityLabel="반대" />
        <ToggleSwitch isOn disabled accessibilityLabel="꺼짐" />
        <Checkbox checked={isChecked} setChecked={setIsChecked} accessibilityLabel="약관 동의">
          <Typography variant="BODY6" color="GRAY11" ml={8}>
            약관에 동의해요
          </Typography>
        </Checkbox>
        <RadioGroup value="first" onChange={() => {}}>
          <Radio value="first" accessibilityLabel="첫째" />
          <Radio value="second" accessibilityLabel="둘째" />
        </RadioGroup>
      </Section>
      <Section title="ChosenPhotos, StarRating">
        <ChosenPhotos photos={photos} onChange={setPhotos} max={3} beside={{}} />
        <StarRating defaultValue={3.5} />
      </Section>
    </>
  );
};
