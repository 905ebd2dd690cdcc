/*
 * Draws a card that leads back into the onboarding, and a close button that notes the onboarding
 * as complete in the customer's JSON. The button is a sibling laid over the card and not its
 * child, so a tap on it isn't also a tap on the card. The component holds no state and doesn't
 * hide itself.
 */
import { StyleSheet, View } from "react-native";

import { customOnboardingCategories as events, sendClick } from "@/analytics";
import { Icon, IconButton, Typography } from "@/components";
import { OnBoardingStatus } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { changeCustomerJson, useUserStore } from "@/stores";

import { Panel } from "./Panel";

/** The way back into the guided first use, for whoever left it. */
export const ContinueOnboarding = () => {
  const navigation = useScreenNavigation();
  // Reads the user at the moment of the tap; with nobody signed in, the click is reported and
  // nothing opens.
  const goOn = () => {
    sendClick(events.HOME_ONBOARDING_GOON_BTN);
    if (useUserStore.getState().user) navigation.navigate("OnBoarding");
  };
  const close = () => {
    sendClick(events.HOME_ONBOARDING_GOON_CLOSE_BTN);
    // The card stays where it isn't noted, and can be closed again.
    changeCustomerJson({ onboarding: OnBoardingStatus.COMPLETE }).catch(() => {});
  };
  return (
    <View>
      <Panel onPress={goOn} style={styles.card}>
        <Icon name="CONTINUE_ONBOARDING" size={32} />
        <Typography variant="H7_M" color="GRAY11">
          내 스팟 계속해서 만들기
        </Typography>
      </Panel>
      <View style={styles.close}>
        <IconButton name="CLOSE_BASIC" label="닫기" size={24} onPress={close} />
      </View>
    </View>
  );
};

/**
 * The 64 on the right keep the text clear of the button: its offset of 20 and the icon's 24 make
 * 44, which leaves 20 between them.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 16, paddingLeft: 20, paddingRight: 64 },
  close: { position: "absolute", right: 20, top: 0, bottom: 0, justifyContent: "center" },
});
