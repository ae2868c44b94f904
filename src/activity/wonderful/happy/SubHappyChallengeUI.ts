/*
 * Lets the player page through a ladder's stages while only the current one can be fought. The
 * page is guanqiaIndex, counted from 1, and the chosen stage is selIndex; the page buttons change
 * the first, a tap on a stage the second, and both then refresh.
 */
import { SN } from '../../../boot/SN';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { FightType_ChallengeActivity16 } from '../../../ids/fightTypes';
import { NetMsg_DUNGEON_onHappyDungeonNty } from '../../../ids/netMessages';
import type { Button } from '../../../platform/ui/controls';
import { DungeonMgr } from '../../../pve/dungeon/DungeonMgr';
import { LadderTab, STAGES_PER_PAGE } from '../../base/LadderTab';
import { HappyChallengeCfg } from './HappyChallengeCfg';

/** A ladder in which the player can look at all stages. */
export class SubHappyChallengeUI extends LadderTab {
  readonly pskinName = 'subHappyChallengeUISkin';
  declare preBtn: Button;
  declare nextBtn: Button;
  protected override readonly nameColor = BROWN_COLOR1;
  protected readonly fightType = FightType_ChallengeActivity16;
  protected readonly progressPush = NetMsg_DUNGEON_onHappyDungeonNty;

  protected get cfg(): HappyChallengeCfg {
    return HappyChallengeCfg.ins();
  }
  protected getCurLayer(): number {
    return DungeonMgr.ins().getHappyChallengeCurLayer();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.addDotImg(this.challengeBtn);
    this.bindTap(this.preBtn, () => this.turnPage(-1));
    this.bindTap(this.nextBtn, () => this.turnPage(1));
  }
  /**
   * Checks no bounds: refresh hides the button that would lead past either end.
   */
  private turnPage(by: number): void {
    this.guanqiaIndex += by;
    this.refresh();
  }
  protected override onStageTab(stage: number): void {
    this.selIndex = stage;
    this.refresh();
  }
  protected override getStageText(stage: number): string {
    return stage === this.getCurLayer() ? SN.GS('dangqian') : super.getStageText(stage);
  }
  protected override canChallenge(): boolean {
    return super.canChallenge() && this.selIndex === this.getCurLayer();
  }
  protected override refresh(): void {
    super.refresh();
    // The answer depends on the chosen stage, so the dot goes out while another stage is looked
    // at.
    this.switchDotImg(this.challengeBtn, this.canChallenge());
    this.preBtn.visible = this.guanqiaIndex > 1;
    // With 12 stages and 5 to a page, page 2 gives 10, which is below 12, and shows the button;
    // page 3 gives 15 and hides it.
    this.nextBtn.visible = STAGES_PER_PAGE * this.guanqiaIndex < this.cfg.getMaxGuanqia();
  }
}
