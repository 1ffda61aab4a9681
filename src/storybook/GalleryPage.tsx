import { StorybookRoot } from './StorybookRoot';

/** The gallery as a standalone page: `?kind=Base&story=Button` opens one story. */
export default ({ parameters }: { parameters: URLSearchParams }) => (
  <StorybookRoot
    kind={parameters.get('kind') ?? undefined}
    name={parameters.get('story') ?? undefined}
    bare={parameters.has('bare')}
  />
);
