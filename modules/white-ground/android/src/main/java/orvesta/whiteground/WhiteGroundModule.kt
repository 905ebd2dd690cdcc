package orvesta.whiteground

import android.graphics.Bitmap
import android.graphics.Canvas
import android.graphics.Color
import android.graphics.PorterDuff
import expo.modules.imagemanipulator.ImageRef
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.sharedobjects.SharedRef

/** JPEG knows no transparent parts; Android alone stores them black. */
class WhiteGroundModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WhiteGround")

    AsyncFunction("putOnWhite") { picture: SharedRef<Bitmap> ->
      val bitmap = picture.ref
      ImageRef(if (bitmap.hasAlpha()) onWhite(bitmap) else bitmap, runtime)
    }
  }

  /** On a copy: the picture itself may lie where nothing can be drawn. */
  private fun onWhite(bitmap: Bitmap): Bitmap {
    val copy = bitmap.copy(Bitmap.Config.ARGB_8888, true)
    Canvas(copy).drawColor(Color.WHITE, PorterDuff.Mode.DST_OVER)
    return copy
  }
}
