/*
 * Shows what taking part costs and, on agreement, stores the consent and asks again whether the
 * user may take part. That check may hand back a callback, which is run before this page goes
 * back.
 */
import { StyleSheet, View } from "react-native";

import { UnorderedListItem } from "@/components";
import { colors } from "@/constants";
import { useDialog } from "@/hooks";
import { useCheckCanDockOnPlus } from "@/missions/dockOnPlus/useCheckCanDockOnPlus";
import { useScreenNavigation } from "@/navigation";
import { changeCustomerJson } from "@/stores";

import { NoticePage } from "../shared/NoticePage";

const NOTES = [
  "zuva 플러스 참여 시 1,000P가 선차감되며, 성공하면 반환돼요. 단, 실패하면 참여 포인트가 반환되지 않아요.",
  "킥보드 불법 주차 시 견인비가 청구될 수 있어요. 견인비는 포인트에서 자동 차감되거나 별도로 안내돼요.",
];

/** Whoever takes part knows what it costs. */
export default function PlusPointDeductionConfirmScreen() {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const { checkCanDockOnPlus } = useCheckCanDockOnPlus();

  const agree = async () => {
    try {
      // Awaited before the check, so that the check starts only after the consent has been stored.
      // If either fails, the page stays open, the failure is told and the user can press again.
      await changeCustomerJson({ isAgreePointDeductionGuide: true });
      const { callback: openNextGate } = await checkCanDockOnPlus();
      // Without a callback there is nothing more to open, and the page just goes back.
      openNextGate?.();
      navigation.goBack();
    } catch (failure) {
      tellFailure(failure);
    }
  };

  return (
    <NoticePage
      title={"zuva 플러스 참여 전\n포인트 차감 내용을 확인해주세요"}
      picture="CHARACTER_DOCK_ON_HELMET_HAPPY"
      button="확인"
      onPress={agree}
    >
      <View style={styles.notes}>
        {NOTES.map((note) => (
          <UnorderedListItem key={note} listType="middot" label={note} labelStyle={styles.note} />
        ))}
      </View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ notes: { gap: 8 }, note: { color: colors.GRAY8 } });
