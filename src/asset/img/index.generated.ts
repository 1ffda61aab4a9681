// Written by "npm run pictures" from the drawings in pictures/host.
import type { ImageSourcePropType } from 'react-native';

export const applePayButton: ImageSourcePropType = require('./applePayButton.png');
export const emptyInbox: ImageSourcePropType = require('./emptyInbox.png');
export const frostedBackground: ImageSourcePropType = require('./frostedBackground.png');
export const googlePayButton: ImageSourcePropType = require('./googlePayButton.png');
export const medicalInfo: ImageSourcePropType = require('./medicalInfo.png');
export const myAccountEmptyState: ImageSourcePropType = require('./myAccountEmptyState.png');
export const myHealthEmptyState: ImageSourcePropType = require('./myHealthEmptyState.png');
export const notifications: ImageSourcePropType = require('./notifications.png');
export const spinner: ImageSourcePropType = require('./spinner.png');
export const telehealth: ImageSourcePropType = require('./telehealth.png');
export const wellness: ImageSourcePropType = require('./wellness.png');
