const names: Record<string, string | undefined> = { apple: "사과", banana: "바나나", strawBerry: "딸기" };

/** The Korean name of a fruit of the walk around town. */
export const getGoodsStrToKorea = (goods?: string): string => names[goods ?? ""] ?? "";
