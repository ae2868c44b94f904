import { PanelUILayer } from '../../../app/PanelUILayer';
import type { Label } from '../../../platform/ui/controls';
import { buffLines } from '../tslx/buffLines';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionUtil } from './ExpeditionUtil';

/** What the chosen buffs raise, the first two attributes. */
export class ExpeditionBuffTipUI extends PanelUILayer {
  readonly pskinName = 'expeditionBuffTipUISkin';
  declare buffLabel1: Label;
  declare buffLabel2: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const lines = buffLines(ExpeditionMgr.ins().getRoleBuffs().map(ExpeditionUtil.buffAttr));
    [this.buffLabel1, this.buffLabel2].forEach((label, i) => (label.htmlText = lines[i] ?? ''));
  }
}
