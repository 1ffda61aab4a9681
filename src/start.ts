// Imported before the first render: it takes over the notification that launched the app.
import './core/push/NotificationManager';
import { registerApp } from '@wren/device';
// A deep import: the kit's index would load every component.
import WuiText from '@wren/mobile-ui/src/WuiText';
import { App } from './App';
import { pressBySpace } from './core/accessibility';

/** The kit's texts grow with the phone's font size, but never so far that they break a screen. */
WuiText.defaultProps = { maxFontSizeMultiplier: 1.33, textBreakStrategy: 'simple' };

pressBySpace();
registerApp(App);
