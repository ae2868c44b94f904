/*
 * Lists the parts of a star in the order of their positions and marks those already in place. The
 * panel pairs each part id with its position, and each row then asks TiannvStarPowerMgr what lies
 * there. The rows are filled when the panel is set up and listen for no later change.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

interface NeededPart {
  id: number;
  /** The position that needs the part, from 0. */
  index: number;
}

/** Which parts a star needs, and which of them lie in their places. */
export class TiannvStarPowerTipUI extends PanelUILayer<{ starId: number }> {
  readonly pskinName = 'tiannvStarPowerTipUISkin';
  declare bkImg: Image;
  declare scroller: Scroller;

  protected override initCommon(): void {
    const parts = TiannvStarPowerCfg.ins().getStarPartIds(this.data.starId);
    const dp = new ArrayCollection<NeededPart>(parts.map((id, index) => ({ id, index })));
    this.closesOnTap(this.bkImg);
    this.bindList(this.scroller, { dp, ir: TiannvStarPowerTipItem_IR, irsn: 'tiannv_startip_item01', layout: new VerticalLayout({ gap: 5 }) });
  }
}

export class TiannvStarPowerTipItem_IR extends ItemRenderer<NeededPart> {
  declare descLabel: Label;
  declare activeLabel: Label;

  override dataChanged(): void {
    const { id, index } = this.data;
    const cfg = TiannvStarPowerCfg.ins();
    // Positions count from 0 inside but from 1 for the player: index 0 is shown as 1.
    this.descLabel.text = `${SN.GS('tiannv_star_pos_tip').replace('NUM', String(index + 1))}:  ${cfg.getPartName(id)}`;
    // The row carries no star id, so the star is found through the part. An empty position gives
    // 0, and a different part gives its own id; both read as not collected.
    const placed = TiannvStarPowerMgr.ins().getXingtuPartId(cfg.getStarId(id), index);
    this.activeLabel.text = placed === id ? '√' : SN.GS('not_collect');
  }
}
