import ExpoModulesCore
import QuickLook
import WebKit

/** The iOS APIs that the app needs and no package offers. */
public final class PhoneModule: Module {
  private let preview = FilePreview()

  public func definition() -> ModuleDefinition {
    Name("WrenPhone")

    AsyncFunction("viewFile") { (address: URL, _: String) in
      guard let screen = self.appContext?.utilities?.currentViewController() else {
        throw NoScreenException()
      }
      self.preview.file = address
      let viewer = QLPreviewController()
      viewer.dataSource = self.preview
      screen.present(viewer, animated: true)
    }
    .runOnQueue(.main)

    AsyncFunction("closeFiles") {
      for window in windows {
        guard let viewer = firstPresented(in: window, where: showsFile) else { continue }
        // UIKit doesn't promise to call the handler when the app closes the sheet, and whoever opened it waits.
        let sheet = viewer as? UIActivityViewController
        let finish = sheet?.completionWithItemsHandler
        sheet?.completionWithItemsHandler = nil
        viewer.presentingViewController?.dismiss(animated: false) {
          finish?(nil, false, nil, nil)
        }
      }
    }
    .runOnQueue(.main)

    AsyncFunction("closeAlerts") {
      for window in windows {
        guard let alert = firstPresented(in: window, where: isAlert) else { continue }
        alert.presentingViewController?.dismiss(animated: false) {
          // React Native gives each alert a window of its own, which would keep taking the touches.
          guard window.windowLevel.rawValue > UIWindow.Level.alert.rawValue else { return }
          window.isHidden = true
          window.windowScene = nil
        }
      }
    }
    .runOnQueue(.main)

    AsyncFunction("forgetWebPages") { (promise: Promise) in
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }
    .runOnQueue(.main)

    AsyncFunction("isDisplayZoomed") { () -> Bool in
      return UIScreen.main.nativeScale > UIScreen.main.scale
    }
    .runOnQueue(.main)
  }
}

private var windows: [UIWindow] {
  return UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }.flatMap { $0.windows }
}

/// The lowest matching screen; dismissing it from below also closes what it presents itself.
private func firstPresented(
  in window: UIWindow,
  where matches: (UIViewController) -> Bool
) -> UIViewController? {
  var screen = window.rootViewController?.presentedViewController
  while let current = screen, !matches(current) {
    screen = current.presentedViewController
  }
  return screen
}

private func showsFile(_ screen: UIViewController) -> Bool {
  return screen is QLPreviewController || screen is UIActivityViewController
}

private func isAlert(_ screen: UIViewController) -> Bool {
  return (screen as? UIAlertController)?.preferredStyle == .alert
}

private final class FilePreview: NSObject, QLPreviewControllerDataSource {
  var file = URL(fileURLWithPath: "/")

  func numberOfPreviewItems(in controller: QLPreviewController) -> Int {
    return 1
  }

  func previewController(_ controller: QLPreviewController, previewItemAt index: Int) -> QLPreviewItem {
    return file as NSURL
  }
}

private final class NoScreenException: Exception, @unchecked Sendable {
  override var reason: String {
    "No screen can show the file"
  }
}
