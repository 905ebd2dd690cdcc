/*
 * Checks the reminder sheet by drawing it beside a LayerHost, putting a type into its store and
 * pressing its controls by their text. The account and terms requests are mocked, so the outcome
 * is read from the calls they got and from the shared stores, which are reset before each test.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";
import { View } from "react-native";

import {
  type CustomerRow,
  type MyTermsRow,
  requestFetchUser,
  requestModifyUser,
  requestMyTerms,
  requestUpdateMyTerms,
} from "@/api";
import { type ReminderType, useAlertStore, useNotificationReminderSheetStore } from "@/stores";

import { LayerHost } from "../overlays/Layer";
import { NotificationReminderSheet } from "./NotificationReminderSheet";

// The real module stays under the two mocked senders, since the table of reminders takes its event
// names from it while loading.
jest.mock("@/analytics", () => ({ ...jest.requireActual("@/analytics"), sendClick: jest.fn(), sendView: jest.fn() }));
jest.mock("@/api/account", () => ({ requestFetchUser: jest.fn(), requestModifyUser: jest.fn() }));
jest.mock("@/api/terms", () => ({ requestMyTerms: jest.fn(), requestUpdateMyTerms: jest.fn() }));

const modify = jest.mocked(requestModifyUser);
const user = { id: 1, json: { onboarding: "complete" } } as CustomerRow;
const marketing = { id: 3, title: "마케팅 정보 수신 동의", isMarketing: true } as MyTermsRow;
const typeNow = () => useNotificationReminderSheetStore.getState().reminderType;

const remind = async (reminderType: ReminderType) => {
  await render(
    <View>
      <NotificationReminderSheet />
      <LayerHost />
    </View>,
  );
  // Set only after the first render, so that the sheet sees the change from NONE while mounted.
  // The async act lets promises and renders that follow settle first.
  await act(async () => useNotificationReminderSheetStore.setState({ reminderType }));
};

beforeEach(() => {
  // Forgets the calls but not the implementations, so the answers are set again below; otherwise
  // an empty list given by one test would last into the next.
  jest.clearAllMocks();
  useAlertStore.setState({ visible: false, title: undefined });
  useNotificationReminderSheetStore.setState({ reminderType: "NONE" });
  jest.mocked(requestFetchUser).mockResolvedValue({ row: user });
  jest.mocked(requestMyTerms).mockResolvedValue({ rows: [marketing] });
  modify.mockResolvedValue({ row: user });
});

test("putting it off writes the day beside what the app keeps already", async () => {
  await remind("ATTENDANCE");
  await fireEvent.press(screen.getByText("나중에"));
  const { json } = modify.mock.calls[0][0];
  // This entry comes from the mocked user, so a write of the date alone would fail here.
  expect(json?.onboarding).toBe("complete");
  expect(dayjs().diff(json?.puzzleNotificationReminderLatestSawDate, "minute")).toBe(0);
  expect(typeNow()).toBe("NONE");
});

test("the store's notices are switched on after the terms, and only with the box ticked", async () => {
  await remind("STORE_WITH_TERMS");
  // The box starts ticked: this press clears it, and the same press further down ticks it again.
  await fireEvent.press(screen.getByLabelText(marketing.title));
  await fireEvent.press(screen.getByText("동의하고 알림 켜기"));
  expect(modify).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText(marketing.title));
  await fireEvent.press(screen.getByText("동의하고 알림 켜기"));
  expect(requestUpdateMyTerms).toHaveBeenCalledWith(3, true);
  expect(modify).toHaveBeenCalledWith({ storePushReceivable: true });
});

test("without a marketing document it says so and closes", async () => {
  jest.mocked(requestMyTerms).mockResolvedValue({ rows: [] });
  await remind("STORE_WITH_TERMS");
  expect(useAlertStore.getState().title).toBe("잘못된 개인정보 마케팅 활용 약관입니다.");
  expect(typeNow()).toBe("NONE");
});
