/*
 * Shows Button, Arrow and HeaderRight in their variants, for looking at only: the press handlers
 * are empty. The list of types is drawn twice, once enabled at H_48 and once disabled at H_32.
 */
import { Arrow, Button, type ButtonType, HeaderRight } from "@/components";

import { Section } from "./Section";

/**
 * The annotation rejects a wrong name but doesn't notice an absent one, so a new type shows up
 * here only once it is added by hand.
 */
const types: ButtonType[] = [
  "solid-purple",
  "solid-black",
  "solid-light-purple",
  "solid-light-gray",
  "solid-opaque",
  "outline-purple",
  "outline-black",
];

export const Buttons = () => (
  <>
    <Section title="Button">
      {types.map((type) => (
        <Button key={type} type={type} label={type} size="H_48" onPress={() => {}} />
      ))}
    </Section>
    <Section title="Button, disabled and loading" row>
      {types.map((type) => (
        <Button key={type} type={type} label="확인" size="H_32" disabled />
      ))}
      <Button label="보내는 중" size="H_48" isLoading />
      <Button label="H_26" size="H_26" />
      <Button label="H_32" size="H_32" />
    </Section>
    <Section title="Arrow, HeaderRight" row>
      <Arrow />
      <Arrow direction="up" />
      <Arrow direction="right" />
      <Arrow direction="down" />
      <Arrow arrowType="chevron" direction="right" size={24} />
      <HeaderRight onPress={() => {}} />
    </Section>
  </>
);
