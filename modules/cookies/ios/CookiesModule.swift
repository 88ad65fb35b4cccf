import ExpoModulesCore
import WebKit

/**
 * iOS stores the cookies of web views and those of the app's requests separately. This module
 * writes to both, and reads those of the web views.
 */
public class CookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("KestovaCookies")

    AsyncFunction("set") { (url: URL, header: String, promise: Promise) in
      let fields = ["Set-Cookie": header]
      guard let cookie = HTTPCookie.cookies(withResponseHeaderFields: fields, for: url).first else {
        promise.resolve(false)
        return
      }
      HTTPCookieStorage.shared.setCookie(cookie)
      WKWebsiteDataStore.default().httpCookieStore.setCookie(cookie) {
        promise.resolve(true)
      }
    }.runOnQueue(.main)

    AsyncFunction("get") { (url: URL, promise: Promise) in
      WKWebsiteDataStore.default().httpCookieStore.getAllCookies { cookies in
        let sent = cookies.filter { isSent($0, to: url) }
        promise.resolve(Dictionary(sent.map { ($0.name, $0.value) }, uniquingKeysWith: { $1 }))
      }
    }.runOnQueue(.main)

    AsyncFunction("clearAll") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: [WKWebsiteDataTypeCookies],
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}

private func isSent(_ cookie: HTTPCookie, to url: URL) -> Bool {
  guard let host = url.host?.lowercased() else { return false }
  if cookie.isSecure && url.scheme != "https" { return false }
  let domain = cookie.domain.lowercased()
  let isHost = domain.hasPrefix(".")
    ? host.hasSuffix(domain) || host == domain.dropFirst()
    : host == domain
  let path = url.path.isEmpty ? "/" : url.path
  return isHost && (cookie.path == "/" || path == cookie.path || path.hasPrefix(cookie.path + "/"))
}
