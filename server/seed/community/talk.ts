/*
 * Holds the town's talks as plain data, with short references in place of ids and dates.
 * `seedPosts` goes through them in order and resolves each: a writer to a customer, a title to a
 * subject, hours to a date, counts to reactions. The crowd's posts borrow only the bodies. Since
 * ids and picture numbers are handed out along the way, an entry put in the middle changes those
 * of the entries after it. Neither reader alters the list, so it can serve several worlds.
 */
import { personalSpotIds, spotIds, stationIds } from "../placeIds";
import type { Scene } from "../pictures";
import type { SubjectTitle } from "./subjects";

/** Who writes: the rich customer, somebody who has left, or a neighbour by place in their list. */
export type Writer = "rich" | "left" | number;

/**
 * A direct answer to a talk. Its place among the comments matters twice: each answer is dated one
 * step after the one before, and a bounty's `receivedBy` points to a comment by that place.
 * Replies are nested inside, so adding one doesn't shift the places, though it does move the later
 * answers on by a step.
 */
type Comment = {
  by: Writer;
  body: string;
  /**
   * How many people gave a heart, not who. A 3 becomes the persons 1000, 1001 and 1002, and no
   * value means none. Counting starts at 1000 for each comment, so the same people turn up under
   * many of them.
   */
  hearts?: number;
  /**
   * Drawn with the same running number as the photos of the talks, the talk's own first. The night
   * photo gets 0, the fallen scooter 1 and the station in the comment below it 2, so a scene that
   * comes twice is still asked for with two different numbers.
   */
  scenes?: Scene[];
  /**
   * Marks the answer without touching its text, which is stored in full. Left out, it becomes
   * false.
   */
  isBlinded?: boolean;
  /**
   * One level deep: a reply has neither hearts, photos nor replies of its own. Each uses up a step
   * of the talk's clock, right after its comment and before the next one. The talk about the
   * reading has three comments and two replies, five steps of 40 minutes, so its last answer comes
   * 200 minutes after the post.
   */
  replies?: { by: Writer; body: string; isBlinded?: boolean }[];
};

/**
 * Only the writer, the age and the text are required. What is left out becomes null, false or
 * empty in the post, as with the two talks on personal spots, which have no subject and get a null
 * `subjectId`.
 */
export type Talk = {
  by: Writer;
  /**
   * Compared letter for letter with the titles in the list of subjects. While seeding, a title
   * that isn't found gives a null subject and no error, so rename a subject in both places.
   */
  subject?: SubjectTitle;
  /**
   * Counted back from the moment of seeding, and fractions are fine: 0.4 is 24 minutes. The date
   * comes from this value alone, not from the place in the list. It also limits the spacing of the
   * answers: the two comments on that youngest talk come 24 / 7, about 3.4 minutes, apart.
   */
  hoursAgo: number;
  /**
   * Stored as it stands, line breaks and hashtags included; the seeder doesn't pick the tags out.
   * The crowd's posts put a numbered line above the same text.
   */
  body: string;
  /**
   * One photo for each name, in this order. No value gives a post without photos.
   */
  scenes?: Scene[];
  /** Reactions in the order love, fun, sad, surprise, hype. */
  emotions?: number[];
  /**
   * In order of time, the oldest first. A talk whose bounty has a `receivedBy` must have a comment
   * at that place, because its id is read without a check.
   */
  comments?: Comment[];
  /**
   * Becomes the post's `spotGroupId`. Ids of stations go here as well as those of spots, as the
   * two talks about the near station show.
   */
  spot?: number;
  /**
   * Becomes `personalSpotId`. Below, only the rich customer's talks use it, and never along with
   * `spot`, though the type would allow both.
   */
  personalSpot?: number;
  /**
   * Becomes `refSpotGroupId`, a field apart from `spot`, so a talk can refer to a spot without
   * carrying its `spotGroupId`. In this list it goes with talks that offer a bounty.
   */
  tagged?: number;
  /**
   * Just a mark on the post: its date stays the one from `hoursAgo`.
   */
  isTopFixed?: boolean;
  /**
   * Not kept on the post. The seeder adds the new id to the world's `suggestedIds` instead, in
   * list order: here the cat, the blossom and then the cello.
   */
  isSuggested?: boolean;
  /**
   * Saved by the rich customer alone; for the others the set of savers starts out empty.
   */
  isSaved?: boolean;
  /** Days until the time for comments ends, below zero once it is over; and what became of the points. */
  bounty?: { point: number; endsInDays?: number; receivedBy?: number; reason?: string };
};

/** The newest first. */
export const talks: Talk[] = [
  {
    by: 0,
    subject: "동네소식",
    hoursAgo: 0.4,
    body: "샛강 산책로 가로등이 오늘부터 다시 켜졌어요!\n며칠 어두웠는데 이제 밤에도 안심하고 걸을 수 있겠네요. #산책 #퇴근길",
    scenes: ["night"],
    emotions: [12, 0, 0, 1, 9],
    comments: [
      { by: 4, body: "와 드디어! 오늘 밤에 뛰러 갑니다", hearts: 3 },
      { by: 7, body: "구청에 문의 넣었던 보람이 있네요 ㅎㅎ", hearts: 8 },
    ],
  },
  {
    by: 1,
    subject: "해주세요",
    hoursAgo: 2,
    body: "여의나루역 2번 출구 앞에 넘어진 킥보드가 있어요.\n유모차가 못 지나가고 있는데, 가까이 계신 분이 세워주실 수 있을까요?",
    scenes: ["fallenScooter"],
    emotions: [3, 0, 6, 0, 2],
    tagged: spotIds.subwayExit,
    bounty: { point: 200, endsInDays: 2 },
    comments: [
      { by: 3, body: "지금 가는 길이에요! 5분만 기다려 주세요", hearts: 11 },
      {
        by: 3,
        body: "세워두고 왔습니다. 스테이션 빈자리에 심어놨어요 :)",
        hearts: 24,
        scenes: ["station"],
        replies: [{ by: 1, body: "정말 감사해요, 저희 아이도 무사히 지나갔어요!" }],
      },
    ],
  },
  {
    by: 5,
    subject: "맛집수다",
    hoursAgo: 3,
    body: "카페 물결 신메뉴 흑임자 라떼 드셔보신 분?\n고소한데 안 달아서 저는 세 번째 마시는 중이에요 #여의도맛집",
    scenes: ["coffee", "cafe"],
    emotions: [21, 4, 0, 2, 6],
    comments: [
      { by: 2, body: "저도 어제 마셨어요! 얼음 적게가 진리입니다", hearts: 15 },
      { by: "rich", body: "오늘 체크인하러 가는 김에 마셔봐야겠네요", hearts: 2 },
      { by: 8, body: "디카페인도 되나요?", replies: [{ by: 5, body: "네, 500원 추가하면 된대요" }] },
    ],
  },
  {
    by: "rich",
    subject: "해주세요",
    hoursAgo: 5,
    body: "물빛광장 분수 오늘 운영하는지 봐주실 분 계신가요?\n아이랑 가려는데 헛걸음할까 봐요. 사진 한 장이면 충분해요!",
    emotions: [4, 0, 0, 0, 3],
    tagged: spotIds.golden,
    bounty: { point: 100, endsInDays: 3 },
    comments: [
      { by: 4, body: "지금 막 지나왔는데 물 나오고 있어요! 아이들 많네요", hearts: 6, scenes: ["fountain"] },
      { by: 10, body: "공지 보니까 오후 6시까지 한대요", hearts: 3 },
    ],
  },
  {
    by: 8,
    subject: "궁금해요",
    hoursAgo: 6,
    body: "윤중로에서 사람 적은 시간대가 언제일까요?\n부모님 모시고 천천히 걷고 싶어요. #벚꽃",
    emotions: [7, 0, 0, 0, 1],
    bounty: { point: 150 },
    comments: [
      { by: 0, body: "평일 아침 7시 전이 제일 한적해요. 국회 뒤쪽에서 시작하면 더 좋고요", hearts: 19 },
      { by: 11, body: "비 온 다음 날 아침도 추천합니다. 꽃길이 생겨요", hearts: 12 },
    ],
  },
  {
    by: 6,
    subject: "반려생활",
    hoursAgo: 8,
    body: "두부가 오늘 처음으로 한강까지 걸어갔어요!\n돌아올 땐 안겨서 왔지만요 ㅋㅋ #동네고양이",
    scenes: ["cat", "river"],
    emotions: [64, 22, 0, 3, 12],
    isSuggested: true,
    comments: [
      { by: 5, body: "산책냥이라니… 너무 사랑스러워요", hearts: 150 },
      { by: 9, body: "두부야 다음엔 왕복 도전!", hearts: 21 },
      {
        by: 1,
        body: "혹시 하네스 어디 거예요?",
        replies: [{ by: 6, body: "동네 시장에서 샀는데 상표가 없네요 ㅠㅠ" }],
      },
    ],
  },
  {
    by: 3,
    subject: "스테이션",
    hoursAgo: 10,
    body: "오늘 킥보드 다섯 대 심고 왔습니다.\n스테이션 자리가 넉넉해서 좋네요. 다들 한 대씩만 세워도 길이 달라져요! #킥보드정리",
    scenes: ["station"],
    emotions: [18, 1, 0, 2, 31],
    spot: stationIds.near,
    comments: [{ by: "rich", body: "정리왕님 덕분에 출근길이 편해요", hearts: 9 }],
  },
  {
    by: 9,
    subject: "인증이벤트",
    hoursAgo: 12,
    body: "벚꽃길 사진전 참여합니다 🌸\n아침 햇살이 꽃잎 사이로 들어오는 순간이에요. #벚꽃 #산책",
    scenes: ["blossom", "park", "street"],
    emotions: [88, 2, 0, 14, 20],
    isSuggested: true,
    isSaved: true,
    comments: [
      { by: 7, body: "액자에 넣고 싶은 사진이에요", hearts: 33 },
      { by: 2, body: "어디쯤인가요?", replies: [{ by: 9, body: "국회 뒤편 벤치 옆이에요" }] },
    ],
  },
  {
    by: 2,
    subject: "동네스팟",
    hoursAgo: 14,
    body: "물빛광장 분수대에서 체크인하고 발 담그는 중.\n퇴근 후 30분이 하루 중 제일 좋아요.",
    scenes: ["fountain"],
    emotions: [26, 3, 0, 0, 5],
    spot: spotIds.golden,
    comments: [{ by: 0, body: "저도 그 시간에 자주 가요. 인사해요!", hearts: 4 }],
  },
  {
    by: "left",
    subject: "동네소식",
    hoursAgo: 18,
    body: "이사 가게 되어 인사드려요.\n3년 동안 이 동네 골목을 걷는 게 참 즐거웠습니다. 모두 건강하세요!",
    emotions: [41, 0, 17, 0, 2],
    comments: [
      { by: 10, body: "새 동네에서도 좋은 골목 만나시길요", hearts: 12 },
      { by: "left", body: "다들 고맙습니다", hearts: 7 },
    ],
  },
  {
    by: "rich",
    subject: "해주세요",
    hoursAgo: 24 * 4,
    body: "초등학교 담장 벽화길에 물감이 벗겨진 곳이 어딘지 알려주세요.\n주말에 친구들과 덧칠하려고 해요.",
    emotions: [14, 0, 0, 1, 8],
    tagged: spotIds.schoolWall,
    bounty: { point: 300, endsInDays: -1 },
    comments: [
      { by: 10, body: "고래 꼬리 쪽이 많이 벗겨졌어요. 사진 첨부합니다", hearts: 14, scenes: ["mural", "street"] },
      { by: 6, body: "정문 왼쪽 해바라기도 봐주세요!", hearts: 6 },
    ],
  },
  {
    by: 4,
    subject: "궁금해요",
    hoursAgo: 26,
    body: "한강에서 야간 러닝할 때 물 마실 수 있는 곳이 어디 있나요? #한강",
    emotions: [5, 0, 0, 0, 4],
    bounty: { point: 100, receivedBy: 0 },
    comments: [
      {
        by: "rich",
        body:
          "버스킹 무대 뒤에 음수대가 있고요, 자전거 공기주입대 옆에도 하나 더 있어요. " +
          "여름에는 밤 10시까지 나오고 겨울에는 잠가두니까 참고하세요. 편의점은 선착장 쪽이 제일 늦게까지 합니다.",
        hearts: 27,
      },
      { by: 7, body: "텀블러 챙겨 가시면 편해요", hearts: 5 },
    ],
  },
  {
    by: 7,
    subject: "해주세요",
    hoursAgo: 24 * 15,
    body: "느티나무 벤치에 놓고 온 파란 우산을 찾고 있어요.",
    emotions: [1, 0, 9, 0, 0],
    tagged: spotIds.extinctSoon,
    bounty: { point: 500, endsInDays: -10 },
    comments: [{ by: 2, body: "어제는 없었어요 ㅠㅠ 꼭 찾으시길요", hearts: 2 }],
  },
  {
    by: 10,
    subject: "동네소식",
    hoursAgo: 30,
    body: "강변 책방에서 토요일 저녁 7시에 낭독회를 한대요.\n자리가 열두 개뿐이라 미리 신청해야 해요.\nhttps://orvesta.example/stories/reading",
    scenes: ["books"],
    emotions: [17, 0, 0, 2, 11],
    comments: [
      { by: 9, body: "신청했어요! 거기서 봬요", hearts: 6 },
      { by: 3, body: "이 댓글은 광고예요. 링크 눌러주세요", isBlinded: true },
      {
        by: 11,
        body: "꽃 한 다발 들고 가겠습니다",
        hearts: 10,
        replies: [
          { by: 10, body: "사장님 최고!" },
          { by: 1, body: "가려진 답글이에요", isBlinded: true },
        ],
      },
    ],
  },
  {
    by: 11,
    subject: "동네소식",
    hoursAgo: 34,
    isTopFixed: true,
    body: "동네소식 게시판 이용 안내\n사람이 나온 사진은 얼굴이 보이지 않게 올려주세요. 가게 홍보는 한 달에 한 번만 부탁드려요.",
    emotions: [9, 0, 0, 0, 3],
  },
  {
    by: 5,
    subject: "맛집수다",
    hoursAgo: 36,
    body: "나루 베이커리 소금빵은 오전 11시, 오후 3시에 나와요.\n3시 줄이 더 짧아요! #여의도맛집",
    scenes: ["bread"],
    emotions: [47, 2, 0, 6, 15],
    isSaved: true,
    comments: [{ by: 2, body: "이런 정보 너무 소중합니다", hearts: 18 }],
  },
  {
    by: 0,
    subject: "동네스팟",
    hoursAgo: 40,
    body: "한강공원 버스킹 무대에 오늘은 첼로 연주자가 왔어요.\n노을이랑 너무 잘 어울려서 한참 앉아 있었네요.",
    scenes: ["stage"],
    emotions: [38, 0, 1, 4, 7],
    spot: spotIds.stage,
    isSuggested: true,
  },
  {
    by: 8,
    subject: "반려생활",
    hoursAgo: 44,
    body: "콩이랑 샛강 한 바퀴! 비 온 뒤라 흙냄새가 좋아요.",
    scenes: ["dog"],
    emotions: [52, 9, 0, 0, 4],
  },
  {
    by: "rich",
    subject: "맛집수다",
    hoursAgo: 50,
    body: "강변 분식 김밥은 참치보다 멸치가 맛있다는 걸 이제야 알았습니다.",
    scenes: ["gimbap"],
    emotions: [16, 12, 0, 1, 2],
    comments: [
      { by: 5, body: "이제 진짜 동네 사람이시네요 ㅋㅋ", hearts: 20 },
      { by: 4, body: "고추 빼달라고 하면 아이도 잘 먹어요", hearts: 5 },
    ],
  },
  {
    by: "rich",
    hoursAgo: 52,
    body: "우리 집 앞 감나무에 첫 감이 열렸다. 작년보다 열흘 빠르다.",
    scenes: ["persimmon"],
    personalSpot: personalSpotIds.home,
    comments: [{ by: "rich", body: "주말에 사다리 빌려오기" }],
  },
  {
    by: 3,
    subject: "스테이션",
    hoursAgo: 54,
    body: "스테이션 3번 칸 잠금이 뻑뻑해요. 살짝 들어 올리면 잘 잠깁니다!",
    emotions: [8, 0, 0, 1, 3],
    spot: stationIds.near,
  },
  {
    by: 1,
    subject: "궁금해요",
    hoursAgo: 58,
    body: "아이 자전거 보조바퀴 떼는 연습하기 좋은 곳 있을까요?",
    emotions: [6, 0, 0, 0, 2],
    comments: [{ by: 7, body: "여의도공원 자전거광장이 평평하고 넓어요", hearts: 9 }],
  },
  {
    by: "rich",
    hoursAgo: 60,
    body: "점심 산책 20분. 벤치에 햇볕이 드는 시간은 12시 40분.",
    personalSpot: personalSpotIds.work,
  },
  {
    by: 7,
    subject: "동네스팟",
    hoursAgo: 62,
    body: "마포대교 전망쉼터, 해 지기 20분 전에 가보세요.",
    scenes: ["sunset"],
    emotions: [29, 0, 0, 8, 6],
    spot: spotIds.viewpoint,
  },
  {
    by: 9,
    subject: "인증이벤트",
    hoursAgo: 70,
    body: "오늘의 골목 인증! 담쟁이가 벽을 다 덮었어요.",
    scenes: ["ivy"],
    emotions: [24, 0, 0, 2, 5],
  },
  {
    by: 2,
    subject: "맛집수다",
    hoursAgo: 76,
    body: "비 오는 날 칼국수 생각나는 집 추천받아요.",
    emotions: [11, 1, 0, 0, 2],
    comments: [{ by: 10, body: "시장 안쪽 두 번째 집이요. 겉절이가 예술입니다", hearts: 13 }],
  },
  {
    by: 6,
    subject: "반려생활",
    hoursAgo: 82,
    body: "동물병원 야간 진료하는 곳 정리해 봤어요. 필요하신 분은 저장해 두세요!",
    emotions: [33, 0, 2, 0, 18],
    isSaved: true,
  },
  {
    by: 10,
    subject: "동네소식",
    hoursAgo: 88,
    body: "골목 끝 화단에 누가 수국을 심어두셨네요. 고맙습니다.",
    scenes: ["flowerbed"],
    emotions: [35, 0, 0, 5, 3],
  },
  {
    by: 4,
    subject: "동네스팟",
    hoursAgo: 94,
    body: "5km 러닝 마무리는 늘 이 스팟에서. 오늘 기록 27분!",
    emotions: [13, 1, 0, 2, 22],
    spot: spotIds.golden,
  },
  {
    by: 5,
    subject: "맛집수다",
    hoursAgo: 100,
    body: "퇴근길 붕어빵 수레 위치: 여의나루역 3번 출구. 팥 반, 슈크림 반이 정답.",
    scenes: ["street"],
    emotions: [58, 16, 0, 1, 9],
  },
  {
    by: 11,
    subject: "궁금해요",
    hoursAgo: 108,
    body: "베란다에서 키우기 쉬운 꽃이 뭘까요? 햇빛은 오전에만 들어요.",
    emotions: [7, 0, 0, 0, 1],
    comments: [{ by: 9, body: "제라늄이요! 물을 자주 안 줘도 돼요", hearts: 7 }],
  },
  {
    by: 0,
    subject: "동네소식",
    hoursAgo: 116,
    body: "주말 샛강 줍깅에 열네 분이 오셨어요. 봉투 아홉 개를 채웠습니다!",
    scenes: ["park", "river"],
    emotions: [44, 0, 0, 3, 37],
  },
  {
    by: 3,
    subject: "스테이션",
    hoursAgo: 124,
    body: "비 온 뒤 킥보드 발판이 미끄러워요. 수건으로 한 번 닦고 타세요.",
    emotions: [19, 0, 0, 0, 8],
  },
  {
    by: 8,
    subject: "동네스팟",
    hoursAgo: 132,
    body: "이 벤치, 바람이 딱 알맞게 불어요.",
    emotions: [15, 0, 0, 0, 1],
    spot: spotIds.extinctSoon,
  },
  {
    by: "rich",
    subject: "동네스팟",
    hoursAgo: 140,
    body: "물빛광장 주인장 한마디 바꿨어요. 돗자리 빌려드려요!",
    scenes: ["park"],
    emotions: [20, 3, 0, 0, 4],
    spot: spotIds.golden,
  },
  {
    by: 1,
    subject: "반려생활",
    hoursAgo: 150,
    body: "길고양이 밥그릇은 화단 안쪽으로 옮겨뒀어요. 청소도 같이 해요!",
    scenes: ["cat"],
    emotions: [31, 0, 0, 0, 6],
  },
  {
    by: 7,
    subject: "인증이벤트",
    hoursAgo: 160,
    body: "퇴근길 노을 인증. 회사에서 조금 일찍 나오길 잘했네요. #퇴근길",
    scenes: ["sunset"],
    emotions: [27, 0, 0, 6, 3],
  },
  {
    by: 2,
    subject: "궁금해요",
    hoursAgo: 172,
    body: "도서관 주차 두 시간 무료 맞나요?",
    emotions: [2, 0, 0, 0, 0],
    comments: [{ by: 6, body: "대출증 보여주면 두 시간이에요", hearts: 4 }],
  },
  {
    by: 9,
    subject: "동네소식",
    hoursAgo: 184,
    body: "여의도공원 단풍이 절반쯤 물들었어요. 다음 주가 절정일 듯합니다.",
    scenes: ["autumn"],
    emotions: [22, 0, 0, 1, 2],
  },
  {
    by: 10,
    subject: "맛집수다",
    hoursAgo: 196,
    body: "국숫집 사장님이 곱빼기 값을 안 받으세요. 현금 챙겨 가세요!",
    scenes: ["restaurant"],
    emotions: [25, 4, 0, 7, 5],
  },
  {
    by: 4,
    subject: "동네소식",
    hoursAgo: 210,
    body: "일요일 아침 한강 자전거길 통제된대요. 마라톤 대회가 있어요.",
    emotions: [10, 0, 3, 2, 6],
  },
  {
    by: 5,
    subject: "동네소식",
    hoursAgo: 226,
    body: "아파트 장터에 갓 짠 참기름 들어왔어요. 고소한 냄새가 진동해요.",
    emotions: [14, 2, 0, 0, 1],
  },
  {
    by: 0,
    subject: "동네소식",
    hoursAgo: 244,
    body: "샛강 다리 공사 끝! 이제 돌아가지 않아도 됩니다.",
    scenes: ["river"],
    emotions: [30, 0, 0, 1, 12],
  },
  {
    by: 6,
    subject: "동네소식",
    hoursAgo: 262,
    body: "놀이터 모래를 새로 갈았어요. 아이들이 벌써 성을 짓고 있네요.",
    scenes: ["playground"],
    emotions: [18, 1, 0, 0, 2],
  },
  {
    by: 11,
    subject: "동네소식",
    hoursAgo: 280,
    body: "꽃집 앞 화분은 마음껏 사진 찍으셔도 돼요. 물은 제가 줄게요!",
    scenes: ["flowers"],
    emotions: [40, 3, 0, 0, 4],
  },
  {
    by: 8,
    subject: "동네소식",
    hoursAgo: 300,
    body: "저녁 산책 모임 같이하실 분! 매주 화요일 8시, 말 없이 걸어도 괜찮아요.",
    emotions: [23, 0, 0, 0, 9],
  },
  {
    by: 3,
    subject: "동네소식",
    hoursAgo: 330,
    body: "횡단보도 신호가 5초 길어졌어요. 어르신들이 한결 편해 보이세요.",
    emotions: [36, 0, 0, 2, 14],
  },
  {
    by: 7,
    subject: "동네소식",
    hoursAgo: 360,
    body: "첫눈 소식 있는 밤, 골목 눈 치우기 같이해요.",
    emotions: [21, 0, 0, 1, 11],
  },
];
