/*
 * Reads three lists of revised terms for the signed-in customer and, unless the screen is in
 * control, acts on them once it is focused and everything has loaded. Terms to agree to go first
 * and open their screen; only without any are the others told in a chain of dialogs. The lists
 * live in the query cache, which the chain shortens as it goes, and each change of them runs the
 * effect again.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";

import {
  requestFetchNeedAgreeOptionalTerms,
  requestFetchNeedAgreeTerms,
  requestFetchNeedReadTerms,
  requestReadTerms,
  type RevisedTermsRow,
} from "@/api";
import { strings } from "@/constants";
import { useDialog } from "@/hooks";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { queryClient, queryKeys, readAnew, useServerQuery } from "@/query";
import { useStatesStore, useUserStore, watchSession } from "@/stores";
import { sleep } from "@/utils";

const PAUSE_BETWEEN_ALERTS = 250;
/**
 * One shared array: a new `[]` at each render would count as a change and run the effect every
 * time.
 */
const NO_TERMS: RevisedTermsRow[] = [];

type Options = {
  /** Reads the lists anew each time the screen gains focus. */
  refetchWhenScreenFocused?: boolean;
  /** Only reads; the screen decides what happens. */
  controlled?: boolean;
  /** The user has been told of everything there was to read. */
  onReadAll?: () => void;
};

const useTermsQuery = (name: string, fetchTerms: typeof requestFetchNeedAgreeTerms) => {
  const userId = useUserStore((state) => state.user?.id);
  // The id keeps each customer's list apart, and without one nothing is fetched.
  const key = [name, userId];
  const {
    data = NO_TERMS,
    isLoading,
    refetch,
  } = useServerQuery({
    key,
    // With an infinite `staleTime` the list doesn't age by itself; it changes through `refetch`,
    // `keep` or a reset of the cache.
    queryFn: async () => (await fetchTerms()).rows,
    enabled: userId !== undefined,
    retry: false,
    staleTime: Infinity,
  });
  return { terms: data, isLoading, refetch, keep: (terms: RevisedTermsRow[]) => queryClient.setQueryData(key, terms) };
};

/** Revised terms: those to agree to open their screen, those that only have to be read are told one by one. */
export const useRevisionTerms = ({ refetchWhenScreenFocused, controlled, onReadAll }: Options = {}) => {
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const isSignedIn = useUserStore((state) => !!state.user);
  const isLaunched = useStatesStore((state) => state.isLaunched);
  const { confirm } = useDialog();
  const whenInFront = useWhenInFront();
  const necessary = useTermsQuery(queryKeys.needAgreeTerms, requestFetchNeedAgreeTerms);
  const optional = useTermsQuery(queryKeys.needAgreeOptionalTerms, requestFetchNeedAgreeOptionalTerms);
  const toRead = useTermsQuery(queryKeys.needReadTerms, requestFetchNeedReadTerms);

  const askToRead = (title: string) =>
    confirm(strings.TEMPLATE_REVISED_TERMS(title.trim()), strings.TO_CHECK_CONTENT_PRESS_SUBMIT, {
      altOK: strings.GO_TO_CHECK,
      altCancel: strings.ACTION_DO_NEXT,
      dismissable: false,
    });

  // Resolves only after `navigate` was called, which waits until the screen is in front. Until
  // then `alert` doesn't go on to mark anything as read.
  const open = ({ id }: RevisedTermsRow) =>
    new Promise<void>((resolve) =>
      whenInFront(() => {
        navigation.navigate("Terms", { id });
        resolve();
      }),
    );

  // Takes the first off the cached list, then asks. With A, B and C: putting off A leads after the
  // pause to B; choosing to read B opens it and ends the chain, with C still in the list. Either
  // way `requestReadTerms` is called once, at the end.
  const alert = async (first: RevisedTermsRow, others: RevisedTermsRow[]): Promise<void> => {
    toRead.keep(others);
    // Taken before the question, as the dialog may stay open while the session ends. The request
    // would then go out as the next user's.
    const isOver = watchSession();
    const wantsToRead = await askToRead(first.title);
    if (!wantsToRead && others.length > 0) {
      await sleep(PAUSE_BETWEEN_ALERTS);
      return alert(others[0], others.slice(1));
    }
    // What was to be read counts as read once it is open.
    if (wantsToRead) await open(first);
    if (isOver()) return;
    await requestReadTerms();
  };

  // `alert` shortens `toRead.terms`, which runs the effect again in the middle of the chain. This
  // flag stops a second chain; a ref changes at once and without a render.
  const isTelling = useRef(false);
  // Needs at least one entry in `toRead.terms`, which `act` checks. If a step fails, `onReadAll`
  // isn't called, but the flag is released.
  const tellAll = async () => {
    isTelling.current = true;
    try {
      await alert(toRead.terms[0], toRead.terms.slice(1));
      onReadAll?.();
      await toRead.refetch();
    } catch {
      // What wasn't marked as read comes again.
    }
    isTelling.current = false;
  };

  // An effect event sees the latest lists and flag without being a dependency of the effect that
  // calls it.
  const act = useEffectEvent(() => {
    const toAgree = [...necessary.terms, ...optional.terms];
    if (toAgree.length > 0) navigation.navigate("AcceptRevisedTerms", { terms: toAgree });
    else if (toRead.terms.length > 0 && !isTelling.current) void tellAll();
  });
  const isLoading = necessary.isLoading || optional.isLoading || toRead.isLoading;
  // All three lists must be in, else terms to read could be told before it is known that others
  // need consent.
  const isReady = !controlled && isSignedIn && isFocused && isLaunched && !isLoading;
  useEffect(() => {
    if (isReady) act();
  }, [isReady, necessary.terms, optional.terms, toRead.terms]);

  const reload = useEffectEvent(() => {
    for (const { refetch } of [necessary, optional, toRead]) readAnew(refetch);
  });
  useEffect(() => {
    if (refetchWhenScreenFocused && isFocused && isSignedIn) reload();
  }, [isFocused, isSignedIn, refetchWhenScreenFocused]);

  // `alert` is handed out for controlled screens, which start the chain themselves with the first
  // entry and the rest.
  return { needAgreeTerms: necessary.terms, needReadTerms: toRead.terms, alert };
};
