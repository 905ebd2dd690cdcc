/*
 * Puts the campaign tabs over one shared detail sheet. The tab index lives here, so swiping,
 * pressing a tab and pressing a heading in `AllSection` all end in `setIndex`. A card pressed on
 * any page goes through `open` to the sheet.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import type { CampaignRow } from "@/api";
import { type SheetModalHandle, TabPages } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";

import { AllSection } from "./components/AllSection";
import { CampaignList } from "./components/CampaignList";
import { CampaignSheet } from "./components/CampaignSheet";
import { tabs } from "./kinds";

/** What advertisers pay points for. */
export default function RewardCampaignScreen() {
  const [index, setIndex] = useState(0);
  const sheet = useRef<SheetModalHandle<CampaignRow>>(null);
  const open = useEvent((campaign: CampaignRow) => sheet.current?.present(campaign));
  // A tab without `kinds` gets the mixed section, and the others a list of their kinds. `isShown`
  // reaches the pages as `focused`, which enables their requests.
  return (
    <View style={styles.page}>
      <TabPages
        tabs={tabs}
        index={index}
        onChangeIndex={setIndex}
        tabWidth={86}
        tabHeight={44}
        lineHeight={2}
        renderPage={({ kinds, cardType }, isShown) =>
          kinds ? (
            <CampaignList kinds={kinds} cardType={cardType} focused={isShown} onPressCard={open} />
          ) : (
            <AllSection focused={isShown} onPressCard={open} onChangeTab={setIndex} />
          )
        }
      />
      <CampaignSheet ref={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.GRAY1 } });
