/*
 * Shows campaign cards, the check-in mission, floating buttons and the badge modal. Campaign data
 * is fixed, while the badge comes from the service: its first template feeds both forms of the
 * modal. The two buttons only record which form is wanted, and the modal is mounted once a
 * template is there as well.
 */
import { useState } from "react";
import { View } from "react-native";

import { type CampaignRow, requestFetchBadgeTemplateList } from "@/api";
import {
  BadgeRewardModal,
  Button,
  CheckInMission,
  GoldenChanceFloatingButton,
  ThumbnailAdCard,
  ViewOnMapButton,
} from "@/components";
import { strings } from "@/constants";
import { useServerQuery } from "@/query";
import { AdditionalPointStoreSpots } from "@/screens/home/HomeScreen/components/AdditionalPointStoreSpots";

import { Section } from "./Section";

/**
 * The second card copies this with another `sub_type` and a price of 0, to show a campaign that
 * pays nothing.
 */
const campaign: CampaignRow = {
  campid: 1,
  name: "여의도 맛집 저장하기",
  sub_type: 1,
  rewarddesc: "장소를 저장하면 포인트를 드려요",
  joindesc: "",
  price: 1200,
  ctv: [],
};

/**
 * Spread after the template in the status modal, so these values win over fields of the same name.
 */
const badge = { count: 10, isSuccess: true, exchanged: false };

export const Rewards = () => {
  const { data } = useServerQuery({ key: "gallery badges", queryFn: requestFetchBadgeTemplateList });
  // One value instead of two flags, so the two modals can never be open together.
  const [shown, setShown] = useState<"earned" | "status">();
  // Undefined while loading, after a failure or when there are no rows. A press is still
  // remembered then, and the modal comes up when the template arrives.
  const template = data?.rows[0];
  // The modals are mounted with `visible` set, so clearing the choice closes them by taking them
  // out of the tree.
  const hide = () => setShown(undefined);
  return (
    <>
      <Section title="ThumbnailAdCard, CheckInMission">
        <ThumbnailAdCard data={campaign} onPress={() => {}} />
        <ThumbnailAdCard data={{ ...campaign, sub_type: 3, price: 0 }} onPress={() => {}} />
        <ThumbnailAdCard data={campaign} type="md" onPress={() => {}} />
        <CheckInMission />
      </Section>
      <Section title="Floating buttons">
        <View style={{ height: 160 }}>
          <ViewOnMapButton label={strings.VIEW_ON_MAP} onPress={() => {}} style={{ paddingBottom: 100 }} />
          <GoldenChanceFloatingButton onPress={() => {}} />
        </View>
      </Section>
      <Section title="AdditionalPointStoreSpots">
        <AdditionalPointStoreSpots />
      </Section>
      <Section title="BadgeRewardModal" row>
        <Button size="H_32" type="solid-light-purple" label="badge earned" onPress={() => setShown("earned")} />
        <Button size="H_32" type="solid-light-purple" label="badge status" onPress={() => setShown("status")} />
      </Section>
      {template && shown === "status" && (
        <BadgeRewardModal visible badge={{ ...template, ...badge }} onDismiss={hide} />
      )}
      {template && shown === "earned" && (
        <BadgeRewardModal
          visible
          isMissionComplete
          badge={{
            key: template.key,
            alertTitle: template.title,
            alertDescription: template.afterDescription,
            alertSubDescription: template.afterSubDescription,
          }}
          onDismiss={hide}
        />
      )}
    </>
  );
};
