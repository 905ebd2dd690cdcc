package orvesta.exitapp

import android.app.ActivityManager
import android.content.Context
import android.content.Intent
import android.os.Process
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class ExitAppModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ExitApp")

    Function("exitApp") {
      appContext.reactContext?.let { stopServices(it) }
      Process.killProcess(Process.myPid())
    }
  }

  /**
   * Android would start the process again for the service that follows a ride. That has no task there any more, and may
   * not read the position without a screen: from Android 14 on the app would crash in the background.
   */
  private fun stopServices(context: Context) {
    val manager = context.getSystemService(Context.ACTIVITY_SERVICE) as ActivityManager
    // Of other apps' services it tells nothing any more, for which alone it is deprecated.
    @Suppress("DEPRECATION")
    val running = manager.getRunningServices(Int.MAX_VALUE)
    for (service in running) context.stopService(Intent().setComponent(service.service))
  }
}
