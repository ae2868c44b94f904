/*
 * Fills the town's top rows with icons for what is open now, and keeps their countdowns running.
 * `refreshTopSysGrp` does the main work: it filters the sorted entries, folds them if they are too
 * many, lays them out and rebuilds the countdowns that `refreshTimeTick` then advances. Icons are
 * made once per entry and afterwards only hidden or shown. A tap goes through `open`, which ends
 * the icon's effect and leads to a panel or a skip route.
 */
import { ActivityListCfg } from '../../../activity/base/ActivityListCfg';
import { ActivityListUtil } from '../../../activity/base/ActivityListUtil';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { FuncCfg } from '../../FuncCfg';
import { FuncMgr } from '../../FuncMgr';
import { FuncUtil } from '../../FuncUtil';
import { TmpSettingMgr } from '../../sys/TmpSettingMgr';
import { UILayerMgr } from '../../UILayerMgr';
import { refreshMcGrp } from '../attention';
import { type Countdown, tickCountdowns } from '../countdowns';
import { inGrid, layoutVisible } from '../layoutVisible';
import type { MainTownUI } from '../MainTownUI';
import { skipToActivity } from '../skipToActivity';
import { endOf, paidIcons, type TownEntry, townIcons } from './townIcons';
import { TownIcon } from './TownIcon';

const COLUMNS = 7;
const [STEP_X, STEP_Y] = [88, 104];
/** Places for icons while the rows are folded. */
const FOLDED = 2 * COLUMNS;
/** From the middle of an icon with its caption to that of its picture. */
const EFFECT_Y = -9;

/** The rows of what runs for a time. An icon is made when its time comes for the first time. */
export class TownActivities {
  private entries = townIcons;
  /**
   * Keyed by the entry object itself, so sorting again keeps the icons that are already made.
   */
  private readonly icons = new Map<TownEntry, TownIcon>();
  private countdowns: readonly Countdown[] = [];
  private unfolded = false;

  constructor(private readonly town: MainTownUI) {}

  initTopSysGrp(): void {
    this.refreshTopSysBtnInfos();
    this.town.bindTap(this.town.topSysMoreBtn, () => {
      this.unfolded = !this.unfolded;
      this.refreshTopSysGrp();
    });
  }
  /** The functions' table says which comes first. */
  refreshTopSysBtnInfos(): void {
    const order = ({ func = 0 }: TownEntry): number => FuncCfg.ins().getMainTownOrder(func);
    // `toSorted` gives a new array and leaves the shared `townIcons` untouched; entries of equal
    // order keep their order there.
    this.entries = townIcons.toSorted((a, b) => order(a) - order(b));
  }
  refreshTopSysGrp(): void {
    const { topSysMoreBtn: more, topSysBgImg: veil } = this.town;
    const all = this.entries.filter(isShown);
    // Without a button to unfold them the rows are never folded, or the rest could not be reached.
    const folds = !!more && all.length > FOLDED;
    // One place is kept for the button: of 15 entries, 13 show and the button takes the 14th
    // place. Exactly 14 entries need no button.
    const shown = folds && !this.unfolded ? all.slice(0, FOLDED - 1) : all;
    // All are hidden first, since an entry that has ended is no longer among the cells and would
    // otherwise stay visible.
    for (const icon of this.icons.values()) icon.visible = false;
    const cells = shown.map((entry) => ({ btn: this.iconOf(entry), shows: () => true }));
    const count = layoutVisible([...cells, { btn: more, shows: () => folds }], inGrid(COLUMNS, STEP_X, STEP_Y));
    if (more) more.selected = this.unfolded;
    // The height follows the rows in use, less a margin at top and bottom: a count of 16 gives 3
    // rows, so 312 minus twice `veil.y`.
    if (veil) Object.assign(veil, { visible: folds && this.unfolded, height: Math.ceil(count / COLUMNS) * STEP_Y - 2 * veil.y });
    this.countdowns = shown.map((entry) => this.countdownOf(entry));
    this.refreshTimeTick();
  }
  refreshTimeTick(): void {
    tickCountdowns(this.countdowns);
  }

  private iconOf(entry: TownEntry): TownIcon {
    return this.icons.get(entry) ?? this.makeIcon(entry);
  }
  private makeIcon(entry: TownEntry): TownIcon {
    const { town } = this;
    const icon = town.topSysGrp.addChild(new TownIcon());
    icon.buildSkin(); // the town may still be on its way to the stage
    this.icons.set(entry, icon);
    // Puts the icon on the town under its part name, as if the skin had declared it, so it can be
    // found there by name.
    Object.assign(town, { [entry.part]: icon });
    icon.name = entry.part;
    icon.icon = entry.icon ? `resource/ui/activityicon/${entry.icon}.png` : ActivityListCfg.ins().getIconUrl(running(entry));
    town.bindTap(icon, () => this.open(entry));
    refreshMcGrp(icon, settingOf(entry), 0, EFFECT_Y);
    if (entry.dot) {
      town.regDot(entry.dot, icon);
      town.refreshDot(entry.dot);
    }
    return icon;
  }
  private countdownOf(entry: TownEntry): Countdown {
    const { timeLabel: label, timeImg: image } = this.iconOf(entry);
    // Without an `end` of its own, the entry is timed by its running activity, looked up anew at
    // each call.
    const { end = () => endOf(running(entry)), timeless: hides, format } = entry;
    return { label, image, end, hides, format };
  }

  /** From now on it no longer asks to be looked at. */
  private open(entry: TownEntry): void {
    const func = funcOf(entry);
    // An icon may still be showing when its function is not open; the tap then stops before
    // anything is marked as visited.
    if (func && !FuncUtil.checkFuncOpen(func)) return;
    const visitDot = entry.visitDot?.();
    if (visitDot && this.town.isDotActive(visitDot)) this.town.closeDotForever(visitDot);
    // Stored before the refresh, which asks `TmpSettingMgr` again whether the effect stays.
    TmpSettingMgr.ins().setActivitySetting(settingOf(entry), true);
    refreshMcGrp(this.iconOf(entry), settingOf(entry), 0, EFFECT_Y);
    if (entry.target) UILayerMgr.ins().loadUILayer(...entry.target());
    else skipToActivity(running(entry));
  }
}

/** 0 for none. */
const running = ({ activities }: TownEntry): number => activities.find(ActivityListUtil.checkActivityOpen) ?? 0;
/**
 * An entry without a setting of its own is remembered under its running activity, so another
 * activity in the same place counts as new.
 */
const settingOf = (entry: TownEntry): number => entry.setting ?? running(entry);
/**
 * `??` lets an explicit 0 stand, which means no function is required; only a missing `func` is
 * taken from the activity.
 */
const funcOf = (entry: TownEntry): number => entry.func ?? ActivityListCfg.ins().getActivityFuncId(running(entry));

function isShown(entry: TownEntry): boolean {
  // An entry that lists no activities does not depend on one and goes on to the other checks.
  if (entry.activities.length && !running(entry)) return false;
  if (entry.hides?.() || (paidIcons.has(entry) && !PlatformUtil.canShowRecharge())) return false;
  const func = funcOf(entry);
  return !func || FuncMgr.ins().isFuncOpen(func);
}
