/*
 * Calls the text templates with sample values and compares what they return, letter for letter,
 * with the Korean text expected. The table of cases is typed from `templates` itself, so the type
 * check asks for an entry under every template name and for arguments that fit that template's
 * parameters. At run time the table's keys drive the tests: each name becomes one test, which
 * looks up the function of the same name and runs all of its cases. Spaces and line breaks count
 * in the comparison.
 */
import { templates } from "./templates";

/**
 * Taken from the object, so a template that is added or renamed makes `cases` fail the type check
 * until its entry follows.
 */
type Name = keyof typeof templates;
/**
 * The arguments stand in a tuple of their own, even a single one: `[[3], "3대"]` calls the template
 * with 3. An empty tuple passes no argument at all, which differs from `[undefined]`.
 */
type Case<Template extends Name> = [values: Parameters<(typeof templates)[Template]>, text: string];

/** Every template, with each of its forms. */
const cases: { [Template in Name]: Case<Template>[] } = {
  TEMPLATE_LABEL_WITH_COUNT: [[["포도", 3], "포도 외 3개"]],
  TEMPLATE_COUNT: [[[3], "3대"]],
  TEMPLATE_NUMBER: [[[3], "3개"]],
  TEMPLATE_COUNT_OF: [[[3], "3개의"]],
  TEMPLATE_PERCENT: [[[87], "87%"]],
  TEMPLATE_LEVEL: [[[6], "Lv 6"]],
  TEMPLATE_REMAINS_COUNT: [[[2], "남은 횟수: 2회"]],
  TEMPLATE_EMPTY_WITH_LABEL: [
    [["목록"], "목록이 없습니다"],
    [["쿠폰 후기"], "쿠폰 후기가 없습니다"],
  ],
  TEMPLATE_LABEL_WITH_SQUARE_BRACKETS: [[["필수"], "[필수]"]],

  TEMPLATE_SIGN_IN_LABEL_WITH_SOCIAL: [
    [["카카오"], "카카오로 로그인"],
    [["구글"], "구글로 로그인"],
  ],
  TEMPLATE_USER_SOCIAL_DUPLICATION: [[["애플"], "이미 애플로 가입한 이력이 있습니다\n해당 계정으로 로그인해 주세요"]],
  TEMPLATE_AGE_LIMIT_TITLE: [[[14], "앗! 이런...\n만 14세 미만이네요"]],
  TEMPLATE_AGE_LIMIT_DESCRIPTION: [[[14], "만 14세 이상만 오르베스타 앱을 사용할 수 있어요"]],
  TEMPLATE_AGE_LIMIT_SUBJECT: [[[14], "만 14세 이상입니다"]],
  TEMPLATE_REVISED_TERMS: [
    [["서비스 이용약관"], "서비스 이용약관이 개정되었습니다"],
    [["위치정보 안내"], "위치정보 안내가 개정되었습니다"],
  ],
  TEMPLATE_AGREE_TERMS: [
    [["혜택 알림", true], "혜택 알림에 동의하셨습니다"],
    [["혜택 알림", false], "혜택 알림에 동의를 철회하셨습니다"],
  ],

  TEMPLATE_POINT: [[[500], "500P"]],
  TEMPLATE_CURRENT_POINT: [[[1234567], "현재 포인트: 1,234,567P"]],
  TEMPLATE_TOTAL_POINT: [[[500], "잔여 포인트: 500P"]],
  TEMPLATE_MAXIMUM_BENEFIT: [[[3000], "최대 3,000P를 받으세요"]],
  TEMPLATE_GET_POINT: [[[500], "500P를 받았습니다!"]],
  TEMPLATE_RECEIVED_POT: [[[500], "500P 획득 완료"]],
  TEMPLATE_EXCHANGEABLE_WITH_POINT: [[["1,000"], "배지굿즈로 교환 시 1,000P 차감"]],
  TEMPLATE_GET_BADGE: [[["탐험가"], "탐험가 배지 획득!"]],
  TEMPLATE_SELECTED_COUNT: [[[2], "2개 선택 완료"]],

  TEMPLATE_SLOT_NUMBER: [[[4], "4번 슬롯"]],
  TEMPLATE_PRICE: [[["12,000"], "12,000원"]],
  TEMPLATE_VEHICLE_PRICE_INFO: [[["1,000", 150], "기본 1,000원 + 1분당 150원 "]],
  TEMPLATE_MAXIMUM_POINT_NOTICE: [
    [["떼어놓기"], "떼어놓기에 따른 포인트는 동일킥보드에 한하여 한 사용자에게 1일 1회까지만 지급합니다"],
  ],
  TEMPLATE_MAXIMUM_DOCK_OFF_CHANCE_NOTICE: [
    [["떼어놓기"], "제한시간 내 떼어놓기 기회는 1번만 제공됩니다\n제한 시간이 지날 경우 다시 처음부터 시도해 주세요"],
  ],
  TEMPLATE_ACTIVITY_FIRST_COMPLETE: [[["킥 심기"], "킥 심기 최초 1회 시,"]],
  TEMPLATE_MISSION_COMPLETE: [[["킥 심기"], "킥 심기 완료"]],
  TEMPLATE_NOT_FOUND_ACTIVITY: [[["킥보드"], "킥보드가 확인되지 않았습니다"]],
  TEMPLATE_CONFIRM_CLOSE: [[["모바일 쿠폰"], "모바일 쿠폰 절차를 종료하시겠어요?"]],
  TEMPLATE_CAPTURE_DEVICE_ACTIVITY: [[["떼어놓기"], "떼어놓기 한 킥보드를\n 촬영해 주세요"]],
  TEMPLATE_RENTAL_DOCK_FLOW: [
    [["빌려타기"], "빌려타기 버튼 클릭 > QR 촬영 > 스테이션에서 킥보드 빌려타기 순서로 진행해 주세요"],
  ],
  TEMPLATE_DOCK_ON_HEADING: [[["씨앗보드"], "스테이션에 씨앗보드를\n거치하고 "]],
  TEMPLATE_DOCK_ON_DESCRIPTION: [
    [["씨앗보드"], "씨앗보드를 거치하면 '킥 심기'가 완료돼요\n씨앗보드를 심고, 열매보드로 수확해 보세요"],
  ],
  TEMPLATE_DOCK_ON_TO_STATION: [[["여의나루역"], "여의나루역에서 스테이션 까지"]],
  TEMPLATE_DOCK_ON_DEVICE: [[["씨앗보드"], "씨앗보드 zuva"]],
  TEMPLATE_DOCK_ON_TIMER_HEADING: [[["씨앗보드"], "제한시간 내 씨앗보드를\n거치해 주세요"]],
  TEMPLATE_DOCK_ON_SUCCESS_MESSAGE: [[["씨앗보드"], "씨앗보드를\n거치하셨네요!"]],
  TEMPLATE_DOCK_ON_TIMED_OUT: [[["씨앗보드"], "씨앗보드가 확인되지 않았어요"]],

  TEMPLATE_PLANT_TO: [[["카페 물결"], "카페 물결에 포도를 심었어요"]],
  TEMPLATE_HARVESTING_DEADLINE: [[["Day"], "수확마감 D-Day"]],
  TEMPLATE_LEFT_COUNT: [
    [[3], "3개 남음"],
    [[0], "수확 완료"],
  ],
  TEMPLATE_RECEIVED_POT_FROM_HARVEST_GRAPE: [[[5, 50], "5개 수확하고 50P를 획득했어요"]],
  TEMPLATE_FRUIT_HARVESTING_COMPLETE: [[["사과", 2], "사과 2개 수확 완료"]],
  TEMPLATE_HARVESTING_COMPLETE: [
    [[2, true], "2개를 수확하고 스탬프를 획득했어요"],
    [[2, false], "2개 수확했어요"],
  ],
  TEMPLATE_GO_AROUND_TOWN_SUCCESS_DESCRIPTION: [
    [[true], "모든 과일을 획득했어요!\n다음 오르베팜 한 바퀴를 기대해 주세요!"],
    [[false], "다음 오르베팜 한 바퀴를\n기대해 주세요!"],
  ],

  TEMPLATE_COMPLETE_CHECK_IN: [[["물빛광장"], "물빛광장에\n체크인 성공!"]],
  TEMPLATE_CHECK_IN_MESSAGE: [
    [["물빛광장"], "물빛광장에 체크인했어요"],
    [[undefined], "에 체크인했어요"],
  ],
  TEMPLATE_COMPLETE_CHECK_IN_MODAL_REWARD: [[[5, 50], "심은 포도 5개를 수확하여\n50P를 획득했어요"]],
  TEMPLATE_CHECK_IN_COMPLETE_GO_AROUND_TOWN_DESCRIPTION: [
    [[2], "2개를 수확하고 스탬프 획득"],
    [[], "0개를 수확하고 스탬프 획득"],
  ],
  TEMPLATE_BOOKMARK: [
    [["물빛", "ON"], "물빛 팜을 즐겨찾기 했습니다"],
    [["물빛", "OFF"], "물빛 팜의 즐겨찾기를 해제했습니다"],
  ],
  TEMPLATE_CHECKIN_TIMER_TEXT: [
    [["0", "30"], "30초 뒤에 체크인 가능합니다"],
    [["2", "5"], "2분 5초 뒤에 체크인 가능합니다"],
  ],
  TEMPLATE_TOTAL_CHECK_IN: [
    [[12], "총 12회 체크인 했어요"],
    [[0], "총 -회 체크인 했어요"],
  ],
};

// `Object.keys` is typed as plain strings, hence the cast; it holds because the type of `cases`
// allows template names only. The name fills `%s` in the test's title.
test.each(Object.keys(cases) as Name[])("%s", (name) => {
  // For a name known only at run time, the templates form a union of functions with different
  // parameters, which TypeScript won't call with a general list of values. The cast gives up that
  // check here; the arguments were already checked where `cases` is declared.
  const write = templates[name] as (...values: unknown[]) => string;
  // Both sides become lists in the order of the cases, so a failure shows all forms of the
  // template together. For `TEMPLATE_LEFT_COUNT` the calls with 3 and 0 must give `["3개 남음", "수확
  // 완료"]`. A template with an empty list would pass without being called, as the type doesn't
  // demand a case.
  expect(cases[name].map(([values]) => write(...values))).toEqual(cases[name].map(([, text]) => text));
});
