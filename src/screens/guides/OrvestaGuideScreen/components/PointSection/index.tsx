/*
 * Explains how points and badges are exchanged, in two folding menus with a line between them.
 * Both start closed, so the page first shows just the heading and the two rows.
 */
import { images } from "@/assets";
import { strings } from "@/constants";

import { FoldingMenu } from "../FoldingMenu";
import { GuideSteps } from "../GuideListItem";
import { GuidePage } from "../GuidePage";
import { GroupLine } from "../panels";
import {
  BADGE_GUIDE1,
  BADGE_GUIDE2,
  BADGE_GUIDE3,
  BADGE_GUIDE4,
  POINT_GUIDE1,
  POINT_GUIDE2,
  POINT_GUIDE3,
  POINT_GUIDE4,
} from "./assets";

/**
 * Each menu has a GuideSteps of its own, so both groups count from 1 to 4 and the dashed line ends
 * at the fourth step. Putting the steps into one list would number them through to 8.
 */
export const PointSection = () => (
  <GuidePage title="포인트 사용은 어떻게?" subTitle="모바일 쿠폰과 굿즈로 교환할 수 있어요">
    <FoldingMenu title={strings.GIFT_SHOP_PURCHASE_GUIDE} image={images.CHARACTER_COUPON_52_52}>
      <GuideSteps
        steps={[
          { title: "리워드 화면에서 ‘모바일 쿠폰 교환’ 메뉴를 찾아 주세요", image: { source: POINT_GUIDE1 } },
          { title: "쿠폰 교환 화면에서 브랜드와 가격대를 선택해 주세요", image: { source: POINT_GUIDE2 } },
          { title: "상품을 확인하고 교환해 주세요", image: { source: POINT_GUIDE3 } },
          { title: "주문한 상품은 ‘내 정보 > 교환함’에서 확인할 수 있어요", image: { source: POINT_GUIDE4 } },
        ]}
      />
    </FoldingMenu>
    <GroupLine />
    <FoldingMenu title={strings.BADGE_GOODS_EXCHANGE_GUIDE} image={images.CHARACTER_HEART_52_52}>
      <GuideSteps
        steps={[
          { title: "리워드 화면에서 배지 교환 메뉴를 열어 주세요", image: { source: BADGE_GUIDE1 } },
          {
            title: "획득한 스페셜 배지 중 실물 굿즈로 교환할 배지를 선택해 주세요",
            image: { source: BADGE_GUIDE2 },
          },
          { title: "배송지를 입력해 주세요", image: { source: BADGE_GUIDE3 } },
          { title: "신청 완료! 배송 정보는 알림으로 알려드려요", image: { source: BADGE_GUIDE4 } },
        ]}
      />
    </FoldingMenu>
  </GuidePage>
);
