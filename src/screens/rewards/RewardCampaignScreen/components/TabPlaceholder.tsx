import { StyleSheet } from "react-native";

import { Placeholder } from "@/components";

/** Stands in a tab without campaigns. */
export const TabPlaceholder = () => (
  <Placeholder replace={"추가 적립 포인트를 준비중이에요.\n조금만 기다려 주세요!"} style={styles.room} />
);

const styles = StyleSheet.create({ room: { minHeight: 300 } });
