import { registerApp, webSession } from '@wren/device';

// The page that the identity provider returns to hands its address over, and starts no second app.
if (!webSession.finishHere()) {
  // Before anything is drawn: it takes over the notification that launched the app.
  require('./src/core/push/NotificationManager');
  registerApp(require('./src/App').App);
}
