import { webSession } from '@wren/device';

// The identity provider's redirect page passes its URL to the app instead of starting a second one.
if (!webSession.finishHere()) require('./src/start');
