/*
 * Checks who gets the store invitation and when, by setting the user store and the stored date
 * before each render. A shown invitation must also store today's date and go away on its button.
 */
import { act, fireEventAsync as fireEvent, renderAsync as render, screen } from "@testing-library/react-native";

import type { CustomerRow } from "@/api";
import { LayerHost } from "@/components/overlays/Layer";
import { storageKey } from "@/constants";
import { storage } from "@/platform/storage";
import { useUserStore } from "@/stores";

import { StoreOnboardingPopup } from "./StoreOnboardingPopup";

const KEY = storageKey.common.STORE_ONBOARDING_POPUP_LATEST_SAW_DATE;
const yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000).toUTCString();
const user = { id: 1 } as CustomerRow;

test.each([
  ["for the first time", { user }, false, null, true],
  ["on the next day", { user }, false, yesterday, true],
  ["on the same day", { user }, false, new Date().toUTCString(), false],
  ["to a guest", { user: undefined }, false, null, false],
  ["while it is switched off", { user }, true, null, false],
])("invites store owners %s", async (_, account, disabled, lastShown, isShown) => {
  useUserStore.setState(account);
  // Rows without a date remove the key, since an earlier row may have left one behind.
  await (lastShown ? storage.setItem(KEY, lastShown) : storage.removeItem(KEY));
  await render(
    <>
      <StoreOnboardingPopup disabled={disabled} />
      <LayerHost />
    </>,
  );
  // The date is read and written after the first render; this lets those promises settle before
  // anything is expected.
  await act(async () => {});
  expect(screen.queryByText("매장 스팟을\n등록해 보세요!") !== null).toBe(isShown);
  if (!isShown) return;
  // The date is stored on showing, so it is there before the button is pressed.
  expect(new Date((await storage.getItem(KEY))!).toDateString()).toBe(new Date().toDateString());
  await fireEvent.press(screen.getByText("확인"));
  expect(screen.queryByText("확인")).toBeNull();
});
