import { RewardCarnivalUtil } from '../../activity/hefu/lists/RewardCarnivalUtil';
import { DotUtil } from '../../app/dot/DotUtil';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { initTabStrip } from '../../common/lists/tabStrip';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import type { Button, Group, Scroller } from '../../platform/ui/controls';
import { SubLingmaiUI } from '../../pvp/arena/lingmai/SubLingmaiUI';
import { MineFightUI } from '../../pvp/arena/mineFight/MineFightUI';
import { SubYaowangtaUI } from '../team/tower/SubYaowangtaUI';
import { Tab_Expedition, Tab_JZWD, Tab_Lingmai, Tab_MineFight, Tab_TSLX, Tab_Yaowangta } from './adventureTabs';
import { SubExpeditionUI } from './expedition/SubExpeditionUI';
import { SubJZWDUI } from './jzwd/SubJZWDUI';
import { SubTSLXUI } from './tslx/SubTSLXUI';

export interface AdventureData {
  tabType?: number;
  /** After a fight of the expedition: the stage, if it was won. */
  win?: boolean;
  guanqiaId?: number;
  /** The mountain on which the role last fought for a vein. */
  lastBattleMountainCount?: number;
}

/** Adventures for one role and for few. */
export class AdventureUI extends TabHubUI<AdventureData | void> {
  readonly pskinName = 'adventureUISkin';
  declare btnScroller: Scroller;
  declare btnGrp: Group;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare tslxBtn: Button;
  declare expeditionBtn: Button;
  declare lingmaiBtn: Button;
  declare yaowangtaBtn: Button;
  declare mineFightBtn: Button;
  declare jzwdBtn: Button;

  protected override get firstTab(): number {
    return this.data?.tabType || Tab_TSLX;
  }
  protected override createTabs(): Tab[] {
    const { win, guanqiaId, lastBattleMountainCount } = this.data ?? {};
    const won = win ? { guanqiaId } : {};
    return [
      { id: Tab_TSLX, button: this.tslxBtn, dot: Badge.AdventureTSLX, page: () => new SubTSLXUI(), tellAgain: true },
      {
        id: Tab_Expedition,
        button: this.expeditionBtn,
        dot: Badge.AdventureExpedition,
        page: () => new SubExpeditionUI(won),
        guard: () => FuncUtil.checkFuncOpen(Func.Func_Expedition),
        descKey: 'yuanzheng_desc',
        tellAgain: true,
      },
      {
        id: Tab_Lingmai,
        button: this.lingmaiBtn,
        dot: Badge.AdventureLingmai,
        page: () => new SubLingmaiUI({ lastBattleMountainCount }),
        guard: () => this.enter(Func.Func_Lingmai, Badge.AdventureLingmai),
        tellAgain: true,
      },
      {
        id: Tab_Yaowangta,
        button: this.yaowangtaBtn,
        dot: Badge.AdventureYaowangta,
        page: () => new SubYaowangtaUI(this.data),
        guard: () => FuncUtil.checkFuncOpen(Func.Func_Yaowangta),
      },
      {
        id: Tab_MineFight,
        button: this.mineFightBtn,
        dot: Badge.AdventureMineFight,
        page: () => new MineFightUI(),
        guard: () => FuncUtil.checkFuncOpen(Func.Func_MineFight),
      },
      {
        id: Tab_JZWD,
        button: this.jzwdBtn,
        dot: Badge.AdventureJZWD,
        page: () => new SubJZWDUI(),
        guard: () => this.enter(Func.Func_JZWD, DotUtil.genLoginDotType(Func.Func_JZWD)),
      },
    ];
  }
  /** The badge says only that one may look in. */
  private enter(func: number, dotType: number): boolean {
    const isOpen = FuncUtil.checkFuncOpen(func);
    if (isOpen) this.closeDotForever(dotType);
    return isOpen;
  }

  protected override initCommon(): void {
    super.initCommon();
    const isVisible = (func: number): boolean => FuncCfg.ins().isVisible(func);
    this.yaowangtaBtn.visible = isVisible(Func.Func_Yaowangta);
    this.mineFightBtn.visible = isVisible(Func.Func_MineFight);
    if (!isVisible(Func.Func_JZWD)) {
      this.jzwdBtn.visible = false;
      this.jzwdBtn.x = 0;
    }
    initTabStrip(this, this.shownTab?.button);
  }
  protected override refresh(): void {
    const buttons = [this.tslxBtn, this.expeditionBtn, this.lingmaiBtn, this.yaowangtaBtn];
    const funcIds = [Func.Func_TSLX, Func.Func_Expedition, Func.Func_Lingmai, Func.Func_Yaowangta];
    RewardCarnivalUtil.addFanbeiImg(buttons, funcIds);
    RewardCarnivalUtil.addZhuanshuImg(buttons, funcIds);
  }
}
