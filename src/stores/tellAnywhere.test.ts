/*
 * Checks in which order alerts come on screen, which are left out as repeats, and when a refusal
 * brings up the sign-in sheet instead. The tests share the real stores and the messages that wait,
 * so an alert left open by one test would hold back those of the next.
 */
import { sendView } from "@/analytics";
import { AppError } from "@/api/AppError";

import { useAlertStore } from "./alertStore";
import { useBottomSheetModalStore } from "./bottomSheetModalStore";
import { tellAnywhere, tellFailureAnywhere } from "./tellAnywhere";

jest.mock("@/analytics", () => ({ customOnboardingCategories: {}, sendView: jest.fn() }));

const onScreen = () => {
  const { visible, title } = useAlertStore.getState();
  return visible ? title : undefined;
};

/** Presses the main button, as the alert does, and waits for what comes after it. */
const answer = async () => {
  const { actions, onDismiss, dismiss } = useAlertStore.getState();
  // The step runs before the alert closes, so what it tells has to wait behind this alert.
  (actions?.[0].onPress ?? onDismiss)?.();
  dismiss();
  // Waiting messages come by a timer after the closing, so a resolved promise alone would be too
  // early.
  await new Promise((resolve) => setTimeout(resolve, 5));
};

const message = (title: string, onPress?: () => void) => ({ title, actions: [{ label: "확인", onPress }] });

test("what is told behind an open alert comes in turn, and the same words once", async () => {
  const lost = AppError.of({ statusCode: 500, message: "연결이 끊겼어요" });
  tellAnywhere(message("저장했어요"));
  for (let read = 0; read < 10; read++) tellFailureAnywhere(lost);
  // "Error" as a title doesn't count as words, which makes this a twin of the ten before.
  tellAnywhere({ ...message("Error"), description: lost.message, type: "Error" });
  tellAnywhere(message("쿠폰이 왔어요"));
  const seen = [];
  for (; onScreen(); await answer()) seen.push(onScreen());
  expect(seen).toEqual(["저장했어요", "연결이 끊겼어요", "쿠폰이 왔어요"]);
});

test("a message that wasn't told twice goes on where its twin was read; a question does not", async () => {
  const steps: string[] = [];
  const question = (name: string) => ({
    title: "나갈까요?",
    actions: [{ label: "나가기", onPress: () => steps.push(name) }, { label: "취소" }],
  });
  tellAnywhere({ ...message("찾을 수 없어요"), description: "주소를 확인해 주세요" });
  // The alert on screen says this title and more, so answering it also runs this step.
  tellAnywhere(message("찾을 수 없어요", () => steps.push("back")));
  await answer();
  tellAnywhere(question("first"));
  tellAnywhere(question("second"));
  // The second question has the same words but two buttons, so it is dropped without running
  // either.
  await answer();
  expect(onScreen()).toBeUndefined();
  expect(steps).toEqual(["back", "first"]);
});

test("a button may lead to the same alert again, and what is taken back never comes", async () => {
  // Twins are gathered before the step runs, so the alert that the step tells isn't taken for one.
  tellAnywhere(message("다시 시도해 주세요", () => tellAnywhere(message("다시 시도해 주세요"))));
  await answer();
  expect(onScreen()).toBe("다시 시도해 주세요");
  const onGone = jest.fn();
  const takeWaitingBack = tellAnywhere({ ...message("기다려 주세요"), onGone });
  takeWaitingBack();
  expect(onGone).toHaveBeenCalledTimes(1);
  await answer();
  expect(onScreen()).toBeUndefined();
  const takeShownBack = tellAnywhere({ ...message("기다려 주세요"), onGone });
  takeShownBack();
  expect(onGone).toHaveBeenCalledTimes(2);
  expect(onScreen()).toBeUndefined();
});

test("a guest who is refused is asked to sign in; who was signed out from elsewhere reads why", async () => {
  const refusal = AppError.of({ statusCode: 401, message: "로그인이 필요합니다" });
  tellFailureAnywhere(refusal);
  // Each refusal shows the sheet anew and sends a view, hence two calls.
  tellFailureAnywhere(refusal);
  await Promise.resolve();
  expect(useBottomSheetModalStore.getState().signInModalVisible).toBe(true);
  expect(sendView).toHaveBeenCalledTimes(2);
  expect(onScreen()).toBeUndefined();
  // With an errorCode, a 401 is told as an alert even to a guest.
  tellFailureAnywhere(Object.assign(refusal, { errorCode: "alreadyLogOutedBecauseOfDuplicateLogin" }));
  await Promise.resolve();
  expect(onScreen()).toBe("로그인이 필요합니다");
});
