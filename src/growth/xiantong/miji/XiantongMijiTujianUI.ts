/*
 * Shows the books in groups, as a collection that does not depend on what the player owns. The
 * panel asks the config for the group ids, drops those without books, and stacks one component for
 * each of the others. A group hands its title and book ids to its base class and describes through
 * `grid` how they are laid out; a tap on a book opens the tip for it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { ItemParts } from '../../../common/item/records';
import { type PrizeGrid, PrizeGroupUI, stackPrizeGroups } from '../../../common/lists/PrizeGroupUI';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Panel_XiantongMijiTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { MijiFightCfg } from './MijiFightCfg';
import { XiantongMijiCfg } from './XiantongMijiCfg';
import { XiantongMijiTipUI } from './XiantongMijiTipUI';

/** A book, whether the player has it or not. */
export class MijiGroupItem_IR extends ItemRenderer<number> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;

  protected override onUIComplete(): void {
    // The two zeros mean no book of the bag and no xiantong, so the tip goes by the item id alone
    // and offers nothing to put on.
    this.iconImg.aett(() => openPanel(Panel_XiantongMijiTipUI, XiantongMijiTipUI.genMijiTipData(0, 0, this.data, 1)));
  }
  override dataChanged(): void {
    UIUtil.initBagXiantongMijiItem(this, this.data);
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(XiantongMijiCfg.ins().getMijiQuality(this.data));
  }
}

/** One group of the collection. */
export class MijiGroupUI extends PrizeGroupUI<number> {
  declare mijiScroller: Scroller;

  constructor({ tujianId }: { tujianId: number }) {
    // The cells are plain item ids, and that is also what a row gets as its data.
    super({ text: MijiFightCfg.ins().getMijiTujianTitleDesc(tujianId), cells: XiantongMijiCfg.ins().getMijiIdsByTujianId(tujianId) });
  }
  override get skinName(): string {
    return 'mijiGroupUISkin';
  }
  protected get grid(): PrizeGrid<number> {
    const gaps = { paddingLeft: 6, horizontalGap: 25 };
    return { scroller: this.mijiScroller, ir: MijiGroupItem_IR, irsn: 'xiantong_miji_item02', gaps };
  }
}

/** All books there are. */
export class XiantongMijiTujianUI extends PanelUILayer {
  readonly pskinName = 'xiantongMijiTujianUISkin';
  declare bgComp?: BgComp;
  declare totalScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // A group without books would otherwise stand there as a bare title.
    const filled = MijiFightCfg.ins()
      .getMijiTujianIds()
      .filter((id) => XiantongMijiCfg.ins().getMijiIdsByTujianId(id).length > 0);
    stackPrizeGroups(
      this.totalScroller,
      filled.map((tujianId) => new MijiGroupUI({ tujianId })),
    );
  }
}
