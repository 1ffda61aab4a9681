/*
 * Answers whether a server feature is on, two from the Redux store and two with a fixed yes.
 */
import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/featureFlag';

// Hooks, despite their names.

export const GetFeatureAppReviewEnabled = () =>
  useSelector(selectors.featureFlagSelector).appReview === 'true';

/**
 * The comparison is exact: 'True' or null counts as off.
 */
export const GetFeatureAthenaBillingEnabled = () =>
  useSelector(selectors.featureFlagSelector).athenaBilling === 'true';

export const GetFeatureSignUpV2Enabled = () => true;

export const GetFeatureFeedbackEnabled = () => true;
