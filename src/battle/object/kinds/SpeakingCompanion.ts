import { companionLv, companionModel, linesOf, type SpeechMoment } from '../../../common/model/fighters';
import { MathUtil } from '../../../engine/MathUtil';
import { MonsterCfg } from '../../MonsterCfg';
import { BattleObjCompanion } from './BattleObjCompanion';

/** A companion of many sizes that now and then says a line. */
export abstract class SpeakingCompanion extends BattleObjCompanion {
  /** How likely one of that level speaks, 0 to 1. */
  protected abstract getDialogProb(lv: number): number;

  override getHeight(): number {
    return MonsterCfg.ins().getModelHeightByModelId(companionModel(this.auxType, this.protoId)) * this.spriteScale || super.getHeight();
  }
  protected willTriggerDlg(): boolean {
    return this.group === 1 && this.getDialogProb(companionLv(this.auxType, this.protoId)) > MathUtil.randInRangeFloat(0, 1);
  }
  /** The pick may fall one past the last line: then it keeps silent. */
  protected say(moment: SpeechMoment): void {
    if (!this.willTriggerDlg()) return;
    const lines = linesOf(this.auxType, this.protoId, moment);
    const line = lines[MathUtil.randInRange(0, lines.length)];
    if (line) this.showDialog(line);
  }
  override onEnterStage(): void {
    this.say('getEnterDlg');
  }
  protected override onAttack(): void {
    this.say('getAtkDlg');
  }
  protected override onBeAtked(): void {
    this.say('getBeAtkedDlg');
  }
}
