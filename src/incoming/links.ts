import { DynamicLinkType, type PendingLink } from "@/stores";

const HOST_WORD = "orvesta";

/** What a link asks for; nothing when it isn't one of the service's own. */
export const readLink = (address: string): PendingLink | undefined => {
  const { host, pathname, search } = new URL(address);
  if (!host.includes(HOST_WORD)) return undefined;
  // Some senders put a slash before the first name.
  const data = Object.fromEntries(new URLSearchParams(search.replace(/^\?\/?/, "")));
  const path = pathname.replace("/", "");
  return pathname === "/community" || pathname === "/event"
    ? { type: DynamicLinkType.DEEPLINK, data: { to: path, ...data } }
    : { type: path, data };
};

const valueOf = (text: string) => {
  if (text === "true" || text === "false") return text === "true";
  return /^-?\d/.test(text) && String(Number(text)) === text ? Number(text) : text;
};

/** What a link gives to the screen that it names. It carries texts only: those of numbers and switches become such. */
export const paramsOfLink = ({ data }: PendingLink): Record<string, string | number | boolean> =>
  Object.fromEntries(Object.entries(data).map(([name, text]) => [name, valueOf(text)]));
