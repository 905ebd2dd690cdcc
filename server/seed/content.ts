/*
 * Fills a new world with the terms, the goods of the gift shop, and the notices and events of the
 * service. Terms and goods go into each seed; the quiet one stops there. The tables hold ages in
 * days, and the seeder turns them into timestamps against the clock, so the content keeps the same
 * age whenever a world is made. Each row is built from defaults first and the table entry last,
 * which lets an entry override a default.
 */
import { buildValues } from "@/platform/config/buildValues";

import type { MediaRow } from "@/api/media";
import { ago, DAY, endOfDayIn, HOUR } from "../clock";
import type { PublishedEvent, PublishedNotice } from "../world/content";
import { publicAddress } from "../world/media";
import { designed } from "./designed";
import { picture, type Scene } from "./pictures";
import { posters } from "./posters";
import type { Seeder } from "./seeder";
import { seedTerms } from "./terms";

const mapLink = `${buildValues.SHORT_LINK_URL}/launch`;
const film = `${publicAddress}/films/golden-kickboard`;

/**
 * Only id, title and body are required. Any other field of a published notice may be given too and
 * then wins over the seeder's default.
 */
type Notice = Pick<PublishedNotice, "id" | "title" | "body"> &
  Partial<PublishedNotice> & {
    daysAgo: number;
    /** Stands over the text. */
    scene?: Scene;
    /** Pops up with this picture when the app opens. */
    poster?: keyof typeof posters;
  };

/**
 * Newest first, with ids falling as the age grows. The seeded inbox links to notice 110 by its id,
 * so that number must stay in step with the alarm there.
 */
const notices: Notice[] = [
  {
    id: 112,
    title: "저녁 산책 지도를 새로 그렸어요",
    daysAgo: 1,
    scene: "night",
    isInTicker: true,
    body:
      "<p>해가 진 뒤에도 걷기 좋은 길 위주로 동네 스팟 40곳을 새로 추가했어요.</p>" +
      `<p><a href="${mapLink}">지도에서 보기</a></p>` +
      `<p>자세한 이야기는 <a href="${buildValues.WEB_SITE_URL}/stories/night-walk">오르베스타 이야기</a>에서 만나보세요.</p>`,
  },
  {
    id: 111,
    title: "$[서울]여의도 킥보드 스테이션 세 곳이 문을 열었어요",
    daysAgo: 4,
    scene: "station",
    isInTicker: true,
    poster: "newStations",
    body: "<p>여의도역, 샛강역, 국회의사당역 앞에서 이제 킥보드를 충전하며 세워둘 수 있어요.</p>",
  },
  {
    id: 110,
    title: "포인트 유효기간 안내",
    daysAgo: 9,
    isInTicker: true,
    body: "<p>포인트는 모은 날부터 1년 동안 쓸 수 있어요. 모으고 쓴 기록은 리워드에서 볼 수 있어요.</p>",
  },
  {
    id: 109,
    title: "$[수원]행궁동에 킥보드 스테이션이 생겼어요",
    daysAgo: 15,
    body: "<p>행궁동 골목에서 이제 킥보드를 충전하며 세워둘 수 있어요.</p>",
  },
  {
    id: 108,
    title: "체크인 거리가 100m로 넓어졌어요",
    daysAgo: 22,
    body: "<p>건물 안에서도 편하게 체크인할 수 있도록 인정 거리를 넓혔어요.</p>",
  },
  {
    id: 107,
    title: "$[수원]수원역 환승센터 공사 안내",
    daysAgo: 30,
    body: "<p>공사가 끝날 때까지 환승센터 앞 스테이션을 쓸 수 없어요. 행궁동 스테이션을 이용해 주세요.</p>",
  },
  {
    id: 106,
    title: "비 오는 날엔 킥보드를 쉬게 해주세요",
    daysAgo: 41,
    scene: "scooter",
    body: "<p>비나 눈이 오면 길이 미끄러워요. 킥보드 미션은 날이 갠 뒤에 함께해요.</p>",
  },
  {
    id: 105,
    title: "커뮤니티 이용 약속",
    daysAgo: 55,
    body: "<p>서로의 동네를 아끼는 마음으로 글을 남겨주세요. 신고가 쌓인 글은 가려질 수 있어요.</p>",
  },
  {
    id: 104,
    title: "특별 배지 굿즈 배송 일정",
    daysAgo: 70,
    body: "<p>굿즈는 신청한 주의 다음 주 금요일에 한꺼번에 보내드려요.</p>",
  },
  {
    id: 103,
    title: "개인정보 처리방침 개정 안내",
    daysAgo: 95,
    body: "<p>수집 항목과 보유 기간을 더 알기 쉽게 고쳤어요.</p>",
  },
  {
    id: 102,
    title: "고객센터 운영시간 변경",
    daysAgo: 120,
    body: "<p>평일 오전 10시부터 오후 6시까지, 점심시간(12시~1시)에는 쉬어요.</p>",
  },
  {
    id: 101,
    title: "오르베스타가 문을 열었어요",
    daysAgo: 200,
    body: "<p>걷고, 들르고, 나누는 동네 생활을 함께 시작해요!</p>",
  },
];

/**
 * Unlike a notice, an event must have a scene, because its picture serves as the banner as well as
 * the head of the text.
 */
type Event = Pick<PublishedEvent, "id" | "title" | "body"> &
  Partial<PublishedEvent> & {
    daysAgo: number;
    /** Below zero for one that is over; without it an event goes on. */
    daysLeft?: number;
    scene: Scene;
    poster?: keyof typeof posters;
  };

/**
 * Newest first. The seeded inbox links to event 206 by its id. An entry with a negative daysLeft
 * is already over: 202 began 75 days ago and ended 61 days ago, so it ran for about two weeks.
 */
const events: Event[] = [
  {
    id: 207,
    title: "황금 킥보드를 찾아라",
    daysAgo: 1,
    scene: "goldenScooter",
    isInTicker: true,
    body:
      "<h2>주워 심으면 최대 3,000P</h2><p>지도에서 금빛으로 반짝이는 킥보드를 스테이션에 심어주세요.</p>" +
      `<p><a href="${mapLink}">황금 킥보드 찾으러 가기</a></p><p>&nbsp;</p>` +
      `<figure class="media"><oembed url="${film}"></oembed></figure><p><a href="${film}">영상 크게 보기</a></p>`,
  },
  {
    id: 206,
    title: "주말엔 동네 한 바퀴",
    daysAgo: 2,
    daysLeft: 12,
    scene: "river",
    isInTicker: true,
    poster: "riverWalk",
    body:
      "<h2>들를 때마다 20P</h2>" +
      "<p>강변 스팟을 이어 걸어보세요. 체크인할 때마다 20P와 스탬프를 받아요. 포인트는 하루 다섯 번까지 드려요.</p>" +
      `<p><a href="${mapLink}">지금 걸으러 가기</a></p>`,
  },
  {
    id: 205,
    title: "$[서울]여의도 가게 쿠폰 산책",
    daysAgo: 5,
    // As long as all of them are offered.
    daysLeft: 12,
    scene: "bakery",
    isInTicker: true,
    poster: "storeCoupons",
    body:
      "<h2>갓 구운 골목</h2><p>지도에서 가게를 누르면 쿠폰을 바로 받을 수 있어요.</p>" +
      '<figure class="table"><table><thead><tr><th>가게</th><th>받는 쿠폰</th></tr></thead><tbody>' +
      "<tr><td>나루 베이커리</td><td>소금빵 2개 사면 1개 더</td></tr>" +
      "<tr><td>카페 물결</td><td>아메리카노 1,000원 할인</td></tr>" +
      "<tr><td>강변 책방</td><td>책 구매 시 엽서 증정</td></tr>" +
      "</tbody></table><figcaption>한 사람에 한 장씩, 받은 날부터 30일 동안 쓸 수 있어요</figcaption></figure>",
  },
  {
    id: 204,
    title: "헤데라 코인 교환 이벤트",
    daysAgo: 8,
    scene: "gift",
    isInTicker: true,
    body: "<h2>모은 포인트를 코인으로</h2><p>지갑을 연결하면 포인트를 헤데라 코인으로 바꿀 수 있어요.</p>",
  },
  {
    id: 203,
    title: "$[수원]화성 성곽길 걷기",
    daysAgo: 12,
    daysLeft: 20,
    scene: "park",
    body: "<h2>성곽을 따라 천천히</h2><p>장안문에서 팔달문까지 걸으며 마음에 드는 곳을 내 스팟으로 남겨보세요.</p>",
  },
  {
    id: 202,
    title: "우리 동네 사진전",
    daysAgo: 75,
    daysLeft: -61,
    scene: "street",
    body: "<h2>함께해 주셔서 고마워요</h2><p>골목과 강변을 담은 사진 328장이 모였어요.</p>",
  },
  {
    id: 201,
    title: "첫 킥보드 정리 챌린지",
    daysAgo: 130,
    daysLeft: -100,
    scene: "station",
    body: "<h2>1,204대가 제자리로</h2><p>넘어진 킥보드를 세워준 이웃들 덕분에 길이 편해졌어요.</p>",
  },
];

/**
 * A good takes its id from its position, starting at 1, so putting a new one in the middle shifts
 * the ids of those after it.
 */
const gifts: { name: string; price: number; scene: Scene }[] = [
  { name: "소프트 쿠키 세트", price: 1500, scene: "gift" },
  { name: "아메리카노 한 잔", price: 2000, scene: "coffee" },
  { name: "버터 소금빵 두 개", price: 5200, scene: "bread" },
  { name: "동네 밥집 식사권", price: 18000, scene: "meal" },
];

/** As the editors of the service write: a picture first, and an empty line between two thoughts. */
const article = (body: string | null, { bufferFullUrl }: Partial<MediaRow> = {}) =>
  (bufferFullUrl ? `<figure class="image"><img src="${bufferFullUrl}" alt=""></figure><p>&nbsp;</p>` : "") +
  (body ?? "").replaceAll(/(<\/(?:p|h2)>)(<p>)/g, "$1<p>&nbsp;</p>$2");

/**
 * The time zone is fixed so that the day named does not depend on where the server runs: an end at
 * 14:59:59 UTC on 9 March is 23:59:59 in Seoul and reads "3월 9일", while 15:00 UTC would already
 * read as the 10th.
 */
const lastDayOf = (endsAt: string) =>
  new Date(endsAt).toLocaleDateString("ko-KR", { month: "long", day: "numeric", timeZone: "Asia/Seoul" });

export const seedContent: Seeder = (world, seed) => {
  seedTerms(world);
  // The scene is taken out before the spread, since it only chooses the picture and is no part of
  // a good.
  gifts.forEach(({ scene, ...gift }, index) =>
    world.rewards.giftShop.goods.push({ ...gift, id: index + 1, picture: picture(world, scene, index) }),
  );
  if (seed === "quiet") return;

  // The fields taken out by name exist only for seeding or are worked out anew below; what remains
  // in notice can be spread into the row as it is.
  for (const { daysAgo, scene, poster, body, ...notice } of notices) {
    // Having a poster is what makes a notice pop up, so the flag and the picture agree. The spread
    // comes last: isInTicker is false unless the entry says otherwise, as 112 does.
    world.content.notices.push({
      isInTicker: false,
      isInPopUp: !!poster,
      createdAt: ago(daysAgo * DAY).toISOString(),
      popUpMedia: poster ? designed(world, posters[poster]) : null,
      body: article(body, scene && picture(world, scene, notice.id)),
      ...notice,
    });
  }
  for (const { daysAgo, daysLeft, scene, poster, body, ...event } of events) {
    const banner = picture(world, scene, event.id);
    // The check is for undefined and not for a falsy value, so that 0 still gives an end date.
    // Null stands for an event that goes on.
    const endsAt = daysLeft === undefined ? null : endOfDayIn(daysLeft);
    // The extra three hours place an event before a notice of the same daysAgo: event 207 is 27
    // hours old, notice 112 is 24. The closing line with the period is built from the endsAt
    // derived above, so change an end through daysLeft to keep row and text alike.
    world.content.events.push({
      isInTicker: false,
      endsAt,
      appPopUpViewable: !!poster,
      createdAt: ago(daysAgo * DAY + 3 * HOUR).toISOString(),
      eventBannerMedia: banner,
      eventPopUpMedia: poster ? designed(world, posters[poster]) : null,
      body: article(body, banner) + (endsAt ? `<p>&nbsp;</p><p>이벤트 기간: ${lastDayOf(endsAt)}까지</p>` : ""),
      ...event,
    });
  }
};
