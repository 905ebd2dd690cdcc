import { create } from "zustand";

import { onBeforeSignOut } from "@/stores";

/** The account of the connected wallet, for as long as the app runs. */
export const useWalletAccount = create<{ address?: string }>()(() => ({}));

onBeforeSignOut(() => useWalletAccount.setState({ address: undefined }));
