import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

import { replaceOnce } from "./replaceOnce";

const START = "super.onCreate(null)";

/**
 * Once the app's process has ended, Android opens the app again with the push or the link that opened it the last time.
 * That has been followed already, so the app starts as if from its icon, or with what opens it now.
 */
export const withOpeningIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (changed) => {
    const started = replaceOnce(
      changed.modResults.contents,
      START,
      `val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromHistory || savedInstanceState != null) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    ${START}`,
    );
    changed.modResults.contents = replaceOnce(
      started,
      /class MainActivity[^{]*\{\n/,
      `$&  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`,
    );
    return changed;
  });
