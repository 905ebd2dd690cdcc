import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

import { replaceOnce } from "./replaceOnce";

const START = "super.onCreate(null)";

const PUSHES = "expo.modules.notifications.notifications.NotificationManager";

/**
 * Once the app's process has ended, Android opens the app again with the push or the link that opened it the last time.
 * That has been followed already, so the app starts as if from its icon, or with what opens it now. Of this Android tells
 * while the app is only starting, when Expo passes nothing on yet: the link is read later, a push has to be handed over.
 * One that Expo has passed on, too, opens once all the same.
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
    val extras = intent.extras ?: return
    if (extras.containsKey("google.message_id")) ${PUSHES}.onNotificationResponseFromExtras(extras)
  }

`,
    );
    return changed;
  });
