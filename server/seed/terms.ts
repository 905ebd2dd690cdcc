/*
 * Writes the service's terms into the content of a world, each with a history of dated HTML
 * bodies. An entry states only what differs from the usual flags, and seedTerms fills in the rest.
 * Older versions are not written out: bodyOf makes them by leaving articles off the end of the
 * current text. That is why new articles belong at the end, unless they should appear in the older
 * versions as well.
 */
import { ago, DAY } from "../clock";
import type { World } from "../world";
import type { Terms } from "../world/content";

/** Ids of the terms that other parts of the seed and of the service ask for. */
export const termsIds = { marketing: 5, benefits: 6, licence: 7, plusLocation: 8 } as const;

/**
 * Id and title are required, and any other stored field may be given to replace its default. The
 * articles serve only to build the bodies and are not stored themselves.
 */
type Document = Pick<Terms, "id" | "title"> & Partial<Terms> & { articles: [heading: string, text: string][] };

const documents: Document[] = [
  {
    id: 1,
    title: "서비스 이용약관",
    articles: [
      ["목적", "이 약관은 오르베스타가 제공하는 동네 생활 서비스를 이용하는 조건과 절차를 정합니다."],
      ["계정", "한 사람은 하나의 계정만 만들 수 있으며, 계정을 다른 사람에게 빌려줄 수 없습니다."],
      ["포인트", "포인트는 체크인과 미션 등으로 모을 수 있고, 탈퇴하면 모두 사라집니다."],
      ["이용 제한", "위치를 속이거나 다른 이용자에게 피해를 주면 이용이 제한될 수 있습니다."],
    ],
  },
  {
    id: 2,
    title: "위치기반서비스 이용약관",
    articles: [
      ["서비스 내용", "현재 위치를 이용해 가까운 스팟과 킥보드를 보여주고 체크인을 확인합니다."],
      ["보유 기간", "체크인에 쓰인 위치정보는 확인이 끝나면 지체 없이 파기합니다."],
      ["이용자의 권리", "이용자는 언제든지 위치정보 이용에 대한 동의를 거둘 수 있습니다."],
    ],
  },
  {
    id: 3,
    title: "개인정보 처리방침",
    descriptionTitle: "개인정보 처리방침",
    descriptionHtmlBody: "<p>수집하는 항목과 보유 기간이 더 알기 쉽게 정리되었습니다.</p>",
    articles: [
      ["수집 항목", "로그인 계정의 식별값, 본인확인 결과, 닉네임, 서비스 이용 기록을 수집합니다."],
      ["이용 목적", "회원 확인, 포인트 지급, 고객 문의 응대와 부정 이용 방지에 이용합니다."],
      ["보유 기간", "탈퇴하면 지체 없이 파기하며, 법령이 정한 기록은 그 기간 동안만 보관합니다."],
    ],
  },
  {
    id: 4,
    title: "개인정보 수집 및 이용",
    isOnlyAgreement: true,
    articles: [["동의", "회원가입과 본인확인에 필요한 최소한의 개인정보를 수집하고 이용하는 데 동의합니다."]],
  },
  {
    id: termsIds.marketing,
    title: "개인정보 마케팅 활용",
    optionable: true,
    isMarketing: true,
    articles: [["안내", "동네 가게의 쿠폰과 이벤트 소식을 푸시 알림과 문자로 보내드립니다."]],
  },
  {
    id: termsIds.benefits,
    title: "맞춤 혜택을 위한 개인정보 이용",
    optionable: true,
    articles: [["안내", "자주 가는 동네와 관심사를 바탕으로 알맞은 혜택을 골라 보여드립니다."]],
  },
  {
    id: termsIds.licence,
    title: "고유식별정보 수집 이용 (운전면허정보)",
    optionable: true,
    isPlus: true,
    articles: [["안내", "킥보드를 옮기는 미션에 필요한 운전면허를 확인하기 위해 면허번호를 수집합니다."]],
  },
  {
    id: termsIds.plusLocation,
    title: "위치정보 제3자 제공",
    optionable: true,
    isPlus: true,
    articles: [["안내", "미션을 하는 동안의 위치를 해당 킥보드 운영사에 제공합니다."]],
  },
];

/**
 * Version 3 has all the articles and each step back loses one: of four articles, version 2 keeps
 * three and version 1 keeps two. At least one is kept however short the list. Articles are
 * numbered by position after the cut, so the numbers run on without gaps.
 */
const bodyOf = (articles: Document["articles"], version: number) =>
  articles
    .slice(0, Math.max(1, articles.length - 3 + version))
    .map(([heading, text], index) => `<h3>제${index + 1}조 (${heading})</h3><p>${text}</p>`)
    .join("");

/** Documents of several articles have grown over three versions, the newest first. */
export const seedTerms = ({ content }: World) => {
  for (const { articles, ...document } of documents) {
    // With a single article, every version would have the same body, so only version 3 is made.
    const versions = articles.length > 1 ? [3, 2, 1] : [3];
    // The defaults stand before the spread, so whatever the document states wins over them. For
    // document 1 the newest version gets id 1 * 10 + 3 = 13 and is dated 190 days ago; the oldest
    // gets id 11 and is dated 570 days ago.
    content.terms.push({
      optionable: false,
      isMarketing: false,
      isPlus: false,
      isOnlyAgreement: false,
      descriptionTitle: null,
      descriptionHtmlBody: null,
      ...document,
      histories: versions.map((version) => ({
        id: document.id * 10 + version,
        releasedAt: ago((4 - version) * 190 * DAY).toISOString(),
        body: bodyOf(articles, version),
      })),
    });
  }
};
