import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useLocationPermission } from "@/hooks";
import { CheckInButton, usePressCheckIn } from "@/places";

type Props = Parameters<typeof usePressCheckIn>[0] & {
  /** What there is to tell of the place. */
  children: ReactNode;
};

/** The page of a place, with the button by which one checks in there. */
export const CheckInPage = ({ children, ...place }: Props) => {
  useLocationPermission({ autoWatch: false });
  const { checkIn, isCheckingIn } = usePressCheckIn(place);
  return (
    <View style={styles.page}>
      <View style={styles.page}>{children}</View>
      <CheckInButton spot={place.spot} onPress={checkIn} isDisabled={isCheckingIn} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
