/*
 * Joins two server lists on one scrolling screen: the terms to read, and below a band the consents
 * of the signed-in user, split by isPlus into two sections. Each list has its own query with its
 * own loading and failure display, so one can fail while the other is shown. A pressed row opens
 * the Terms screen, with just an id for reading, or with the present consent for changing it.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { type MyTermsRow, requestFetchTermsList, requestMyTerms, type TermsRow } from "@/api";
import { ListRow, LoadFailure, Loading, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { Section } from "./components/Section";
import { TermsRowItem } from "./components/TermsRowItem";

/** Given with the driving licence, and not taken back here. */
const LICENCE_TITLE = "고유식별정보 수집 이용 (운전면허정보)";

/**
 * Picks the titles shown in bold by their text alone: one that contains 위치 or 처리. A title left
 * undefined counts as empty and stays plain.
 */
const isWeighty = ({ title = "" }: TermsRow) => title.includes("위치") || title.includes("처리");

/** The service's terms to read, and the user's own consents to change. */
export default function MyTermsScreen() {
  const navigation = useScreenNavigation();
  const isSignedIn = useUserStore((state) => !!state.user);
  const termsQuery = useServerQuery({ key: queryKeys.termsList, queryFn: requestFetchTermsList });
  // Consents belong to an account, so nothing is asked for until the store has a user.
  const myTermsQuery = useServerQuery({ key: queryKeys.myTerms, queryFn: requestMyTerms, enabled: isSignedIn });
  const { data: terms } = termsQuery;
  const { data: mine } = myTermsQuery;

  // A row must pass both tests: one that is not optional but has isOnlyAgreement set is left out.
  // Before the answer comes the list is empty, so the map below needs no check.
  const necessary = terms?.rows.filter(({ optionable, isOnlyAgreement }) => !optionable && !isOnlyAgreement) ?? [];
  // The title is the label of the row, so a row without one is dropped. The licence is matched by
  // its exact title and would show up here if the server worded it differently.
  const consents = mine?.rows.filter(({ title }) => title && title !== LICENCE_TITLE) ?? [];

  // Runs once for each of the two sections. The comparison is strict, so a row whose isPlus is
  // neither true nor false appears in neither.
  const consentRows = (isPlus: boolean, tag: string) =>
    consents
      .filter((row) => row.isPlus === isPlus)
      .map((row) => (
        <TermsRowItem
          key={row.id}
          title={`${row.title} (${tag})`}
          state={row.isAgree ? strings.AGREE : strings.NOT_AGREE}
          onPress={() => openConsent(row)}
        />
      ));
  // Stands below consentRows, which reads it only when a row is pressed, long after this line has
  // run.
  const openConsent = ({ id, title, isAgree }: MyTermsRow) =>
    navigation.navigate("Terms", { id, title, isReAgreeable: true, withHistories: false, isAgree });

  // A failure of the consents takes the place of both consent sections, so that there is one retry
  // for one query.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <ScrollView contentContainerStyle={styles.contents}>
        <Section heading={strings.TERMS}>
          {termsQuery.isLoadingError && <LoadFailure failure={termsQuery.error} onRetry={termsQuery.refetch} />}
          {termsQuery.isLoading && <Loading style={styles.termsLoading} />}
          {necessary.map((row) => (
            <ListRow
              key={row.id}
              item={row}
              render={({ item }) => (
                <TermsRowItem
                  title={item.title}
                  isBold={isWeighty(item)}
                  onPress={() => navigation.navigate("Terms", { id: item.id })}
                />
              )}
            />
          ))}
        </Section>
        <View style={styles.band} />
        {myTermsQuery.isLoadingError ? (
          <Section heading={strings.CHECK_CONFIRM}>
            <LoadFailure failure={myTermsQuery.error} onRetry={myTermsQuery.refetch} />
          </Section>
        ) : (
          <>
            <Section heading={strings.CHECK_CONFIRM}>
              {myTermsQuery.isLoading && <Loading style={styles.consentsLoading} />}
              {consentRows(false, strings.PREFIX_OPTIONAL)}
            </Section>
            <Section heading={strings.PICKUP_PLANT_PLUS_CHECK_CONFIRM}>
              {consentRows(true, strings.PREFIX_ESSENTIAL)}
            </Section>
          </>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  contents: { paddingBottom: 20 },
  /** As tall as what the service usually has, so that nothing below moves. */
  termsLoading: { height: 168 },
  consentsLoading: { height: 128 },
  band: { height: 10, backgroundColor: colors.GRAY2 },
});
