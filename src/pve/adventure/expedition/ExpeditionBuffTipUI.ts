/*
 * Shows the effects of the buffs that the role holds in ExpeditionMgr as lines of text. They are
 * read once, while the panel is set up.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { Label, Parts } from '../../../platform/ui/controls';
import { buffLines } from '../tslx/buffLines';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionUtil } from './ExpeditionUtil';

/** What the chosen buffs raise, the first two attributes. */
export class ExpeditionBuffTipUI extends PanelUILayer {
  readonly pskinName = 'expeditionBuffTipUISkin';
  declare buffLabelList: Parts<Label, 2>;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const lines = buffLines(ExpeditionMgr.ins().getRoleBuffs().map(ExpeditionUtil.buffAttr));
    // With a single line, the second label is emptied.
    this.buffLabelList.forEach((label, i) => (label.htmlText = lines[i] ?? ''));
  }
}
