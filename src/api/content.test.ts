/** @jest-environment node */
import { testService } from "../../server/testing";
import { client } from "./client";
import {
  requestFetchEvent,
  requestFetchEvents,
  requestFetchNotice,
  requestFetchNoticeList,
  requestFetchPushAlarms,
  requestFetchVersion,
  requestUpdatePushAlarms,
} from "./content";
import { requestUploadImages } from "./media";
import {
  requestAgreeTerms,
  requestFetchNeedAgreeOptionalTerms,
  requestFetchNeedAgreeTerms,
  requestFetchNeedReadTerms,
  requestFetchTermsHistories,
  requestMyTerms,
  requestUpdateMyOptionalTerms,
  requestUpdateMyTerms,
} from "./terms";

// Jest lifts this call above the imports, so the upload code already gets this version of the
// module. The `uri` text itself becomes the file's contents, by which the last test tells the
// pictures apart.
jest.mock("@/platform/upload", () => ({
  appendPicture: async (
    form: FormData,
    part: string,
    { uri, name, type }: { uri: string; name: string; type: string },
  ) => form.append(part, new File([uri], name, { type })),
}));

const service = testService();
beforeEach(() => service.reset());

test("notices come in pages up to an empty one, and events by whether they run", async () => {
  const first = await requestFetchNoticeList({});
  const second = await requestFetchNoticeList({ pageParam: first.nextPage });
  expect([first, second]).toMatchObject([{ isLast: false, count: 12 }, { isLast: true }]);
  // Together the two pages hold as many rows as the first one's `count` announces.
  expect([...first.rows, ...second.rows]).toHaveLength(12);
  expect((await requestFetchNotice(first.rows[0].id)).row.body).toContain("<p>");

  // `Promise.all` keeps the order of the array, so the first result belongs to `presentActivated:
  // true`, whichever answer arrives first.
  const [running, ended] = await Promise.all(
    [true, false].map((presentActivated) => requestFetchEvents({ viewable: true, presentActivated })),
  );
  expect([running.rows.length, ended.rows.length]).toEqual([5, 2]);
  await requestFetchEvent(ended.rows[0].id);
  expect((await service.received()).at(-1)?.query).toBe("");

  // The prepared failure is for the next call to this path, so no other fetch of notices may come
  // between. The 404 for page 3 becomes an empty last page, with `nextPage` 3 + 1 = 4.
  await service.control("next-call", { method: "get", path: "/notices", status: 404 });
  expect(await requestFetchNoticeList({ pageParam: 3 })).toEqual({ rows: [], nextPage: 4, isLast: true });
  await service.control("publish-version");
  // The version has no fallback for a 404, as the notices have, so the failure reaches the caller.
  await expect(requestFetchVersion()).rejects.toMatchObject({ statusCode: 404 });
});

test("the inbox is read until something new arrives; an empty one is no failure", async () => {
  await service.signIn("rich");
  const unread = async () => (await requestFetchPushAlarms({})).rows.filter(({ isRead }) => !isRead).length;
  expect(await unread()).toBe(1);
  await requestUpdatePushAlarms();
  expect(await unread()).toBe(0);
  await service.control("notify", { title: "새 소식", body: "도착", payload: { type: "setting" } });
  expect(await unread()).toBe(1);
  await service.signIn("newcomer");
  expect(await requestFetchPushAlarms({})).toEqual({ rows: [] });
});

test("revised terms wait until they are answered, and answers to optional ones are kept", async () => {
  await service.signIn("newcomer");
  expect(await requestFetchNeedReadTerms()).toEqual({ rows: [] });
  await service.control("revise-terms", { toAgree: [3], toChoose: [6] });
  expect((await requestFetchNeedAgreeTerms()).rows).toMatchObject([{ id: 3, optionable: false }]);
  // Settles what must be agreed to and leaves the optional terms alone: one of those is still
  // waiting afterwards.
  await requestAgreeTerms();
  expect(await requestFetchNeedAgreeTerms()).toEqual({ rows: [] });
  expect((await requestFetchNeedAgreeOptionalTerms()).rows).toHaveLength(1);

  // Both are accepted in one call, then 5 alone is withdrawn, which leaves 7. Term 3 from above
  // isn't expected among the agreed ones.
  await requestUpdateMyOptionalTerms({ termsIds: [5, 7], isAgree: true });
  await requestUpdateMyTerms(5, false);
  const agreed = (await requestMyTerms()).rows.filter(({ isAgree }) => isAgree);
  expect(agreed.map(({ id }) => id)).toEqual([7]);
  expect((await requestFetchTermsHistories(1)).rows).toHaveLength(3);
});

test("uploaded pictures keep their order and are served again", async () => {
  await service.signIn("rich");
  const images = ["one", "two"].map((uri) => ({ uri, name: `${uri}.jpg`, type: "jpeg" }));
  const { rows } = await requestUploadImages({ images, folderName: "images" });
  // The pictures are served beside `/api`, not below it, so the base address is shortened for
  // these calls alone; the client's defaults stay as they are.
  const baseURL = client.defaults.baseURL?.replace("/api", "");
  const served = await Promise.all(rows.map((row) => client.get(row.bufferFullUrl, { baseURL })));
  expect(served.map(({ data, headers }) => [data, headers["content-type"]])).toEqual([
    ["one", "image/jpeg"],
    ["two", "image/jpeg"],
  ]);
});
