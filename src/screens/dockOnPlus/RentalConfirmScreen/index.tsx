/*
 * Tells that the kickboard has already paid out today, and offers the guide for riding it anyway
 * or the way back to the map.
 */
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { NoticePage, NoticeText } from "../shared/NoticePage";

/** This kickboard has paid its points today; it may be ridden all the same. */
export default function RentalConfirmScreen() {
  const { device } = useScreenRoute<"RentalConfirm">().params;
  const navigation = useScreenNavigation();
  // `canGetBenefit: false` goes along so that the guide's heading doesn't promise points.
  return (
    <NoticePage
      title={"오늘 이미 포인트를 받은 기기\u00a0입니다. 포인트는 한 기기당 하루에 한 번만 제공됩니다."}
      picture="STACKED_COIN"
      button="계속 타고 심을래요"
      onPress={() => navigation.navigate("RentalGuide", { device, canGetBenefit: false })}
      link={{ label: "지도로 이동", onPress: navigation.popToTop }}
    >
      <NoticeText>{"스테이션 근처에 있는 다른 킥보드를 타고 심은 후\n추가로 포인트를 받아보세요."}</NoticeText>
    </NoticePage>
  );
}
