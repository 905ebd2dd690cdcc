/*
 * Runs the sign-in sheet against the real stores, with the requests and the reporting replaced by
 * mocks. Each test starts with the sheet open and all requests succeeding, changes one answer,
 * presses the Kakao button and then looks at the stores, the mocks and the screen. `LayerHost` is
 * drawn beside the sheet.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import { AxiosError } from "axios";

import { reportSignIn } from "@/analytics";
import {
  AppError,
  type CustomerRow,
  NETWORK_LOSS_CODE,
  requestFetchUser,
  requestSignIn,
  requestSocialAuthorization,
} from "@/api";
import { useAlertStore, useBottomSheetModalStore, useUserStore } from "@/stores";

import { LayerHost } from "../overlays/Layer";
import { SignInBottomSheetModal } from "./SignInBottomSheetModal";

// Just these two modules are replaced, so `AppError` and its reading of failures stay real.
jest.mock("@/api/account", () => ({ requestSignIn: jest.fn(), requestFetchUser: jest.fn() }));
jest.mock("@/api/signIn", () => ({ requestSocialAuthorization: jest.fn() }));
// The rest stays actual, since the component takes its click categories from the same module.
jest.mock("@/analytics", () => ({
  ...jest.requireActual("@/analytics"),
  reportSignIn: jest.fn(),
  sendClick: jest.fn(),
  sendView: jest.fn(),
}));

const authorize = jest.mocked(requestSocialAuthorization);
const enter = jest.mocked(requestSignIn);
const fetchUser = jest.mocked(requestFetchUser);

const socialParams = { provider: "kakao", pId: "7", accessToken: "access", refreshToken: "refresh" } as const;
const user = { id: 1, nick: "보라" } as CustomerRow;
const onSignUp = jest.fn();

const isOpen = () => useBottomSheetModalStore.getState().signInModalVisible;
const press = () => fireEvent.press(screen.getByLabelText("카카오로 로그인"));

beforeEach(async () => {
  // Clears the calls but not the answers, so the defaults below are set anew each time; otherwise
  // a rejection would last into the next test.
  jest.clearAllMocks();
  useAlertStore.setState({ visible: false, title: undefined });
  useUserStore.setState({ user: undefined });
  authorize.mockResolvedValue({ socialParams });
  enter.mockResolvedValue({ row: user });
  fetchUser.mockResolvedValue({ row: user });
  await render(
    <>
      <SignInBottomSheetModal onSignUp={onSignUp} />
      <LayerHost />
    </>,
  );
  // Opened after the drawing, as in use: the sheet's effect sees the flag change from false to
  // true.
  await act(async () => useBottomSheetModalStore.setState({ signInModalVisible: true }));
});

// The stores outlive a test, so the flag is put back.
afterEach(() => act(async () => useBottomSheetModalStore.setState({ signInModalVisible: false })));

test("a known customer is saved, reported, and the sheet closes", async () => {
  await press();
  expect(useUserStore.getState().user).toBe(user);
  expect(reportSignIn).toHaveBeenCalledWith(user);
  expect(isOpen()).toBe(false);
});

test("who has signed in is in, also when nothing more can be read", async () => {
  // This code makes the failure an uncertain one, for which the row from the sign-in's own answer
  // is saved.
  fetchUser.mockRejectedValue(new AxiosError("Network Error", NETWORK_LOSS_CODE));
  await press();
  expect(useUserStore.getState().user).toBe(user);
  expect(isOpen()).toBe(false);
});

test("somebody without an account is led to the sign-up with what the provider gave", async () => {
  enter.mockRejectedValue(AppError.of({ statusCode: 404, message: "없음" }));
  await press();
  expect(onSignUp).toHaveBeenCalledWith(socialParams);
  expect(isOpen()).toBe(false);
  expect(useUserStore.getState().user).toBeUndefined();
});

// Each row holds the name, what goes wrong and the alert's title; undefined stands for no alert,
// as turning back is no failure.
test.each([
  ["the user turned back", () => authorize.mockResolvedValue({ socialParams: undefined }), undefined],
  [
    "the provider failed",
    () => authorize.mockRejectedValue(new Error("로그인에 실패했습니다.")),
    "로그인에 실패했습니다.",
  ],
  ["the service refused", () => enter.mockRejectedValue(new Error("점검 중입니다")), "점검 중입니다"],
  ["the customer can't be read", () => fetchUser.mockRejectedValue(new Error("연결 끊김")), "연결 끊김"],
])("when %s the sheet stays, says why and takes another try", async (_, fail, message) => {
  fail();
  await press();
  expect(useAlertStore.getState().title).toBe(message);
  expect(isOpen()).toBe(true);
  expect(screen.queryByLabelText("로그인 중")).toBeNull();
  await act(async () => useAlertStore.getState().dismiss());
  // The same failure comes again; what counts is that authorization is asked a second time, so the
  // first attempt has let go.
  await press();
  expect(authorize).toHaveBeenCalledTimes(2);
});

test.each([
  ["knows the person", () => Promise.resolve({ row: user })],
  ["doesn't know the person", () => Promise.reject(AppError.of({ statusCode: 404, message: "없음" }))],
])(
  "an attempt takes no second press, and leads nowhere when the service %s after the sheet was closed",
  async (_, answer) => {
    let goOn = () => {};
    // Holds the service's answer back until `goOn` is called. The rejection is made only then, so
    // it never lies about unhandled.
    enter.mockReturnValue(new Promise<void>((resolve) => (goOn = resolve)).then(answer));
    await press();
    await press();
    // The first attempt still waits for the service, so the second press started nothing.
    expect(authorize).toHaveBeenCalledTimes(1);
    await act(async () => useBottomSheetModalStore.setState({ signInModalVisible: false }));
    // The request was handed a live check, not a value fixed at its start.
    expect(enter.mock.calls[0][0].isAwaited?.()).toBe(false);
    // Both answers arrive late: the known customer isn't saved, and the unknown one isn't led to
    // the sign-up.
    await act(async () => goOn());
    expect(onSignUp).not.toHaveBeenCalled();
    expect(useUserStore.getState().user).toBeUndefined();
  },
);
