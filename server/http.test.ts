/** @jest-environment node */
import { providerAccounts } from "@/platform/signIn/accounts";

import { createService } from "./app";

const service = createService({ isControlled: true });

/**
 * Every call signs in anew as the same customer, and the sender it gives back carries that
 * sign-in's token, so no token has to be shared between tests.
 */
const openPhone = async () => {
  const signIn = await service.request("/api/customer/signin", {
    method: "POST",
    body: JSON.stringify({ provider: "kakao", pId: providerAccounts.rich.pId }),
  });
  const authorization = signIn.headers.get("authorization") ?? "";
  return async (path: string, body: string, { method = "POST", type = "application/json" } = {}) => {
    // A request built in memory has no content-length of its own, so the header is stated here.
    const headers = { authorization, "content-type": type, "content-length": String(body.length) };
    return service.request(`/api${path}`, { method, body, headers });
  };
};

test("a body that can't be read is refused, not answered with a failure of the service", async () => {
  const send = await openPhone();
  // "null" is sound JSON but no record, while "{" makes the parser throw; rawBodyOf answers both
  // with 400.
  expect((await send("/customers/posts", "null")).status).toBe(400);
  expect((await send("/customers/posts", "{")).status).toBe(400);
  expect((await send("/customers/posts", JSON.stringify({ body: "가".repeat(1_000_000) }))).status).toBe(413);
  // The header announces the boundary x, which the text never contains, so it can't be split into
  // parts.
  const upload = await send("/media/small-images", "--broken", { type: "multipart/form-data; boundary=x" });
  expect(upload.status).toBe(400);
});

// 0.5 is a number but not a whole one, and "내일" is text that Date.parse can't read. The last
// column must turn up in the message, which bodyOf begins with the field's name.
test.each([
  ["POST", "/customers/posts", { body: "궁금해요", point: "100" }, "point"],
  ["POST", "/customers/posts", { body: "궁금해요", point: 0.5 }, "point"],
  ["POST", "/customers/posts", { body: "궁금해요", point: 100, pointEndedAt: "내일" }, "pointEndedAt"],
  ["POST", "/customers/posts", { body: 12, mediaIds: [] }, "body"],
  ["PUT", "/customers/me/optional-terms", { termsIds: 3, isAgree: true }, "termsIds"],
  ["POST", "/public-external-interface/driverlicense/validate", { name: ["김"] }, "name"],
])("%s %s refuses a field of the wrong kind, and names it", async (method, path, body, field) => {
  const answer = await (await openPhone())(path, JSON.stringify(body), { method });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toMatchObject({ message: expect.stringContaining(field) });
});
