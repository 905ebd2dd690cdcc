/*
 * Checks the location permission whenever the app comes to the front and, once it is granted,
 * calls `make`. Address, id and busy flag are held by the screen through `useFirstSpot`, so they
 * outlast this step and Step5 can use them. The button leads to step 4 only when there is an id.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";

import { customOnboardingCategories as events, sendView } from "@/analytics";
import { strings } from "@/constants";
import { useAppState, useLocationPermission } from "@/hooks";

import { AddressPanel } from "../components/AddressPanel";
import { Block } from "../components/Block";
import { Heading } from "../components/Heading";
import { NextButton } from "../components/NextButton";
import type { useFirstSpot } from "../useFirstSpot";
import type { NextStep } from ".";

type Props = { firstSpot: ReturnType<typeof useFirstSpot>; onNextStep: NextStep };

/** Makes the spot where the user is, as soon as the phone tells where that is. */
export const Step3 = ({ firstSpot: { address, spotId, isMaking, make }, onNextStep }: Props) => {
  const isInFront = useAppState() === "active";
  const { isPermitted, check, showPermissionDeniedAlert } = useLocationPermission({
    autoRequest: false,
    autoWatch: false,
  });
  useEffect(() => sendView(events.ONBOARDING_MYSPOT_MYPLACE), []);

  // Whoever comes back from the phone's settings may have allowed it there.
  const begin = useEffectEvent(async () => {
    const status = await check();
    // Running again after a success makes no second spot, since `make` returns at once when it has
    // an id. Without a status nothing happens, not even the alert.
    if (status === "granted" || status === "limited") await make();
    else if (status) showPermissionDeniedAlert();
  });
  useEffect(() => {
    if (isInFront) void begin();
  }, [isInFront]);

  // The order counts: a refusal goes before a search, and a search before the result. `make` sets
  // the address before it creates the spot, so if creating fails the address still shows while the
  // button tries again.
  const text = () => {
    if (isPermitted === false) return strings.REQUEST_LOCATION_PERMISSION_DESCRIPTION;
    if (isMaking || isPermitted === undefined) return "주소를 찾고 있어요";
    return address ?? "주소를 찾지 못했어요";
  };
  return (
    <>
      <Block order={0}>
        <Heading title={"현재 위치에서\n스팟을 만들어 보세요"} description="위치는 언제든 변경할 수 있어요" />
      </Block>
      <Block order={1} style={styles.middle}>
        <AddressPanel text={text()} />
      </Block>
      <NextButton
        order={2}
        label="스팟 만들기"
        disabled={!isPermitted || isMaking}
        // Where it has failed, a press tries again.
        onPress={() => (spotId === undefined ? make() : onNextStep(4))}
      />
    </>
  );
};

const styles = StyleSheet.create({ middle: { flex: 1, paddingTop: 20 } });
