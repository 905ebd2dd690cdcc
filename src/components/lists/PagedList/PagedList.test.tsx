/*
 * Runs the lists against the real query client, with the mock `read` answering in place of the
 * service. Each test queues its answers, renders a list and then plays the toolkit's part by
 * firing `endReached`, `layout` or `contentSizeChange` by hand. The tests share one client and the
 * key "rows", so the cache and the queued answers must be emptied between them.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Text } from "react-native";

import { AppError } from "@/api/AppError";
import { pageOf } from "@/api/page";
import { queryClient, usePagedQuery } from "@/query";
import { sleep } from "@/utils";

import { DayList, PagedList } from ".";

type Row = { id: number; isShown?: boolean };
const read = jest.fn();

const List = () => {
  const query = usePagedQuery<Row>({
    key: "rows",
    queryFn: async (page) => pageOf(await read(page), page, 2),
    retry: false,
  });
  // The filter stands between query and list, so the list's paging counts only the rows that are
  // left.
  return (
    <PagedList
      query={{ ...query, rows: query.rows.filter(({ isShown = true }) => isShown) }}
      empty={<Text>없어요</Text>}
      renderItem={({ item }) => <Text>{`${item.id.toFixed()}번`}</Text>}
      testID="list"
    />
  );
};

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const open = () => render(<List />, { wrapper });

/**
 * Texts of the drawn rows from top to bottom. The query variant gives an empty array where nothing
 * matches, instead of throwing.
 */
const shown = () => screen.queryAllByText(/번$/).map((text) => text.props.children);

beforeEach(() => {
  queryClient.clear();
  // Also drops answers that were queued but never read, which the next test would otherwise get
  // first.
  read.mockReset();
});
afterAll(() => queryClient.clear());

test("tells a failure from an empty list, and tries again", async () => {
  read.mockRejectedValueOnce(AppError.of({ message: "끊김" })).mockResolvedValueOnce({ rows: [] });
  await open();
  await fireEvent.press(await screen.findByText("다시 시도"));
  await screen.findByText("없어요");
});

// Both rows of page 1 are filtered out, so the count stays at 0, where the list's reached count
// also starts. That alone makes page 2 due, without any `endReached`.
test("goes on past a page without anything to show", async () => {
  read
    .mockResolvedValueOnce({
      rows: [
        { id: 1, isShown: false },
        { id: 2, isShown: false },
      ],
    })
    .mockResolvedValueOnce({ rows: [{ id: 3 }] });
  await open();
  await screen.findByText("3번");
});

// `toFixed` on the null id throws while the row is drawn; the row after it must still appear.
test("leaves out a row that can't be drawn", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  read.mockResolvedValueOnce({ rows: [{ id: null }, { id: 2 }] }).mockResolvedValueOnce({ rows: [] });
  await open();
  await screen.findByText("2번");
  jest.restoreAllMocks();
});

test("asks on until the rows fill the screen", async () => {
  const page = (id: number) => ({ rows: [{ id }, { id: id + 1 }] });
  read.mockResolvedValueOnce(page(1)).mockResolvedValueOnce(page(3)).mockResolvedValueOnce(page(5));
  await open();
  await screen.findByText("1번");
  const list = screen.getByTestId("list");
  await fireEvent(list, "layout", { nativeEvent: { layout: { height: 700 } } });
  // The height of the list alone asks for nothing, as the contents still measure 0. Next, 400 fits
  // into 700 and brings page 2; 2000 doesn't fit, so the third answer stays unread.
  expect(read).toHaveBeenCalledTimes(1);
  await fireEvent(list, "contentSizeChange", 390, 400);
  await screen.findByText("3번");
  await fireEvent(list, "contentSizeChange", 390, 2000);
  expect(read).toHaveBeenCalledTimes(2);
});

test("keeps the rows when the next page fails, asks for it on demand only, and shows no row twice", async () => {
  read
    .mockResolvedValueOnce({ rows: [{ id: 1 }, { id: 2 }] })
    .mockRejectedValueOnce(AppError.of({ message: "끊김" }))
    .mockResolvedValueOnce({ rows: [{ id: 2 }, { id: 3 }] });
  await open();
  await screen.findByText("1번");
  await fireEvent(screen.getByTestId("list"), "endReached");
  const again = await screen.findByText("다시 시도");
  expect(shown()).toEqual(["1번", "2번"]);
  // The end is reached again at the same 2 rows, but the error holds the next page back until the
  // button is pressed.
  await fireEvent(screen.getByTestId("list"), "endReached");
  expect(read).toHaveBeenCalledTimes(2);

  await fireEvent.press(again);
  await screen.findByText("3번");
  expect(shown()).toEqual(["1번", "2번", "3번"]);
});

test("is read anew by one call, and stays whole where the service gives fewer rows than it is asked for", async () => {
  const most = 4;
  // Plays a service that caps a page at 4 rows: page 3 of size 2 starts at index 4 and gives 5 and
  // 6.
  read.mockImplementation(async (page: number, size: number) => {
    const first = (page - 1) * size;
    const ids = [1, 2, 3, 4, 5, 6, 7].slice(first, first + Math.min(size, most));
    return pageOf({ rows: ids.map((id) => ({ id })) }, page, size);
  });
  const Long = () => {
    const query = usePagedQuery<Row>({ key: "rows", pageSize: 2, queryFn: read });
    return (
      <PagedList
        query={query}
        empty={<Text />}
        renderItem={({ item }) => <Text>{`${item.id}번`}</Text>}
        testID="list"
      />
    );
  };
  await render(<Long />, { wrapper });
  for (const last of ["2번", "4번", "6번"]) {
    await screen.findByText(last);
    await fireEvent(screen.getByTestId("list"), "endReached");
  }
  await screen.findByText("7번");
  read.mockClear();
  await act(async () => {
    await queryClient.refetchQueries();
    await sleep(100);
  });
  expect(shown()).toHaveLength(7);
  // Four pages of 2 are loaded, so one call asks for 8 rows. It gets 1 to 4, which cover pages 1
  // and 2, and reading goes on with pages 3 and 4 at the usual size.
  expect(read.mock.calls).toEqual([
    [1, 8],
    [3, 2],
    [4, 2],
  ]);
});

test("draws a row once, whatever happens around it", async () => {
  read.mockResolvedValue({ rows: [{ id: 1 }, { id: 2 }] });
  // Made outside `Days`, so it stays the same function between renders, while `dateOf` is new each
  // time. Two rows must mean two calls, even after the rerender.
  const draw = jest.fn(() => null);
  const Days = () => {
    const query = usePagedQuery<Row>({ key: "rows", queryFn: async (page) => pageOf(await read(page), page) });
    return <DayList query={query} empty={<Text />} dateOf={() => "2026-12-01"} renderItem={draw} />;
  };
  const { rerenderAsync } = await render(<Days />, { wrapper });
  // `draw` returns null, so the day's header is the only text to wait for.
  await screen.findByText("2026.12.01");
  await rerenderAsync(<Days />);
  expect(draw).toHaveBeenCalledTimes(2);
});
