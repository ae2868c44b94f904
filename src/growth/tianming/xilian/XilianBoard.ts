import { showHeld } from '../../../common/growth/showHeld';
import type { AttrPair } from '../../../common/growth/fcSums';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { bindTap } from '../../../boot/touch';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import type { XilianAttrCell } from './XilianAttrCell';
import type { XilianLine } from './XilianLine';

interface Parts {
  /** In place of the rows when there are none. */
  xilianNotAttrGrp: Group;
  lockCostLabel: Label;
  /** Where the panel rolls by itself. */
  goldXilianCostLabel?: Label;
  itemXilianCostLabel?: Label;
  itemXilianCostImg?: Image;
}

/** The present attributes of a thing with their locks, and what another roll costs. */
export class XilianBoard {
  /** `toggled` redraws the panel. */
  constructor(
    private readonly line: XilianLine,
    private readonly panel: Parts,
    private readonly cells: readonly XilianAttrCell[],
    toggled: (row: number) => void,
  ) {
    cells.forEach((cell, row) => bindTap(cell.lockImg, () => line.locks().toggle(row) && toggled(row)));
  }

  refresh(): void {
    const { line, cells } = this;
    const { xilianNotAttrGrp, lockCostLabel, goldXilianCostLabel, itemXilianCostLabel, itemXilianCostImg } = this.panel;
    const attrs = line.attrs();
    const locks = line.locks();
    locks.restore(line.id(), attrs.length);
    showRows(line, cells, attrs, xilianNotAttrGrp);
    lockCostLabel.text = String(line.table.getXilianCost(locks.count) ?? 0);
    if (goldXilianCostLabel) goldXilianCostLabel.text = String(line.goldCost());
    if (itemXilianCostLabel) showHeld(itemXilianCostLabel, BagMgr.ins().getItemCountByItemId(line.itemId()), line.itemCost());
    if (itemXilianCostImg) itemXilianCostImg.source = BagCfg.ins().getMoneyIconUrl(line.itemId());
  }
}
/** New rows show the locks of the present ones. */
export function showRows({ table, locks }: XilianLine, cells: readonly XilianAttrCell[], attrs: readonly AttrPair[], none: Group): void {
  cells.forEach((cell, row) => {
    show(row < attrs.length, cell);
    if (attrs[row]) cell.showAttr(table, attrs[row], locks().has(row));
  });
  show(!attrs.length, none);
}
