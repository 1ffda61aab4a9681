/**
 * Names the pharmacy stack's screens, none of which takes route parameters.
 */
export const PharmacyStackRoutes = {
  SearchScreen: 'SearchScreen',
  PrefferedPharmacyDetailsScreen: 'PrefferedPharmacyDetailsScreen',
} as const;

export type PharmacyRouteParams = Record<keyof typeof PharmacyStackRoutes, undefined>;
