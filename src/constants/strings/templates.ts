/*
 * Builds Korean sentences around values supplied at the moment of the call. The entries keep no
 * state: each takes its values and returns the finished string. A word whose particle depends on
 * its last sound goes through withParticle together with both forms, while the remaining entries
 * write the particle out. Numbers appear as given unless an entry formats them, so the caller
 * decides on the separators. A \n inside a text is a real line break and needs room for a further
 * line.
 */
import { withParticle } from "./korean";

/**
 * A string is inserted untouched and a number in its plain form: "1,200" keeps its comma, while
 * 1200 appears without one.
 */
type Value = string | number;

/** Texts with values in them. Prices and points come with their separators unless a template says so. */
export const templates = {
  // 외 means "besides", so the count leaves out the labelled item: 포도 with 2 reads "포도 외 2개" and
  // stands for three things.
  TEMPLATE_LABEL_WITH_COUNT: (label: string, count: Value) => `${label} 외 ${count}개`,
  TEMPLATE_COUNT: (count: Value) => `${count}대`,
  TEMPLATE_NUMBER: (count: Value) => `${count}개`,
  TEMPLATE_COUNT_OF: (count: Value) => `${count}개의`,
  TEMPLATE_PERCENT: (percent: Value) => `${percent}%`,
  TEMPLATE_LEVEL: (level: Value) => `Lv ${level}`,
  TEMPLATE_REMAINS_COUNT: (count: Value) => `남은 횟수: ${count}회`,
  // The pair gives the form after a final consonant first and the form after a vowel second: 쿠폰이,
  // but 포도가.
  TEMPLATE_EMPTY_WITH_LABEL: (label: string) => `${withParticle(label, "이/가")} 없습니다`,
  TEMPLATE_LABEL_WITH_SQUARE_BRACKETS: (label: string) => `[${label}]`,

  TEMPLATE_SIGN_IN_LABEL_WITH_SOCIAL: (provider: string) => `${withParticle(provider, "으로/로")} 로그인`,
  TEMPLATE_USER_SOCIAL_DUPLICATION: (provider: string) =>
    `이미 ${withParticle(provider, "으로/로")} 가입한 이력이 있습니다\n해당 계정으로 로그인해 주세요`,
  // 미만 leaves the age itself out and 이상 takes it in, so this text and the next two draw the same
  // line: at a limit of 16, somebody aged exactly 16 is old enough.
  TEMPLATE_AGE_LIMIT_TITLE: (age: number) => `앗! 이런...\n만 ${age}세 미만이네요`,
  TEMPLATE_AGE_LIMIT_DESCRIPTION: (age: number) => `만 ${age}세 이상만 오르베스타 앱을 사용할 수 있어요`,
  TEMPLATE_AGE_LIMIT_SUBJECT: (age: number) => `만 ${age}세 이상입니다`,
  TEMPLATE_REVISED_TERMS: (title: string) => `${withParticle(title, "이/가")} 개정되었습니다`,
  // The particle 에 is the same after a consonant and a vowel, so the title needs no withParticle
  // here.
  TEMPLATE_AGREE_TERMS: (title: string, agreed: boolean) =>
    agreed ? `${title}에 동의하셨습니다` : `${title}에 동의를 철회하셨습니다`,

  TEMPLATE_POINT: (points: Value) => `${points}P`,
  /** Adds the separators itself. */
  TEMPLATE_CURRENT_POINT: (points: Value) => `현재 포인트: ${Number(points).toLocaleString("ko-KR")}P`,
  // Expects points that are already formatted, unlike the entry before it: the number 12000 would
  // read "12000P". Formatted text must not go to the entries that add separators themselves, since
  // Number("12,000") is NaN and the sentence would show that.
  TEMPLATE_TOTAL_POINT: (points: Value) => `잔여 포인트: ${points}P`,
  /** Adds the separators itself. */
  TEMPLATE_MAXIMUM_BENEFIT: (points: Value) => `최대 ${Number(points).toLocaleString("ko-KR")}P를 받으세요`,
  TEMPLATE_GET_POINT: (points: Value) => `${points}P를 받았습니다!`,
  TEMPLATE_RECEIVED_POT: (points: Value) => `${points}P 획득 완료`,
  TEMPLATE_EXCHANGEABLE_WITH_POINT: (points: Value) => `배지굿즈로 교환 시 ${points}P 차감`,
  TEMPLATE_GET_BADGE: (badge: string) => `${badge} 배지 획득!`,
  TEMPLATE_SELECTED_COUNT: (count: Value) => `${count}개 선택 완료`,

  TEMPLATE_SLOT_NUMBER: (number: Value) => `${number}번 슬롯`,
  TEMPLATE_PRICE: (price: Value) => `${price}원`,
  // The result ends in a space, which matters when it is compared or joined to another text.
  TEMPLATE_VEHICLE_PRICE_INFO: (baseFee: Value, feePerMinute: Value) => `기본 ${baseFee}원 + 1분당 ${feePerMinute}원 `,
  TEMPLATE_MAXIMUM_POINT_NOTICE: (activity: string) =>
    `${activity}에 따른 포인트는 동일킥보드에 한하여 한 사용자에게 1일 1회까지만 지급합니다`,
  TEMPLATE_MAXIMUM_DOCK_OFF_CHANCE_NOTICE: (activity: string) =>
    `제한시간 내 ${activity} 기회는 1번만 제공됩니다\n제한 시간이 지날 경우 다시 처음부터 시도해 주세요`,
  // Ends in a comma, so it is the opening of a sentence and needs something after it.
  TEMPLATE_ACTIVITY_FIRST_COMPLETE: (activity: string) => `${activity} 최초 1회 시,`,
  TEMPLATE_MISSION_COMPLETE: (mission: string) => `${mission} 완료`,
  TEMPLATE_CONFIRM_CLOSE: (activity: string) => `${activity} 절차를 종료하시겠어요?`,
  TEMPLATE_CAPTURE_DEVICE_ACTIVITY: (activity: string) => `${activity} 한 킥보드를\n 촬영해 주세요`,
  // The activity appears twice, first as the name of the button and then as what is done with the
  // kickboard, so it must read well in both places.
  TEMPLATE_RENTAL_DOCK_FLOW: (activity: string) =>
    `${activity} 버튼 클릭 > QR 촬영 > 스테이션에서 킥보드 ${activity} 순서로 진행해 주세요`,

  /* eslint-disable no-restricted-syntax -- These particles are part of the text, whatever stands before them. */
  TEMPLATE_NOT_FOUND_ACTIVITY: (thing: string) => `${thing}가 확인되지 않았습니다`,
  // The 를 and 가 written out in this group suit a word that ends in a vowel, such as 킥보드. This text
  // breaks off after "거치하고 ", with its space, and needs a continuation.
  TEMPLATE_DOCK_ON_HEADING: (kickboard: string) => `스테이션에 ${kickboard}를\n거치하고 `,
  TEMPLATE_DOCK_ON_DESCRIPTION: (kickboard: string) =>
    `${kickboard}를 거치하면 '킥 심기'가 완료돼요\n${kickboard}를 심고, 열매보드로 수확해 보세요`,
  TEMPLATE_DOCK_ON_TO_STATION: (place: string) => `${place}에서 스테이션 까지`,
  TEMPLATE_DOCK_ON_DEVICE: (kickboard: string) => `${kickboard} zuva`,
  TEMPLATE_DOCK_ON_TIMER_HEADING: (kickboard: string) => `제한시간 내 ${kickboard}를\n거치해 주세요`,
  TEMPLATE_DOCK_ON_SUCCESS_MESSAGE: (kickboard: string) => `${kickboard}를\n거치하셨네요!`,
  TEMPLATE_DOCK_ON_TIMED_OUT: (kickboard: string) => `${kickboard}가 확인되지 않았어요`,
  /* eslint-enable no-restricted-syntax */

  TEMPLATE_PLANT_TO: (store: string) => `${store}에 포도를 심었어요`,
  /** Takes the days left, or "Day" on the last one. */
  TEMPLATE_HARVESTING_DEADLINE: (days: Value) => `수확마감 D-${days}`,
  // Takes a number because it is compared: 3 gives "3개 남음", while 0 and anything below it give "수확
  // 완료".
  TEMPLATE_LEFT_COUNT: (count: number) => (count > 0 ? `${count}개 남음` : "수확 완료"),
  TEMPLATE_RECEIVED_POT_FROM_HARVEST_GRAPE: (count: Value, points: Value) =>
    `${count}개 수확하고 ${points}P를 획득했어요`,
  TEMPLATE_FRUIT_HARVESTING_COMPLETE: (fruit: string, count: Value) => `${fruit} ${count}개 수확 완료`,
  TEMPLATE_HARVESTING_COMPLETE: (count: Value, withStamp: boolean) =>
    withStamp ? `${count}개를 수확하고 스탬프를 획득했어요` : `${count}개 수확했어요`,
  TEMPLATE_GO_AROUND_TOWN_SUCCESS_DESCRIPTION: (allHarvested: boolean) =>
    allHarvested
      ? "모든 과일을 획득했어요!\n다음 오르베팜 한 바퀴를 기대해 주세요!"
      : "다음 오르베팜 한 바퀴를\n기대해 주세요!",

  TEMPLATE_COMPLETE_CHECK_IN: (place: string) => `${place}에\n체크인 성공!`,
  // A place that is absent is written as nothing, which keeps the word "undefined" out of the
  // sentence.
  TEMPLATE_CHECK_IN_MESSAGE: (place?: string) => `${place ?? ""}에 체크인했어요`,
  TEMPLATE_COMPLETE_CHECK_IN_MODAL_REWARD: (count: Value, points: Value) =>
    `심은 포도 ${count}개를 수확하여\n${points}P를 획득했어요`,
  // The default applies when the count is left out or undefined, and the text then speaks of 0개.
  TEMPLATE_CHECK_IN_COMPLETE_GO_AROUND_TOWN_DESCRIPTION: (count: Value = 0) => `${count}개를 수확하고 스탬프 획득`,
  // The state is the one after the change: "ON" reports that the bookmark was just added, "OFF"
  // that it was removed.
  TEMPLATE_BOOKMARK: (farm: string, state: "ON" | "OFF") =>
    state === "ON" ? `${farm} 팜을 즐겨찾기 했습니다` : `${farm} 팜의 즐겨찾기를 해제했습니다`,
  // The minutes are parsed only to decide whether they show; the text itself is inserted with any
  // leading zero. "02" and "05" give "02분 05초", while "00" and "05" give just "05초".
  TEMPLATE_CHECKIN_TIMER_TEXT: (minutes: string, seconds: string) =>
    `${parseInt(minutes, 10) > 0 ? `${minutes}분 ` : ""}${seconds}초 뒤에 체크인 가능합니다`,
  // Because of ||, a count of 0 shows as "-" just as an unknown one does.
  TEMPLATE_TOTAL_CHECK_IN: (count?: number) => `총 ${count || "-"}회 체크인 했어요`,
} as const;
