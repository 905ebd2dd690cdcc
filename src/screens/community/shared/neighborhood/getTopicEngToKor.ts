const topics: Partial<Record<string, string>> = {
  Everyday: "일상",
  HobbyLife: "취미생활",
  LookingFor: "찾아주세요",
  NeighborhoodInquiry: "동네질문",
  BuyTogether: "같이 사요",
  ETC: "기타",
  Cafe: "카페",
  Restaurant: "음식점",
  ConvenienceStore: "편의점",
  Bakery: "베이커리",
  Supermarket: "마트",
  Bank: "은행",
  HairSalon: "헤어샵",
  CultureOrArt: "문화/예술",
};

/** A topic's name; nothing for one that the app doesn't know. */
export const getTopicEngToKor = (key: string): string => topics[key] ?? "";
