/*
 * Lets the player pick a worn golden mingge from a strip, see its present and next stage, and
 * awaken it with coin and a spare golden one. The strip holds the selection as a bag id, and
 * `selected`, `materials` and `materialItem` look everything up in the bag anew, so no copy can go
 * stale. A redraw sets the strip first, then the details, then the material. The only choice kept
 * here is `materialId`, which the material panel sets through a local message and a successful
 * awakening resets.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { showEnd } from '../../../common/growth/showEnd';
import { show, write } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { LocalMsg_MINGGE_SelectedGoldenMingge } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_CoinNotEnough, Panel_MinggeMaterialUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { Mingge_Golden, MinggeBagMgr } from './MinggeBagMgr';
import { type MinggeCell, showMingge } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeAwakeItem_IR } from './MinggeStripItem_IR';
import { MinggeUtil } from './MinggeUtil';
import { MinggePartTypeList } from './parts';
import { placeNow } from './upgradeView';

const CUR_X = 47;
const enough = (isEnough: boolean): number => (isEnough ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1);

/** Awakens the golden mingge that are worn, each stage at the price of a spare one. */
export class MinggeAwakeUI extends PanelUILayer<{ selType: number }> {
  readonly pskinName = 'minggeAwakeUISkin';
  /**
   * Bag news can change the stage and the materials, equip news the strip, and coin news the
   * colour of the price.
   */
  protected override readonly redrawsOn = [Net.NetMsg_MINGGE_onMinggeBagNty, Net.NetMsg_MINGGE_onMinggeEquipNty, Net.NetMsg_PLAYER_onCoinChange];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare minggeComp: MinggeCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare curAttrGrp: Group;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare attr3Label: Label;
  declare nextAttrGrp: Group;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare nextAttr3Label: Label;
  /** What the next stage uses up, with its captions. */
  declare costGrp?: Group;
  declare materialComp: MinggeCell;
  declare materialNameLabel: Label;
  declare materialCountLabel: Label;
  declare awakeItemImg: Image;
  declare awakeItemCostLabel: Label;
  declare awakeCoinCostLabel: Label;
  declare awakeBtn: Button;
  private strip!: IconStrip<{ id: number; sel: boolean }>;
  private materialId = 0;

  static toItemScrollerItemData(id: number, sel: boolean): { id: number; sel: boolean } {
    // An empty place has id 0 and is never marked, even when nothing is worn and the selection
    // itself is 0.
    return { id, sel: sel && id > 0 };
  }

  private get minggeIds(): number[] {
    return MinggeBagMgr.ins()
      .getAllEquiped(Mingge_Golden)
      .map(({ id }) => id);
  }
  private get selected(): BagItem | undefined {
    // Undefined when nothing is worn, since the strip then stands at 0; the methods that draw or
    // send return early in that case.
    return MinggeBagMgr.ins().getItemById(this.strip.selected);
  }
  private get materials(): BagItem[] {
    const { itemId = 0, stage = 0 } = this.selected ?? {};
    return MinggeBagMgr.ins().getGoldenAwakeCostItemNoSame(itemId, stage);
  }
  /** The material that the player has chosen, else the first. */
  private get materialItem(): BagItem | undefined {
    const { materials } = this;
    // The chosen id may have left the list, for example because that mingge is now worn. The list
    // is sorted by total capacity, so the fallback is the weakest spare one.
    return materials.find(({ id }) => id === this.materialId) ?? materials[0];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.strip = new IconStrip(this, {
      scroller: this.itemScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: MinggeAwakeItem_IR,
      irsn: 'mingge_titleitem01',
      item: (id, sel) => MinggeAwakeUI.toItemScrollerItemData(id, sel),
      picked: (id) => this.select(id),
      lit: (id) => {
        const mingge = MinggeBagMgr.ins().getItemById(id);
        return !!mingge && MinggeUtil.isAwakeDotActive(mingge);
      },
    });
    // The strip must exist before this call. If no golden mingge is worn in the wanted part, the
    // id is undefined, the default parameter steps in, and `showStrip` ends at the first worn one.
    this.showStrip(MinggeBagMgr.ins().getEquipedByType(this.data.selType, Mingge_Golden)?.id);
    this.strip.reveal(this.strip.selected);
    this.bindTap(this.awakeBtn, () => this.awaken());
    this.bindTap(this.materialComp.selBtn, () => this.selected && openPanel(Panel_MinggeMaterialUI, { item: this.selected }));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MINGGE_SelectedGoldenMingge, ({ item }) => {
      // Only the id is kept; `materialItem` checks it against the bag at each use. It outlasts a
      // change of the selected mingge.
      this.materialId = item.id;
      this.refreshMaterial();
    });
  }
  private select(id: number): void {
    // An empty place has id 0, and picking it leaves the selection as it is.
    if (!id) return;
    this.strip.selected = id;
    this.refreshSelected();
  }

  /** Places without a mingge follow those that are worn. One that was taken off gives way to the first. */
  private showStrip(selected = this.strip.selected): void {
    // With 31 and 44 worn, the strip gets 31, 44 and then zeros up to the number of parts. A
    // selection of 44 stays, one of 50 becomes 31, and with nothing worn it becomes 0.
    const ids = this.minggeIds;
    this.strip.show(
      MinggePartTypeList.map((_part, i) => ids[i] ?? 0),
      ids.includes(selected) ? selected : (ids[0] ?? 0),
    );
  }
  protected override refresh(): void {
    // The strip goes first because it may move the selection, which the details then read.
    this.showStrip();
    this.refreshSelected();
  }
  private refreshSelected(): void {
    const { selected } = this;
    if (!selected) return;
    const { id, itemId, quality, stage } = selected;
    showMingge(this.minggeComp, selected);
    // `showMingge` writes the level into this label. The panel has labels of its own for name and
    // stage, so the one in the cell is hidden after the drawing.
    show(false, this.minggeComp.nameLabel);
    this.nameLabel.text = MinggeCfg.ins().getGoldenName(itemId);
    this.nameLabel.textColor = UIUtil.getMinggeQualityColorDCBG(quality);
    this.lvLabel.text = String(stage);
    UIUtil.setFcComp(this.fcComp, MinggeCfg.ins().getGoldenAwakeFc(id, stage));
    this.refreshAttrs(id, stage);
    this.refreshMaterial();
  }
  private refreshAttrs(id: number, stage: number): void {
    // Takes the bag id, not the item id. The table value is multiplied by the stage: 20 per stage
    // gives 60 at stage 3 and 80 in the column for the next one.
    const attrs = (at: number) => MinggeBagMgr.ins().getGoldenAwakeAttrs(id, at);
    fillAttrs([this.attr1Label, this.attr2Label, this.attr3Label], attrs(stage), { sep: '+' });
    fillAttrs([this.nextAttr1Label, this.nextAttr2Label, this.nextAttr3Label], attrs(stage + 1), { sep: '+' });
    placeNow(this, stage >= MinggeCfg.ins().maxStage, CUR_X);
  }
  /** Shows what the next stage uses up. */
  private refreshMaterial(): void {
    const { selected, materialItem, materials } = this;
    if (!selected) return;
    const cfg = MinggeCfg.ins();
    showMingge(this.materialComp, materialItem);
    if (!materialItem) this.materialComp.bgImg.source = '65baikuang';
    // Has to follow `showMingge`, which shows the plus whenever there is no material.
    show(false, this.materialComp.nameLabel, this.materialComp.addImg);
    tapMeans(this.awakeBtn, selected.id, materialItem?.itemId, materialItem?.lv, materialItem?.stage);
    write(this.materialNameLabel, materialItem ? cfg.getGoldenName(materialItem.itemId) : '');
    // The table price times the next stage: 1000 in the table makes 3000 at stage 2. At the last
    // stage it is 0.
    const coin = cfg.getGoldenAwakeCost(selected.itemId, selected.stage);
    this.awakeItemImg.source = cfg.getGoldenIconUrl(selected.itemId);
    this.awakeItemCostLabel.text = `${materials.length}/1`;
    this.materialCountLabel.text = String(materials.length);
    // One material is enough, so the colour depends only on whether the list is empty.
    this.awakeItemCostLabel.textColor = this.materialCountLabel.textColor = enough(materials.length > 0);
    this.awakeCoinCostLabel.text = String(coin);
    this.awakeCoinCostLabel.textColor = enough(RoleMgr.ins().getCoin() >= coin);
    // A price of 0 is shown as the end. A table without a price gives 0 too; `awaken` tells the
    // two apart by the stage.
    showEnd(!coin, [this.costGrp, this.awakeItemImg, this.awakeItemCostLabel, this.awakeCoinCostLabel], [this.awakeBtn]);
  }

  /** Awakens the mingge. At the last stage the request is sent too, and the server says no. */
  private awaken(): void {
    const { selected, materialItem } = this;
    if (!selected) return;
    const coin = MinggeCfg.ins().getGoldenAwakeCost(selected.itemId, selected.stage);
    if (coin > RoleMgr.ins().getCoin()) return openPanel(Panel_CoinNotEnough);
    // Coin is checked first, so a player who lacks both is told about the coin. At the last stage
    // the price of 0 passes that check, but a material is still needed before the request goes
    // out.
    if (!materialItem) return SN.AMTK('mingge_awake_not_enough');
    if (!coin && selected.stage < MinggeCfg.ins().maxStage) return; // nobody knows the price
    this.requestOnce(
      Net.NetMsg_MINGGE_GoldenMinggeAwake,
      { id: selected.id, useId: materialItem.id },
      () => {
        // Forgets the choice, so that the next stage starts from the weakest spare mingge again.
        // This must precede the redraw, which reads it.
        this.materialId = 0;
        this.refresh();
      },
      'awakening',
    );
  }
}
