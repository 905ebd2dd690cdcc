/** @jest-environment node */
import { providerAccounts } from "@/platform/signIn/accounts";

import { createService } from "./app";

const service = createService({ isControlled: true });

test("a body that can't be read is refused, not answered with a failure of the service", async () => {
  const signIn = await service.request("/api/customer/signin", {
    method: "POST",
    body: JSON.stringify({ provider: "kakao", pId: providerAccounts.rich.pId }),
  });
  const authorization = signIn.headers.get("authorization") ?? "";
  const send = async (path: string, body: string, type = "application/json") => {
    const headers = { authorization, "content-type": type, "content-length": String(body.length) };
    return (await service.request(`/api${path}`, { method: "POST", body, headers })).status;
  };
  expect(await send("/customers/posts", "null")).toBe(400);
  expect(await send("/customers/posts", "{")).toBe(400);
  expect(await send("/customers/posts", JSON.stringify({ body: "가".repeat(1_000_000) }))).toBe(413);
  expect(await send("/media/small-images", "--broken", "multipart/form-data; boundary=x")).toBe(400);
});
