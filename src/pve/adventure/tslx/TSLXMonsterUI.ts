/*
 * Shows the monster of the current stage in its strengths, with the stars and the reward of each,
 * and the extra reward for a first victory. The position of a cell decides its difficulty, which
 * picks the images and the reward column and goes into the fight's parameter. A challenge goes
 * through the line-up step shared with other runs before the battle is asked for.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { BagCfg } from '../../../common/item/BagCfg';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_XianYu } from '../../../ids/attrTypes';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { fightWithLineup } from '../lineup/LineupRun';
import type { TSLXDifficultyCell } from './TSLXDifficultyCell';
import { tslxRun } from './tslxRun';
import { fightParam, TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';
import { TSLXUtil } from './TSLXUtil';

/** A monster, to be met in one of three strengths. */
export class TSLXMonsterUI extends PanelUILayer {
  readonly pskinName = 'TSLXMonsterUISkin';
  declare bkImg: SceneNode;
  declare guanqiaLabel: Label;
  declare descLabel: Label;
  declare firstRewardGrp: Group;
  declare firstRewardImg: Image;
  declare firstRewardLabel: Label;
  declare difficultyCompList: Parts<TSLXDifficultyCell>;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    // Cells count from 0 and difficulties from 1, so the order of the cells in the skin has to be
    // easy, middle, hard.
    this.difficultyCompList.forEach((cell, i) => this.bindTap(cell.challengeBtn, () => this.challenge(i + 1)));
  }
  private get stage(): number {
    return TSLXMgr.ins().getCurGuanqiaId();
  }
  protected override refresh(): void {
    const cfg = TSLXCfg.ins();
    this.guanqiaLabel.text = SN.GS('di') + this.stage + SN.GS('guan');
    this.descLabel.text = cfg.getDesc(this.stage);
    this.difficultyCompList.forEach((cell, i) => {
      const difficulty = i + 1;
      cell.ziImg.source = TSLXUtil.difficulty2ZiUrl(difficulty);
      cell.difficultyBgImg.source = TSLXUtil.difficulty2BgUrl(difficulty);
      // The difficulty is also the number of stars shown: 1, 2 or 3.
      cell.starLabel.text = String(difficulty);
      cell.rewardImg.source = UIUtil.getAttrTypeImg(AttrType_XianYu);
      // Takes the amount of the first reward only; an empty list leaves the label blank.
      cell.rewardLabel.text = String(cfg.getGuanqiaReward(this.stage, difficulty)[0]?.[1] ?? '');
    });
    this.refreshFirstReward();
  }
  private refreshFirstReward(): void {
    const [reward] = TSLXCfg.ins().getFirstReward(this.stage);
    // Shown only while the highest stage ever passed lies below this one: on stage 12 a record of
    // 11 shows it, and a record of 12 hides it, also after a reset.
    this.firstRewardGrp.visible = !!reward && TSLXMgr.ins().getMaxGuanqiaId() < this.stage;
    if (!reward) return;
    // The icon for the item's type comes first; if there is none, the item's money icon takes its
    // place.
    this.firstRewardImg.source = UIUtil.getAttrTypeImg(BagCfg.ins().getItemType(reward[0])) || BagCfg.ins().getMoneyIconUrl(reward[0]);
    this.firstRewardLabel.text = String(reward[1]);
  }
  private challenge(difficulty: number): void {
    // The battle is handed over as a function, so stage and parameter are worked out when it is
    // called, not at the tap. The parameter joins both numbers: PER_DIFFICULTY times the
    // difficulty, plus the stage.
    fightWithLineup(tslxRun, () => BattleUtil.challengeByHand(FightType_TSLX, fightParam(this.stage, difficulty)));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_TSLX]));
  }
}
