import { paramsOfLink, readLink } from "./links";

const HOST = "https://orvesta.page.link";

test.each([
  [`${HOST}/community?id=42`, { type: "deeplink", data: { to: "community", id: "42" } }],
  [`${HOST}/community?to=event&id=42`, { type: "deeplink", data: { to: "event", id: "42" } }],
  [`${HOST}/community/?id=42`, { type: "community/", data: { id: "42" } }],
  [`${HOST}/join?/code=A%2FB`, { type: "join", data: { code: "A/B" } }],
  [`${HOST}/navigate?to=Event&back=/a`, { type: "navigate", data: { to: "Event", back: "/a" } }],
  ["orvesta://orvesta.page.link/event?id=1&id=2", { type: "deeplink", data: { to: "event", id: "2" } }],
  [HOST, { type: "", data: {} }],
  ["https://elsewhere.example/community?id=42", undefined],
])("%s is read", (address, link) => {
  expect(readLink(address)).toEqual(link);
});

test("of a link's texts only plain numbers and switches become such", () => {
  const data = {
    to: "Post",
    id: "42",
    latitude: "37.5",
    code: "0042",
    phone: "010-1",
    name: "Infinity",
    empty: "",
    mine: "false",
  };
  expect(paramsOfLink({ type: "navigate", data })).toEqual({ ...data, id: 42, latitude: 37.5, mine: false });
});
