import type { AnyPanel } from '../../../app/PanelUILayer';
import { Activity_KaifuGrowUpGift } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_GrowUpUI } from '../../../ids/panels';
import { type OpenTab, openTabs, type TabData, tabByNumber } from '../../base/activityTabs';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { SevenStarGiftUtil } from '../happy/SevenStarGiftUtil';
import { GrowUpGiftCfg } from './GrowUpGiftCfg';
import { GrowUpGiftMgr } from './GrowUpGiftMgr';

export const Tab_SevenStarGift = 488;
/** The tab of the first growth gift; the others follow. */
export const Tab_GrowUp = 489;
export const GIFTS = 10;

/** The last picture serves all later gifts too. */
const BACKGROUNDS = [1, 2, 3, 4].map((n) => `197chengzhanglibaobg${n}`).concat('197chengzhanglibao_bg');

/** The hub of growth gifts, where the gifts of the seven stars stand too. */
export class GrowUpUtil {
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_GrowUpUI, tab)?.page;
  static subLayerId2DotType(tab: number): number | undefined {
    if (tab === Tab_SevenStarGift) return Badge.SevenStarGift;
    return tab >= Tab_GrowUp && tab < Tab_GrowUp + GIFTS ? Badge.FirstGrowUpGift + tab - Tab_GrowUp : undefined;
  }
  /** The plan of the gift that is sold; 0 while none is. */
  static getGrowPlanId = (): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuGrowUpGift);
  /** Gifts on sale, or bought and not used up. */
  static getActivePlans = (): number[] =>
    Array.from({ length: GrowUpGiftCfg.ins().getMaxPlan() }, (_, i) => i + 1).filter((plan) => GrowUpGiftMgr.ins().checkGiftActive(plan));
  static checkGrowUpGiftOpen = (): boolean =>
    KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuGrowUpGift) || GrowUpUtil.getActivePlans().length > 0;
  static checkOpen = (): boolean => SevenStarGiftUtil.checkSevenStarGiftOpen() || GrowUpUtil.checkGrowUpGiftOpen();
  /** The ground of a gift's page; empty for a plan below 1. */
  static getGrowUpBg(plan: number): string {
    const name = BACKGROUNDS[Math.min(plan, BACKGROUNDS.length) - 1];
    return name ? `resource/ui/bg/${name}.png` : '';
  }

  /** The tabs: one for each gift, though all belong to one activity. */
  static getOpenTabs(): OpenTab[] {
    const sevenStars = openTabs(Panel_GrowUpUI, [SevenStarGiftUtil.getActivityId()]);
    const gifts = GrowUpUtil.getActivePlans().flatMap((plan): OpenTab[] => {
      const tab = tabByNumber(Panel_GrowUpUI, Tab_GrowUp + plan - 1);
      return tab
        ? [{ ...tab, activityId: Activity_KaifuGrowUpGift, run: String(plan), dot: GrowUpUtil.subLayerId2DotType(tab.tab)!, visitDot: 0 }]
        : [];
    });
    return [...sevenStars, ...gifts];
  }
}
