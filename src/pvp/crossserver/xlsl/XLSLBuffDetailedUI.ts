/*
 * Lists the effects of the three buffs that grow with the role's deaths, at the level the server
 * last sent to XLSLMgr. A tap on the panel closes it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { buffText } from '../../../common/event/buffText';
import { fontTag } from '../../../common/uiRichText';
import type { Label, Parts } from '../../../platform/ui/controls';
import { XLSLMgr } from './XLSLMgr';

/** Activity buffs that each death raises by a step. */
const PLAYER_DEAD_BUFF_ID1 = 5;
const PLAYER_DEAD_BUFF_ID2 = 6;
const PLAYER_DEAD_BUFF_ID3 = 7;
const BONUS_COLOR = '0fd900';

/** What the role's deaths have made stronger. */
export class XLSLBuffDetailedUI extends PanelUILayer {
  readonly pskinName = 'xlslBuffDetailedUISkin';
  declare buffLabelList: Parts<Label, 3>;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const labels = this.buffLabelList;
    // Position ties buff to label: ids 5, 6 and 7 fill labels 0, 1 and 2, all at the same level.
    // Another id would need a fourth label in the skin.
    [PLAYER_DEAD_BUFF_ID1, PLAYER_DEAD_BUFF_ID2, PLAYER_DEAD_BUFF_ID3].forEach((buffId, i) => {
      labels[i].htmlText = buffText(buffId, XLSLMgr.ins().getBuffLv(), (percent) => fontTag(BONUS_COLOR, percent));
    });
  }
}
