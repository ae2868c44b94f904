/*
 * Shows somebody who robbed the player and starts the fight against them. A row of the record list
 * opens it with that record's data; the base class sets up first, then the portrait is chosen by
 * career.
 */
import { RoleCfg } from '../../../boot/RoleCfg';
import { ItemCountCell } from '../../../common/item/rewardCells';
import { FightType_Yabiao10 } from '../../../ids/fightTypes';
import type { Button, Image } from '../../../platform/ui/controls';
import { EscortFightUI, type Opponent } from './EscortFightUI';

export class YabiaoRevengeItem_IR extends ItemCountCell {}

/** Fights somebody who robbed the player. */
export class YabiaoRevengeUI extends EscortFightUI<Opponent & { index: number; career: number }> {
  readonly pskinName = 'yabiaoRevengeUISkin';
  declare headImg: Image;
  declare revengeBtn: Button;
  protected readonly cell = YabiaoRevengeItem_IR;

  protected override initCommon(): void {
    super.initCommon();
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(this.data.career);
    // The index may be 0, so it must not be tested for truth.
    this.bindTap(this.revengeBtn, () => this.fight(FightType_Yabiao10, this.data.index));
  }
}
