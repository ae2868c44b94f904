/*
 * Lists the level gifts on top of GoalTabUI, which binds and fills the list. The page supplies
 * just its line, messages, row class and skin, and the row adds the role's level beside the needed
 * one. A level-up redraws the page too, since that label quotes the role's level.
 */
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { RED_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import { NetMsg_PLAYER_onPlayerUpgrade, NetMsg_WELFARE_onWelfareLevelGiftInfoNty } from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliLvGiftCfg } from './FuliLvGiftCfg';
import { GoalTabUI } from './GoalTabUI';
import { lvGiftLine } from './goalLines';

export class FuliLvGiftItem_IR extends ClaimRow_IR {
  /** The role's level and the one that it needs. */
  declare condLabel: Label;

  protected override refresh(): void {
    super.refresh();
    const { line, id } = this.data;
    const need = `${FuliLvGiftCfg.ins().getLevel(id)}${SN.GS('ji')}`;
    // Hidden once the gift is no longer locked. At level 30 with a gift for 50, it reads 30, a
    // slash and a red 50, each number with its suffix.
    this.condLabel.visible = line.state(id) === 'locked';
    this.condLabel.htmlText = `${RoleMgr.ins().getLv()}${SN.GS('ji')}/${fontTag(RED_COLOR1_STR, need)}`;
  }
}

/** A gift for each level that the role reaches. */
export class SubFuliLvGiftUI extends GoalTabUI {
  readonly pskinName = 'subFuliLvGiftUISkin';
  protected readonly line = lvGiftLine;
  protected override readonly redrawsOn = [NetMsg_WELFARE_onWelfareLevelGiftInfoNty, NetMsg_PLAYER_onPlayerUpgrade];
  protected override readonly ir = FuliLvGiftItem_IR;
  protected override readonly irsn = 'fuli_lvgiftitem01';
}
