/*
 * Tells the person that the service has an age limit and offers the way to the home tab as its
 * only button. The limit in both texts is the constant that the identity check compares with, so
 * the notice and the rule can't drift apart.
 */
import { StyleSheet } from "react-native";

import { images } from "@/assets";
import { FullScreenNotice, SafeAreaView } from "@/components";
import { colors, SERVICE_AGE_LIMIT, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";

/** The end of the sign-up for whoever is too young. */
export default function AgeLimitScreen() {
  const navigation = useScreenNavigation();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FullScreenNotice
        title={strings.TEMPLATE_AGE_LIMIT_TITLE(SERVICE_AGE_LIMIT)}
        description={strings.TEMPLATE_AGE_LIMIT_DESCRIPTION(SERVICE_AGE_LIMIT)}
        logo={images.CRYING}
        button={strings.TO_HOME}
        onPress={() => navigation.navigate("MainTab", { screen: "Home" })}
        style={styles.notice}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ notice: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20 } });
