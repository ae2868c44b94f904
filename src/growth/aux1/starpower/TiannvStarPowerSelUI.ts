/*
 * Lets the player pick one of the parts a star needs as the target of the automatic draw. A tap on
 * a row goes out as a local message, the panel moves its selection and rebuilds the rows, and only
 * the confirm button writes the choice to TiannvStarPowerMgr and announces it. Rows hold no
 * selection of their own; they show what the panel put into their data.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { LocalMsg_TNSP_SELCHANGE, LocalMsg_TNSP_TargetChange } from '../../../ids/localMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { TiannvUtil } from '../tiannv/TiannvUtil';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

interface Choice {
  id: number;
  sel: boolean;
  /** The part is the one that the position needs. */
  recommend: boolean;
}

/** Chooses the part at which the automatic draw ends. Closing without a choice leaves no target. */
export class TiannvStarPowerSelUI extends PanelUILayer<{ starId: number; partIdx: number }> {
  readonly pskinName = 'tiannvStarPowerSelUISkin';
  declare bgComp: BgComp;
  declare scroller: Scroller;
  declare confirmBtn: Button;
  /**
   * Read while the object is being built, so the base class must have set `data` by then. It also
   * has to stand before selPartId, which takes its first value from it.
   */
  private readonly partIds = TiannvStarPowerCfg.ins().getStarPartIds(this.data.starId);
  /**
   * Starts on the part that the position needs; an index outside the list gives 0, the manager's
   * value for no target.
   */
  private selPartId = this.partIds[this.data.partIdx] ?? 0;
  private readonly choices = new ArrayCollection<Choice>();

  static toScrollerItemData(id: number, sel: boolean, recommend: boolean): Choice {
    return { id, sel, recommend };
  }

  protected override initCommon(): void {
    for (const button of [this.bgComp.closeBtn, this.bgComp.returnBtn]) this.bindTap(button, () => this.leave());
    this.bindTap(this.confirmBtn, () => this.confirm());
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: -1, verticalGap: 4 });
    this.bindList(this.scroller, { dp: this.choices, ir: TiannvStarPowerSelItem_IR, irsn: 'tiannv_starsel_item01', layout });
    this.choices.source = this.toChoices();
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_TNSP_SELCHANGE, ({ id }) => {
      if (id === this.selPartId) return;
      this.selPartId = id;
      // toChoices keeps the order and length of partIds, so index i always meets the same part.
      // Replacing both the old and the new choice's rows moves the mark.
      this.toChoices().forEach((choice, i) => this.choices.replaceItemAt(choice, i));
    });
  }
  private toChoices(): Choice[] {
    return this.partIds.map((id, i) => TiannvStarPowerSelUI.toScrollerItemData(id, id === this.selPartId, i === this.data.partIdx));
  }

  /**
   * Leaving also drops a target confirmed earlier, not just the selection made in this panel.
   */
  private leave(): void {
    TiannvUtil.resetXilianTargetId();
    this.close();
  }
  private confirm(): void {
    // Set before the message goes out, so that a listener asking the manager gets the new target.
    TiannvStarPowerMgr.ins().setTargetPartId(this.selPartId);
    SN.DLM(LocalMsg_TNSP_TargetChange, { id: this.selPartId });
    this.close();
  }
}

export class TiannvStarPowerSelItem_IR extends PanelRow<Choice> {
  declare bgImg: Image;
  declare selImg: Image;
  declare starImg: Image;
  declare nameLabel: Label;
  declare recommendImg: Image;

  protected override onUIComplete(): void {
    // The listener is added once, yet reads `data` at the tap, so a row that was given another
    // part reports that one.
    this.bgImg.aett(() => SN.DLM(LocalMsg_TNSP_SELCHANGE, { id: this.data.id }));
  }
  override dataChanged(): void {
    const { id, sel, recommend } = this.data;
    this.selImg.visible = sel;
    // The picture is the same for every part; only the name tells them apart.
    this.starImg.source = '209shierxingci3';
    this.nameLabel.text = TiannvStarPowerCfg.ins().getPartName(id);
    this.recommendImg.visible = recommend;
  }
}
