export const FIXED_POINTS = 3000;
const MOST_POINTS = 2000;
const STEP = 100;

/** Why so many points can't be exchanged; the empty text where a message would only disturb. */
export const refusalOf = (text: string, availablePoint = 0): string | undefined => {
  const points = Number(text);
  if (points === 0) return "";
  if (points > MOST_POINTS) return "2,000P 내로 입력해 주세요.";
  if (points % STEP !== 0) return "100P 단위로 입력해주세요.";
  if (points <= availablePoint) return undefined;
  return "추가 교환을 위해 획득한 포인트가 부족합니다. 체크인 혹은 zuva를 진행하여 포인트를 획득해 주세요.";
};

/** Coins as they are written, for a price of one coin in points; without one nobody knows how many. */
export const coinsFor = (points: number, price?: number): string => (price ? (points / price).toFixed(6) : "-");
