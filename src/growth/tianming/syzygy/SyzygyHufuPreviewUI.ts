/*
 * Shows up to five attributes of the amulet that the config lists as best for one beast. The list
 * is read once while the panel is set up, and nothing here redraws it later. Cells and labels are
 * paired by index, so both lists must keep the same length and order.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import type { SceneNode } from '../../../platform/SceneNode';
import { type HufuCell, hufuText } from './HufuCell';
import { SyzygyCfg } from './SyzygyCfg';

const BEST = 5;

/** The best amulet that a beast can have. */
export class SyzygyHufuPreviewUI extends PanelUILayer<{ hetiId: number }> {
  readonly pskinName = 'syzygyHufuPreviewUISkin';
  declare bgImg: SceneNode;
  declare returnBtn: Button;
  declare hufuCompList: Parts<HufuCell, 5, 0>;
  declare attrLabelList: Parts<Label, 5, 0>;

  protected override initCommon(): void {
    this.closesOnTap(this.bgImg);
    this.bindTap(this.returnBtn, () => this.close());
    const cells = this.hufuCompList;
    const labels = this.attrLabelList;
    const attrs = SyzygyCfg.ins().getJipinHufuPerview(this.data.hetiId);
    cells.forEach((cell, i) => {
      // A missing entry becomes id 0, which hides its cell and label: with three pairs, indexes 0
      // to 2 are filled and 3 and 4 vanish.
      const [hufuAttrId, value] = attrs[i] ?? [0, 0];
      show(!!hufuAttrId, cell, labels[i]);
      if (!hufuAttrId) return;
      cell.showAttr(hufuAttrId, BEST);
      labels[i]!.text = hufuText(hufuAttrId, value);
    });
  }
}
