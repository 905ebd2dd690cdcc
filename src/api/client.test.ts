import { AxiosError, type AxiosResponse } from "axios";

import { AppError, isServerAppError } from "./AppError";
import { client, NETWORK_LOSS_CODE, TIME_OUT_CODE } from "./client";
import { pageOf } from "./page";
import { serializeQuery } from "./queryString";
import { request, requestBody, requestList } from "./request";

// Lists repeat their key with brackets, while undefined and empty lists vanish; null leaves an
// empty value and false is written out. Brackets and the exclamation mark are escaped too, which
// `encodeURIComponent` alone wouldn't do.
test.each<[object, string]>([
  [{ ids: [3, 5], page: 1 }, "ids%5B%5D=3&ids%5B%5D=5&page=1"],
  [{ absent: undefined, empty: [], none: null, off: false }, "none=&off=false"],
  [{ keyword: "여의도 역(1)!" }, "keyword=%EC%97%AC%EC%9D%98%EB%8F%84%20%EC%97%AD%281%29%21"],
  [{ box: { lat: 37.5 }, from: new Date(0) }, "box%5Blat%5D=37.5&from=1970-01-01T00%3A00%3A00.000Z"],
])("a query of %j", (params, text) => {
  expect(serializeQuery(params)).toBe(text);
});

/**
 * Holds a body but no HTTP status, so a `statusCode` of 404 can only come from the body itself.
 */
const answered = (data: unknown) =>
  new AxiosError("Request failed", "ERR_BAD_REQUEST", undefined, undefined, { data } as AxiosResponse);

test.each<[string, unknown, Partial<AppError>]>([
  ["text", answered({ statusCode: 404, errorCode: "GONE", message: "없음" }), { statusCode: 404, message: "없음" }],
  ["a list", answered({ message: ["a", "b"] }), { message: "a,b" }],
  ["a record", answered({ message: { failLimitCount: 3 } }), { message: '{"failLimitCount":3}' }],
  ["no JSON", answered("<html>"), { message: "일시적인 오류가 발생했어요. 잠시 후 다시 시도해 주세요." }],
  [
    "no connection",
    new AxiosError("Network Error", NETWORK_LOSS_CODE),
    { message: "통신 상태가 불안정합니다\n인터넷 연결 상태를 확인해 주세요" },
  ],
  ["an error of the app", new Error("stop"), { message: "Error: stop" }],
])("a failure with %s", (_case, failure, expected) => {
  const error = AppError.from(failure);
  expect(error).toMatchObject({ name: "Error", ...expected });
  // Converting twice gives the same object, so a failure may pass through several layers that each
  // call `from`.
  expect(AppError.from(error)).toBe(error);
});

test("a broken connection and a stumble of the service are worth another call, a refusal and a time-out aren't", () => {
  // The body is empty here, so the HTTP status alone decides.
  const failureWith = (status: number) =>
    new AxiosError("Request failed", "ERR", undefined, undefined, { status, data: "" } as AxiosResponse);
  const isPassing = (failure: unknown) => AppError.from(failure).isPassing;
  expect([failureWith(502), new AxiosError("Network Error", NETWORK_LOSS_CODE)].map(isPassing)).toEqual([true, true]);
  expect([failureWith(404), new AxiosError("Too late", TIME_OUT_CODE)].map(isPassing)).toEqual([false, false]);
});

test("only an answer that says why is a failure of the service", () => {
  // The second has a response but no message, the third has no response, and the last never came
  // from axios.
  const failures = [answered({ message: "a" }), answered(""), new AxiosError("Network Error"), new Error("stop")];
  expect(failures.map(isServerAppError)).toEqual([true, false, false, false]);
});

test("a smaller text that is no text is dropped", () => {
  expect(AppError.from(answered({ message: "a", subMessage: 5 })).subMessage).toBeUndefined();
});

test("an unknown method sends nothing", async () => {
  // The cast gets a method past the compiler that the type doesn't allow. The failure comes as a
  // rejected promise, not as a throw at the call.
  await expect(request({ method: "patch" as "get", url: "/" })).rejects.toThrow("Invalid HttpMethod");
});

test("a text is sent without the blanks around it", async () => {
  const { adapter } = client.defaults;
  // Echoes the request: axios has already turned the body into JSON text here and parses it again
  // as the answer, so `sent` is what would have gone out.
  client.defaults.adapter = async (config) => ({ data: config.data, config, headers: {} }) as AxiosResponse;
  const written = { body: "\n\n 벤치가 생겼어요\n\n그늘도요 \n", mediaIds: [1], point: 10 };
  const sent = await requestBody({ method: "post", url: "/posts", requestBody: written });
  // The blank line inside the text stays, and the values that aren't text are untouched.
  expect(sent).toEqual({ ...written, body: "벤치가 생겼어요\n\n그늘도요" });
  client.defaults.adapter = adapter;
});

describe("an answer", () => {
  const { adapter } = client.defaults;
  afterAll(() => (client.defaults.adapter = adapter));
  // Each call replaces the answer until the next one. The status is 200 throughout, so the body
  // alone makes an answer good or bad.
  const answerWith = (data: unknown) =>
    (client.defaults.adapter = async (config) =>
      ({ status: 200, data, config, headers: {}, statusText: "" }) as AxiosResponse);

  test("that is a public network's own page is a lost connection", async () => {
    answerWith("<html>Sign in to the Wi-Fi</html>");
    await expect(requestBody({ method: "get", url: "/notices" })).rejects.toMatchObject({ isPassing: true });
  });

  test("without its list is a failure, and one with a row that is null lacks that row alone", async () => {
    answerWith({});
    await expect(requestList("/notices")).rejects.toThrow();
    answerWith({ rows: [{ id: 1 }, null, { id: 3 }], count: 7 });
    const body = await requestList("/notices");
    expect(body.rows).toEqual([{ id: 1 }, { id: 3 }]);
    // With 7 rows in pages of 3, page 2 reaches 6 and page 3 is the last. Page 1 isn't, though
    // dropping the null left it with two rows: the count decides, not the length.
    expect([1, 2, 3].map((page) => pageOf(body, page, 3).isLast)).toEqual([false, false, true]);
  });

  test("holds nothing where the service says null, but for a row that doesn't exist", async () => {
    answerWith({ row: { body: null, place: { name: null, lat: 0 }, medias: [null, { id: 1 }], isHidden: false } });
    const { row } = await requestBody<{ row: object }>({ method: "get", url: "/posts/1" });
    // Zero and false survive, as null alone is taken out. `toEqual` treats a key that is undefined
    // like one that is absent.
    expect(row).toEqual({ body: undefined, place: { lat: 0 }, medias: [{ id: 1 }], isHidden: false });
    answerWith({ row: null });
    // The outer null stays, so a caller can tell a missing row from an empty one, as
    // `requireCheckIn` does.
    expect(await requestBody({ method: "get", url: "/posts/1" })).toEqual({ row: null });
  });
});
