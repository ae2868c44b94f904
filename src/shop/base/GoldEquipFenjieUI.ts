/*
 * Extends the trade-in dialog for gold equipment with a button for trading in everything and with
 * links to places that yield more. The single rows and the button send the same message, the
 * former with the id of a piece and the latter with isAll. The inherited dialog listens for that
 * message, so either way leads to the same refresh.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import * as Func from '../../ids/functions';
import { NetMsg_SHOP_onGoldEquipRecover } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Shop_GoldEquip } from '../../ids/shops';
import type { Button, Label } from '../../platform/ui/controls';
import { Tab_WildBoss } from '../../pve/boss/bossTabs';
import { Tab_XiaoLeiYinSi } from '../../pve/dungeon/fubenTabs';
import { EquipFenjieRow, EquipFenjieUI } from './EquipFenjieUI';

export class EquipShopFenjieItem_IR extends EquipFenjieRow {
  protected override readonly shopId = Shop_GoldEquip;
}

/** Trades in gold equipment, piece by piece or all at once. */
export class GoldEquipFenjieUI extends EquipFenjieUI {
  readonly pskinName = 'goldEquipFenjieUISkin';
  declare fenjieAllBtn: Button;
  declare templeLabel: Label;
  declare bossLabel: Label;
  declare treasureLabel: Label;
  protected override readonly shopId = Shop_GoldEquip;
  protected override readonly row = EquipShopFenjieItem_IR;

  protected override initCommon(): void {
    // The inherited setup binds the frame, the balance icon and the list; this dialog only adds to
    // it.
    super.initCommon();
    // No id goes along, so the list on screen plays no part in what is asked for.
    this.bindTap(this.fenjieAllBtn, () => this.requestOnce(NetMsg_SHOP_onGoldEquipRecover, { isAll: true }));
    this.link(this.templeLabel, Func.Func_XiaoLeiYinSi, () => openPanel(Panel.Panel_FubenUI, { tabType: Tab_XiaoLeiYinSi }));
    this.link(this.bossLabel, Func.Func_Boss73, () => openPanel(Panel.Panel_BossUI, { tabType: Tab_WildBoss }));
    this.link(this.treasureLabel, Func.Func_Treasure, () => openPanel(Panel.Panel_TreasureUI));
  }
  /** Makes a label lead to where more pieces come from. */
  private link(label: Label, func: number, go: () => void): void {
    UIUtil.underline(label);
    // The check runs at the tap, not when the dialog opens, so a feature that opens meanwhile
    // works at once. If it fails, go is not called.
    label.aett(() => FuncUtil.checkFuncOpen(func) && go());
  }
}
