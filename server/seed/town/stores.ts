/*
 * Fills a world with the town's stores and their coupons and, except for the "quiet" seed, with
 * visits, bookmarks and reviews. A table of trades supplies the shared texts and prices; seven
 * hand-written stores override parts of them, and two branches for each trade name are then
 * scattered over the regions. Both kinds of store pass through `add` and both kinds of coupon
 * through `offer`, which lay defaults under the given fields. The stores must come before the
 * bookmarks, which look them up by id. One random generator runs through it all, so the order of
 * the draws matters.
 */
import { ago, DAY, endOfDayIn, HOUR } from "../../clock";
import type { World } from "../../world";
import { newId } from "../../world/ids";
import type { Coupon } from "../../world/places/coupons";
import { Visits } from "../../world/places/place";
import type { Store } from "../../world/places/stores";
import { addressFor, at, somewhereIn } from "../geography";
import { neighbours, people } from "../people";
import { picture, type Scene } from "../pictures";
import { couponIds, storeIds } from "../placeIds";
import { pick, randomFrom } from "../../random";
import type { SeedName } from "../seeder";

type Trade = {
  front: Scene;
  goods: Scene;
  price: string | null;
  hours: string;
  dayOff: string | null;
  menus: [name: string, price: number][];
  introduction: string;
  names: string[];
};

/**
 * `satisfies` checks each entry but keeps the five keys as literal types, so `keyof typeof trades`
 * rejects an unknown trade. The order counts too: branch ids are handed out along it, so a name
 * added to the cafes shifts the ids of all later trades.
 */
const trades = {
  cafe: {
    front: "cafe",
    goods: "coffee",
    price: "1만원 미만",
    hours: "평일 08:00 - 21:00\n주말 10:00 - 22:00",
    dayOff: "매주 월요일",
    menus: [
      ["아메리카노", 4000],
      ["카페라테", 4800],
      ["수제 자몽에이드", 6000],
      ["당근 케이크", 6800],
    ],
    introduction: "매일 아침 볶은 원두로 한 잔씩 내려드려요.",
    names: ["카페 담벼락", "커피 한 뼘", "낮은 의자", "로스터리 온기", "느린 오후", "모퉁이 커피"],
  },
  bakery: {
    front: "bakery",
    goods: "bread",
    price: "1만원 미만",
    hours: "매일 07:30 - 20:00",
    dayOff: "첫째 주 일요일",
    menus: [
      ["소금빵", 3200],
      ["통밀 식빵", 5500],
      ["앙버터", 4800],
      ["무화과 깜빠뉴", 7000],
    ],
    introduction: "천연 발효종으로 열두 시간 천천히 부풀립니다.",
    names: ["새벽 오븐", "밀과 소금", "동네 빵집 고소", "버터 한 조각", "빵 굽는 화요일"],
  },
  restaurant: {
    front: "restaurant",
    goods: "meal",
    price: "1만원대",
    hours: "매일 11:00 - 21:30\n쉬는 시간 15:00 - 17:00",
    dayOff: null,
    menus: [
      ["제육 한상", 11000],
      ["된장찌개", 9000],
      ["들기름 막국수", 10000],
      ["계란말이", 8000],
    ],
    introduction: "집밥이 생각나는 날, 편하게 들러주세요.",
    names: ["할머니 손맛", "오늘의 밥상", "국수 한 그릇", "솥밥 정원", "골목 김밥", "두 번째 식탁"],
  },
  florist: {
    front: "flowers",
    goods: "bouquet",
    price: "2만원대",
    hours: "매일 10:00 - 20:00",
    dayOff: "매주 수요일",
    menus: [
      ["계절 한 다발", 25000],
      ["작은 화분", 12000],
      ["드라이플라워", 18000],
    ],
    introduction: "새벽 시장에서 골라온 꽃만 들여놓아요.",
    names: ["꽃이 있는 집", "초록 상점", "들꽃 작업실", "화분 셋"],
  },
  bookshop: {
    front: "bookshop",
    goods: "books",
    price: null,
    hours: "평일 12:00 - 21:00\n주말 11:00 - 19:00",
    dayOff: "매주 화요일",
    menus: [
      ["블라인드 북", 15000],
      ["엽서", 2000],
      ["책과 차 세트", 18000],
    ],
    introduction: "조용히 머물다 가셔도 좋아요. 책갈피는 덤입니다.",
    names: ["밤의 책방", "종이 냄새", "한 칸 서점", "다시 읽는 집"],
  },
} satisfies Record<string, Trade>;

/**
 * `east` and `north` are offsets that `at` turns into coordinates. Whatever else of `Store` is
 * given here replaces the default in `add`.
 */
type Near = Pick<Store, "id" | "name"> & Partial<Store> & { trade: keyof typeof trades; east: number; north: number };

const nearStores: Near[] = [
  {
    id: storeIds.cafe,
    name: "카페 물결",
    trade: "cafe",
    east: 47,
    north: 31,
    isPremium: true,
    checkInCash: 50,
    paidCash: 50,
    homepageUrl: "https://mulgyeol.example",
  },
  { id: storeIds.bakery, name: "나루 베이커리", trade: "bakery", east: -60, north: -38 },
  {
    id: storeIds.florist,
    name: "봄날 꽃집",
    trade: "florist",
    east: 22,
    north: -71,
    isPremium: true,
    checkInCash: 500,
  },
  { id: storeIds.snackBar, name: "강변 분식", trade: "restaurant", east: 88, north: 36, takesCheckIns: false },
  // In a lane without a name of its own.
  { id: storeIds.bookshop, name: "강변 책방", trade: "bookshop", east: -128, north: 20, street: null },
  {
    id: storeIds.inactivated,
    name: "커피창고 여의도점",
    trade: "cafe",
    east: 150,
    north: -90,
    operationalStatus: "Inactivated",
  },
  {
    id: storeIds.closed,
    name: "우동 한 그릇",
    trade: "restaurant",
    east: 140,
    north: 60,
    deletedAt: ago(40 * DAY).toISOString(),
  },
];

/**
 * `daysLeft` isn't stored: `offer` turns it into `issueEndedAt`.
 */
type Offer = Pick<Coupon, "id" | "storeId" | "couponName" | "couponContent"> & Partial<Coupon> & { daysLeft: number };

const offers: Offer[] = [
  {
    id: couponIds.everybody,
    storeId: storeIds.cafe,
    couponName: "첫 방문 환영",
    couponContent: "아메리카노 1,000원 할인",
    daysLeft: 365,
  },
  {
    id: couponIds.soldOut,
    storeId: storeIds.cafe,
    couponName: "선착순 30명",
    couponContent: "당근 케이크 1조각 무료",
    daysLeft: 5,
    left: 0,
  },
  {
    id: couponIds.bookmarkers,
    storeId: storeIds.cafe,
    couponName: "단골 손님께",
    couponContent: "전 음료 사이즈업",
    daysLeft: 365,
    couponTarget: "ZZIM",
  },
  {
    id: couponIds.bakery,
    storeId: storeIds.bakery,
    couponName: "갓 구운 오후",
    couponContent: "소금빵 2개 사면 1개 더",
    daysLeft: 12,
  },
  {
    id: couponIds.bookshop,
    storeId: storeIds.bookshop,
    couponName: "책과 함께",
    couponContent: "책 구매 시 엽서 증정",
    daysLeft: 365,
  },
  {
    id: couponIds.closed,
    storeId: storeIds.closed,
    couponName: "오픈 기념",
    couponContent: "우동 2,000원 할인",
    daysLeft: 3,
  },
];

export const seedStores = (world: World, seed: SeedName) => {
  const random = randomFrom(3);
  const { geography, stores, coupons, reviews } = world.places;

  // Merges in layers, the later winning: address and defaults, then the store's own fields, then
  // `visits`. So the bookshop's `street` stays null whatever `addressFor` gives, and "Inactivated"
  // replaces "Normal". `trade` is taken out first and isn't stored.
  const add = ({ trade: kind, ...store }: Omit<Near, "east" | "north"> & { lat: number; lng: number }) => {
    const trade = trades[kind];
    const front = picture(world, trade.front, store.id);
    const visits = new Visits();
    // Each neighbour has visited with a chance of one half. If the next two draws are 0.5 as well,
    // the visit lies 1 + 10 = 11 days back and the last argument is ceil(3.5) = 4. The quiet seed
    // skips these draws, so its branches can get other regions and premium marks than those of
    // another seed.
    if (seed !== "quiet") {
      for (const id of neighbours)
        if (random() < 0.5) visits.add(id, ago((1 + random() * 20) * DAY), Math.ceil(random() * 7));
    }
    // Menu ids are the store's id times ten plus the position: the cafe 32001 has 320010 to
    // 320013. An eleventh menu would run into the ids of the next store.
    stores.set(store.id, {
      ...addressFor(world, store),
      media: front,
      medias: [front, picture(world, trade.goods, store.id + 3)],
      createdAt: ago(300 * DAY).toISOString(),
      deletedAt: null,
      priceRange: trade.price,
      homepageUrl: null,
      introduction: trade.introduction,
      notice: store.isPremium
        ? { text: "토요일에는 강변 장터에 나가요. 가게는 오후 두 시에 엽니다!", media: null }
        : null,
      businessDayString: trade.hours,
      dayOffString: trade.dayOff,
      menus: trade.menus.map(([name, price], index) => ({ id: store.id * 10 + index, name, price, viewable: true })),
      operationalStatus: "Normal",
      isPremium: false,
      takesCheckIns: true,
      checkInCash: 0,
      paidCash: 0,
      bookmarkedBy: new Set(),
      ...store,
      visits,
    });
  };

  // The given fields come last, so the sold-out coupon keeps its `left: 0` and "ZZIM" replaces
  // "ALL".
  const offer = ({ daysLeft, ...coupon }: Offer) =>
    coupons.all.push({
      description: "1인 1매 · 다른 할인과 함께 쓸 수 없어요",
      couponTarget: "ALL",
      issueEndedAt: endOfDayIn(daysLeft),
      left: 100,
      useDays: 30,
      password: "1234",
      ...coupon,
    });

  for (const { east, north, ...store } of nearStores) add({ ...store, ...at(east, north) });
  for (const coupon of offers) offer(coupon);

  const kinds = Object.keys(trades) as (keyof typeof trades)[];
  const regions = geography.regions.filter(({ id }) => id <= 10);
  // Raised before use, so the first branch is 32001. The six cafe names with two branches each
  // take the ids up to 32012, the bakeries start at 32013, and the 25 names together end at 32050.
  let id = 32_000;
  for (const kind of kinds) {
    for (const name of trades[kind].names) {
      // Both regions are drawn before the first of the two stores is made. They may be the same
      // one, and then the branches share a name and are told apart by id.
      for (const region of [pick(random, regions), pick(random, regions)]) {
        id += 1;
        const isPremium = random() < 0.25;
        // Only a 동 at the end of the region's name is cut off: 여의도동 would make "카페 담벼락 여의도점".
        add({
          id,
          name: `${name} ${region.regionDepth3.replace(/동$/, "")}점`,
          trade: kind,
          ...somewhereIn(region, random),
          isPremium,
          checkInCash: isPremium ? 30 : 0,
          paidCash: isPremium ? 30 : 0,
        });
        if (random() < 0.3) {
          offer({
            id: id + 1000,
            storeId: id,
            couponName: "동네 이웃 할인",
            couponContent: "전 메뉴 10% 할인",
            daysLeft: 365,
          });
        }
      }
    }
  }
  // Everything below adds customers' traces, which the quiet seed does without.
  if (seed === "quiet") return;

  stores.get(storeIds.bakery)!.bookmarkedBy.add(people.rich);
  stores.get(storeIds.inactivated)!.bookmarkedBy.add(people.rich);
  // A reply is dated halfway between the review and now: 15 days ago for a review of 30 days.
  // Without a reply, `commentedAt` is null just as `comment` is.
  const review = (
    storeId: number,
    customerId: number,
    age: number,
    description: string,
    { reply = null, photos = [] }: { reply?: string | null; photos?: Scene[] } = {},
  ) =>
    reviews.push({
      id: newId(),
      storeId,
      customerId,
      description,
      medias: photos.map((scene, index) => picture(world, scene, index + storeId)),
      createdAt: ago(age).toISOString(),
      comment: reply,
      commentedAt: reply && ago(age / 2).toISOString(),
    });
  const [first, second, third, fourth, fifth] = neighbours;
  review(storeIds.cafe, first, 2 * HOUR, "창가 자리에서 강이 보여요. 자몽에이드 꼭 드셔보세요!", {
    photos: ["coffee", "cafe"],
  });
  review(storeIds.cafe, people.rich, 30 * DAY, "산책하다 쉬어가기 딱 좋아요. 사장님이 강아지 물그릇도 챙겨주셨어요.", {
    reply: "다음에도 강아지랑 꼭 같이 오세요. 간식 준비해 둘게요!",
    photos: ["dog"],
  });
  review(storeIds.cafe, second, 31 * DAY, "커피는 맛있는데 주말엔 자리가 없어요.");
  review(storeIds.cafe, third, 45 * DAY, "라테가 고소해요.");
  review(storeIds.bakery, fourth, 5 * HOUR, "소금빵은 네 시에 나와요. 줄 서도 아깝지 않은 맛!", { photos: ["bread"] });
  review(storeIds.bakery, fifth, 4 * DAY, "식빵이 하루 지나도 촉촉합니다.", {
    reply: "얼리셨다가 구우면 더 맛있어요 :)",
  });
  review(storeIds.florist, first, 9 * DAY, "기념일에 급하게 부탁드렸는데 너무 예쁘게 묶어주셨어요.", {
    photos: ["flowers"],
  });
  // More than one page of one's own.
  [
    "책 추천을 부탁드렸더니 한참 같이 골라주셨어요.",
    "떡볶이가 맵지 않아서 아이랑 먹기 좋아요.",
    "통밀빵이 담백해서 매주 사러 와요.",
    "수국 한 단을 샀는데 일주일 넘게 싱싱했어요.",
    "신간이 빨리 들어오는 동네 책방이에요.",
    "튀김은 꼭 국물에 찍어 드세요.",
    "크루아상 결이 살아 있어요.",
    "포장지가 예뻐서 선물하기 좋았어요.",
  ].forEach((text, index) => {
    // The texts must keep the order of these four stores, since the index picks the store: texts 0
    // and 4 go to the bookshop, 3 and 7 to the florist. The ages run from 70 to 133 days in steps
    // of 9.
    const { bookshop, snackBar, bakery, florist } = storeIds;
    review([bookshop, snackBar, bakery, florist][index % 4], people.rich, (70 + 9 * index) * DAY, text);
  });
  // Older than the store's `deletedAt` of 40 days ago, so the review was written while it was
  // still open.
  review(storeIds.closed, people.rich, 60 * DAY, "국물이 진했는데 문을 닫는다니 아쉬워요.");
  review(storeIds.inactivated, people.rich, 50 * DAY, "콘센트 자리가 많아서 일하기 좋아요.");
};
