import { webSession } from '@wren/device';
import { registerRootComponent } from 'expo';

// The page that the identity provider returns to hands its address over, and starts no second app.
if (!webSession.finishHere()) {
  // Before anything is drawn: it takes over the notification that launched the app.
  require('./src/core/push/NotificationManager');
  registerRootComponent(require('./src/App').App);
}
