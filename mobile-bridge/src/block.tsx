import { type ComponentType, lazy, Suspense } from 'react';

/**
 * A part of the package that a host shows on a screen of its own. It is read when it is first shown; the host's
 * screen doesn't wait for it.
 */
export const block = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const Content = lazy(async () => ({ default: await load() })) as unknown as ComponentType<Props>;
  return (props: Props) => (
    <Suspense>
      <Content {...props} />
    </Suspense>
  );
};
