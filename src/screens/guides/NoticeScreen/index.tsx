/*
 * Loads one notice by the id in the route and shows its title, date and HTML body. Until it is
 * there, a loading or failure view takes its place. A failed load is also told in a dialog, and
 * closing that leads back to the screen before.
 */
import { StyleSheet, View } from "react-native";

import { AppError, requestFetchNotice } from "@/api";
import { HtmlContents, LoadingOrFailure, SafeAreaView, Typography } from "@/components";
import { colors } from "@/constants";
import { useDialog } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { useServerQuery } from "@/query";
import { formatDate, readRegionTag } from "@/utils";

export default function NoticeScreen() {
  const navigation = useScreenNavigation();
  const { id } = useScreenRoute<"Notice">().params;
  const { alert } = useDialog();
  // With a notice at hand a failure stays silent, so what is being read is not taken away.
  // Otherwise the alert is awaited first, and the screen is left only once the dialog is done.
  // `notice` is declared further down, which works because this runs only after the query has been
  // set up.
  const tellMissing = async (failure: Error) => {
    if (notice) return;
    await alert(AppError.from(failure).message, undefined, { dismissable: false });
    navigation.goBack();
  };
  const {
    data: notice,
    error,
    refetch,
  } = useServerQuery({
    key: ["requestFetchNotice", id],
    queryFn: async () => (await requestFetchNotice(id)).row,
    retry: false,
    onFailed: (failure) => void tellMissing(failure),
  });
  // If a region tag is read from the title, only the rest is shown; otherwise the title stays
  // whole. Before loading it is undefined.
  const title = readRegionTag(notice?.title)?.rest ?? notice?.title;

  // The notice is tested before the error, so a later failure does not replace contents already
  // shown.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {notice ? (
        <>
          <View style={styles.heading}>
            <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
              {title?.trim()}
            </Typography>
            <Typography variant="BODY8" color="GRAY7" mt={6}>
              {formatDate(notice.createdAt)}
            </Typography>
          </View>
          <HtmlContents body={notice.body} title={title} />
        </>
      ) : (
        <LoadingOrFailure failure={error} onRetry={refetch} />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 16, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: colors.GRAY3 },
});
