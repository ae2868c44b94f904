/*
 * Shows who took a fragment, with the role's name, power and guild, and offers a fight for it.
 * Everything comes from one log entry passed in as the panel's data, and is filled in once at the
 * opening. The button starts the battle, and a local message about a started battle of this type
 * is then handled by switchToBattleOn.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { CommonRewardItem2_IR } from '../../../common/item/rewardCells';
import { fillRole } from '../../../common/rank/person';
import { FightType_MijiFightRevenge } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import type { ChestFightLog } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';

/** Somebody who took a fragment from the player, who can fight for it. */
export class XiantongMijiRevengeUI extends PanelUILayer<{ info: ChestFightLog }> {
  readonly pskinName = 'xiantongMijiRevengeUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare headImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare guildLabel: Label;
  declare rewardScroller: Scroller;
  declare revengeBtn: Button;

  protected override initCommon(): void {
    // `fighting` is renamed because fillRole takes the value as `fc`.
    const { name, roleId, fighting: fc, guildName, career, itemId, index } = this.data.info;
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    fillRole(this, { name: MijiFightUtil.whoIs(name, roleId), career, fc });
    this.guildLabel.text = guildName;
    const layout = new HorizontalLayout({ paddingLeft: 12 });
    // The list expects pairs of item id and count; the prize is a single fragment.
    this.bindList(this.rewardScroller, { dp: new ArrayCollection([[itemId, 1]]), ir: CommonRewardItem2_IR, irsn: 'reward_item01', layout });
    // The fight is asked for by the index that the log entry carries, not by the role or the
    // fragment, so the entry must be passed on unchanged.
    this.bindTap(this.revengeBtn, () => BattleUtil.challengeByHand(FightType_MijiFightRevenge, index));
  }
  protected override regLocalMsgHdlrs(): void {
    // The list of types keeps battles of other kinds from being handled here.
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_MijiFightRevenge]));
  }
}
