/*
 * Looks up a point in Suwon and one in Daegu, and expects each city to claim its own point and
 * refuse the other.
 */
import { isInDaegu, isInSuwon } from ".";

test("a place is found in its own city alone", async () => {
  const songjuk = { latitude: 37.3, longitude: 127.0 };
  const namsan = { latitude: 35.861, longitude: 128.579 };
  await expect(Promise.all([isInSuwon(songjuk), isInDaegu(songjuk)])).resolves.toEqual([true, false]);
  await expect(Promise.all([isInSuwon(namsan), isInDaegu(namsan)])).resolves.toEqual([false, true]);
});
