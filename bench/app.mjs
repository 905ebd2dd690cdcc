// The service and the signed-in user that the measurements share.

export const PORT = process.env.PORT ?? "4390";
export const ADDRESS = `http://localhost:${PORT}`;
export const CENTRE = { latitude: 37.528042, longitude: 126.929325 };

export const post = async (path, body = {}) => {
  const headers = { "content-type": "application/json" };
  const answer = await fetch(ADDRESS + path, { method: "POST", headers, body: JSON.stringify(body) });
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer;
};

/** A browser of somebody who is signed in and knows the app: it starts with the tabs. */
export const openContext = async (browser) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: "ko-KR",
    geolocation: CENTRE,
    permissions: ["geolocation"],
  });
  const signIn = { provider: "kakao", pId: "7002", oauthAccessToken: "kakao-access-7002", keepLogin: true };
  const answer = await post("/api/customer/signin", signIn);
  const user = (await answer.json()).row;
  const session = { hasHydrated: true, authorization: answer.headers.get("authorization"), user };
  const start = { tutorialInitialized: true, permissionInitialized: true };
  await context.addInitScript(
    (stored) => {
      for (const [name, state] of Object.entries(stored)) {
        localStorage.setItem(name, JSON.stringify({ state, version: 0 }));
      }
      // Today's news have been read.
      localStorage.setItem("latest-event-saw", new Date().toUTCString());
    },
    { "initialization-store": start, "user-store": session },
  );
  return context;
};
