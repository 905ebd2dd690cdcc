import { testControls } from "../testControls.web";

/**
 * Asks nothing in a browser, so the promise resolves at once.
 */
export const requestTracking = async (): Promise<void> => {};

export const getAdvertisingId = (): string | null => testControls.advertisingId;
