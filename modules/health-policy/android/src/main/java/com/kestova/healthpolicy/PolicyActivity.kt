package com.kestova.healthpolicy

import android.app.Activity
import android.content.ActivityNotFoundException
import android.content.Intent
import android.net.Uri
import android.os.Bundle
import org.json.JSONObject

/** Opens the privacy policy when Health Connect asks why the app reads steps. */
class PolicyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val policy = Intent(Intent.ACTION_VIEW, Uri.parse("${site()}/account_terms_privacy"))
    // The policy's address would open the app itself. The selector chooses an app that opens any
    // address, which is a browser.
    policy.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null))
      .addCategory(Intent.CATEGORY_BROWSABLE)
    try {
      startActivity(policy)
    } catch (_: ActivityNotFoundException) {
      // Without a browser nothing opens.
    }
    finish()
  }

  /** The address of the web site, from the settings with which the app was built. */
  private fun site(): String {
    val config = assets.open("app.config").bufferedReader().use { it.readText() }
    return JSONObject(config)
      .getJSONObject("extra")
      .getJSONObject("buildConstants")
      .getString("RAILS_URL")
  }
}
