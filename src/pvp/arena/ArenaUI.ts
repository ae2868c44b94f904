import { RewardCarnivalUtil } from '../../activity/hefu/lists/RewardCarnivalUtil';
import { FuncCfg } from '../../app/FuncCfg';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import { initTabStrip } from '../../common/lists/tabStrip';
import { openPanel } from '../../common/openPanel';
import { MijiFightMgr } from '../../growth/xiantong/miji/MijiFightMgr';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { Panel_XiantongMijiComposeUI } from '../../ids/panels';
import type { Button, Group, Scroller } from '../../platform/ui/controls';
import { SubKFBZUI } from '../crossserver/kfbz/SubKFBZUI';
import { SubTTBZUI } from '../crossserver/ttbz/SubTTBZUI';
import { SubTXDYUI } from '../crossserver/txdy/SubTXDYUI';
import { SubArenaUI } from './arena/SubArenaUI';
import { Tab_Arena, Tab_FlyUpFight, Tab_KFBZ, Tab_KingFight, Tab_TTBZ, Tab_TXDY, Tab_Xianmo } from './arenaTabs';
import { SubFlyUpFightUI } from './flyUpFight/SubFlyUpFightUI';
import { SubKingFightUI } from './kingFight/SubKingFightUI';
import { SubXianmoUI } from './xianmo/SubXianmoUI';

export interface ArenaData {
  tabType?: number;
  /** A match of the tournament of all servers, whose bets open over its tab. */
  resultIdx?: number;
}
const opens = (func: number) => (): boolean => FuncUtil.checkFuncOpen(func);

/** The contests between players. */
export class ArenaUI extends TabHubUI<ArenaData | void> {
  readonly pskinName = 'arenaUISkin';
  declare btnScroller: Scroller;
  declare btnGrp: Group;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare arenaBtn: Button;
  declare txdyBtn: Button;
  declare kingFightBtn: Button;
  declare mijiFightBtn: Button;
  declare ttbzBtn: Button;
  declare flyUpFightBtn: Button;
  declare kfbzBtn: Button;
  declare xianmoBtn: Button;

  protected override get firstTab(): number {
    return this.data?.tabType || Tab_Arena;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Arena, button: this.arenaBtn, dot: Badge.ArenaPage, page: () => new SubArenaUI(), descKey: 'arena_desc' },
      { id: Tab_TXDY, button: this.txdyBtn, dot: Badge.TXDY, page: () => new SubTXDYUI(this.data), guard: opens(Func.Func_TXDY) },
      {
        id: Tab_KingFight,
        button: this.kingFightBtn,
        dot: Badge.KingFight,
        page: () => new SubKingFightUI(),
        guard: opens(Func.Func_KingFight),
        descKey: 'arena_kingfight_desc',
      },
      { id: Tab_TTBZ, button: this.ttbzBtn, page: () => new SubTTBZUI(), guard: opens(Func.Func_TTBZ) },
      {
        id: Tab_FlyUpFight,
        button: this.flyUpFightBtn,
        dot: Badge.FlyUpFight,
        page: () => new SubFlyUpFightUI(),
        guard: opens(Func.Func_FlyUpFight),
        descKey: 'fly_up_desc',
      },
      { id: Tab_KFBZ, button: this.kfbzBtn, dot: Badge.KFBZ, page: () => new SubKFBZUI(), guard: opens(Func.Func_KFBZ) },
      {
        id: Tab_Xianmo,
        button: this.xianmoBtn,
        dot: Badge.Xianmo,
        page: () => new SubXianmoUI(),
        guard: opens(Func.Func_Arena428),
        descKey: 'xianmo_desc',
      },
    ].map((tab) => ({ ...tab, tellAgain: true }));
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.mijiFightBtn, () => this.openMijiFight());
    this.showButtons();
    this.btnGrp.validateNow(); // the strip scrolls to a button, whose place the layout decides
    initTabStrip(this, this.shownTab?.button);
    if (this.tabType === Tab_KFBZ) this.btnGrp.scrollH = this.mijiFightBtn.x;
  }
  protected override refresh(): void {
    const buttons = [this.arenaBtn, this.txdyBtn, this.kingFightBtn, this.mijiFightBtn, this.ttbzBtn, this.flyUpFightBtn];
    const funcIds = [Func.Func_HefuArenaRank, Func.Func_TXDY, Func.Func_KingFight, Func.Func_MijiFight, Func.Func_TTBZ, Func.Func_FlyUpFight];
    RewardCarnivalUtil.addFanbeiImg(buttons, funcIds);
    RewardCarnivalUtil.addZhuanshuImg(buttons, funcIds);
  }
  private showButtons(): void {
    const isVisible = (func: number): boolean => FuncCfg.ins().isVisible(func);
    this.kfbzBtn.visible = FuncMgr.ins().isFuncOpen(Func.Func_KFBZ);
    this.ttbzBtn.visible = isVisible(Func.Func_TTBZ);
    this.flyUpFightBtn.visible = isVisible(Func.Func_FlyUpFight);
    if (!isVisible(Func.Func_Arena428)) {
      this.xianmoBtn.visible = false;
      this.xianmoBtn.x = 0;
    }
  }
  /** The plunder fight has a panel of its own, above the hall. */
  private openMijiFight(): void {
    if (!FuncUtil.checkFuncOpen(Func.Func_MijiFight)) return;
    if (!MijiFightMgr.ins().getMijiIds().length) return SN.AMTK('xiantong_miji_have_not_frag');
    this.selTab(Tab_Arena);
    MijiFightMgr.ins().setIsFromArena(true);
    openPanel(Panel_XiantongMijiComposeUI);
  }

  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.MijiCompose, this.mijiFightBtn);
  }
}
