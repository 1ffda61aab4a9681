package com.vozuridedidav.phone

import android.content.Intent
import android.graphics.Bitmap
import android.graphics.Color
import android.graphics.pdf.PdfRenderer
import android.net.Uri
import android.os.ParcelFileDescriptor
import android.view.WindowManager
import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import androidx.browser.customtabs.CustomTabsIntent
import androidx.core.content.FileProvider
import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** React Native's own tag of its alerts. */
private const val ALERT_TAG = "com.facebook.catalyst.react.dialog.DialogModule"

/** The Android APIs that the app needs and no package offers. */
class PhoneModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WrenPhone")

    AsyncFunction("viewFile") { address: String, mediaType: String ->
      val activity = appContext.throwingActivity
      val provider = "${activity.packageName}.FileSystemFileProvider"
      val content = FileProvider.getUriForFile(activity, provider, fileAt(address))
      val viewer = Intent(Intent.ACTION_VIEW)
        .setDataAndType(content, mediaType)
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      activity.startActivity(viewer)
    }

    AsyncFunction("openPrivateTab") { address: String ->
      val tab = CustomTabsIntent.Builder().setUrlBarHidingEnabled(true).build()
      // Only Chrome knows it; other browsers open an ordinary tab.
      tab.intent.putExtra("androidx.browser.customtabs.extra.ENABLE_EPHEMERAL_BROWSING", true)
      tab.launchUrl(appContext.throwingActivity, Uri.parse(address))
    }

    AsyncFunction("closeAlerts") {
      val activity = appContext.throwingActivity as? FragmentActivity
      val alert = activity?.supportFragmentManager?.findFragmentByTag(ALERT_TAG) as? DialogFragment
      alert?.dismissAllowingStateLoss()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("setKeyboardMode") { mode: String ->
      val adjust = if (mode == "pan") {
        WindowManager.LayoutParams.SOFT_INPUT_ADJUST_PAN
      } else {
        @Suppress("DEPRECATION")
        WindowManager.LayoutParams.SOFT_INPUT_ADJUST_RESIZE
      }
      appContext.throwingActivity.window.setSoftInputMode(adjust)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("forgetWebPages") {
      // Without `flush` they are back if the app is closed within half a minute.
      CookieManager.getInstance().removeAllCookies { CookieManager.getInstance().flush() }
      WebStorage.getInstance().deleteAllData()
      // The cache is the app's, but only a web view can clear it.
      val view = WebView(appContext.throwingActivity)
      view.clearCache(true)
      view.destroy()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("drawPdf") { address: String, width: Int ->
      val file = fileAt(address)
      val source = ParcelFileDescriptor.open(file, ParcelFileDescriptor.MODE_READ_ONLY)
      PdfRenderer(source).use { document ->
        (0 until document.pageCount).map { index ->
          document.openPage(index).use { page -> draw(page, width, File(file.parentFile, "page-$index.png")) }
        }
      }
    }
  }

  private fun fileAt(address: String) = File(requireNotNull(Uri.parse(address).path))

  private fun draw(page: PdfRenderer.Page, width: Int, target: File): String {
    val height = width * page.height / page.width
    val picture = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
    picture.eraseColor(Color.WHITE)
    page.render(picture, null, null, PdfRenderer.Page.RENDER_MODE_FOR_DISPLAY)
    target.outputStream().use { picture.compress(Bitmap.CompressFormat.PNG, 100, it) }
    picture.recycle()
    return Uri.fromFile(target).toString()
  }
}
