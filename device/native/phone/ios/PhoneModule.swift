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
