/*
 * Lists the app's settings as four menu rows, each leading to a screen of its own: notifications,
 * version, open source licences and terms. It keeps no state and loads nothing; a press only
 * navigates.
 */
import { MenuItem, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";

export default function SettingAppScreen() {
  const navigation = useScreenNavigation();
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <MenuItem label={strings.SETTING_NOTIFICATION} onPress={() => navigation.navigate("SettingNotification")} />
      <MenuItem label={strings.APP_VERSION_INFORMATION} onPress={() => navigation.navigate("AppVersion")} />
      <MenuItem label={strings.OPEN_SOURCE_LICENSE} onPress={() => navigation.navigate("License")} />
      <MenuItem label={strings.TERMS_OF_SERVICE} onPress={() => navigation.navigate("MyTerms")} />
    </SafeAreaView>
  );
}
