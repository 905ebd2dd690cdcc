/*
 * Tells that the kickboard didn't unlock and offers the way back to the top or an error report.
 */
import { useDialog } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { NoticePage, NoticeText } from "../shared/NoticePage";

/** The kickboard has stayed locked. */
export default function DockOnPlusUnlockFailureScreen() {
  // The screen can be opened without any params, hence the empty object.
  const { targetPmId } = useScreenRoute<"DockOnPlusUnlockFailure">().params ?? {};
  const navigation = useScreenNavigation();
  const { alert } = useDialog();

  const report = async () => {
    if (typeof targetPmId === "number") return navigation.navigate("ErrorReport", { targetPmId });
    // The alert can't be dismissed casually and is awaited, so the screen closes only after it has
    // been answered.
    await alert("오류 제보가 가능한 기기를 찾을 수 없습니다.", undefined, { dismissable: false });
    navigation.goBack();
  };

  return (
    <NoticePage
      title="앗! 잠금이 풀리지 않았어요."
      picture="CHARACTER_HELMET_SAD"
      button="지도로 이동"
      onPress={navigation.popToTop}
      link={{ label: "오류 제보하기", onPress: report }}
    >
      <NoticeText>일시적인 킥보드 통신오류 등으로 잠금이 풀리지 않았어요. 잠시 후 다시 한번 시도해 보세요.</NoticeText>
    </NoticePage>
  );
}
