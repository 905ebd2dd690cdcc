/*
 * Follows one user through the address search, from typing over paging to choosing a row. The
 * component, its debounce and the query client are real; only the request is mocked, and fake
 * timers decide when time passes. The steps build on each other, since the call counts run through
 * the whole test.
 */
import { NavigationContainer } from "@react-navigation/native";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";

import { requestFetchAddressList } from "@/api";
import { strings } from "@/constants";
import { queryClient } from "@/query";

import { SearchAddress } from "./SearchAddress";

// Jest lifts this above the imports, so the component and the test get the same mock.
jest.mock("@/api/addresses", () => ({ requestFetchAddressList: jest.fn() }));
const search = jest.mocked(requestFetchAddressList);

const onSelect = jest.fn();

/** Effects run after each step, so an answer to what they ask comes with the next. */
const pass = (time: number) => act(async () => void (await jest.advanceTimersByTimeAsync(time)));

/**
 * The default rest equals the search's own delay; the further 10 milliseconds let the answer
 * arrive.
 */
const type = async (text: string, rest = 1000) => {
  await fireEvent.changeText(screen.getByPlaceholderText(strings.HINT_SEARCH_ADDRESS1), text);
  await pass(rest);
  await pass(10);
};

test("an address is searched once the text has rested, and its next page only after a drag", async () => {
  jest.useFakeTimers();
  const address = (row: number) => ({ zipCode: `0${row}`, street: `판교역로 ${row}`, zibun: undefined });
  // Each page holds one row that carries its page number, and none is the last, so another can
  // always be asked for.
  search.mockImplementation(async ({ pageParam = 1 }) => ({
    rows: [address(pageParam)],
    nextPage: pageParam + 1,
    isLast: false,
  }));
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <SearchAddress onSelect={onSelect} />
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // The first text rests long enough but is too short; the second is long enough but rests only
  // 910 milliseconds.
  await type("판");
  await type("판교", 900);
  expect(screen.getByText(strings.SEARCH_GUIDE_TITLE)).toBeTruthy();
  expect(search).not.toHaveBeenCalled();
  await type("판교역");
  // Comparing the whole list of calls also proves that "판교" was never asked for.
  expect(search.mock.calls).toEqual([[{ keyword: "판교역", pageParam: 1 }]]);

  let list = screen.getByText("판교역로 1");
  // Climbs from a row's text to the native scroll view, which takes the scroll events.
  while (String(list.type) !== "RCTScrollView" && list.parent) list = list.parent;
  const scrollTo = (y: number) =>
    fireEvent.scroll(list, {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 1, height: 1500 },
        layoutMeasurement: { width: 1, height: 600 },
      },
    });
  // 1500 - 100 - 600 leaves 800, more than half the view's 600, so nothing loads; at 700 only 200
  // are left.
  await scrollTo(100);
  expect(search).toHaveBeenCalledTimes(1);
  await scrollTo(700);
  await pass(10);
  expect(search).toHaveBeenLastCalledWith({ keyword: "판교역", pageParam: 2 });

  await fireEvent.press(screen.getByText("판교역로 2"));
  expect(onSelect).toHaveBeenCalledWith(address(2));
  jest.useRealTimers();
});
