import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import type { Button, Label } from '../../../platform/ui/controls';
import type { SceneNode } from '../../../platform/SceneNode';
import { type HufuCell, hufuText } from './HufuCell';
import { SyzygyCfg } from './SyzygyCfg';

const BEST = 5;

/** The best amulet that a beast can have. */
export class SyzygyHufuPreviewUI extends PanelUILayer<{ hetiId: number }> {
  readonly pskinName = 'syzygyHufuPreviewUISkin';
  declare bgImg: SceneNode;
  declare returnBtn: Button;
  declare hufuComp0: HufuCell;
  declare hufuComp1: HufuCell;
  declare hufuComp2: HufuCell;
  declare hufuComp3: HufuCell;
  declare hufuComp4: HufuCell;
  declare attrLabel0: Label;
  declare attrLabel1: Label;
  declare attrLabel2: Label;
  declare attrLabel3: Label;
  declare attrLabel4: Label;

  protected override initCommon(): void {
    this.closesOnTap(this.bgImg);
    this.bindTap(this.returnBtn, () => this.close());
    const cells = this.numbered(this.hufuComp0);
    const labels = this.numbered(this.attrLabel0);
    const attrs = SyzygyCfg.ins().getJipinHufuPerview(this.data.hetiId);
    cells.forEach((cell, i) => {
      const [hufuAttrId, value] = attrs[i] ?? [0, 0];
      show(!!hufuAttrId, cell, labels[i]);
      if (!hufuAttrId) return;
      cell.showAttr(hufuAttrId, BEST);
      labels[i]!.text = hufuText(hufuAttrId, value);
    });
  }
}
