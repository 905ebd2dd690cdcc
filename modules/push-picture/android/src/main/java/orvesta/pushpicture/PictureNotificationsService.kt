package orvesta.pushpicture

import android.app.Notification.BigPictureStyle
import android.app.Notification.Builder
import android.content.Context
import android.net.Uri
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.model.NotificationBehaviorRecord
import expo.modules.notifications.notifications.presentation.builders.downloadImage
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoPresentationDelegate

/** Shows the app's own notifications with the big picture whose address their data names as "picture". */
class PictureNotificationsService : NotificationsService() {
  override fun getPresentationDelegate(context: Context) = PicturePresentation(context)
}

class PicturePresentation(context: Context) : ExpoPresentationDelegate(context) {
  override suspend fun createNotification(
    notification: Notification,
    notificationBehavior: NotificationBehaviorRecord?
  ): android.app.Notification {
    val plain = super.createNotification(notification, notificationBehavior)
    val address = notification.notificationRequest.content.body?.optString("picture").orEmpty()
    // Without its picture the message still has to be read, and soon.
    val picture = address.ifEmpty { null }?.let { downloadImage(Uri.parse(it), 2000, 3000) } ?: return plain
    return Builder.recoverBuilder(context, plain).setStyle(BigPictureStyle().bigPicture(picture)).build()
  }
}
