/*
 * Renders the community components and checks what a user sees and what their owners are told:
 * likes, folded texts, the points of a post and the menu of an item. Requests are stood in for by
 * promises that the tests settle themselves or leave pending, heights are sent as layout events,
 * and deadlines run on a fake clock.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";
import { createRef } from "react";

import type { CustomerRow } from "@/api";
import { useUserStore } from "@/stores";

import { LayerHost } from "../overlays/Layer";
import { CommunityMoreSheet, type CommunityMoreSheetHandle } from "./CommunityMoreSheet";
import { CommunityProfileBadges } from "./CommunityProfileBadges";
import { LikeButton } from "./LikeButton";
import { ReadMoreTypography } from "./ReadMoreTypography";

describe("a like", () => {
  const press = () => fireEvent.press(screen.getByRole("button"));
  // The label holds the count as shown, so it tells an unconfirmed press from the owner's number.
  const count = () => screen.getByRole("button").props.accessibilityLabel;

  test("shows at once, goes out once, and is taken back when the service refuses it", async () => {
    // Filled in when onPress runs, since only then is there a promise to reject.
    let refuse = () => {};
    const onPress = jest.fn(() => new Promise<void>((_, reject) => (refuse = () => reject(new Error()))));
    await render(<LikeButton isLike={false} likeCount={3} onPress={onPress} />);
    await press();
    await press();
    // The second press came while the promise was pending, so it was neither sent nor counted: 3
    // became 4, not 5.
    expect(onPress.mock.calls).toEqual([[true]]);
    expect(count()).toBe("좋아요 4");
    await act(async () => refuse());
    expect(count()).toBe("좋아요 3");
    // The refused promise has settled, so a new press goes out again.
    await press();
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  test("gives way to what the owner holds, and can't be taken back from nothing", async () => {
    const onPress = jest.fn();
    const { rerenderAsync } = await render(<LikeButton isLike likeCount={5} onPress={onPress} />);
    await press();
    expect(count()).toBe("좋아요 4");
    // New numbers from the owner drop the pressed state: the 4 gives way to 0, though isLike is
    // still true.
    await rerenderAsync(<LikeButton isLike likeCount={0} onPress={onPress} />);
    expect(count()).toBe("좋아요 0");
    // Liked with a count of 0 can't go down to -1, so this press sends true where the first one
    // sent false.
    await press();
    expect(onPress.mock.calls).toEqual([[false], [true]]);
  });
});

// One point of tolerance lies between the cases: 66 is not more than 66 + 1, while 88 is.
test.each([
  { needs: 66, isCut: false },
  { needs: 88, isCut: true },
])("a text that needs $needs points where 66 show has a link to the rest: $isCut", async ({ needs, isCut }) => {
  await render(<ReadMoreTypography>긴 글</ReadMoreTypography>);
  // Until it is measured the text is there twice, the cut one first and then the hidden copy.
  const [shown, whole] = screen.getAllByText("긴 글", { includeHiddenElements: true });
  const layOut = (text: typeof shown, height: number) =>
    fireEvent(text, "layout", { nativeEvent: { layout: { x: 0, y: 0, width: 300, height } } });
  await layOut(shown, 66);
  await layOut(whole, needs);
  // The copy has left once its height is known.
  expect(screen.getAllByText("긴 글", { includeHiddenElements: true })).toHaveLength(1);
  expect(screen.queryByText("더보기") !== null).toBe(isCut);
  if (!isCut) return;
  await fireEvent.press(screen.getByText("더보기"));
  expect(screen.queryByText("더보기")).toBeNull();
  expect(screen.getByText("긴 글").props.numberOfLines).toBeUndefined();
});

describe("the points of a post", () => {
  // No zone is given, so this is 21:00 local time, three hours before the day ends. The real clock
  // comes back after each test.
  beforeEach(() => jest.useFakeTimers({ now: new Date("2026-05-10T21:00:00") }));
  afterEach(() => jest.useRealTimers());

  // To the end of May 10 no whole day is left, which reads D-day; to the end of May 11 there are
  // 26 hours and more, so D-1. Points given away are over even with ten days to go. The space in
  // front isn't made by bountyLabel.
  test.each([
    ["2026-05-10", false, " 진행중 D-day"],
    ["2026-05-11", false, " 진행중 D-1"],
    ["2026-05-09", false, " 종료"],
    ["2026-05-20", true, " 종료"],
  ])("that end on %s, given away: %s, say%s", async (endDate, pointReceived, label) => {
    const status = { point: 500, pointReceived, endDate: dayjs(endDate) };
    await render(<CommunityProfileBadges subjectTitle="해주세요" badgeStatus={status} />);
    expect(screen.getByText(label)).toBeTruthy();
  });

  test("come to their end while they are on show", async () => {
    const status = { point: 500, pointReceived: false, endDate: dayjs("2026-05-10") };
    await render(<CommunityProfileBadges subjectTitle="해주세요" badgeStatus={status} />);
    // Four hours on it is 01:00 of May 11, past the deadline, and the label changes without new
    // props.
    await act(async () => void jest.advanceTimersByTime(4 * 3_600_000));
    expect(screen.getByText(" 종료")).toBeTruthy();
  });
});

test.each([
  { writer: { id: 1 }, offered: ["수정하기", "삭제하기"], action: "Edit" },
  { writer: { id: 2 }, offered: ["신고하기"], action: "Report" },
  { writer: undefined, offered: ["신고하기"], action: "Report" },
])("user 1 can $action what was written by $writer, once at a time", async ({ writer, offered, action }) => {
  useUserStore.setState({ user: { id: 1 } as CustomerRow });
  const menu = createRef<CommunityMoreSheetHandle<{ customer: { id: number } | undefined }>>();
  // It never settles, so the second press on the row below must be ignored.
  const onAction = jest.fn(() => new Promise(() => {}));
  await render(
    <>
      <CommunityMoreSheet ref={menu} onAction={onAction} />
      <LayerHost />
    </>,
  );
  const item = { customer: writer };
  await act(async () => menu.current?.expand(item));
  expect(screen.getAllByText(/하기$/).map(({ props }) => props.children)).toEqual(offered);
  await fireEvent.press(screen.getByText(offered[0]));
  await fireEvent.press(screen.getByText(offered[0]));
  expect(onAction.mock.calls).toEqual([[item, action]]);
});
