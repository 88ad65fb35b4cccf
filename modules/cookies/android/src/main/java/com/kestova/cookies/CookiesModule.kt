package com.kestova.cookies

import android.webkit.CookieManager
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The cookies of the app's web views, which its own requests share. */
class CookiesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("KestovaCookies")

    // The system answers on the thread that asked, which must be one that listens.
    AsyncFunction("set") { url: String, header: String, promise: Promise ->
      val cookies = CookieManager.getInstance()
      cookies.setCookie(url, header) { stored ->
        cookies.flush()
        promise.resolve(stored)
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("get") { url: String ->
      CookieManager.getInstance().getCookie(url).orEmpty()
        .split("; ")
        .filter { it.contains('=') }
        .associate { it.substringBefore('=') to it.substringAfter('=') }
    }

    AsyncFunction("clearAll") { promise: Promise ->
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies {
        cookies.flush()
        promise.resolve()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
