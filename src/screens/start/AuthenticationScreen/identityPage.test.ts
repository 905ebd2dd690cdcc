/*
 * Checks which messages from the web page are believed: a result only from the exact last page, a
 * reload from any page, and nothing from text that isn't a message.
 */
import { config } from "@/platform/config";

import { readMessage } from "./identityPage";

const LAST_PAGE = `${config.BASE_URL}/nice-certification/checkplus-success`;
/**
 * Sent as it stands and expected back whole, under result.
 */
const result = { birth: "1995-05-05", resSeq: "1" };

test.each([
  ["the last page tells the result", LAST_PAGE, result, { kind: "result", result }],
  ["another page, even one that is much like it, doesn't", `${LAST_PAGE}?next=1`, result, undefined],
  ["any page can ask to be loaded anew", "https://elsewhere.example/", { type: "__RELOAD" }, { kind: "reload" }],
])("%s", (_, url, message, expected) => {
  expect(readMessage({ url, data: JSON.stringify(message) })).toEqual(expected);
});

// The first isn't JSON at all; the second parses well, but to null, which typeof also calls an
// object.
test("what isn't a message is ignored", () => {
  expect(readMessage({ url: LAST_PAGE, data: "hello" })).toBeUndefined();
  expect(readMessage({ url: LAST_PAGE, data: "null" })).toBeUndefined();
});
