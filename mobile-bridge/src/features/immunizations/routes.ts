/*
 * Names the immunization routes and types their params; the keys of `ImmunizationRouteParams` must
 * equal the route strings, not the constant's property names.
 */
import type { AnalyticSegmentSource } from '../../analytics';
import type { Vaccine } from './immunizations.serviceLayer';

export const ImmunizationStackRoutes = {
  LandingScreen: 'ImmunizationLandingScreen',
  DetailScreen: 'DetailScreen',
} as const;

export type ImmunizationRouteParams = {
  ImmunizationLandingScreen: { headerTitle: string };
  DetailScreen: { vaccine: Vaccine; source: AnalyticSegmentSource; headerTitle?: string };
};
