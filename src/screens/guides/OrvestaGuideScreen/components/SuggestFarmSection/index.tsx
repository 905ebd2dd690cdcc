/*
 * Introduces the two kinds of spot, the user's own and the neighbourhood's, in one folding menu
 * apiece. Within a menu an Introduction says what the spot is, and a GuideSteps then shows how to
 * use it. The menus open and close independently.
 */
import { icons } from "@/assets";

import { FoldingMenu } from "../FoldingMenu";
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { GroupLine, Introduction } from "../panels";
import {
  SPOT_GUIDE_PERSONAL1,
  SPOT_GUIDE_PERSONAL2,
  SPOT_GUIDE_PERSONAL3,
  SPOT_GUIDE_SHARED1,
  SPOT_GUIDE_SHARED2,
  SPOT_GUIDE_SHARED3,
  SPOT_GUIDE_SHARED4,
} from "./assets";

/**
 * The Introduction has to stay outside GuideSteps, or it would take a number and a circle.
 * Numbering starts anew in the second menu, so the groups run from 1 to 3 and from 1 to 4. The
 * last step puts its second text in descriptionUnderImage, which places it below the picture,
 * while its description stays above.
 */
export const SuggestFarmSection = () => (
  <GuidePage title="스팟안내" subTitle="오르베스타에 있는 스팟을 소개할게요.">
    <FoldingMenu title="내 스팟 안내" image={icons.PERSONAL_SPOT}>
      <Introduction
        heading="내 스팟이란?"
        text={"내가 원하는 곳 어디든 만들 수 있고,\n나에게만 보이고 나만 체크인하는 스팟이에요."}
      />
      <GuideSteps
        steps={[
          {
            title: "원하는 장소에 내 스팟을 만들어 보세요",
            description: "홈 화면 [스팟추가] 메뉴를 통해 최대 5개까지 내 스팟을 만들 수 있어요.",
            image: { source: SPOT_GUIDE_PERSONAL1 },
          },
          { title: "스팟 위치에 직접 방문하여 체크인해 주세요", image: { source: SPOT_GUIDE_PERSONAL2 } },
          {
            title: "체크인 완료 후 포인트 획득!",
            description: "체크인한 뒤 짧은 기록을 남길 수 있어요.",
            image: { source: SPOT_GUIDE_PERSONAL3 },
          },
        ]}
      />
    </FoldingMenu>
    <GroupLine />
    <FoldingMenu title="동네 스팟 안내" image={icons.SHARED_SPOT}>
      <Introduction heading="동네 스팟이란?" text={"동네 이웃들과 함께\n체크인하는 스팟이에요."} />
      <GuideSteps
        steps={[
          { title: "지도에서 동네 스팟을 찾아보세요", image: { source: SPOT_GUIDE_SHARED1 } },
          { title: "동네 스팟에 직접 방문하여 체크인해 주세요", image: { source: SPOT_GUIDE_SHARED2 } },
          {
            title: "체크인 완료 후 포인트 획득!",
            description: "체크인한 뒤 동네 주민들과 이야기를 나눠 보세요.",
            image: { source: SPOT_GUIDE_SHARED3 },
          },
          {
            title: "체크인한 뒤 동네 스팟의 체크인 랭킹을 확인해 보세요",
            description: "체크인 랭킹 1위를 한 사용자에게는 동네스팟 주인의 권한이 부여됩니다.",
            image: { source: SPOT_GUIDE_SHARED4 },
            descriptionUnderImage: "동네 스팟의 주인이 되면 동네 스팟의 소개글을 작성하고, 추가 혜택을 받을 수 있어요.",
          },
        ]}
      />
    </FoldingMenu>
  </GuidePage>
);
