import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { htmls } from "@/assets";
import { Loading, SafeAreaView, WebView } from "@/components";
import { colors, strings } from "@/constants";
import { appPlatform } from "@/platform/app";
import { openLink } from "@/utils";

const readNotice = appPlatform === "ios" ? htmls.IOS_OPEN_SOURCE_LICENSE : htmls.AOS_OPEN_SOURCE_LICENSE;

/** The pages of the components belong into the browser. */
const staysOnNotice = ({ url }: { url: string }) => {
  if (!/^https?:/.test(url)) return true;
  void openLink(url);
  return false;
};

/** The open source notice of the build that runs. */
export default function LicenseScreen() {
  const [notice, setNotice] = useState<string>();
  useEffect(() => {
    void readNotice().then(setNotice);
  }, []);
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {notice ? (
        <WebView
          source={{ html: notice }}
          title={strings.OPEN_SOURCE_LICENSE}
          onShouldStartLoadWithRequest={staysOnNotice}
        />
      ) : (
        <Loading style={styles.loading} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
