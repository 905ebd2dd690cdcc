/*
 * Static page that explains checking in as four numbered steps with a picture apiece.
 */
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { CHECK_IN1, CHECK_IN2, CHECK_IN3, CHECK_IN4 } from "./assets";

/**
 * The numbers follow the array order. No picture passes a size, so GuideSteps draws them at its
 * default of 291 by 300.
 */
export const CheckInSection = () => (
  <GuidePage title="체크인이란?" subTitle={"오르베스타의 모든 스팟을\n직접 방문하여 출석 인증을 하는 것을 말해요."}>
    <GuideSteps
      steps={[
        { title: "체크인 지도에서 방문할 수 있는 스팟을 살펴보세요", image: { source: CHECK_IN1 } },
        { title: "스팟의 위치를 확인하고 직접 찾아가세요", image: { source: CHECK_IN2 } },
        {
          title: "실제 스팟 위치에서 체크인 버튼이 활성화되는지 확인해 주세요",
          description: "스팟 위치에 있는 것이 확인되면 체크인 버튼이 활성화 돼요. ",
          image: { source: CHECK_IN3 },
        },
        {
          title: "체크인 버튼을 누르면 완료!",
          description: "1일 5회 체크인 포인트를 받을 수 있어요.",
          image: { source: CHECK_IN4 },
        },
      ]}
    />
  </GuidePage>
);
