/*
 * Collects a member's answers to revised terms and sends them. The listed terms and the accepted
 * ids are the state from which the boxes and the submit button are worked out. On submit, agree
 * first looks for terms that aren't on the list yet; if there are some, it adds them and stops so
 * that they can be read. Otherwise it sends the answers, invalidates the two queries of waiting
 * terms and goes Home. Someone who is no longer signed in is led there as well.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

import {
  requestAgreeTerms,
  requestFetchNeedAgreeOptionalTerms,
  requestFetchNeedAgreeTerms,
  requestReadOptionalTerms,
  requestUpdateMyTerms,
  type RevisedTermsRow,
} from "@/api";
import { BottomBar, Button, Icon, Pressable, SafeAreaView, TermsItem, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenBackPress, useSending } from "@/hooks";
import { useScreenNavigation, useScreenRoute, useWhenInFront } from "@/navigation";
import { invalidate, queryKeys } from "@/query";
import { useSnackBarStore, useUserStore } from "@/stores";

import { AcceptTermsHeader } from "./components/AcceptTermsHeader";

/** What the service waits for an answer to, beyond what the user has seen. */
const findUnseen = async (seen: RevisedTermsRow[]) => {
  const lists = await Promise.all([requestFetchNeedAgreeTerms(), requestFetchNeedAgreeOptionalTerms()]);
  // Compared by id: if the service waits for 1, 2 and 5 and the user has seen 1 and 2, only 5
  // remains.
  return lists.flatMap(({ rows }) => rows).filter(({ id }) => !seen.some((terms) => terms.id === id));
};

/** Holds a member until the revised necessary terms are agreed to; new optional ones are offered along with them. */
export default function AcceptRevisedTermsScreen() {
  const navigation = useScreenNavigation();
  // The param is just the starting value; from then on the list grows through setTerms.
  const [terms, setTerms] = useState(useScreenRoute<"AcceptRevisedTerms">().params.terms);
  const [acceptedIds, setAcceptedIds] = useState<number[]>([]);
  const { isSending, send } = useSending();

  const isAllTermsChecked = terms.every(({ id }) => acceptedIds.includes(id));
  // Optional terms pass unticked. With a necessary 1 and an optional 2, accepting [1] enables the
  // button, while the box for all stays clear until 2 is accepted too.
  const isAllEssentialTermsChecked = terms.every(({ id, optionable }) => optionable || acceptedIds.includes(id));

  // For a member there is no way out but to agree; whoever isn't one any more has nothing to agree to.
  useScreenBackPress(() => true);
  const isMember = useUserStore(({ user }) => !!user);
  const whenInFront = useWhenInFront();
  useEffect(() => {
    // Terms can be opened on top of this screen, so the way Home is handed to whenInFront and not
    // taken directly.
    if (!isMember) whenInFront(() => navigation.navigate("MainTab", { screen: "Home" }));
  }, [isMember, navigation, whenInFront]);

  const accept = (id: number, isAccepted: boolean) =>
    setAcceptedIds(isAccepted ? [...acceptedIds, id] : acceptedIds.filter((accepted) => accepted !== id));
  const openText = (id: number) => navigation.navigate("Terms", { id });

  const agree = async () => {
    // The service is told of all at once: one that was revised meanwhile would be agreed to unseen.
    const unseen = await findUnseen(terms);
    if (unseen.length > 0) {
      // The new terms join the end of the list unticked, and earlier ticks stay. A necessary one
      // among them disables the button until it is accepted; after that, agree runs from the start
      // and looks again.
      setTerms([...terms, ...unseen]);
      // Names the first of the new terms only, even when several were added.
      useSnackBarStore.getState().show({ label: strings.TEMPLATE_REVISED_TERMS(unseen[0].title.trim()) });
      return;
    }
    // The steps from here on wait for one another. If one fails, those after it don't run, so the
    // queries aren't invalidated and the screen stays open for another try.
    await requestReadOptionalTerms();
    // Only ticked optional terms get a request of their own; for one left unticked, no refusal is
    // sent.
    const chosen = terms.filter(({ id, optionable }) => optionable && acceptedIds.includes(id));
    await Promise.all(chosen.map(({ id }) => requestUpdateMyTerms(id, true)));
    // Comes after the optional answers, so it isn't sent when one of them has failed.
    await requestAgreeTerms();
    // Both lists are invalidated before leaving, so that what was just answered doesn't go on
    // counting as waiting.
    await invalidate(queryKeys.needAgreeTerms);
    await invalidate(queryKeys.needAgreeOptionalTerms);
    navigation.navigate("MainTab", { screen: "Home" });
  };

  // The extra link to the full text appears only for terms that have both a description title and
  // a body. It opens the same page as the item's own detail press.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        <AcceptTermsHeader
          checked={isAllTermsChecked}
          onCheckedChange={(isChecked) => setAcceptedIds(isChecked ? terms.map(({ id }) => id) : [])}
        />
        {terms.map(({ id, title, optionable, descriptionTitle, descriptionHtmlBody }) => (
          <TermsItem
            key={id}
            title={title}
            optional={optionable}
            checked={acceptedIds.includes(id)}
            onChecked={(isAccepted) => accept(id, isAccepted)}
            onDetail={() => openText(id)}
          >
            {descriptionTitle && descriptionHtmlBody && (
              <Pressable onPress={() => openText(id)} accessibilityRole="link" style={styles.privacy}>
                <Typography variant="BODY7" color="GRAY8">
                  {strings.TERMS_OF_PERSONAL_INFORMATION_POLICY}
                </Typography>
                <Icon name="CHEVRON_RIGHT" size={20} />
              </Pressable>
            )}
          </TermsItem>
        ))}
      </ScrollView>
      <BottomBar>
        <Button
          label={strings.SUBMIT}
          disabled={!isAllEssentialTermsChecked}
          isLoading={isSending}
          onPress={() => send(agree)}
        />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingHorizontal: 20, paddingVertical: 24 },
  privacy: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", minHeight: 32 },
});
