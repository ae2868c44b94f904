/*
 * Shows one destiny, chosen by the typeId that the panel is opened with, in a single pass of
 * initCommon. Name, colour and clip come from PetDestinyCfg; activation, level, attributes and
 * capacity come from PetDestinyMgr.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import type { SceneNode } from '../../platform/SceneNode';
import type { Group, Image, Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { PetDestinyCfg } from './PetDestinyCfg';
import { PetDestinyMgr } from './PetDestinyMgr';
import { PetDestinyUtil } from './PetDestinyUtil';
import { BESIDE_NAME, FRAME_RATE } from './values';

/** One destiny by itself: its figure, and what it gives. */
export class PetDestinyDetailUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'petDestinyDetailUISkin';
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare nameBgImg?: Image;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare attrLabelList: Parts<Label, 6>;
  declare fcComp: FcCell;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    const { typeId: id } = this.data;
    const cfg = PetDestinyCfg.ins();
    const mgr = PetDestinyMgr.ins();
    const active = mgr.isPetDestinyActive(id);
    const lv = mgr.getDestinyLv(id);
    this.nameLabel.text = cfg.getName(id);
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(cfg.getQuality(id));
    // The width follows the measured name, so the text has to be set before this.
    if (this.nameBgImg) this.nameBgImg.width = this.nameLabel.textWidth + BESIDE_NAME;
    this.lvLabel.text = String(lv);
    // The level group and the inactive mark exclude each other: an active destiny at level 0 shows
    // a 0, an inactive one shows the mark.
    show(active, this.lvGrp);
    show(!active, this.inactImg);
    UIUtil.addMcToGrp(this.mcGrp, cfg.getPetDestinyResKey(id), 0, 0, '', -1, true, FRAME_RATE);
    // An inactive destiny has level 0, for which getShowAttrs gives the activation attributes
    // alone, so the labels show what activating it would bring.
    PetDestinyUtil.refreshAttrsLabels(mgr.getShowAttrs(id, lv), this.attrLabelList, { sep: '：', rich: true });
    UIUtil.setFcComp(this.fcComp, mgr.getDestinyFc(id));
  }
}
