/*
 * Fetches one event by the route's id and shows its HTML body, with film embeds turned into frames
 * first. The title goes to the navigation header, next to a menu button that opens the action
 * sheet, from which the event can be shared. Events whose title contains "헤데라" also get the wallet
 * button below the text.
 */
import { useLayoutEffect, useRef } from "react";

import { requestFetchEvent } from "@/api";
import { HtmlContents, IconButton, LoadingOrFailure, SafeAreaView } from "@/components";
import { colors } from "@/constants";
import { useDialog } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { shareText } from "@/platform/links";
import { useServerQuery } from "@/query";
import { createdShareLink, readRegionTag } from "@/utils";

import { ActionSheet, type ActionSheetHandle } from "./components/ActionSheet";
import { WalletConnectButton } from "./components/CoinEvent";
import { figureToIframe } from "./figureToIframe";

/** One event as its editors wrote it, to be shared with others. */
export default function EventScreen() {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const { id } = useScreenRoute<"Event">().params;
  const sheet = useRef<ActionSheetHandle>(null);
  const {
    data: event,
    isError,
    error,
    refetch,
  } = useServerQuery({
    key: ["requestFetchEvent", id],
    queryFn: async () => (await requestFetchEvent(id)).row,
    retry: false,
  });
  // Without a region tag `readRegionTag` gives no `rest`, and the whole title is used. It stays
  // undefined until the event has come.
  const title = readRegionTag(event?.title)?.rest ?? event?.title;

  // Runs again when the title arrives or the query fails, as the header is set from outside the
  // rendered tree.
  useLayoutEffect(() => {
    const share = async () => {
      sheet.current?.close();
      try {
        await shareText(await createdShareLink("event", id));
      } catch (failure) {
        tellFailure(failure);
      }
    };
    navigation.setOptions({
      title: title?.trim() ?? "",
      // After a failure there is no event to share, so the menu button goes away.
      headerRight: () =>
        isError ? null : (
          <IconButton
            name="MORE"
            label="더보기 메뉴"
            size={32}
            onPress={() => sheet.current?.present({ onAction: share })}
          />
        ),
    });
  }, [id, isError, navigation, tellFailure, title]);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      {event ? (
        <>
          <HtmlContents body={figureToIframe(event.body ?? "")} title={title} />
          {title?.includes("헤데라") && <WalletConnectButton />}
        </>
      ) : (
        <LoadingOrFailure failure={error} onRetry={refetch} />
      )}
      <ActionSheet ref={sheet} />
    </SafeAreaView>
  );
}
