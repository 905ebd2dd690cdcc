/*
 * Shows one sampler chosen by the route's `type`, with the jump buttons below it. Without a type
 * it offers the address search, whose result comes back to this screen as a route param. The text
 * samplers are built from the preset names at load, so a new preset that fits a pattern appears by
 * itself.
 */
import { ScrollView, StyleSheet } from "react-native";

import { Button, type ButtonType, Typo } from "@/components";
import { colors, type TypoPresetName, typoPresets } from "@/constants";
import { navigationRef, useScreenRoute } from "@/navigation";

import { JumpButtons } from "./components/JumpButtons";
import { ButtonSampler, InputSampler, TypoSampler } from "./components/Samplers";

/**
 * `Object.keys` gives plain strings, so the cast restores the preset type.
 */
const presetNames = Object.keys(typoPresets) as TypoPresetName[];

/** The text styles of one family with what they are called. */
const presetsOf = (family: RegExp, name: string): [TypoPresetName, string][] =>
  presetNames
    .filter((preset) => family.test(preset))
    .map((preset) => [preset, preset.replace(family, `${name} $1`).replace("_", " ")]);

/**
 * The keys are the values that `type` may take. Each pattern's group becomes the end of the label:
 * "DISPLAY1" gives "Display 1", and "H1_B" gives "Heading 1_B", then "Heading 1 B". The anchors
 * keep a pattern from matching part of a longer name.
 */
const textSamplers: Record<string, [TypoPresetName, string][]> = {
  display: presetsOf(/^DISPLAY(\d)$/, "Display"),
  head: [...presetsOf(/^H([1-8]_B)$/, "Heading"), ...presetsOf(/^H([1-8]_M)$/, "Heading")],
  body: presetsOf(/^BODY([1-9])$/, "Body"),
  button: presetsOf(/^BUTTON(\d)$/, "Buttons"),
  label: presetsOf(/^LABEL(\d)$/, "Label"),
};

const buttonTypes: ButtonType[] = [
  "solid-purple",
  "solid-black",
  "solid-light-purple",
  "solid-light-gray",
  "solid-opaque",
  "outline-purple",
  "outline-black",
];

/**
 * `!!` turns an empty street into false, so no bare string is rendered outside a text element.
 */
const AddressTest = ({ street }: { street?: string }) => (
  <>
    <Button
      label="SEARCH ADDRESS"
      onPress={() => navigationRef.navigate("SearchAddress", { previous: "Test", next: "Test" })}
    />
    {!!street && (
      <Typo type="H1_B" style={styles.street}>
        {street}
      </Typo>
    )}
  </>
);

const Sampler = () => {
  // Params are undefined when the screen is opened without any, and destructuring that would
  // throw.
  const { type, address } = useScreenRoute<"Test">().params ?? {};
  if (!type) return <AddressTest street={address?.street} />;
  if (type === "input") return <InputSampler />;
  // Checks own keys only, so an inherited name such as "toString" is not taken for a sampler.
  if (Object.hasOwn(textSamplers, type)) return <TypoSampler presets={textSamplers[type]} />;
  // Looking the value up narrows a free string to `ButtonType`. An unknown type finds nothing, and
  // no sampler is drawn.
  const buttonType = buttonTypes.find((known) => known === type);
  return buttonType && <ButtonSampler type={buttonType} />;
};

/** For development: samples of the design system, the address search, and ways into screens that lie deep. */
const TestScreen = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.contents} keyboardShouldPersistTaps="handled">
    <Sampler />
    <JumpButtons />
  </ScrollView>
);

export default TestScreen;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.WHITE },
  contents: { gap: 12, padding: 16 },
  street: { color: colors.GRAY11 },
});
