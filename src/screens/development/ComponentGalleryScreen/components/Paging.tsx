/*
 * Shows paged lists under four tabs, with rows made on the spot. The chosen tab's key goes down as
 * `kind`, which picks the list component, keys the query and tells `readRows` whether to give
 * rows, nothing or an error.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { pageOf } from "@/api";
import { DayList, PagedList, Placeholder, TabPages, Typography } from "@/components";
import { colors } from "@/constants";
import { usePagedQuery } from "@/query";
import { sleep } from "@/utils";

import { Section } from "./Section";

const PAGE_SIZE = 20;
const DAY = 24 * 60 * 60 * 1000;
const tabs = [
  { key: "many", title: "많은 줄" },
  { key: "days", title: "날짜별" },
  { key: "none", title: "없음" },
  { key: "failing", title: "실패" },
];

/** Stands for the service: a thousand rows over the last months, none, or a failure. */
const readRows = async (kind: string, page: number) => {
  // The wait comes before the failure too, so both outcomes pass through a loading state.
  await sleep(300);
  if (kind === "failing") throw new Error("gallery");
  const rows = Array.from({ length: kind === "none" ? 0 : PAGE_SIZE }, (_, place) => {
    // Ids run on across pages and never repeat: page 2, place 0 gives 1 * 20 + 0 + 1 = 21.
    const id = (page - 1) * PAGE_SIZE + place + 1;
    // Each row is a third of a day older than the one before, so about three share a date: id 3 is
    // one day old, id 30 ten.
    return { id, createdAt: new Date(Date.now() - (id * DAY) / 3).toISOString() };
  });
  // Replaces any `isLast` from `pageOf`. Page 50 ends the list at 50 * 20 = 1000 rows.
  return { ...pageOf({ rows }, page, PAGE_SIZE), isLast: rows.length === 0 || page === 50 };
};

const Row = ({ id }: { id: number }) => (
  <Typography variant="BODY7" color="GRAY8" style={styles.row}>{`기록 ${id}`}</Typography>
);

const Page = ({ kind }: { kind: string }) => {
  // `kind` in the key keeps the tabs' pages apart. Without retries the failing tab shows its error
  // after one attempt.
  const query = usePagedQuery({ key: ["gallery", kind], queryFn: (page) => readRows(kind, page), retry: false });
  const state = { query, empty: <Placeholder prefix="목록" /> };
  return kind === "days" ? (
    <DayList {...state} dateOf={({ createdAt }) => createdAt} renderItem={({ item }) => <Row id={item.id} />} />
  ) : (
    <PagedList {...state} renderItem={({ item }) => <Row id={item.id} />} />
  );
};

export const Paging = () => {
  const [index, setIndex] = useState(0);
  return (
    <Section title="TabPages, PagedList, DayList">
      <View style={styles.box}>
        <TabPages tabs={tabs} index={index} onChangeIndex={setIndex} renderPage={({ key }) => <Page kind={key} />} />
      </View>
    </Section>
  );
};

const styles = StyleSheet.create({
  box: { height: 400, borderWidth: 1, borderColor: colors.GRAY3 },
  row: { paddingVertical: 12, paddingHorizontal: 20 },
});
