/*
 * Static page on renting a kickboard, in four numbered steps.
 */
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { RENTAL1_1, RENTAL2_1, RENTAL3_1, RENTAL4_1 } from "./assets";

/**
 * With hasRoomBelow the scrolled content ends with 80 of extra padding, on top of the 40 below the
 * last step. The pictures take the default size.
 */
export const RentalSection = () => (
  <GuidePage title="빌려타기란?" subTitle={"스테이션 혹은 길거리의\n킥보드를 대여하는 것을 말해요."} hasRoomBelow>
    <GuideSteps
      steps={[
        {
          title: "길거리나 스테이션에 있는 킥보드를 찾아보세요",
          description: "지도 아래의 필터 버튼을 누르면 길거리와 스테이션의 모든 킥보드를 볼 수 있어요.",
          image: { source: RENTAL1_1 },
        },
        { title: "대여할 킥보드를 선택해 주세요", image: { source: RENTAL2_1 } },
        { title: "‘빌려타기’ 버튼을 클릭해 주세요", image: { source: RENTAL3_1 } },
        {
          title: "안전 수칙을 확인한 뒤, 킥보드 브랜드의 앱에서 대여를 완료해 주세요",
          image: { source: RENTAL4_1 },
        },
      ]}
    />
  </GuidePage>
);
