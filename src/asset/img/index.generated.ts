// Written by "npm run pictures" from the drawings in pictures/host.
import type { ImageSourcePropType } from 'react-native';

export const applePayButton: ImageSourcePropType = require('./applePayButton.png');
export const emptyInbox: ImageSourcePropType = require('./emptyInbox.png');
export const frostedBackground: ImageSourcePropType = require('./frostedBackground.png');
export const googlePayButton: ImageSourcePropType = require('./googlePayButton.png');
export const spinner: ImageSourcePropType = require('./spinner.png');
