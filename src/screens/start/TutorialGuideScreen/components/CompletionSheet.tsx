/*
 * Shows the sheet at the end of a guide, which its parent reaches through ref. The button runs
 * onPressGetPoint with or without a reward; canGetPoint only changes the words. Nothing here
 * closes the sheet, so that is left to the parent.
 */
import { type Ref, useState } from "react";
import { StyleSheet } from "react-native";

import { requestFetchTutorialCards } from "@/api";
import { BottomSheetContentsFit, Button, type SheetHandle, Typography, useBottomSpace } from "@/components";
import { shadowPresets } from "@/constants";
import { queryKeys, useServerQuery } from "@/query";

type Props = { ref: Ref<SheetHandle>; title: string; canGetPoint: boolean; onPressGetPoint: () => Promise<void> };

/**
 * Used in the sentence while no cards are there: five cards give 5, none loaded gives 4. An empty
 * list would give 0, as ?? replaces only null and undefined.
 */
const USUAL_COUNT = 4;

/** Ends a guide; its button is the only way out. */
export const CompletionSheet = ({ ref, title, canGetPoint, onPressGetPoint }: Props) => {
  const bottomSpace = useBottomSpace();
  const [isSending, setIsSending] = useState(false);
  const { data: cards } = useServerQuery({
    key: queryKeys.tutorialCards,
    queryFn: requestFetchTutorialCards,
    retry: false,
  });
  // The button shows loading until the promise resolves. A rejection would skip the last step, so
  // onPressGetPoint has to deal with its own failures.
  const press = async () => {
    setIsSending(true);
    await onPressGetPoint();
    setIsSending(false);
  };
  return (
    <BottomSheetContentsFit
      ref={ref}
      backdrop="dim"
      dismissable={false}
      enableContentPanningGesture={false}
      handleComponent={null}
      style={shadowPresets.DP16}
      contentsStyle={[styles.contents, { paddingBottom: bottomSpace }]}
    >
      <Typography variant="H4_B" color="GRAY11" textAlign="center">
        {title} 튜토리얼을 완료했어요.
      </Typography>
      {canGetPoint && (
        <Typography variant="BODY6" color="GRAY8" textAlign="center" mt={8}>
          튜토리얼 {cards?.length ?? USUAL_COUNT}개를 모두 완료하면, {"추가로\u00a0500P\u00a0드려요."}
        </Typography>
      )}
      <Button
        label={canGetPoint ? "포인트 받기" : "확인"}
        isLoading={isSending}
        onPress={press}
        style={styles.button}
      />
    </BottomSheetContentsFit>
  );
};

const styles = StyleSheet.create({
  contents: { paddingHorizontal: 20, paddingTop: 32 },
  button: { marginTop: 24 },
});
