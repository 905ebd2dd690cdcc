/*
 * Gathers the answers to the terms and hands them to the next step of the sign-up. The server's
 * rows are joined with the app's own and grouped, and the group decides whether a term becomes a
 * row, a link or part of the optional block. Agreed terms are a set of ids, with push and
 * marketing as flags beside it; the handlers tie the marketing flag to the marketing terms. Which
 * step comes next depends on the shared sign-up progress at the time of the press.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customOnboardingCategories, sendView } from "@/analytics";
import { requestFetchTermsList, type TermsRow } from "@/api";
import {
  BottomBar,
  Button,
  Checkbox,
  Icon,
  LoadingOrFailure,
  Pressable,
  SafeAreaView,
  TermsItem,
  Typography,
} from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, useServerQuery } from "@/query";

import { endSignUpProgress, useSignUpProgress } from "../shared/signUpProgress";
import { ConsentList } from "./components/ConsentList";
import { OptionalConsents } from "./components/OptionalConsents";
import { defaultTermsIds, defaultTermsList, groupTerms } from "./terms";

/**
 * Start and reset share this one set, so resetting what is already empty gives React the same
 * reference and nothing to change. It must never be added to; agreeTo and agreeToAll build new
 * sets.
 */
const NOTHING_AGREED: ReadonlySet<number> = new Set();

/** The first step of the sign-up: what the person agrees to. */
export default function AcceptTermsScreen() {
  const navigation = useScreenNavigation();
  const { signUpParams } = useScreenRoute<"AcceptTerms">().params;
  const { data, error, refetch } = useServerQuery({
    key: queryKeys.termsList,
    queryFn: requestFetchTermsList,
  });
  const [agreedIds, setAgreedIds] = useState(NOTHING_AGREED);
  const [isPushAgreed, setIsPushAgreed] = useState(false);
  const [isMarketingAgreed, setIsMarketingAgreed] = useState(false);

  // Answers to other terms than those on show would count for nothing.
  const [answered, setAnswered] = useState(data);
  // Setting state while rendering makes React render again at once, before the old answers are
  // shown with the new terms. As answered takes the new data too, the next pass finds them equal
  // and stops.
  if (data !== answered) {
    setAnswered(data);
    setAgreedIds(NOTHING_AGREED);
  }

  useEffect(() => sendView(customOnboardingCategories.SIGNUP_TERMS), []);
  // Returned, not called: it runs as the cleanup when this screen unmounts. Later steps opened
  // with navigate lie on top of it and leave the progress alone.
  useEffect(() => endSignUpProgress, []);

  // Empty until the server has answered, the app's own terms included. The length checks below
  // rely on that, since every() is true for an empty list.
  const terms = data ? [...defaultTermsList, ...data.rows] : [];
  const { privacy, marketing, others } = groupTerms(terms);
  const isAllAgreed = terms.length > 0 && terms.every(({ id }) => agreedIds.has(id));
  // Only required rows among the others hold the button back. With 9999 and 3 required and 5
  // optional, agreeing to 9999 and 3 is enough.
  const canGoOn = terms.length > 0 && others.every(({ id, optionable }) => optionable || agreedIds.has(id));

  const agreeToAll = (isAgreed: boolean) => {
    setAgreedIds(isAgreed ? new Set(terms.map(({ id }) => id)) : NOTHING_AGREED);
    setIsPushAgreed(isAgreed);
    setIsMarketingAgreed(isAgreed);
  };
  const agreeTo = ({ id, isMarketing }: TermsRow, isAgreed: boolean) => {
    // A new set each time, because React compares by reference. It starts from the agreedIds of
    // this render, so a second call within one handler would overwrite the first.
    setAgreedIds(new Set(isAgreed ? [...agreedIds, id] : [...agreedIds].filter((agreed) => agreed !== id)));
    // The marketing flag follows its terms both ways: taking back the terms takes back marketing
    // as well.
    if (isMarketing) setIsMarketingAgreed(isAgreed);
  };
  const openText = ({ id }: TermsRow) => navigation.navigate("Terms", { id, withHistories: false });

  const goOn = () => {
    // Only agreed terms that are optional are listed by id, so the app's own 9999, which is
    // required, never goes out with them.
    const accepted = {
      ...signUpParams,
      optionalTermsIds: terms.filter(({ id, optionable }) => optionable && agreedIds.has(id)).map(({ id }) => id),
      pushReceivable: isPushAgreed,
      marketingReceivable: isMarketingAgreed,
    };
    const { identity } = useSignUpProgress.getState();
    // Without a proved identity the check comes next. With one, as after coming back from the
    // nickname, the check is skipped and its result is added here instead.
    if (!identity) return navigation.navigate("Authentication", { signUpParams: accepted });
    const { authResult, isReSignUp } = identity;
    navigation.navigate("InputNickname", { signUpParams: { ...accepted, authResult }, isReSignUp });
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <View style={styles.top}>
        <Typography variant="H2_M" color="GRAY11" accessibilityRole="header">
          {strings.ACCEPT_TERMS_TITLE}
        </Typography>
        <Checkbox
          checked={isAllAgreed}
          setChecked={agreeToAll}
          disabled={!data}
          accessibilityLabel={strings.ACCEPT_ALL_TERMS}
          style={styles.all}
        >
          <Typography variant="H7_M" color="GRAY11" ml={12}>
            {strings.ACCEPT_ALL_TERMS}
          </Typography>
        </Checkbox>
      </View>
      {data ? (
        <ConsentList>
          {others.map((row) => (
            <TermsItem
              key={row.id}
              title={row.title}
              optional={row.optionable}
              checked={agreedIds.has(row.id)}
              onChecked={(isAgreed) => agreeTo(row, isAgreed)}
              {...(defaultTermsIds.includes(row.id) ? { suffix: "" } : { onDetail: () => openText(row) })}
            />
          ))}
          {privacy.length > 0 && marketing.length > 0 && (
            <OptionalConsents
              marketingTerms={marketing[0]}
              isTermsAgreed={agreedIds.has(marketing[0].id)}
              onTermsAgreed={(isAgreed) => agreeTo(marketing[0], isAgreed)}
              onTermsDetail={() => openText(marketing[0])}
              isPushAgreed={isPushAgreed}
              onPushAgreed={setIsPushAgreed}
              isMarketingAgreed={isMarketingAgreed}
              onMarketingAgreed={(isAgreed) => {
                // The order matters: agreeing to the terms also sets the marketing flag to true,
                // and the line after it puts in the actual answer. So turning marketing off leaves
                // the terms agreed to, with the flag false.
                agreeTo(marketing[0], true);
                setIsMarketingAgreed(isAgreed);
              }}
            />
          )}
        </ConsentList>
      ) : (
        <LoadingOrFailure failure={error} onRetry={refetch} />
      )}
      <BottomBar>
        {privacy.length > 0 && (
          <Pressable onPress={() => openText(privacy[0])} accessibilityRole="link" style={styles.privacy}>
            <Typography variant="BODY7" color="GRAY8" underline>
              {privacy[0].title}
            </Typography>
            <Icon name="CHEVRON_RIGHT" size={16} />
          </Pressable>
        )}
        <Button label={strings.NEXT} disabled={!canGoOn} onPress={goOn} />
      </BottomBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  top: { gap: 8, marginHorizontal: 20, paddingTop: 16, borderBottomWidth: 1, borderBottomColor: colors.GRAY3 },
  all: { height: 56 },
  privacy: { flexDirection: "row", alignItems: "center", alignSelf: "center", gap: 2, minHeight: 44 },
});
