const env = process.env;

const hostOf = (url: string | undefined) => (url ? [new URL(url).host] : []);

const siteHosts = hostOf(env.EXPO_PUBLIC_WEB_SITE_URL);

/** What the app shows of the web site. Its other pages stay with the browser, as the app has nothing to show for them. */
const sharedPages = ["/community", "/event", "/join", "/navigate"];

const ownShortLinkHosts = hostOf(env.EXPO_PUBLIC_SHORT_LINK_URL);

const attributionName = env.EXPO_PUBLIC_AIRBRIDGE_APP_NAME;

/** The attribution service gives every app two, under which its links are made. */
const attributionHosts = attributionName ? [`${attributionName}.abr.ge`, `${attributionName}.airbridge.io`] : [];

const shortLinkHosts = [...new Set([...attributionHosts, ...ownShortLinkHosts])];

/** Hosts of short links that the attribution service doesn't know for its own by itself. */
export const customShortLinkHosts = shortLinkHosts.filter((host) => !attributionHosts.includes(host));

const opening = (data: { scheme: "https"; host: string; path?: string }[]) =>
  data.length ? [{ action: "VIEW", autoVerify: true, category: ["BROWSABLE", "DEFAULT"], data }] : [];

const hosts = [...siteHosts, ...shortLinkHosts];

/** The service's own links open in the app; each system checks that the sites agree. */
export const linkSettings = {
  android: [
    ...opening(siteHosts.flatMap((host) => sharedPages.map((path) => ({ scheme: "https", host, path })))),
    ...opening(shortLinkHosts.map((host) => ({ scheme: "https", host }))),
  ],
  ios: hosts.length ? hosts.map((host) => `applinks:${host}`) : undefined,
};
