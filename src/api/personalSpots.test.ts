/** @jest-environment node */
import { testService } from "../../server/testing";
import { requestFetchAddressList } from "./addresses";
import { client } from "./client";
import {
  requestCreatePersonalSpot,
  requestDeletePersonalSpot,
  requestFetchPersonalSpots,
  requestModifyPersonalSpot,
} from "./personalSpots";

const service = testService();
beforeEach(async () => {
  await service.reset();
  await service.signIn("newcomer");
});

/**
 * Parses the bodies of all calls of one method since the reset, in the order received. Each of
 * those calls must have a JSON body, or JSON.parse raises.
 */
const bodiesOf = async (method: string) =>
  (await service.received()).filter((call) => call.method === method).map(({ body }) => JSON.parse(body));

test("a spot without a position lies at its address, and changes only in what is sent", async () => {
  const [address] = (await requestFetchAddressList({ keyword: "당산로" })).rows;
  const { lat, lng, ...withoutPosition } = address;
  // A position of 0, 0 counts as none, so the spot has to land on the coordinate found for the
  // address. The undefined detail checks that empty fields are not sent.
  const spot = await requestCreatePersonalSpot({
    name: "할머니 댁",
    address: { ...withoutPosition, detail: undefined },
    location: { latitude: 0, longitude: 0 },
  });
  expect(spot).toMatchObject({ name: "할머니 댁", location: { latitude: lat, longitude: lng } });
  // The first POST received precedes the one for the spot and is skipped.
  const [, created] = await bodiesOf("POST");
  expect(created).toMatchObject({ lat, lng });
  expect(created).not.toHaveProperty("detail");

  await requestModifyPersonalSpot({ id: spot.id, name: "외갓집", mediaId: null });
  await requestModifyPersonalSpot({ id: spot.id, lat: 37.5281, lng: 126.9293 });
  // JSON drops undefined fields but keeps null, so these bodies show exactly what each change
  // sent.
  expect(await bodiesOf("PUT")).toEqual([
    { name: "외갓집", personalSpotMediaId: null },
    { lat: 37.5281, lng: 126.9293 },
  ]);
  const { row } = (await client.get(`/customers/me/personal-spots/${spot.id}`)).data;
  // The second change sent only a position, so the name from the first must still be there.
  expect(row).toMatchObject({ name: "외갓집", lat: 37.5281, regionDepth3: "여의도동" });

  await requestDeletePersonalSpot(spot.id);
  // Asks the client directly, because requestFetchPersonalSpots would turn this 404 into an empty
  // list.
  await expect(client.get("/customers/me/personal-spots")).rejects.toMatchObject({ response: { status: 404 } });
  // With neither position nor address, positionOfNewSpot raises before the spot is posted.
  await expect(requestCreatePersonalSpot({ name: "어디에도 없는 곳" })).rejects.toMatchObject({ name: "Error" });
});

test("an own spot makes way for no other, and takes its notes along", async () => {
  await service.signIn("rich");
  const [first, second] = await requestFetchPersonalSpots();
  const { latitude: lat, longitude: lng } = first.location;
  // The second spot may not move onto the first one's position.
  await expect(requestModifyPersonalSpot({ id: second.id, lat, lng })).rejects.toThrow("너무 가까운");
  // 0.0001 degrees of latitude is about 11 metres: a spot's own old position must not block such a
  // small move.
  await requestModifyPersonalSpot({ id: first.id, lat: lat + 0.0001, lng });

  await client.post(`/personal-spots/${first.id}/comments`, { description: "여기서 쉬었다" });
  const notes = async () => {
    const { data } = await client.get<{ rows: { description: string }[] }>(
      "/customers/me/communities?type=personalSpot",
    );
    return data.rows.map(({ description }) => description);
  };
  expect(await notes()).toContain("여기서 쉬었다");
  await requestDeletePersonalSpot(first.id);
  // Once no note is left the read may fail, which counts as an empty list here.
  expect(await notes().catch(() => [])).not.toContain("여기서 쉬었다");
});
