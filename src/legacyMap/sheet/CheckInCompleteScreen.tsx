/*
 * Confirms a check-in with a card that names the place, above a button that leads back to the
 * screen before. The place comes with the route's parameters, so nothing is requested here.
 */
import { StyleSheet, View } from "react-native";

import { BottomBar, Button, CompleteCard, useSafeAreaInsets } from "@/components";
import { strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

/** The end of a check-in that was made on the earlier map. */
const CheckInCompleteScreen = () => {
  // The place or its name may be missing; the card then keeps its title and has an empty
  // description.
  const { spotGroup } = useScreenRoute<"CheckInComplete">().params;
  const navigation = useScreenNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.contents}>
        <CompleteCard title="체크인 성공!" description={spotGroup?.name ?? ""} />
      </View>
      <BottomBar>
        <Button label={strings.SUBMIT} onPress={() => navigation.goBack()} />
      </BottomBar>
    </View>
  );
};

export default CheckInCompleteScreen;

const styles = StyleSheet.create({ screen: { flex: 1 }, contents: { flex: 1, justifyContent: "center" } });
