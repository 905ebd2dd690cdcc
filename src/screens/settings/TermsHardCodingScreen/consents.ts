/**
 * Holds the wording of two consents for the coin event, keyed by number, for the screen that looks
 * one up and lays it out. The record is partial, so whoever reads it must handle an id without an
 * entry. Articles are numbered by their place in the array, so the headings carry no numbers, and
 * a heading may occur only once in a consent because it is the React key.
 */
type Consent = { title: string; opening?: string; articles: { heading: string; text: string }[] };

/**
 * Shared by both consents, so the period they state can't drift apart.
 */
const RETENTION = "이벤트 종료 후 3개월간 보관 후 파기";

/** What somebody who wants the event's coins agrees to, by the ids that its links use. */
export const coinEventConsents: Partial<Record<number, Consent>> = {
  1: {
    title: "[필수] 개인정보 제3자 제공 동의",
    articles: [
      { heading: "제공받는 자", text: "Tamrix (YW전자)" },
      { heading: "제공하는 항목", text: "이용자의 Tamrix 지갑 주소" },
      { heading: "제공 목적", text: "가상화폐 지급" },
      { heading: "보유 및 이용 기간", text: RETENTION },
      {
        heading: "동의를 거부할 권리",
        text: "개인정보 제공에 동의하지 않을 수 있으며, 이 경우 이벤트에 참여하지 않으시면 됩니다.",
      },
    ],
  },
  2: {
    title: "[필수] 개인정보 수집/이용 동의",
    opening:
      "개인정보보호법에 따라 이벤트에 참여하시는 분께 수집하는 개인정보의 항목, 수집 및 이용 목적, 보유 및 이용 기간, 동의를 거부할 권리와 거부할 때의 불이익을 안내해 드립니다. 자세히 읽은 뒤 동의해 주세요.",
    articles: [
      {
        heading: "수집하는 개인정보 항목",
        text: "서비스 제공에 필요한 최소한의 개인정보만 수집합니다. 이 이벤트에서는 오르베스타 앱과 연결한 Tamrix 전자지갑 주소, 헤데라 코인 지급 내역과 지급 일자를 수집합니다.",
      },
      { heading: "수집 및 이용 목적", text: "이벤트 기간 동안 이용자의 지갑으로 가상화폐를 지급하기 위해 이용합니다." },
      { heading: "보유 및 이용 기간", text: RETENTION },
      {
        heading: "동의를 거부할 권리",
        text: "개인정보 수집과 이용에 동의하지 않을 수 있습니다. 다만 필수 항목에 동의하지 않으면 이벤트 참여가 어려울 수 있습니다.",
      },
    ],
  },
};
