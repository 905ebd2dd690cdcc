import { buildValues } from "@/platform/config/buildValues";

import type { MediaRow } from "@/api/media";
import { ago, DAY, HOUR } from "../clock";
import type { PublishedEvent, PublishedNotice } from "../world/content";
import { publicAddress } from "../world/media";
import { designed } from "./designed";
import { picture, type Scene } from "./pictures";
import { posters } from "./posters";
import type { Seeder } from "./seeder";
import { seedTerms } from "./terms";

const mapLink = `${buildValues.SHORT_LINK_URL}/launch`;
const film = `${publicAddress}/films/golden-kickboard`;

type Notice = Pick<PublishedNotice, "id" | "title" | "body"> &
  Partial<PublishedNotice> & {
    daysAgo: number;
    /** Stands over the text. */
    scene?: Scene;
    /** Pops up with this picture when the app opens. */
    poster?: keyof typeof posters;
  };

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
    body: "<p>포인트는 모은 날부터 1년 동안 쓸 수 있어요. 사라지기 30일 전에 알림으로 알려드릴게요.</p>",
  },
  {
    id: 109,
    title: "$[수원]행궁동 골목 스팟이 늘어났어요",
    daysAgo: 15,
    body: "<p>행궁동 공방 거리와 화성 성곽길에 동네 스팟 12곳이 생겼어요.</p>",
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
    body: "<p>공사가 끝날 때까지 환승센터 앞 스테이션을 쓸 수 없어요. 가까운 매산시장 스테이션을 이용해 주세요.</p>",
  },
  {
    id: 106,
    title: "비 오는 날엔 킥보드를 쉬게 해주세요",
    daysAgo: 41,
    scene: "scooter",
    body: "<p>비나 눈이 오면 안전을 위해 킥보드 미션이 잠시 멈춰요.</p>",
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

type Event = Pick<PublishedEvent, "id" | "title" | "body"> &
  Partial<PublishedEvent> & { daysAgo: number; scene: Scene; poster?: keyof typeof posters };

const events: Event[] = [
  {
    id: 207,
    title: "황금 킥보드를 찾아라",
    daysAgo: 1,
    scene: "goldenScooter",
    body:
      "<h2>주워 심으면 최대 3,000P</h2><p>지도에서 금빛으로 반짝이는 킥보드를 스테이션에 심어주세요.</p>" +
      `<p><a href="${mapLink}">황금 킥보드 찾으러 가기</a></p><p>&nbsp;</p>` +
      `<figure class="media"><oembed url="${film}"></oembed></figure><p><a href="${film}">영상 크게 보기</a></p>`,
  },
  {
    id: 206,
    title: "주말엔 동네 한 바퀴",
    daysAgo: 2,
    scene: "river",
    isInTicker: true,
    poster: "riverWalk",
    body:
      "<h2>세 곳만 들러도 100P</h2><p>이번 주말, 강변 스팟 세 곳에서 체크인하면 100P를 더 드려요.</p>" +
      `<p><a href="${mapLink}">지금 걸으러 가기</a></p>`,
  },
  {
    id: 205,
    title: "$[서울]여의도 빵집 지도 도장 깨기",
    daysAgo: 5,
    scene: "bakery",
    isInTicker: true,
    poster: "bakeryTour",
    body:
      "<h2>갓 구운 골목</h2><p>여의도 빵집 다섯 곳에 체크인하고 쿠폰을 받아보세요.</p>" +
      '<figure class="table"><table><thead><tr><th>도장</th><th>받는 쿠폰</th><th>기간</th></tr></thead><tbody>' +
      "<tr><td>1개</td><td>소금빵 500원 할인</td><td>받은 날부터 7일</td></tr>" +
      "<tr><td>3개</td><td>아메리카노 한 잔</td><td>받은 날부터 14일</td></tr>" +
      "<tr><td>5개</td><td>식빵 한 봉지와 잼 세트</td><td>받은 날부터 30일</td></tr>" +
      "</tbody></table><figcaption>쿠폰은 한 사람에 한 번씩 드려요</figcaption></figure>",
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
    scene: "park",
    body: "<h2>성곽을 따라 5km</h2><p>장안문에서 팔달문까지, 다섯 스팟을 이어 걸어요.</p>",
  },
  {
    id: 202,
    title: "우리 동네 사진전",
    daysAgo: 75,
    scene: "street",
    hasEnded: true,
    body: "<h2>함께해 주셔서 고마워요</h2><p>골목과 강변을 담은 사진 328장이 모였어요.</p>",
  },
  {
    id: 201,
    title: "첫 킥보드 정리 챌린지",
    daysAgo: 130,
    scene: "station",
    hasEnded: true,
    body: "<h2>1,204대가 제자리로</h2><p>넘어진 킥보드를 세워준 이웃들 덕분에 길이 편해졌어요.</p>",
  },
];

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

export const seedContent: Seeder = (world, seed) => {
  seedTerms(world);
  gifts.forEach(({ scene, ...gift }, index) =>
    world.rewards.giftShop.goods.push({ ...gift, id: index + 1, picture: picture(world, scene, index) }),
  );
  if (seed === "quiet") return;

  for (const { daysAgo, scene, poster, body, ...notice } of notices) {
    world.content.notices.push({
      isInTicker: false,
      isInPopUp: !!poster,
      createdAt: ago(daysAgo * DAY).toISOString(),
      popUpMedia: poster ? designed(world, posters[poster]) : null,
      body: article(body, scene && picture(world, scene, notice.id)),
      ...notice,
    });
  }
  for (const { daysAgo, scene, poster, body, ...event } of events) {
    const banner = picture(world, scene, event.id);
    world.content.events.push({
      isInTicker: false,
      hasEnded: false,
      appPopUpViewable: !!poster,
      createdAt: ago(daysAgo * DAY + 3 * HOUR).toISOString(),
      eventBannerMedia: banner,
      eventPopUpMedia: poster ? designed(world, posters[poster]) : null,
      body: article(body, banner),
      ...event,
    });
  }
};
