/*
 * Draws one equipment part of a growth line, either with the worn piece or as a greyed
 * placeholder. A single call of show sets the whole state from the managers, so the same cell can
 * be shown again for another part or type.
 */
import { SN } from '../../boot/SN';
import { fontTag } from '../../common/uiRichText';
import { getQualityBaseImg } from '../../common/uiQuality';
import { setGrey } from '../../common/uiTouch';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { AuxEquipUpUtil } from './AuxEquipUpUtil';
import { AuxMgr } from './AuxMgr';

const LEVEL_COLOUR = 'ffa200';

/** A part of a growth line's equipment with the piece that it wears. */
export class AuxEquipCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  /** The piece was raised to a quality that shines. */
  declare colorImg: Image;
  declare upImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;

  protected override onUIComplete(): void {
    // The decorations and labels let touches through; baseImg and iconImg are left as the skin
    // sets them.
    for (const part of [this.bgImg, this.colorImg, this.upImg, this.nameLabel, this.lvLabel]) part.touchEnabled = false;
  }
  show(auxType: number, part: number): void {
    const cfg = AuxMgr.ins().getCfg(auxType);
    const mgr = AuxMgr.ins().getMgr(auxType);
    const piece = mgr.getEquipedByType(part);
    this.baseImg.visible = this.nameLabel.visible = this.lvLabel.visible = !!piece;
    this.colorImg.visible = AuxEquipUpUtil.isColor(piece);
    this.upImg.visible = mgr.canEquipable(part);
    // An empty part falls back to a plain frame and an icon chosen by its part number, so part 2
    // takes 67peiyangdaoju2.
    this.bgImg.source = piece ? cfg.getQualityImg(piece.quality) : '65baikuang';
    this.iconImg.source = piece ? cfg.getEquipmentIconUrl(piece.itemId) : `67peiyangdaoju${part}`;
    // Runs for worn pieces too, passing false, so that a cell that was empty before loses its
    // grey.
    for (const image of [this.bgImg, this.iconImg]) setGrey(image, !piece);
    // Labels keep their old text here, which is harmless because they were hidden above.
    if (!piece) return;
    this.baseImg.source = getQualityBaseImg(piece.quality);
    this.nameLabel.text = cfg.getEquipmentTypeName(piece.itemId);
    this.lvLabel.htmlText = piece.stage + SN.GS('jie') + fontTag(LEVEL_COLOUR, `+${piece.lv}`);
  }
}
