/*
 * Shows the spirits of the selected xingjun and lets the player pick another one or open a part.
 * auxIdSel is the state that everything hangs on: the strip sets it through selAux, and refresh
 * redraws the model, the parts, the sums and the skills from it. Server pushes and changes of the
 * reroll item go through changed, which rebuilds the strip before the panel. Dot changes take a
 * shorter way that touches only the strip and the badges of the parts.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import { attrName } from '../../../common/uiFormat';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Aux2Mgr } from '../Aux2Mgr';
import type { CompanionData } from '../CompanionCell';
import { genAuxSortOrder } from '../genAuxSortOrder';
import { Xingjun_Shenbing } from '../xingjun/XingjunUtil';
import { fillSpiritSums, SpiritSkillList } from './spiritSkills';
import { XingjunFulingItem_IR } from './XingjunFulingItem_IR';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { PART_TYPES, type PartType, type SpiritAttr, XjSbFulingMgr } from './XjSbFulingMgr';

/** Icons of the strip that are in view together. */
const PAGE = 5;

/** Spirits in the shenbing of the xingjun: six parts with up to three attributes each, and the skills that their stars raise. */
export class XingjunShenbingFulingUI extends PanelUILayer<{ auxIdSel?: number } | void> {
  readonly pskinName = 'xingjunShenbingFulingUISkin';
  declare bgComp?: BgComp;
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare shenbingMcGrp: Group;
  declare nameLabel: Label;
  declare sbFcComp: FcCell;
  declare starAll: Label;
  declare skillIconImgList: Parts<Image, 6>;
  declare skillUpBtnList: Parts<Button, 6>;
  declare noActiveLabelList: Parts<Label, 6>;
  declare dotImgList: Parts<Image, 6>;
  // the first number is that of the part
  declare skillAttrLabel1_1: Label;
  declare skillAttrLabel2_1: Label;
  declare skillAttrLabel3_1: Label;
  declare skillAttrLabel4_1: Label;
  declare skillAttrLabel5_1: Label;
  declare skillAttrLabel6_1: Label;
  declare skillStartLabel1_1: Label;
  declare skillStartLabel2_1: Label;
  declare skillStartLabel3_1: Label;
  declare skillStartLabel4_1: Label;
  declare skillStartLabel5_1: Label;
  declare skillStartLabel6_1: Label;
  declare skillStartImg1_1: Image;
  declare skillStartImg2_1: Image;
  declare skillStartImg3_1: Image;
  declare skillStartImg4_1: Image;
  declare skillStartImg5_1: Image;
  declare skillStartImg6_1: Image;
  declare fulingAttrLabelList: Parts<Label>;
  declare skillScroller: Scroller;
  declare skillPreBtn: Button;
  declare skillNextBtn: Button;

  /**
   * The panel can be opened without data; -1 then means that no xingjun was asked for, and
   * initStrip picks one.
   */
  private auxIdSel = this.data?.auxIdSel ?? -1;
  private strip!: IconStrip<CompanionData>;
  private skills!: SpiritSkillList;
  private get mgr(): XjSbFulingMgr {
    return XjSbFulingMgr.ins();
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The id is read at the tap, so the window opens for the xingjun that is selected by then.
    this.bindLink(this.starAll, () => openPanel(Panel.Panel_XingjunShenbingFulingStarAllUI, { xingjunId: this.auxIdSel }));
    // Icon and button at the same index open the same part: index 0 gives part 1.
    for (const parts of [this.skillIconImgList, this.skillUpBtnList])
      parts.forEach((part, i) => this.bindTap(part, () => this.openXiLianUI(PART_TYPES[i])));
    // refresh and onDotsChanged use the skill list and the strip, so both are made during the
    // set-up.
    this.skills = new SpiritSkillList(this, { scroller: this.skillScroller, preBtn: this.skillPreBtn, nextBtn: this.skillNextBtn });
    this.initStrip();
  }
  private initStrip(): void {
    const { auxScroller: scroller, preBtn, nextBtn } = this;
    this.strip = new IconStrip<CompanionData>(this, {
      scroller,
      preBtn,
      nextBtn,
      ir: XingjunFulingItem_IR,
      irsn: 'xingjun_item01',
      item: (id, sel) => ({ auxType: AuxType_xingjun, id, sel, kind: Xingjun_Shenbing }),
      picked: (id) => this.selAux(id),
      // The light needs both an active xingjun and the items for a reroll of one of its parts.
      lit: (id) => Aux2Mgr.ins().getMgr(AuxType_xingjun).isActive(id) && this.mgr.isCanXilian(id),
    });
    // The strip has to be filled first, since the ids read below are in its display order.
    this.refreshAuxScroller();
    const { ids } = this.strip;
    // An id that isn't in the strip gives -1 and falls back to the first icon. The scroll goes to
    // the start of a page: for index 7, 7 % 5 is 2, so it aims at index 5. With an empty strip
    // both ids become -1.
    const index = Math.max(ids.indexOf(this.auxIdSel), 0);
    this.auxIdSel = this.strip.selected = ids[index] ?? -1;
    this.strip.scrollTo(ids[index - (index % PAGE)] ?? -1);
  }
  private refreshAuxScroller(): void {
    const ids = Aux2Mgr.ins().getCfg(AuxType_xingjun).getAllBaseCnfIds();
    // The minus turns the order round, so that the largest sort value comes first.
    this.strip.show(sortBy(ids, (id) => -genAuxSortOrder(AuxType_xingjun, id)));
  }
  private selAux(typeId: number): void {
    // A tap on the xingjun already in view would only draw the same again.
    if (typeId === this.auxIdSel) return;
    // The field and the strip's mark are set together; the panel reads the one and the strip shows
    // the other.
    this.auxIdSel = this.strip.selected = typeId;
    this.refresh();
  }
  /** Opens the window of a part; a part without attributes has a small one, which tells what waking it takes. */
  private openXiLianUI(partType: number): void {
    const isActive = this.mgr.isActiveFulingById(this.auxIdSel, partType);
    const panel = isActive ? Panel.Panel_xingjunShenbingFulingXilianNewUI : Panel.Panel_XingjunShenbingFulingXilianUI;
    openPanel(panel, { xingjunId: this.auxIdSel, partType });
  }
  protected override regNetMsgHdlrs(): void {
    const spirits = [Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritNty, Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritAttrChangeNty];
    for (const id of [...spirits, Net.NetMsg_AUX2_onAux2InstanceInfoNty]) this.addNetMsgHdlr(id, () => this.changed());
    // Other items in the bag don't redraw the panel. The id compared is that of the reroll item
    // for a part with one attribute.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => itemId === XjSbFulingCfg.ins().getXilianItemId() && this.changed());
  }
  private changed(): void {
    this.refreshAuxScroller();
    this.refresh();
  }
  /** Badges are settled a moment after the change that caused them. */
  protected override onDotsChanged(): void {
    // The same ids go back in the same order, so no icon moves when only badges have changed.
    this.strip.show(this.strip.ids);
    for (const partType of PART_TYPES) this.refreshPartDot(partType);
  }

  protected override refresh(): void {
    const { auxIdSel: id } = this;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xingjun);
    showcase(this.shenbingMcGrp, { model: cfg.getShenbingResKey(id) });
    this.nameLabel.text = cfg.getName(id);
    UIUtil.initAuxColourItemName(this.nameLabel, id, AuxType_xingjun, true);
    for (const partType of PART_TYPES) this.refreshPart(partType);
    // One call fills the labels of the sums and returns what the component beside them shows.
    UIUtil.setFcComp(this.sbFcComp, fillSpiritSums(this.fulingAttrLabelList, id));
    this.skills.show(id);
  }
  private refreshPart(partType: PartType): void {
    // Parts count from 1 and the lists of the skin from 0, so part 6 uses index 5.
    const i = partType - 1;
    const id = this.auxIdSel;
    const isActive = this.mgr.isActiveFulingById(id, partType);
    UIUtil.setGrey(this.skillIconImgList[i], !isActive);
    show(!isActive, this.noActiveLabelList[i]);
    this.refreshPartDot(partType);
    // Sorted by site, so that the k-th label shows the k-th open site however the server ordered
    // them.
    const attrs = sortBy(this.mgr.getAttrInfosByParams(id, partType), ({ site }) => site);
    this.numbered<Label>(`skillAttrLabel${partType}_1`).forEach((label, k) => this.refreshAttr(label, attrs[k]));
    const stars = this.numbered<Image>(`skillStartImg${partType}_1`);
    this.numbered<Label>(`skillStartLabel${partType}_1`).forEach((label, k) => {
      label.text = String(attrs[k]?.star ?? 0);
      // Without an attribute the test compares undefined with 0 and is false, so an unopened site
      // hides its stars just as one with 0 stars does.
      show(attrs[k]?.star > 0, label, stars[k]);
    });
  }
  /**
   * Kept apart from refreshPart so that a dot change can update the badge without redrawing the
   * attributes.
   */
  private refreshPartDot(partType: PartType): void {
    show(this.mgr.isCanPartTypeActive(this.auxIdSel, partType), this.dotImgList[partType - 1]);
  }
  private refreshAttr(label: Label, attr: SpiritAttr | undefined): void {
    show(!!attr, label);
    if (!attr) return;
    label.text = `${attrName(attr.attrType)}+${attr.value}`;
    label.textColor = this.mgr.getRangeColorByQuality(XjSbFulingCfg.ins().getQualityByValue(attr.attrType, attr.value));
  }
}
