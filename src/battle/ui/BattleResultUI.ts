/*
 * Shows the end of a battle with a countdown on its exit button and leads on to what follows. The
 * button and the expired countdown both call leave, which closes the panel and then runs onLeave.
 * Subclasses change the text, the sound or that last step and keep the rest.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { backOutAct } from '../../common/uiMotion';
import { Sound_BattleFail } from '../../ids/sounds';
import type { Button, Group } from '../../platform/ui/controls';
import type { GainTipsNty } from '../battleRecord';
import { BattleUtil } from '../BattleUtil';

export interface ResultData {
  fightType?: number;
  param1?: number;
  gainTipsNty?: GainTipsNty | null;
}
const COUNTDOWN = 5;
const MIDDLE = [320, 568] as const;

/** How a battle ended. The player leaves by its button, or after some seconds; then comes what follows that kind of fight. */
export abstract class BattleResultUI<Data = ResultData | void> extends PanelUILayer<Data> {
  declare resultGrp: Group;
  declare exitBtn: Button;
  /** Seconds left. */
  tick = COUNTDOWN;
  protected readonly exitKey: string = 'battle_result_exit';
  protected readonly openSound: number = Sound_BattleFail;
  /**
   * Read while the object is being built, so the data must already be set by the base class;
   * without data both values are 0.
   */
  readonly fightType = (this.data as ResultData | undefined)?.fightType ?? 0;
  readonly param1 = (this.data as ResultData | undefined)?.param1 ?? 0;

  protected override initCommon(): void {
    // Start and end are the same point, so the group does not travel.
    backOutAct(this.resultGrp, ...MIDDLE, ...MIDDLE, 0.3, 300);
    SN.playEffect(this.openSound);
    this.bindTap(this.exitBtn, () => this.leave());
    this.showTick();
  }
  override update(dt: number): void {
    super.update(dt);
    this.tick -= dt;
    if (this.tick < 0) this.leave();
    else this.showTick();
  }
  private showTick(): void {
    // Rounded up, so 4.2 seconds left read as 5.
    this.exitBtn.label = `${SN.GS(this.exitKey)} (${Math.ceil(this.tick)})`;
  }

  /** Only once, however often it is asked for. */
  protected leave(): void {
    // The button and the timer may both ask; without this check what follows the fight could start
    // twice.
    if (this.closed) return;
    this.close();
    this.onLeave();
  }
  protected onLeave(): void {
    BattleUtil.doIt_afterResult(this.fightType, this.param1);
  }
}
