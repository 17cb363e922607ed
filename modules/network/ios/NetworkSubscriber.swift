import ExpoModulesCore

/// Keeps no answers: some GETs change documents, and each must reach the server.
public class NetworkSubscriber: ExpoAppDelegateSubscriber {
  public func subscriberDidRegister() {
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
  }
}
