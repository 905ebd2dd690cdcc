/*
 * Static page on parking a rented kickboard at a station, in three numbered steps.
 */
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { ModulePanel } from "../panels";
import { DOCK_OFF1, DOCK_OFF2, DOCK_OFF3 } from "./assets";

/**
 * The first description is an element, not a string, so ModulePanel is drawn as it stands, without
 * text styling around it.
 */
export const DockOffSection = () => (
  <GuidePage title="타고심기란?" subTitle={"대여한 킥보드를 스테이션에 안전하게\n주차하는 것을 말해요."} hasRoomBelow>
    <GuideSteps
      steps={[
        {
          title: "모듈이 달린 킥보드를 이용한 뒤 스테이션에 주차해 주세요",
          description: <ModulePanel />,
          image: { source: DOCK_OFF1 },
        },
        { title: "주차한 뒤 오르베스타의 알림을 확인해 주세요", image: { source: DOCK_OFF2 } },
        { title: "포인트 룰렛에 참여하여 포인트를 받으세요", image: { source: DOCK_OFF3 } },
      ]}
    />
  </GuidePage>
);
