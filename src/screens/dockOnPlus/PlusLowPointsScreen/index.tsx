/*
 * Shows a fixed notice that taking part needs 1,000P, with one button that goes back; it neither
 * reads nor checks the balance itself.
 */
import { useScreenNavigation } from "@/navigation";

import { NoticePage, NoticeText } from "../shared/NoticePage";

/** The balance doesn't cover the stake. */
export default function PlusLowPointsScreen() {
  const { goBack } = useScreenNavigation();
  return (
    <NoticePage
      title={"1,000P 보유하고 있어야\nzuva 플러스에 참여 가능해요."}
      picture="CHARACTER_DOCK_ON_HELMET_HAPPY"
      button="확인"
      onPress={goBack}
    >
      <NoticeText>다른 활동으로 1,000P 보유한 다음 시도해 주세요.</NoticeText>
    </NoticePage>
  );
}
