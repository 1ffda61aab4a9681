import { webSession } from '@wren/device';
import { registerRootComponent } from 'expo';

// The page that the identity provider returns to hands its address over, and starts no second app.
if (!webSession.finishHere()) registerRootComponent(require('./src/App').App);
