package com.kestova.healthpolicy

import android.app.Activity
import android.content.ActivityNotFoundException
import android.content.Intent
import android.net.Uri
import android.os.Bundle
import org.json.JSONObject

/** Answers Health Connect's question why the app reads steps with the privacy policy. */
class PolicyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val policy = Intent(Intent.ACTION_VIEW, Uri.parse("${site()}/account_terms_privacy"))
    // The site's addresses open the app. Whatever opens any address is the browser.
    policy.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null))
      .addCategory(Intent.CATEGORY_BROWSABLE)
    try {
      startActivity(policy)
    } catch (_: ActivityNotFoundException) {
      // A phone without a browser stays where it is.
    }
    finish()
  }

  /** The settings that the app was built with. */
  private fun site(): String {
    val config = assets.open("app.config").bufferedReader().use { it.readText() }
    return JSONObject(config)
      .getJSONObject("extra")
      .getJSONObject("buildConstants")
      .getString("RAILS_URL")
  }
}
