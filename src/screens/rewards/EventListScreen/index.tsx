/*
 * Loads the running and the past events side by side and shows them in two tabs. Both queries live
 * here and not in the pages, so switching tabs only changes which result is handed to Events.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { requestFetchEvents } from "@/api";
import { Loading, SafeAreaView, TabPages } from "@/components";
import { colors, strings } from "@/constants";
import { useServerQuery } from "@/query";

import { Events } from "./components/Events";

/**
 * The key decides the query in renderPage: "ongoing" gets the running events and any other key the
 * past ones.
 */
const tabs = [
  { key: "ongoing", title: strings.ONGOING_EVENT },
  { key: "expired", title: strings.EXPIRED_EVENT },
] as const;

/** What is going on in the user's region, and what has been. */
export default function EventListScreen() {
  const [index, setIndex] = useState(0);
  const ongoing = useServerQuery({
    key: "ongoingEvents",
    queryFn: () => requestFetchEvents({ viewable: true, presentActivated: true }),
    retry: false,
  });
  const expired = useServerQuery({
    key: "expiredEvents",
    queryFn: () => requestFetchEvents({ viewable: true, presentActivated: false }),
    retry: false,
  });

  // Waits for both queries, though one tab is seen at a time. Events takes missing data for a
  // failure, so it must not be shown while a first load is still running.
  if (ongoing.isLoading || expired.isLoading) return <Loading />;
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <TabPages
        tabs={tabs}
        index={index}
        onChangeIndex={setIndex}
        renderPage={({ key, title }) => <Events query={key === "ongoing" ? ongoing : expired} title={title} />}
        titleType="H6_M"
        barStyle={styles.bar}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 20 } });
