// Written by "npm run pictures" from the drawings in pictures/host.
import type { ImageSourcePropType } from 'react-native';

export const spinner: ImageSourcePropType = require('./spinner.png');
