// Imported before the first render: it handles the notification that launched the app.
import './core/push/NotificationManager';
import { registerApp } from '@wren/device';
// A deep import: the kit's index would load every component.
import WuiText from '@wren/mobile-ui/src/WuiText';
import { App } from './App';
import { pressBySpace } from './core/accessibility';

/** Caps the font scaling of the kit's texts, so that large system fonts don't break layouts. */
WuiText.defaultProps = { maxFontSizeMultiplier: 1.33, textBreakStrategy: 'simple' };

pressBySpace();
registerApp(App);
