export const CareSummariesStackRoutes = {
  CareSummariesListWren: 'CareSummariesListWren',
  CareSummariesListKestrel: 'CareSummariesListKestrel',
  CareSummaryWren: 'CareSummaryWren',
  SendMessage: 'SendMessage',
} as const;

export type CareSummariesRouteParams = {
  CareSummariesListWren: { headerTitle: string };
  CareSummariesListKestrel: { headerTitle: string };
  CareSummaryWren: { encounterId: number; headerTitle?: string };
  SendMessage: { uri: string; title: string };
};
