package com.kestova.googleaccount

import androidx.credentials.ClearCredentialStateRequest
import androidx.credentials.CredentialManager
import androidx.credentials.GetCredentialRequest
import androidx.credentials.exceptions.GetCredentialCancellationException
import com.google.android.gms.common.ConnectionResult
import com.google.android.gms.common.GoogleApiAvailability
import com.google.android.libraries.identity.googleid.GetSignInWithGoogleOption
import com.google.android.libraries.identity.googleid.GoogleIdTokenCredential
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The system's account chooser. The account's token is not passed on to the app. */
class GoogleAccountModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("KestovaGoogleAccount")

    AsyncFunction<Boolean>("hasPlayServices") {
      GoogleApiAvailability.getInstance().isGooglePlayServicesAvailable(context) ==
        ConnectionResult.SUCCESS
    }

    AsyncFunction("choose") Coroutine { webClientId: String -> choose(webClientId) }

    AsyncFunction("forget") Coroutine { ->
      CredentialManager.create(context).clearCredentialState(ClearCredentialStateRequest())
    }
  }

  private suspend fun choose(webClientId: String): Map<String, String?>? {
    val request = GetCredentialRequest.Builder()
      .addCredentialOption(GetSignInWithGoogleOption.Builder(webClientId).build())
      .build()
    val answer = try {
      CredentialManager.create(context).getCredential(appContext.throwingActivity, request)
    } catch (_: GetCredentialCancellationException) {
      return null
    }
    val account = GoogleIdTokenCredential.createFrom(answer.credential.data)
    return mapOf(
      "id" to account.id,
      // The id of the account is its e-mail address.
      "email" to account.id,
      "name" to account.displayName,
      "photo" to account.profilePictureUri?.toString(),
      "familyName" to account.familyName,
      "givenName" to account.givenName
    )
  }
}
