/*
 * Checks that an address left over from an earlier connection doesn't get linked before the user
 * has agreed. The state is set up first, then the component is pressed through like a user would.
 */
import { NavigationContainer } from "@react-navigation/native";
import { QueryClientProvider } from "@tanstack/react-query";
import { fireEventAsync as fireEvent, renderAsync as render, screen, waitFor } from "@testing-library/react-native";

import { requestFetchHederaEventStatus, requestLinkHederaWallet } from "@/api";
import { hederaEventStatus } from "@/constants";
import { queryClient } from "@/query";

import { ConnectContent } from "./ConnectContent";
import { useWalletAccount } from "./walletAccount";

// Replaces just the two requests and keeps the rest of the API real. Jest hoists this call above
// the imports, so the component gets the mocks too.
jest.mock("@/api", () => ({
  ...jest.requireActual("@/api"),
  requestFetchHederaEventStatus: jest.fn(),
  requestLinkHederaWallet: jest.fn(async () => ({})),
}));

const { UNLINKED, LINKED } = hederaEventStatus;

afterAll(() => queryClient.clear());

test("a wallet that is still connected from before is linked after both consents only", async () => {
  jest.mocked(requestFetchHederaEventStatus).mockResolvedValue({ row: { status: LINKED } });
  // The button and the linking both require UNLINKED, so the cache starts with it, while the
  // mocked request would answer LINKED.
  queryClient.setQueryData(["hederaEventStatus"], UNLINKED);
  useWalletAccount.setState({ address: "0.0.4711" });
  const onClose = jest.fn();
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <ConnectContent onClose={onClose} />
      </NavigationContainer>
    </QueryClientProvider>,
  );
  const agree = screen.getByText("동의하고 Tamrix 지갑 연동하기");
  // The button is pressed before each consent, that is with none and with one of two given, and
  // must do nothing. After the loop both are given, but no press has followed yet.
  for (const consent of screen.getAllByRole("checkbox")) {
    await fireEvent.press(agree);
    await fireEvent.press(consent);
  }
  expect(requestLinkHederaWallet).not.toHaveBeenCalled();
  await fireEvent.press(agree);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(requestLinkHederaWallet).toHaveBeenCalledWith({ walletAddr: "0.0.4711" });
});
