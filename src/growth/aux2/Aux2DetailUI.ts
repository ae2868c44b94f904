import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import { standFigure } from '../../common/model/standFigure';
import * as UIUtil from '../../common/UIUtil';
import type { SceneNode } from '../../platform/SceneNode';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { Aux2Mgr } from './Aux2Mgr';

/** Pixels by which the plate is wider than the name. */
const BESIDE_NAME = 10;

/** One companion by itself: its figure, and what it gives. */
export abstract class Aux2DetailUI<Data extends { typeId: number } = { typeId: number }> extends PanelUILayer<Data> {
  /** The shade around the panel, which some skins call otherwise. */
  declare bkImg?: SceneNode;
  declare bgImg?: SceneNode;
  declare bgComp?: BgComp;
  declare nameLabel: Label;
  /** The plate behind the name, as wide as the name. */
  declare nameBgImg?: Image;
  declare lvGrp?: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare mcGrp: Group;
  protected abstract readonly auxType: number;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg ?? this.bgImg);
    standFigure(this.mcGrp, this.looks);
  }
  protected get looks(): Readonly<Record<number, number>> {
    return { [this.auxType]: this.data.typeId };
  }
  protected override refresh(): void {
    const { typeId } = this.data;
    const mgr = Aux2Mgr.ins().getMgr(this.auxType);
    this.nameLabel.text = Aux2Mgr.ins().getCfg(this.auxType).getName(typeId);
    UIUtil.initAuxColourItemName(this.nameLabel, typeId, this.auxType, true);
    if (this.nameBgImg) this.nameBgImg.width = this.nameLabel.textWidth + BESIDE_NAME;
    this.lvLabel.text = String(mgr.getLv(typeId));
    show(mgr.isActive(typeId), this.lvGrp);
    show(!mgr.isActive(typeId), this.inactImg);
    this.refreshAttr();
  }
  /** Writes the companion's attributes. */
  protected abstract refreshAttr(): void;
}
