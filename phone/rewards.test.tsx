import { screen } from "@testing-library/react-native";

import { phone, press, startApp, until } from "./start";

test("an invitation goes out through KakaoTalk", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("InviteFriends");
  await until(() => screen.queryByText("ORV00001"));
  await press("카카오톡으로 초대하기");

  const share = await until(() => phone.calls.find(([name]) => name.startsWith("RNCKakaoShare.")));
  const link = { mobileWebUrl: "https://orvesta.example/join?code=ORV00001" };
  expect(share).toContainEqual(
    expect.objectContaining({
      content: expect.objectContaining({ title: "[초대코드: ORV00001]", link }),
      buttons: [{ title: "초대코드 입력하고 회원가입 하기", link }],
    }),
  );
});

test("the roulette comes to its end", async () => {
  const { isAt, open } = await startApp({ isSignedIn: true });
  await isAt("Home");
  await open("Roulette");
  await press("룰렛 돌리기");
  await until(() => screen.queryByText("축하합니다!"));
  await isAt("RouletteConsumed");
});
