/*
 * Plays updates in a browser: an offered label counts as new until a restart notes it as the
 * running one.
 */
import { testControls } from "../testControls.web";
import type { Updates } from "./types";

const RUNNING = "running-update";
const STEPS = 10;
const STEP_TIME = 100;

const running = () => sessionStorage.getItem(RUNNING) ?? undefined;

/** Nothing new, unless a test offers something. */
export const checkForUpdate: Updates["checkForUpdate"] = async () =>
  !!testControls.offeredUpdate && testControls.offeredUpdate !== running();

/**
 * Ten steps of 100 ms: about a second, with progress 0.1, 0.2 and so on to 1.
 */
export const downloadUpdate: Updates["downloadUpdate"] = async (onProgress) => {
  for (let step = 1; step <= STEPS; step++) {
    await new Promise((resolve) => setTimeout(resolve, STEP_TIME));
    onProgress(step / STEPS);
  }
};

export const restartWithUpdate: Updates["restartWithUpdate"] = async () => {
  // Session storage outlives the reload, so the label must be written before it.
  sessionStorage.setItem(RUNNING, testControls.offeredUpdate ?? "");
  window.location.reload();
};

export const runningUpdateLabel: Updates["runningUpdateLabel"] = running;
