/*
 * Static page that explains opening a neighbourhood spot in four numbered steps.
 */
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { CREATE_SHARED_SPOT1_1, CREATE_SHARED_SPOT2_1, CREATE_SHARED_SPOT3, CREATE_SHARED_SPOT4_1 } from "./assets";

/**
 * Heights here pair with the default width of 291, so the first picture gets the ratio 291 / 365.
 * The third passes none and falls back to 300. Replacing a drawing with one of other proportions
 * means changing its height too.
 */
export const CreateSharedSpot = () => (
  <GuidePage
    title="동네 스팟 만들기"
    subTitle={"동네 이웃 모두가 방문하여 체크인 하는 스팟을\n직접 개설할 수 있어요."}
    hasRoomBelow
  >
    <GuideSteps
      steps={[
        {
          title: "체크인 30회를 달성하여 동네 스팟을 만들 수 있는 권한을 획득해 주세요",
          image: { source: CREATE_SHARED_SPOT1_1, height: 365 },
        },
        {
          title: "‘내정보 > 동네 스팟 개설하기’ 메뉴를 선택해 주세요",
          image: { source: CREATE_SHARED_SPOT2_1, height: 267 },
        },
        { title: "동네 스팟으로 개설할 위치를 설정해 주세요", image: { source: CREATE_SHARED_SPOT3 } },
        {
          title: "개설 완료!",
          description:
            "일정 시간 지난 뒤 동네 스팟이 바로 개설돼요.\n개설된 스팟에 꾸준히 방문하지 않으면 만든 동네 스팟이 사라질 수 있어요.",
          image: { source: CREATE_SHARED_SPOT4_1, height: 362 },
        },
      ]}
    />
  </GuidePage>
);
