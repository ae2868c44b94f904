import { Clock } from '../../platform/Clock';
import { Ev_GroupComplete, Ev_GroupError, Resources } from '../../platform/res/Resources';
import { type LoadNews, onResources } from './onResources';

/** After so many failures in a row the network gets some rest between two tries. */
const QUICK_TRIES = 3;
const REST_MS = 1000;

/** A group that nothing works without: tried until it is in, however often it fails. */
export function loadForSure(group: string, done: () => void): void {
  let failures = 0;
  const load = (): void => Resources.ins().loadGroup(group);
  const mine =
    (then: () => void) =>
    (news: LoadNews): void => {
      if (news.group === group) then();
    };
  const stop = onResources({
    [Ev_GroupComplete]: mine(() => {
      stop();
      done();
    }),
    [Ev_GroupError]: mine(() => {
      console.warn(`Group:${group} has failed to load`);
      if (++failures > QUICK_TRIES) Clock.ins().after(REST_MS, load);
      else Clock.ins().nextFrame(load);
    }),
  });
  load();
}
