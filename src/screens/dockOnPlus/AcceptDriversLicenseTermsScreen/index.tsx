/*
 * Collects consent to the terms that stand before a licence enrolment, sends it and moves on to
 * the licence form. The route parameters say which terms are wanted, the server query supplies
 * their titles, and the ticks live only in this screen's state. The checkbox for all, the single
 * rows and the detail page all write to that same list of ids, and the button stays disabled until
 * its length matches the terms shown.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { requestMyTerms, requestUpdateMyOptionalTerms } from "@/api";
import { BottomBar, Button, Checkbox, LoadFailure, Loading, TermsItem, Typography } from "@/components";
import { colors } from "@/constants";
import { useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, useServerQuery } from "@/query";

/** What has to be agreed to before a driving licence may be enrolled. */
export default function AcceptDriversLicenseTermsScreen() {
  const { driversLicense } = useScreenRoute<"AcceptDriversLicenseTerms">().params;
  const navigation = useScreenNavigation();
  const myTerms = useServerQuery({ key: queryKeys.myTerms, queryFn: requestMyTerms });
  const wantedIds = driversLicense.shouldAgreeTermsList.map(({ id }) => id);
  // Undefined until the query has data, which keeps the rows and the button inactive meanwhile. A
  // wanted id appears only if the user's terms contain it and mark it as isPlus.
  const terms = myTerms.data?.rows.filter(({ id, isPlus }) => isPlus && wantedIds.includes(id));

  const [tickedIds, setTickedIds] = useState<number[]>([]);
  // The id is first removed and then added again if ticked, so it can't occur twice: ticking 4 in
  // [4, 7] gives [7, 4]. The updater function works on the newest list, which matters because the
  // detail page calls this later through a callback from an older render.
  const tick = (id: number, isTicked: boolean) =>
    setTickedIds((ids) => [...ids.filter((other) => other !== id), ...(isTicked ? [id] : [])]);
  // Comparing lengths is enough only because the list has no duplicates and takes its ids from
  // these same terms.
  const isAllTicked = terms !== undefined && tickedIds.length === terms.length;
  const { isSending, send } = useSending();

  const agree = () =>
    send(async () => {
      // Awaited before navigating, so a rejected request leaves the user on this page with the
      // ticks intact.
      await requestUpdateMyOptionalTerms({ termsIds: tickedIds, isAgree: true });
      // The licence form reads this name to know that the terms page lies below it, and then
      // closes both after success.
      navigation.navigate("AddDriversLicense", { previous: "AcceptDriversLicenseTerms" });
    });

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {"zuva 플러스 참여를 위해\n운전면허 등록이 필요해요"}
        </Typography>
        <Typography variant="BODY5" color="GRAY8" mt={8} mb={28}>
          약관 동의 후 운전면허 등록이 진행돼요.
        </Typography>
        {myTerms.isError && <LoadFailure failure={myTerms.error} onRetry={myTerms.refetch} />}
        {myTerms.isPending && <Loading />}
        {terms && wantedIds.length > 1 && (
          <Checkbox
            checked={isAllTicked}
            setChecked={(isTicked) => setTickedIds(isTicked ? terms.map(({ id }) => id) : [])}
            accessibilityLabel="전체 동의"
            style={styles.all}
          >
            <Typography variant="H6_M" color="GRAY11" ml={12}>
              전체 동의
            </Typography>
          </Checkbox>
        )}
        {terms?.map(({ id, title }) => (
          <TermsItem
            key={id}
            title={title}
            optional={false}
            suffix=""
            checked={tickedIds.includes(id)}
            onChecked={(isTicked) => tick(id, isTicked)}
            onDetail={() =>
              navigation.navigate("Terms", {
                id,
                title,
                isReAgreeable: true,
                withHistories: false,
                isAgree: tickedIds.includes(id),
                // Brings the choice made on the detail page back into this list, so the row shows
                // it on return.
                unMountedCallback: (isAgree) => tick(id, isAgree),
              })
            }
          />
        ))}
      </ScrollView>
      <BottomBar>
        <Button label="동의하기" disabled={!isAllTicked} isLoading={isSending} onPress={agree} />
      </BottomBar>
    </View>
  );
}

/**
 * The scroll content can grow to the full height, while the bottom bar stays outside the scroll
 * view and remains visible.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { flexGrow: 1, padding: 20 },
  all: { minHeight: 56, marginBottom: 8, paddingHorizontal: 16, borderRadius: 12, backgroundColor: colors.GRAY1 },
});
