/*
 * Shows the current stage's name and monster model, and starts its fight on a tap. Everything is
 * set once when the panel is set up, from a stage read at that moment, so the texts, the model and
 * the fight agree with each other.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { MonsterCfg } from '../../../battle/MonsterCfg';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { showcase } from '../../../common/model/showcase';
import * as UIUtil from '../../../common/UIUtil';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';

/** A fight that heals the line-up; it can be fought in any state. */
export class TSLXRecoveryUI extends PanelUILayer {
  readonly pskinName = 'TSLXRecoveryUISkin';
  declare bkImg: SceneNode;
  declare guanqiaLabel: Label;
  declare nameLabel: Label;
  declare mcGrp: Group;
  declare challengeBtn: Button;

  protected override initCommon(): void {
    const stage = TSLXMgr.ins().getCurGuanqiaId();
    this.closesOnTap(this.bkImg);
    // Goes straight to the battle, without the line-up step that TSLXMonsterUI takes. The
    // parameter is the bare stage number, as this fight has no difficulty to add.
    this.bindTap(this.challengeBtn, () => BattleUtil.challengeByHand(FightType_TSLX, stage));
    this.guanqiaLabel.text = SN.GS('di') + stage + SN.GS('guan');
    this.nameLabel.text = TSLXCfg.ins().getGuanqiaName(stage);
    // Comes after both texts are set, since centring the pair depends on how wide they are.
    UIUtil.centerHorzLabelList([this.guanqiaLabel, this.nameLabel], 0, 8);
    showcase(this.mcGrp, { model: MonsterCfg.ins().getResKey(TSLXCfg.ins().getMonsterId(stage)) }, { frameRate: 12 });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_TSLX]));
  }
}
