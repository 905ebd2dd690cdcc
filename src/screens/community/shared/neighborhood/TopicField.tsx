/*
 * Shows the chosen topic in a row that opens a sheet of topics, fetched for the given type. A
 * press on a topic hands its key to onChange and closes the sheet; the choice itself lives with
 * the parent and comes back as the topic prop. The server decides which keys are offered,
 * getTopicEngToKor how they read.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import { type NeighborhoodType, requestFetchNeighborhoodCommunityTopic } from "@/api";
import {
  BottomSheetModal,
  Icon,
  LoadingOrFailure,
  Pressable,
  type SheetModalHandle,
  Typography,
  useBottomSpace,
} from "@/components";
import { useDialog } from "@/hooks";
import { useServerQuery } from "@/query";

import { getTopicEngToKor } from "./getTopicEngToKor";

const QUESTION = "게시글 주제를 선택해주세요";

type Props = {
  type: NeighborhoodType;
  /** The chosen topic's key. */
  topic?: string;
  /**
   * Gets the topic's key, such as "Cafe", and not the name that is shown.
   */
  onChange: (topic: string) => void;
  placeholder?: string;
};

/** The topic of a story or review, which a sheet offers. */
export const TopicField = ({ type, topic, onChange, placeholder = QUESTION }: Props) => {
  const sheet = useRef<SheetModalHandle>(null);
  const bottomSpace = useBottomSpace();
  const { tellFailure } = useDialog();
  // The type is part of the key, so the topics of one type aren't taken for those of another.
  const { data, error, refetch } = useServerQuery({
    key: ["requestFetchNeighborhoodCommunityTopic", type],
    queryFn: () => requestFetchNeighborhoodCommunityTopic(type),
    onFailed: tellFailure,
  });
  // No topic gives undefined and an unknown key gives "". Both are falsy, so either way the row
  // falls back to the placeholder in its paler colour.
  const label = topic && getTopicEngToKor(topic);
  // A key without a name is dropped, as its row would be blank: "Cafe" and an unknown key leave
  // one row, "카페". The result stays undefined until rows arrive, and that alone shows the loading
  // or failure view; an empty list shows the title and nothing below it.
  const topics = data?.rows?.map(({ key }) => ({ key, name: getTopicEngToKor(key) })).filter(({ name }) => name);
  return (
    <>
      <Pressable onPress={() => sheet.current?.present()} style={styles.row}>
        <Icon name="TOPIC" />
        <Typography variant="H7_M" color={label ? "GRAY11" : "GRAY5"} flex={1}>
          {label || placeholder}
        </Typography>
        <Icon name="CHEVRON_RIGHT" />
      </Pressable>
      <BottomSheetModal
        ref={sheet}
        backdrop="clear"
        handleComponent={null}
        isScrollable
        contentsContainerStyle={{ paddingBottom: bottomSpace + 20 }}
      >
        <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" style={styles.title}>
          {QUESTION}
        </Typography>
        {topics?.map(({ key, name }) => (
          <Pressable
            key={key}
            hitSlop={0}
            accessibilityRole="radio"
            accessibilityState={{ checked: key === topic }}
            onPress={() => {
              // Called for the topic that is already chosen, too, so the parent must bear getting
              // the same key again.
              onChange(key);
              sheet.current?.close();
            }}
            style={styles.topic}
          >
            <Typography variant="H7_M" color={key === topic ? "MAIN5" : "GRAY11"}>
              {name}
            </Typography>
          </Pressable>
        ))}
        {!topics && (
          <View style={styles.wait}>
            <LoadingOrFailure failure={error} onRetry={refetch} />
          </View>
        )}
      </BottomSheetModal>
    </>
  );
};

/**
 * The minimum height of wait gives the sheet a body while it has no topics to show.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 56, paddingHorizontal: 20 },
  title: { padding: 20 },
  topic: { justifyContent: "center", minHeight: 48, paddingHorizontal: 20 },
  wait: { minHeight: 160, justifyContent: "center" },
});
