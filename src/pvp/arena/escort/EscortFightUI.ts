import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BattleUtil } from '../../../battle/BattleUtil';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import type { ItemCountCell } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { fillRole, serverName } from '../../../common/rank/person';
import { FightType_Yabiao10, FightType_Yabiao9 } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { Image, Label, Scroller } from '../../../platform/ui/controls';
import { YabiaoCfg } from './YabiaoCfg';

export interface Opponent {
  roleId: number;
  roleName: string;
  fighting: number;
  guildName: string;
  /** The quality of the cart that is fought for. */
  quality: number;
}

/** Whom the player can fight for a cart, and what a win brings. */
export abstract class EscortFightUI<Data extends Opponent> extends PanelUILayer<Data> {
  declare bgComp: BgComp;
  declare bkImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare guildLabel: Label;
  declare rewardScroller: Scroller;
  protected abstract readonly cell: new () => ItemCountCell;

  protected override initCommon(): void {
    const { roleId, roleName, fighting, guildName, quality } = this.data;
    this.bindFrame(this.bgComp);
    this.bindTap(this.bkImg, () => this.close());
    fillRole({ nameLabel: this.nameLabel, fcLabel: this.fcLabel }, { name: serverName(roleName, roleId), fc: fighting });
    this.guildLabel.text = guildName;
    const rewards = YabiaoCfg.ins()
      .getLanjieReward(quality)
      .map(([itemId, itemCount]) => ({ itemId, itemCount }));
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item01', gap: 16, ir: this.cell });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_Yabiao9, FightType_Yabiao10]));
  }
  protected fight(fightType: number, param1: number): void {
    BattleUtil.challengeByHand(fightType, param1);
  }
}
