/*
 * Lists the robberies of the player's carts and offers a revenge fight for those still open. The
 * panel asks the server for the logs when it is set up and again when a fight of this type starts,
 * and each answer replaces the whole list. A row turns one log into text and, on a tap, sends the
 * challenge for it. The panel's handlers then take the battle start and the rewards.
 */
import { BattleCalculator } from '../../../battle/BattleCalculator';
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as CommonUtil from '../../../common/CommonUtil';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { fillMarkup } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_MineFightBeRob } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { showGains } from './gains';
import { MineFightUtil } from './MineFightUtil';
import { mineFightType } from './mineKinds';

type BeRobLog = Messages['BeRobLogRes']['logs'][number];

/** Who has robbed the player's carts. */
export class MineFightBeRobLogUI extends PanelUILayer {
  readonly pskinName = 'mineFightBeRobLogUISkin';
  declare bgComp: BgComp;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<BeRobLog>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.logScroller, { dp: this.logs, ir: MineFightBeRobLogItem_IR, irsn: 'mineFightRob_item' });
    this.askLogs();
  }
  private askLogs(): void {
    this.requestMsg(Net.NetMsg_MINEFIGHT_BeRobLog, undefined, ({ logs }) => void (this.logs.source = [...logs]));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_MINEFIGHT_alertReward, showGains);
    // With compound set, fight types that also carry the kind of mine are meant as well, like
    // those that a row's challenge sends.
    this.addNetMsgHdlr(Net.NetMsg_BATTLE_onBattleStartNty, switchToBattleOn([FightType_MineFightBeRob], { compound: true }));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, ({ fight_type }) => {
      // mineFightType puts the kind of mine into the fight type, so the type is brought back to
      // its plain form before it is compared.
      if (BattleCalculator.calcFightType(fight_type) === FightType_MineFightBeRob) this.askLogs();
    });
  }
}

/**
 * Status 1 alone shows the revenge label. It has no entry in the results below, whereas 2 and 3
 * bring a text with its colour.
 */
const Status_Open = 1;
/** How the revenge went, by status. */
const results: Readonly<Record<number, readonly [text: string, color: number] | undefined>> = {
  2: ['minefight_fuchou_sucess_key', 0x2f93cd],
  3: ['minefight_fuchou_fail_key', 0xdb0101],
};

export class MineFightBeRobLogItem_IR extends PanelRow<BeRobLog> {
  declare timeLabel: Label;
  declare logLabel: Label;
  declare revengeLabel: Label;
  declare resultLabel: Label;

  protected override onUIComplete(): void {
    UIUtil.underline(this.revengeLabel);
    // The log is read at the time of the tap, not when the row is built, so the challenge fits the
    // log that the row shows by then.
    this.bindTap(this.revengeLabel, () => {
      const { type, index } = this.data;
      this.requestOnce(Net.NetMsg_DUNGEON_DungeonChallenge, { fightType: mineFightType(type, FightType_MineFightBeRob), param1: index });
    });
  }
  override dataChanged(): void {
    const { time, name, serverId, type, teamIndex, itemId, status } = this.data;
    // The order of the values has to match the places in the text that fillMarkup fills. Teams
    // count from 0 in the log and from 1 on screen, so teamIndex 0 reads as 1.
    const values = [name, serverId, MineFightUtil.getMineNameByType(type) ?? '', teamIndex + 1, BagCfg.ins().getItemName(itemId)];
    this.timeLabel.text = CommonUtil.timestampStr(time);
    this.logLabel.htmlText = fillMarkup(SN.GS('n_minefight_tiptxt1'), values);
    const [text, color] = results[status] ?? ['', 0];
    this.revengeLabel.visible = status === Status_Open;
    this.resultLabel.visible = !!text;
    this.resultLabel.text = text && SN.GS(text);
    this.resultLabel.textColor = color;
  }
}
