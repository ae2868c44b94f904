/*
 * Subscribes a table of handlers, keyed by event type, to the shared resource manager and returns
 * one function that takes the same set off again.
 */
import type { DisplayEvent } from '../../platform/events';
import { Resources } from '../../platform/res/Resources';

export interface LoadNews {
  group: string;
  loaded: number;
  total: number;
  url: string;
}

/** Hears what the resource manager tells until the returned function is called. */
export function onResources(handlers: Record<string, (news: LoadNews) => void>): () => void {
  const resources = Resources.ins();
  // The wrappers are kept in a list because off needs the same function objects that on was given.
  const listeners = Object.entries(handlers).map(([type, handle]) => [type, ({ data }: DisplayEvent<LoadNews>) => handle(data)] as const);
  for (const [type, listener] of listeners) resources.on(type, listener);
  return () => {
    for (const [type, listener] of listeners) resources.off(type, listener);
  };
}
