import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BattleResultUI, type ResultData } from '../../../battle/ui/BattleResultUI';
import { Sound_RewardPanel } from '../../../ids/sounds';
import type { Label } from '../../../platform/ui/controls';
import { GainTipsNty2Reward } from '../../../role/GainReward';

/** The place in a fight's result that tells how much of its life the line-up has got back. */
const RECOVERED = 4;

/** The line-up has won a fight that heals it. */
export class TSLXRecoveryWinUI extends BattleResultUI<ResultData> {
  readonly pskinName = 'TSLXRecoveryWinUISkin';
  declare bgComp?: BgComp;
  declare descLabel: Label;
  protected override readonly openSound = Sound_RewardPanel;

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp, () => this.leave());
    const { gainTipsNty } = this.data;
    const rate = gainTipsNty && `${GainTipsNty2Reward(gainTipsNty).extraKvs[RECOVERED] ?? 0}%`;
    this.descLabel.htmlText = rate ? SN.GS('tslx_recovery_win_desc').replace('RATE1', rate).replace('RATE2', rate) : '';
  }
}
