import { act, fireEventAsync as fireEvent, screen } from "@testing-library/react-native";
import { File, Paths } from "expo-file-system";

import { pause, phone, press, startApp, until } from "./start";

const written = () => screen.queryByLabelText("오늘의 기록");

test("a photo that was taken while the system ended the app comes back, in its form and with the text", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("PersonalSpotComment", { spotId: 1 });
  const field = await until(written);
  await act(async () => void (await fireEvent.changeText(field, "맑음")));
  await press("사진 추가 0/3");
  await press("사진 찍기");
  await until(() => phone.calls.some(([name]) => name === "ExponentImagePicker.launchCameraAsync"));

  const photo = new File(Paths.cache, "ImagePicker", "photo.jpeg");
  photo.create({ intermediates: true });
  photo.write("photo");
  jest.spyOn(File.prototype, "modificationTime", "get").mockImplementation(Date.now);
  await screen.unmountAsync();

  await startApp({ isSignedIn: true });
  await isAt("PersonalSpotComment");
  expect(await until(written)).toHaveDisplayValue("맑음");
  expect(screen.getByLabelText("사진 1")).toHaveProp("source", [expect.objectContaining({ uri: photo.uri })]);
  expect(phone.stored.has("begun-form")).toBe(false);
});

test.each([
  ["somebody else", { userId: 2, leftAt: Date.now() }],
  ["another day", { userId: 1, leftAt: Date.now() - 25 * 60 * 60_000 }],
])("what was being written isn't for %s", async (_, left) => {
  const page = { name: "NoticeList" };
  phone.stored.set("begun-form", JSON.stringify({ ...left, page, form: "", values: {}, photos: [] }));
  const { isAt } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await until(() => !phone.stored.has("begun-form"));
  await pause(300);
  await isAt("Home");
});
