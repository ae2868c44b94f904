/*
 * Lists the wild bosses that are both on display for the role and known to `WildBossMgr`, live
 * ones first. The list carries ids, and rows and sorting alike read the state from the manager, so
 * a message that changes it has to trigger a redraw. Entering a boss opens its own panel; a boss
 * id given to this tab opens that panel by itself, after the server has answered the first
 * request.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { sortBy } from '../../common/lists/sortBy';
import { openPanel } from '../../common/openPanel';
import { toTimeStr } from '../../common/timeTexts';
import * as Net from '../../ids/netMessages';
import { Panel_WildBossUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { BossRow } from '../BossRow';
import { BossUtil } from './BossUtil';
import { WildBossCfg } from './WildBossCfg';
import { WildBoss_Escaped, WildBoss_Occupied, WildBoss_Owned, WildBoss_Refreshed, WildBossMgr } from './WildBossMgr';

/**
 * An occupied boss is still alive, so it shares the picture of a refreshed one.
 */
const stateImages: Readonly<Record<number, string>> = {
  [WildBoss_Refreshed]: '20yishuaxin',
  [WildBoss_Occupied]: '20yishuaxin',
  [WildBoss_Owned]: '142beijisha',
  [WildBoss_Escaped]: '142yitaopao',
};
/** Live bosses stand before the others, the locked one behind them all. */
const order = (bossId: number): number => {
  const unlockLv = WildBossCfg.ins().getUnlockLv(bossId);
  const state = WildBossMgr.ins().getWildBossInfo(bossId)?.wildBossState;
  const isLive = state === WildBoss_Refreshed || state === WildBoss_Occupied;
  // Higher unlock levels come first within a group, as the level is subtracted. A live boss of
  // level 80 weighs 10,920, a live one of level 60 weighs 10,940, a killed one of level 80 weighs
  // 20,920, and a locked one gets 100,000 more.
  return 1000 - unlockLv + (isLive ? 10_000 : 20_000) + (unlockLv > RoleMgr.ins().getLv() ? 100_000 : 0);
};

/** Its data is the boss. */
export class WildBossItem_IR extends BossRow<number> {
  declare stateImg: Image;
  declare refreshTimeLabel: Label;
  declare enterBtn: Button;
  protected override readonly lockTip = 'wildboss_unlock_cond';

  protected override onUIComplete(): void {
    this.bindTap(this.enterBtn, () => openPanel(Panel_WildBossUI, { bossId: this.data }));
  }
  override dataChanged(): void {
    const cfg = WildBossCfg.ins();
    const bossId = this.data;
    const isOpen = this.showBoss(cfg.getName(bossId), cfg.getMonsterId(bossId), cfg.getUnlockLv(bossId));
    this.enterBtn.visible = this.stateImg.visible = isOpen;
    // A boss without info falls back to state 0, which has no picture, and so gets an empty
    // source.
    this.stateImg.source = stateImages[WildBossMgr.ins().getWildBossInfo(bossId)?.wildBossState ?? 0] ?? '';
    // The time comes from the clock alone and is the same for every row.
    this.refreshTimeLabel.text = toTimeStr(...BossUtil.getWildBossNextRefreshTime());
  }
}

/** The wild bosses that the server has told of. */
export class SubWildBossUI extends PanelUILayer<{ bossId?: number }> {
  readonly pskinName = 'subWildBossUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_WILDBOSS_onWildBossNty,
    Net.NetMsg_WILDBOSS_onWildBossStatusNty,
    Net.NetMsg_WILDBOSS_onWildBossOwnerChangeNty,
    Net.NetMsg_PLAYER_onPlayerUpgrade,
  ];
  declare bossScroller: Scroller;
  private readonly bosses = new ArrayCollection<number>();
  /** The boss whose panel is to open at once, 0 for none. */
  private bossId = this.data.bossId ?? 0;

  protected override initCommon(): void {
    this.bindList(this.bossScroller, { dp: this.bosses, ir: WildBossItem_IR, irsn: 'wildboss_item01', layout: new VerticalLayout() });
    this.requestMsg(Net.NetMsg_WILDBOSS_InitWildBoss, undefined, () => {
      const { bossId } = this;
      // Cleared before the panel opens, so the wish is fulfilled once at most.
      this.bossId = 0;
      if (bossId) openPanel(Panel_WildBossUI, { bossId });
    });
  }
  protected override refresh(): void {
    const known = WildBossCfg.ins()
      .getDisplayBossIds()
      .filter((bossId) => WildBossMgr.ins().hasBossInfo(bossId));
    this.bosses.replaceAll(sortBy(known, order));
  }
}
