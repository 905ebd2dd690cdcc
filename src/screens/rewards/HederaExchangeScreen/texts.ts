import { hederaEventStatus } from "@/constants";

/** The exchange of exactly 3,000 points, and the one of up to 2,000 more. */
export const texts = {
  [hederaEventStatus.EVENT_1_COMPLETED]: {
    PAGE_TITLE_POINT: "3,000P",
    PAGE_TITLE: " 사용하여\n헤데라 코인으로 교환하기",
    PAGE_TITLE_DESCRIPTION: "현재 받을 수 있는 헤데라 코인 수량을 확인하고 교환해 주세요.",
    BUTTON_LABEL: "3,000P 사용하여 헤데라 코인 받기",
    NOTICE: [
      {
        text: "헤데라 코인은 전일 업비트에서 제공하는 종가를 기준으로 적용됩니다. 헤데라 코인 획득 후 거래소 시세에 따라 가치 변동이 있을 수 있습니다.",
      },
      { text: "오르베스타 포인트는 3,000P(1회) 교환 가능합니다." },
      {
        text: "한 번 헤데라 코인으로 전환된 오르베스타 포인트는 환불, 취소가 불가능합니다. 신중하게 생각하고 참여해 주세요.",
      },
    ],
  },
  [hederaEventStatus.EVENT_2_COMPLETED]: {
    PAGE_TITLE_POINT: "2,000P",
    PAGE_TITLE: " 사용하기",
    PAGE_TITLE_DESCRIPTION: "zuva, 체크인을 통해 획득한 포인트를 백원 단위로 입력해 주세요.",
    BUTTON_LABEL: "교환하기",
    NOTICE: [
      {
        text: "추가 교환 이벤트는 첫 3,000P 교환을 완료한 뒤 zuva와 체크인을 통해 획득한 포인트로만 교환 참여할 수 있습니다.(현재 교환 가능한 포인트에서 확인 가능)",
      },
      {
        text: "이벤트로 지급되는 헤데라 코인(HBAR)은 교환 및 지급 전일 거래소(업비트)의 종가를 기준으로 원화 환산 금액 산정하여 지급됩니다.",
      },
      { text: "포인트는 백원단위로만 사용할 수 있으며, 1회만 교환 가능합니다.", isBold: true },
      {
        text: "한 번 헤데라 코인(HBAR)으로 전환된 오르베스타 포인트는 환불, 취소가 불가능합니다. 신중하게 생각하고 참여해 주세요.",
      },
    ],
  },
};
