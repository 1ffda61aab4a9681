import type { Page } from '@playwright/test';

/** Opens a feature of the package in the developers' host. */
export const openFeature = (
  page: Page,
  feature: string,
  { data, ...more }: { brand?: string; patient?: string; data?: object } = {},
) =>
  page.goto(
    `dev/host?${new URLSearchParams({ feature, ...more, ...(data && { data: JSON.stringify(data) }) })}`,
  );
