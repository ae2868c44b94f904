/*
 * Shows one companion of a bond and offers the next step as a link. An owned companion leads to
 * its own panel to be raised; one not owned leads to a source of the item that activates it.
 * Subclasses supply the family and the colouring of the name.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { show } from '../../common/item/cellParts';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { Panel_JibanUI } from '../../ids/panels';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { hasLevel, isOwned, type JibanFamily } from './families';

const COLOUR_UPGRADE = 0xffde00;
const COLOUR_SOURCE = 0x0fd900;

/** A member of a bond, and the way to get or to raise it. */
export abstract class JibanTipUI extends PanelUILayer<{ jibanId: number; auxId: number }> {
  readonly pskinName = 'petJibanTipUISkin';
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp: Group;
  declare godImg: Image;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare srcLabel: Label;
  protected abstract readonly family: JibanFamily;

  /** Writes the member's name in the colour of its quality. */
  protected abstract colourName(auxId: number): void;

  protected override initCommon(): void {
    const { auxId } = this.data;
    const { family } = this;
    const cfg = Aux2Mgr.ins().getCfg(family.auxType);
    this.closesOnTap(this);
    UIUtil.initAuxItem(this, auxId, family.auxType);
    this.colourName(auxId);
    show(cfg.isGod(auxId), this.godImg);
    if (isOwned(family, auxId)) this.showLevel();
    else this.showSource(cfg.getActItemId(auxId));
  }
  private showLevel(): void {
    const { jibanId, auxId } = this.data;
    // The wording depends on the bond's level, but the link to upgrade is offered either way.
    this.typeLabel.text = `${SN.GS(hasLevel(this.family, jibanId, auxId) ? 'lv_enough' : 'lv_not_enough')}：`;
    this.srcLabel.text = SN.GS('go_to_upgrade');
    this.srcLabel.textColor = COLOUR_UPGRADE;
    this.link(() => this.goToMember());
  }
  private showSource(itemId: number): void {
    // Only the first source of the item is taken; further ones are not shown.
    const [source] = BagCfg.ins().getItemSrc(itemId);
    this.typeLabel.text = SN.GS('get_src_way');
    this.srcLabel.text = SysFuncSkipCfg.ins().getSysDesc(source);
    this.srcLabel.textColor = COLOUR_SOURCE;
    // A source that can't be skipped to stays plain text without a link.
    if (SysFuncSkipCfg.ins().getIsSkip(source)) this.link(() => SysFuncSkipUtil.skipByItemId(itemId, true));
  }
  /** Follows a link; the tip closes as at any tap. */
  private link(follow: () => void): void {
    this.bindLink(this.srcLabel, follow);
  }
  /** The panel of the companions lies below the bonds. */
  private goToMember(): void {
    const { home, goTo } = this.family;
    // Without the companions' panel open there is nothing to go back to, so the bonds stay and no
    // message is sent.
    if (!UILayerMgr.ins().hasUILayer(home)) return;
    // The bonds are removed first, which uncovers the panel that the message then addresses.
    UILayerMgr.ins().releaseUILayerById(Panel_JibanUI);
    // The message knows the companion as typeId, so auxId is passed under that name.
    SN.DLM(goTo, { typeId: this.data.auxId });
  }
}
