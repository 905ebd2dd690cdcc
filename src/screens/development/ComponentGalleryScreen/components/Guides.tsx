/*
 * Gives each guide sheet a button that opens it. The names in the guides object are the buttons'
 * labels, their keys and the way to the component, all at once.
 */
import { useRef } from "react";

import {
  Button,
  CheckInRankingGuideSheet,
  DockOnPlusGuideSheet,
  NoParkingZoneGuideSheet,
  ParkingPhotoGuideSheet,
  PersonalSpotGuideSheet,
  ReservationGuideSheet,
  SharedSpotGuideSheet,
  type SheetModalHandle,
  StoreSpotGuideSheet,
} from "@/components";

import { Section } from "./Section";

/**
 * An entry here is all that a further sheet needs to be listed, provided that it takes a ref and
 * onClose like these.
 */
const guides = {
  PersonalSpotGuideSheet,
  SharedSpotGuideSheet,
  StoreSpotGuideSheet,
  CheckInRankingGuideSheet,
  ParkingPhotoGuideSheet,
  DockOnPlusGuideSheet,
  ReservationGuideSheet,
  NoParkingZoneGuideSheet,
};

/**
 * A component of its own, so that each sheet has its own ref; a hook can't be called inside the
 * loop in Guides.
 */
const GuideOpener = ({ name }: { name: keyof typeof guides }) => {
  const sheet = useRef<SheetModalHandle>(null);
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Guide = guides[name];
  return (
    <>
      <Button size="H_32" type="solid-light-purple" label={name} onPress={() => sheet.current?.present()} />
      <Guide ref={sheet} onClose={() => sheet.current?.close()} />
    </>
  );
};

export const Guides = () => (
  <Section title="Guide sheets" row>
    {Object.keys(guides).map((name) => (
      <GuideOpener key={name} name={name as keyof typeof guides} />
    ))}
  </Section>
);
