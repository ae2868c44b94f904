/*
 * Fills a beast's cell from TianmingCfg and TianmingMgr by id, with the level and the grey look
 * depending on whether the beast is active. The cell does not store the id, so the caller passes
 * it each time. Drawing ends with the badge, which can also be refreshed alone through showDot.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { Dot_QishouActive, Dot_QishouStage, Dot_QishouUp } from '../tianming/dotKinds';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';

/** A beast to choose. */
export class QishouCell extends Component {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare inactImg1: Image;
  declare inactImg2: Image;
  declare selImg: Image;
  declare dotImg: Image;

  showQishou(id: number, sel: boolean): void {
    const active = TianmingMgr.ins().isQishouActive(id);
    this.iconImg.source = TianmingCfg.ins().getQishouIconUrl(id);
    this.nameLabel.text = TianmingCfg.ins().getQishouName(id);
    this.lvLabel.text = active ? TianmingMgr.ins().getQishouLv(id) + SN.GS('ji') : '';
    setGrey(this.iconImg, !active);
    show(!active, this.inactImg1, this.inactImg2);
    show(sel, this.selImg);
    this.showDot(id);
  }
  showDot(id: number): void {
    // Three kinds share one image, and a single active one is enough to light it.
    const kinds = [Dot_QishouUp, Dot_QishouStage, Dot_QishouActive];
    show(
      kinds.some((kind) => DotUtil.isTianmingDotActive(id, kind)),
      this.dotImg,
    );
  }
}
