/*
 * Draws one collecting reward: its title, the progress in brackets and, through ClaimRow_IR, the
 * claim itself. The count reached comes from rewardLine, the count needed and the album type from
 * TujianCfg.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { fillWords } from '../../../common/fillMarkup';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { followLabel } from '../../../common/uiLayout';
import type { Label } from '../../../platform/ui/controls';
import { activeFor } from './rewardLine';
import { TujianCfg } from './TujianCfg';
import { TujianUtil } from './TujianUtil';

/** What so many active cards of an album bring. */
export class TujianRewardItem_IR extends ClaimRow_IR {
  declare titleLabel: Label;
  declare cntLabel: Label;

  protected override refresh(): void {
    super.refresh();
    const { id } = this.data;
    const have = activeFor(id);
    const need = TujianCfg.ins().getTujianRewardCount(id);
    const type = TujianUtil.tujianType2Str(TujianCfg.ins().getTujianRewardType(id));
    this.titleLabel.htmlText = fillWords(SN.GS('tujian_reward_title'), { COUNT: need, TYPE: type });
    this.cntLabel.text = `(${have}/${need})`;
    // Reaching the count exactly is enough: (3/5) is red, (5/5) and (6/5) are green.
    this.cntLabel.textColor = have >= need ? GREEN_COLOR1 : RED_COLOR1;
    // Comes after the texts are set, because the counter is placed by the title, whose length
    // changes with the count and the type name.
    followLabel(this.titleLabel, this.cntLabel);
  }
}
