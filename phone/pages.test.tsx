import { appPlatform } from "@/platform/app";

import { nativeViews, startApp, tellView, until } from "./start";

const pageEnded = { ios: "onContentProcessDidTerminate", android: "onRenderProcessGone" }[appPlatform];
const findPage = () => nativeViews("RNCWebView")[0];

test("a page that the system has ended comes back: a text anew, the gift shop with a code that hasn't been used", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("Notice", { id: 111 });
  const text = await until(findPage);
  await tellView(text, pageEnded);
  await until(() => findPage() && findPage() !== text);

  await open("GiftShop");
  const codeOf = () => /authorize_code=[^"]+/.exec(JSON.stringify(nativeViews("RNCWebView").at(-1)?.props))?.[0];
  const used = await until(codeOf);
  await tellView(nativeViews("RNCWebView").at(-1)!, pageEnded);
  expect(codeOf()).not.toBe(used);
  await until(codeOf);
  expect(codeOf()).not.toBe(used);
});
