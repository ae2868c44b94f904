import { Resources } from '../../platform/res/Resources';
import { type Markup, Skins } from '../../platform/ui/skins';
import { Clock } from '../../platform/Clock';
import { RETRY_MS } from '../values';

/** A theme file holds the layout markup of many skins, by their names. Without it no panel can be shown, so it is tried until it is in. */
export function loadTheme(url: string, done: () => void): void {
  Resources.ins().getResByUrl(
    url,
    (skins: Record<string, Markup | null> | undefined) => {
      if (!skins) return void Clock.ins().after(RETRY_MS, () => loadTheme(url, done));
      for (const [name, markup] of Object.entries(skins)) Skins.ins().define(name, markup ?? '');
      Resources.ins().destroyRes(url);
      done();
    },
    null,
    'group',
    Infinity,
  );
}
