import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchTermsHistories, requestUpdateMyTerms } from "@/api";
import { Button, DropDown, Gradient, LoadFailure, Loading, useBottomSpace, WebView } from "@/components";
import { colors, strings } from "@/constants";
import { useEvent, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useServerQuery } from "@/query";
import { useSnackBarStore } from "@/stores";
import { formatDate, now, renderTermsHtml } from "@/utils";

const MOST_VERSIONS = 100;

/** One terms document of the service; an optional one can be agreed to here, or its consent withdrawn. */
export default function TermsScreen() {
  const navigation = useScreenNavigation();
  const bottomSpace = useBottomSpace();
  const {
    id,
    title = "",
    withHistories = true,
    isReAgreeable = false,
    isAgree = false,
    unMountedCallback,
  } = useScreenRoute<"Terms">().params;

  // A new version can be read from the day before it comes into force.
  const [newest] = useState(() => now().add(1, "day"));
  const { data, isLoading, isLoadingError, error, refetch } = useServerQuery({
    key: ["requestFetchTermsHistories", id],
    queryFn: () => requestFetchTermsHistories(id, 1, MOST_VERSIONS),
  });
  const versions = data?.rows.filter(({ releasedAt }) => newest.isAfter(releasedAt)) ?? [];
  const [selected, setSelected] = useState(0);
  const [isTextShown, setIsTextShown] = useState(false);

  const agreement = useRef(isAgree);
  const { isSending, send } = useSending();
  const tellCaller = useEvent(() => unMountedCallback?.(agreement.current));
  useEffect(() => () => tellCaller(), [tellCaller]);

  const changeAgreement = () =>
    send(async () => {
      await requestUpdateMyTerms(id, !isAgree);
      agreement.current = !isAgree;
      useSnackBarStore.getState().show({ label: strings.TEMPLATE_AGREE_TERMS(title, !isAgree) });
      navigation.goBack();
    });

  if (isLoadingError) {
    return (
      <View style={styles.screen}>
        <LoadFailure failure={error} onRetry={refetch} style={styles.failure} />
      </View>
    );
  }
  return (
    <View style={[styles.screen, { paddingBottom: bottomSpace }]}>
      {withHistories && (
        <View style={styles.versions}>
          <DropDown
            items={versions.map(({ releasedAt }) => formatDate(releasedAt))}
            value={selected}
            onChange={setSelected}
          />
        </View>
      )}
      <View style={styles.text}>
        {!isLoading && (
          <WebView
            source={{ html: renderTermsHtml(versions[selected]?.body ?? "") }}
            title={title || strings.TERMS}
            onLoadEnd={() => setIsTextShown(true)}
          />
        )}
        {!isTextShown && <Loading style={styles.loading} />}
        {isReAgreeable && (
          <Gradient degree={180} colors={["rgba(255, 255, 255, 0)", colors.WHITE]} style={styles.fade} />
        )}
      </View>
      {isReAgreeable && (
        <Button
          label={isAgree ? strings.DO_DEAGREE : strings.DO_AGREE}
          disabled={isSending}
          isLoading={isSending}
          onPress={changeAgreement}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  versions: { marginHorizontal: 20, marginVertical: 8 },
  text: { flex: 1 },
  failure: { flex: 1, justifyContent: "center" },
  loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.WHITE },
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 12, pointerEvents: "none" },
  button: { marginHorizontal: 20, marginTop: 8 },
});
