import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/auth';
import { HealthRecord } from './HealthRecord';
import { SignedOut } from './SignedOut';

/** The menu of the patient's health record. */
export const MyHealth = () =>
  useSelector(selectors.isAuthenticatedSelector) ? <HealthRecord /> : <SignedOut />;
