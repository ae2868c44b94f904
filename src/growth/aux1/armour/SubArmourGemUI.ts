/*
 * Shows the gems of one part at a time, with partSel and siteSel as the state that the drawing
 * methods share. refresh first settles which part is chosen, then draws the strip, the part, its
 * sites and the details of the gem. Choosing a part goes through selPart and draws it all again,
 * while tapping a site redraws only the sites and the gem. Both panels opened for a site get their
 * target from at, which joins the companion, the part and the site.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourItem_IR, type ArmourItem } from './ArmourItem_IR';
import { Armour_ComposeDot, ArmourTypeList } from './armourKinds';
import { armourLook } from './armourLook';
import { ArmourMgr } from './ArmourMgr';
import type { GemSite } from './ArmourMsgHdlr';
import { GemSites, isSiteOpen } from './gemSites';
import type { GemSiteCell } from './GemSiteCell';
import { fillGemAttrs, gemFc } from './gemViews';

/** Added to the sort weight of parts that are not composed yet. */
const NOT_YET = 10000;
const ATTR_GAP = 80;

/** The gems on the parts of a companion's armour. */
export class SubArmourGemUI extends PanelUILayer<{ auxType: number; typeId: number }> {
  readonly pskinName = 'subArmourGemUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_ARMOUR_onArmourInfoNty, Net.NetMsg_ARMOUR_onSingleArmourInfoNty, Net.NetMsg_BAG_onItemChange];
  declare preBtn: Button;
  declare nextBtn: Button;
  declare partScroller: Scroller;
  declare partImg: Image;
  declare nameLabel: Label;
  declare siteCompList: Parts<GemSiteCell>;
  declare attrLabelList: Parts<Label, 3>;
  declare attrDescLabel: Label;
  declare fcComp: FcCell;
  declare upgradeBtn: Button;
  declare composeBtn: Button;
  private strip!: IconStrip<ArmourItem>;
  /**
   * Stands for no part until the first refresh picks one.
   */
  private partSel = 0;
  private siteSel = GemSites[0];
  /**
   * Reads this.data while the fields are set up, so the base constructor must have stored it by
   * then.
   */
  private readonly armourBaseMgr = ArmourMgr.ins().getMgr(this.data.auxType);

  protected override initCommon(): void {
    this.siteCompList.forEach((comp, i) => {
      // Both images take the tap, so an empty site answers through its plus sign and a filled one
      // through its icon.
      for (const image of [comp.iconImg, comp.addImg]) image.aett(() => this.tapSite(GemSites[i]));
    });
    // The site is read when the button is tapped, so the panel opens for the one chosen then.
    // composeBtn opens the same panel without a site.
    this.bindTap(this.upgradeBtn, () => openPanel(Panel.Panel_ArmourGemComposeUI, this.at(this.siteSel)));
    this.bindPanel(this.composeBtn, Panel.Panel_ArmourGemComposeUI);
    this.addDotImg(this.upgradeBtn);
    this.initStrip();
  }
  private initStrip(): void {
    const { auxType, typeId } = this.data;
    this.strip = new IconStrip(this, {
      scroller: this.partScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: ArmourItem_IR,
      irsn: 'armour_item02',
      item: (id, sel) => ({ id, sel, auxType, typeId }),
      picked: (id) => this.selPart(id),
      lit: (id) => DotUtil.isArmourGemDotActive(auxType, typeId, id, 1),
    });
  }
  private sortedParts(): number[] {
    // Composed parts come first, each group in order of its numbers. If only part 3 is composed,
    // it weighs 3 and part 1 weighs 10001, so 3 leads.
    return sortBy(ArmourTypeList, (part) => part + (this.isActive(part) ? 0 : NOT_YET));
  }
  private isActive(part: number): boolean {
    return this.armourBaseMgr.isArmourActive(this.data.typeId, part);
  }
  private at(site: number): GemSite {
    return { ...this.data, partType: this.partSel, site };
  }

  protected override regDots(): void {
    const { auxType, typeId } = this.data;
    this.regDot(DotUtil.genArmourDotType(auxType, typeId, Armour_ComposeDot), this.composeBtn);
  }
  protected override onDotsChanged(): void {
    this.refreshParts();
  }

  private selPart(part: number): void {
    if (part === this.partSel) return;
    // The first in the strip is let through even when it is not composed. Since composed parts are
    // sorted to the front, that happens when there are none, and the page still needs a part to
    // show.
    if (!this.isActive(part) && part !== this.strip.ids[0]) return SN.AMTK('armour_first_to_compose');
    this.partSel = part;
    // Another part starts at its first site again.
    this.siteSel = GemSites[0];
    this.refresh();
  }
  /** A second tap chooses the gem. */
  private tapSite(site: number): void {
    const active = this.isActive(this.partSel);
    // Compared before siteSel changes below; the other way round, the first tap on a site would
    // open the choice at once.
    if (site === this.siteSel && active && isSiteOpen(this.at(site))) openPanel(Panel.Panel_ArmourGemChoiceUI, this.at(site));
    if (!active) SN.AMTK('armour_first_to_compose');
    this.siteSel = site;
    this.refreshSites();
    this.refreshGem();
  }

  protected override refresh(): void {
    // Runs before the drawing, which reads partSel throughout. With no part composed, the lowest
    // number is taken.
    if (!this.isActive(this.partSel)) this.partSel = this.sortedParts()[0]; // another one may have been composed
    this.refreshParts();
    this.refreshPart();
    this.refreshSites();
    this.refreshGem();
  }
  private refreshParts(): void {
    this.strip.show(this.sortedParts(), this.partSel);
  }
  private refreshPart(): void {
    const look = armourLook(this.data.auxType, this.data.typeId, this.partSel);
    this.partImg.source = look.icon;
    UIUtil.setGrey(this.partImg, look.grey);
    this.nameLabel.text = look.name;
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(look.quality);
  }
  private refreshSites(): void {
    this.siteCompList.forEach((comp, i) => comp.show(this.at(GemSites[i]), GemSites[i] === this.siteSel));
  }
  private refreshGem(): void {
    const { typeId } = this.data;
    // Undefined for an empty site; the attributes and the power are still filled in, so the values
    // of the gem shown before do not stay.
    const gem = this.armourBaseMgr.getArmourGemItem(typeId, this.partSel, this.siteSel)?.itemId;
    const canUpgrade = this.armourBaseMgr.canEquipGemUpgrade(typeId, this.partSel, this.siteSel);
    fillGemAttrs(this.attrLabelList, gem);
    UIUtil.centerHorzLabelListTextFlow(this.attrLabelList, ATTR_GAP);
    this.attrDescLabel.htmlText = gem ? ArmourGemCfg.ins().getAttrDesc(gem) : '';
    UIUtil.setFcComp(this.fcComp, gemFc(gem));
    this.upgradeBtn.visible = canUpgrade;
    // The button is shown only when the gem can rise, so its dot follows the same condition.
    this.switchDotImg(this.upgradeBtn, canUpgrade);
  }
}
