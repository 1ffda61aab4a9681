import { webSession } from '@wren/device';

// The page that the identity provider returns to hands its address over, and starts no second app.
if (!webSession.finishHere()) require('./src/start');
