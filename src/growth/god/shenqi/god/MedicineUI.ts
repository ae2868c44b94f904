/*
 * Lets the role eat divine pills of a selected type and shows what one pill and all eaten pills
 * give. The selected type is the only state kept here; the item, its count and the eaten records
 * are read from GodUtil on each redraw. Eating sends a request, and its reply replaces the records
 * before the page is drawn again.
 */
import { SN } from '../../../../boot/SN';
import { fillAttrs } from '../../../../common/growth/attrLines';
import { fcOfEach } from '../../../../common/growth/fcSums';
import type { ItemCell } from '../../../../common/item/ItemCell';
import { openPanel } from '../../../../common/openPanel';
import * as UIUtil from '../../../../common/UIUtil';
import { Badge } from '../../../../ids/badges';
import { NetMsg_BAG_onItemChange } from '../../../../ids/netMessages';
import { Panel_ItemTipUI } from '../../../../ids/panels';
import type { Button, Label, Parts } from '../../../../platform/ui/controls';
import { withProps } from '../../../../platform/withProps';
import type { FcCell } from '../../../../role/FcCell';
import { ShopUtil } from '../../../../shop/base/ShopUtil';
import type { MedicineCell } from './cells';
import { GodUtil, medicineAttrs } from './GodUtil';
import { TotalAttrsUI } from './TotalAttrsUI';

/** Eight kinds of divine pills, eaten one at a time. */
export class MedicineUI extends TotalAttrsUI {
  readonly pskinName = 'medicineUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, 'GodInfoNty'];
  declare medicineCompList: Parts<MedicineCell, 8>;
  declare medicineAttrLabelList: Parts<Label, 8>;
  declare medicineFcComp: FcCell;
  /** What one pill gives. */
  declare attrLabelList: Parts<Label, 2>;
  declare pillFcLabel: Label;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare usedLabel: Label;
  declare heldLabel: Label;
  declare useItemBtn: Button;
  /**
   * Types count from 1 and cells from 0, so the cell at index i stands for type i + 1.
   */
  private selType = 1;

  protected get totalLabels(): readonly Label[] {
    return this.medicineAttrLabelList;
  }
  protected get totalFc(): FcCell {
    return this.medicineFcComp;
  }
  protected override initCommon(): void {
    this.medicineCompList.forEach((cell, i) => {
      cell.init(i);
      this.bindTap(cell.bgImg, () => this.select(i + 1), false);
    });
    // The pill is read on the tap, so the tip belongs to the type selected at that time.
    this.itemComp.iconImg.aett(() => openPanel(Panel_ItemTipUI, { itemId: this.pill.itemId }));
    this.bindTap(this.useItemBtn, () => this.eat());
  }
  protected override regDots(): void {
    this.regDot(Badge.GodMedicine, this.useItemBtn);
  }
  override onSubTabIn(): void {
    // Each entry to the tab starts on the first type in table order that the bag holds, or on type
    // 1 when it holds none.
    this.selType = GodUtil.getHasMedicine().type;
    // The parts can be filled only once the skin is complete; until then just the selection is
    // set.
    if (this.skinComplete) this.refresh();
  }
  private get pill(): { itemId: number; itemNum: number } {
    // The item id is 0 when no row has the selected type. The row is then missing too, and refresh
    // shows no attributes and an empty name.
    return GodUtil.getHasMedicineByType(this.selType);
  }
  private select(type: number): void {
    this.selType = type;
    this.refresh();
  }

  protected override refresh(): void {
    const { itemId, itemNum } = this.pill;
    const row = GodUtil.getMedicineCnf(itemId);
    this.medicineCompList.forEach((cell, i) => (cell.focusImg.visible = i + 1 === this.selType));
    fillAttrs(this.attrLabelList, medicineAttrs(row), { sep: ':' });
    this.pillFcLabel.text = String(fcOfEach(medicineAttrs(row)));
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.nameLabel.text = row?.name ?? '';
    this.usedLabel.text = String(GodUtil.getMedicineUseRecordById(itemId));
    this.heldLabel.text = String(itemNum);
    this.heldLabel.textColor = itemNum > 0 ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    // Each value counts once per pill eaten: a pill that gives 50, eaten 3 times, adds 150 to the
    // total.
    this.showTotals(GodUtil.analyseTotalMedicineAttrib());
  }

  private eat(): void {
    const { itemId, itemNum } = this.pill;
    // Without a pill no request is sent; the source of one piece is opened instead.
    if (!itemNum) return ShopUtil.openItemSrcOrBuyUI(itemId, 1);
    SN.SPO(
      'UseGodMedicineReq',
      withProps(SN.PBMSG('UseGodMedicineReq'), { itemId }),
      (status, reply) => !status && this.eaten(reply.medicineRecords),
    );
  }
  /** The next kind that there is takes the place of the last one. */
  private eaten(records: Parameters<typeof GodUtil.initMedicineUseRecord>[0]): void {
    // The records are shared through GodUtil and are stored even if the panel has been closed in
    // the meantime; only the redraw depends on it being open.
    GodUtil.initMedicineUseRecord(records);
    // The present type is tried first. If type 3 has run out and the bag holds type 5 as the first
    // in table order, the selection moves to 5. If nothing is held, the answer is type 1 with 0,
    // and the check below keeps 3 selected.
    const { type, itemNum } = GodUtil.getHasMedicine(this.selType);
    if (itemNum > 0) this.selType = type;
    if (!this.closed) this.refresh();
  }
}
