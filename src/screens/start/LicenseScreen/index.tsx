/*
 * Fetches the open source notice of the running platform as HTML and shows it in a web view, with
 * a loading sign before it and a retry when it fails. The data is tested before the error, so a
 * notice that has come stays on view. Each load the web view asks about goes through
 * staysOnNotice.
 */
import { StyleSheet } from "react-native";

import { htmls } from "@/assets";
import { LoadFailure, Loading, SafeAreaView, WebView } from "@/components";
import { colors, strings } from "@/constants";
import { appPlatform } from "@/platform/app";
import { useServerQuery } from "@/query";
import { openLink } from "@/utils";

const readNotice = appPlatform === "ios" ? htmls.IOS_OPEN_SOURCE_LICENSE : htmls.AOS_OPEN_SOURCE_LICENSE;

/** The pages of the components belong into the browser. */
const staysOnNotice = ({ url }: { url: string }) => {
  // The notice's own load has to pass, or the page stays empty: "about:blank" does not match and
  // loads here, while an http or https address goes on to openLink.
  if (!/^https?:/.test(url)) return true;
  void openLink(url);
  return false;
};

/** The open source notice of the build that runs. */
export default function LicenseScreen() {
  // A browser loads it.
  const { data, isError, error, refetch } = useServerQuery({
    key: "license",
    queryFn: readNotice,
    staleTime: Infinity,
  });
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {data ? (
        <WebView
          source={{ html: data }}
          title={strings.OPEN_SOURCE_LICENSE}
          onShouldStartLoadWithRequest={staysOnNotice}
        />
      ) : isError ? (
        <LoadFailure failure={error} onRetry={refetch} style={styles.failure} />
      ) : (
        <Loading style={styles.loading} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  failure: { flex: 1, justifyContent: "center" },
});
