import { crashLog } from '@wren/device';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
} from 'react';

export interface ChunkFallbackProps {
  /** Set once loading has failed. */
  retry?: () => void;
}

/** What a screen shows while its chunk loads, and when that fails. Each navigator provides its own. */
export const ChunkFallbackContext = createContext<ComponentType<ChunkFallbackProps> | null>(null);

const RETRY_DELAY = 2000;

// biome-ignore lint/suspicious/noExplicitAny: matches a component whatever its props are
type AnyComponent = ComponentType<any>;
type ComponentName<Module> = {
  [Name in keyof Module]: Module[Name] extends AnyComponent ? Name : never;
}[keyof Module];

/**
 * Lazy-loads a module when the first of its components renders. It doesn't use Suspense: on a slow CPU an
 * animated fallback keeps React from ever retrying, and `lazy` caches a failure permanently.
 */
export const lazyChunk = <Module extends object>(load: () => Promise<Module>) => {
  let loaded: Module | undefined;
  const preload = async () => {
    loaded = await load();
    return loaded;
  };

  const useChunk = (retriesItself: boolean) => {
    const [module, setModule] = useState(loaded);
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (module) return;
      if (hasFailed) {
        const timer = retriesItself ? setTimeout(() => setHasFailed(false), RETRY_DELAY) : undefined;
        return () => clearTimeout(timer);
      }
      preload().then(setModule, error => {
        if (!retriesItself) crashLog.recordError(error);
        setHasFailed(true);
      });
    }, [module, hasFailed, retriesItself]);

    return { module, retry: hasFailed ? () => setHasFailed(false) : undefined };
  };

  type PropsOf<Name extends keyof Module> = ComponentProps<Extract<Module[Name], AnyComponent>>;

  return {
    preload,
    /** A whole screen: shows the navigator's fallback until it has loaded. */
    screen:
      <Name extends ComponentName<Module>>(name: Name) =>
      (props: PropsOf<Name>) => {
        const Fallback = use(ChunkFallbackContext);
        const { module, retry } = useChunk(!Fallback);
        if (!module) return Fallback && <Fallback retry={retry} />;
        const Content = module[name] as ComponentType<object>;
        return <Content {...(props as object)} />;
      },
    /** Part of a screen: shows its placeholder until it has loaded, and keeps retrying while offline. */
    block:
      <Name extends ComponentName<Module>>(name: Name) =>
      ({ placeholder, ...props }: PropsOf<Name> & { placeholder?: ReactNode }) => {
        const { module } = useChunk(true);
        if (!module) return placeholder;
        const Content = module[name] as ComponentType<object>;
        return <Content {...props} />;
      },
  };
};
