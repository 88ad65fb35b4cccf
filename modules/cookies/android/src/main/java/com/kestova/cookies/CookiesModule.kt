package com.kestova.cookies

import android.webkit.CookieManager
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The cookies that the app's requests share with its web views. */
class CookiesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("KestovaCookies")

    // Android calls back on the calling thread, which must have a message loop.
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
