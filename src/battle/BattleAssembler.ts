import type { Messages } from '../ids/messages';
import { single } from '../platform/single';
import { BattleRecorder } from './BattleRecorder';

/** Makes a battle record from the server's battle messages. pending: the assembly */
export class BattleAssembler {
  static ins = single(() => new BattleAssembler());
  recorder?: BattleRecorder;

  init(): void {
    this.recorder = new BattleRecorder();
  }
  onBattleStart(_msg: Messages['BattleStartNty']): void {}
  onBattleStartSkill(_msg: Messages['BattleStartSkillNty']): void {}
  onNewRound(_msg: Messages['BattleNewRoundNty']): void {}
  onRoundStartSkill(_msg: Messages['BattleRoundStartSkillNty']): void {}
  onAction(_msg: Messages['BattleActionNty']): void {}
  onEndRound(_msg: Messages['BattleEndRoundNty']): void {}
  onBattleEnd(_msg: Messages['BattleEndNty']): void {}
}
