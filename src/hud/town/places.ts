import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { LimitActivityMgr } from '../../activity/base/LimitActivityMgr';
import { single } from '../../platform/single';
import { FuncMgr } from '../../app/FuncMgr';
import { buildings } from './buildings';
import { bottomSysBtnInfos, isShown, leftSysBtnInfos } from './townButtons';
import { type TownEntry, townIcons } from './townIcons';

const isRunning = (id: number): boolean => ActivityListUtil.checkActivityOpen(id) || LimitActivityMgr.ins().isActivityOpen(id);
/** The activity behind an icon; 0 for none. */
export const running = ({ activities, stays }: TownEntry): number => activities.find(isRunning) ?? (stays?.() ? activities[0]! : 0);
export const dotsOf = (entry: TownEntry): number[] => [entry.dot ?? [], entry.visitDot?.() ?? []].flat();
export const funcOf = (entry: TownEntry): number => entry.func ?? ActivityListCfg.ins().getActivityFuncId(running(entry));

export function isIconShown(entry: TownEntry): boolean {
  if (entry.activities.length && !running(entry)) return false;
  if (entry.hides?.()) return false;
  const func = funcOf(entry);
  return !func || FuncMgr.ins().isFuncOpen(func);
}

/** By badge, whether the icons, buttons and halls that show it are there. */
const places = single(() => {
  const byDot = new Map<number, (() => boolean)[]>();
  const add = (dot: number, shows: () => boolean): void => void byDot.set(dot, [...(byDot.get(dot) ?? []), shows]);
  for (const entry of townIcons()) for (const dot of dotsOf(entry)) add(dot, () => isIconShown(entry));
  for (const button of [...leftSysBtnInfos, ...bottomSysBtnInfos]) if (button.dot) add(button.dot, () => isShown(button));
  for (const { dots } of buildings) for (const dot of dots) add(dot, () => true);
  return byDot;
});
/** Whether the town has a way to a badge now; `undefined` for one without an icon or button of its own. */
export const isInTown = (dotType: number): boolean | undefined =>
  places()
    .get(dotType)
    ?.some((shows) => shows());
