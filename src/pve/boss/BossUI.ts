/*
 * Builds the hall of bosses as a set of tabs, each with its button, its page and the check that
 * lets the player in. TabHubUI does the switching; this class names the first tab and lists the
 * others. What the opener passes in reaches the pages through the functions that create them.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import type { Button } from '../../platform/ui/controls';
import { SubLiudaolunhuiUI } from '../team/trial/SubLiudaolunhuiUI';
import { Tab_DailyBoss, Tab_Liudaolunhui, Tab_TreasureLeader, Tab_WildBoss, Tab_WorldBoss } from './bossTabs';
import { SubDailyBossUI } from './SubDailyBossUI';
import { SubQuanMinBossUI } from './SubQuanMinBossUI';
import { SubTreasureLeaderUI } from './SubTreasureLeaderUI';
import { SubWildBossUI } from './SubWildBossUI';

/** The hall of bosses. */
export class BossUI extends TabHubUI<{ tabType?: number; bossId?: number; guanqia_id?: number } | void> {
  readonly pskinName = 'bossUISkin';
  declare dailyBossBtn: Button;
  declare worldBossBtn: Button;
  declare wildBossBtn: Button;
  declare treasureLeaderBtn: Button;
  declare liudaolunhuiBtn: Button;

  protected override get firstTab(): number {
    // With `||` a `tabType` of 0 leads to the daily bosses too, just like a missing one.
    return this.data?.tabType || Tab_DailyBoss;
  }
  protected override createTabs(): Tab[] {
    // The hall can be opened without data; both ids are then undefined and the pages get them so.
    const { bossId, guanqia_id } = this.data ?? {};
    const tab = (id: number, button: Button, func: number, page: Tab['page'], dot?: Badge): Tab => {
      // The check is a function, so a feature that opens while the hall is up is let in at the
      // next call.
      return { id, button, dot, page, guard: () => FuncUtil.checkFuncOpen(func), tellAgain: true };
    };
    return [
      tab(Tab_DailyBoss, this.dailyBossBtn, Func.Func_DailyBoss, () => new SubDailyBossUI(), Badge.DailyBoss),
      tab(Tab_WorldBoss, this.worldBossBtn, Func.Func_Lilian39, () => new SubQuanMinBossUI(), Badge.QuanMinBoss),
      tab(Tab_WildBoss, this.wildBossBtn, Func.Func_Boss73, () => new SubWildBossUI({ bossId })),
      tab(Tab_TreasureLeader, this.treasureLeaderBtn, Func.Func_TreasureLeader, () => new SubTreasureLeaderUI(), Badge.TreasureLeader),
      tab(Tab_Liudaolunhui, this.liudaolunhuiBtn, Func.Func_LDLH, () => new SubLiudaolunhuiUI({ guanqia_id }), Badge.LDLH),
    ];
  }
}
