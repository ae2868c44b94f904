/*
 * Presents one fusion beast at a time, picked from a strip of icons, and lets the player activate
 * it, open its skins and skills, or choose companions for its support sites. The strip owns the
 * selection; `mIdSel` merely reads it, and the handlers look it up when they run. Picking a beast
 * or receiving news from the server updates the strip first and then calls `refresh`. That draws
 * either the activation price or the attributes by quality, and leaves the sites to
 * `SupportSites`.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { type ActivationParts, bindActivation, showActivation } from '../../../common/growth/activation';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fillWords } from '../../../common/fillMarkup';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { setFcComp } from '../../../common/uiFormat';
import { getQualityColorLCBGStr } from '../../../common/uiQuality';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import type { FcCell } from '../../../role/FcCell';
import type { Aux2SkillCell } from '../../aux2/Aux2SkillCell';
import { toAttrPairs } from '../../aux2/attrVals';
import { type BeastItem, sortedBeasts, SyzygyHeadItem_IR } from './beastItems';
import { Dot_Beast } from './dotKinds';
import { canActivateSkin } from './lines';
import { Quality_Orange, Quality_Purple, Quality_Red, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { showBeastSkills } from './skillCells';
import { SupportSites } from './SupportSites';

/** The line below them tells what the beast inherits. */
const BASE_LINES = 3;
/** The colours of qualities as the keys of texts spell them. */
const colorStr = ['bai', 'lv', 'lan', 'zi', 'zi', 'cheng', 'hong'];

/** The fusion beasts: the player activates them and has companions support them. */
export class SubSyzygyMainUI extends PanelUILayer {
  readonly pskinName = 'subSyzygyMainUISkin';
  declare mScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare fcComp: FcCell;
  declare headCompList: Parts<UnitCell, 4>;
  /** Covers the sites until the beast awakens. */
  declare lockGrp: Group;
  declare lockImgList: Parts<Image, 4>;
  declare pillarImgList: Parts<Image, 4>;
  declare zskillComp: Aux2SkillCell;
  declare bskillComp: Aux2SkillCell;
  declare bskillComp_dikang: Aux2SkillCell;
  declare skinBtn: Button;
  declare settingBtn: Button;
  declare activeGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare itemCountLabel: Label;
  declare srcDescLabel: Label;
  declare srcLabel: Label;
  declare activeBtn: Button;
  declare awakeGrp: Group;
  declare curAttrImgList: Parts<Image, 4>;
  declare curAttrLabelList: Parts<Label, 4>;
  declare nextTitleLabel: Label;
  declare nextAttrImgList: Parts<Image, 4>;
  declare nextAttrLabelList: Parts<Label, 4>;
  /** What the supporters need for the next quality. */
  declare auxiliaryLabel: Label;
  private strip!: IconStrip<BeastItem>;
  private sites!: SupportSites;

  /**
   * The selection lives in the strip, so this must not be read before `initCommon` has built it.
   */
  private get mIdSel(): number {
    return this.strip.selected;
  }
  /**
   * Maps the labels of this skin to the names that the shared activation helpers expect:
   * `itemCountLabel` goes in as `costLabel` and `srcDescLabel` as `getSrcLabel`. Both the binding
   * and the later drawing use this one mapping, so they work on the same controls.
   */
  private get activation(): ActivationParts {
    const { itemComp, itemNameLabel, itemCountLabel: costLabel, activeBtn, srcLabel, srcDescLabel: getSrcLabel } = this;
    return { itemComp, itemNameLabel, costLabel, activeBtn, srcLabel, getSrcLabel };
  }

  protected override initCommon(): void {
    this.strip = new IconStrip(this, {
      scroller: this.mScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: SyzygyHeadItem_IR,
      irsn: 'syzygyHead_Item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isHetiDotActive(id, Dot_Beast),
    });
    // The first beast in sorted order starts out selected. Later calls of `show` pass no
    // selection, because by then the player may have chosen another beast.
    this.strip.show(sortedBeasts(), sortedBeasts()[0]);
    this.initSites();
    // The item is given as a function, since the beast, and with it the price, changes after the
    // binding is made.
    bindActivation(this.activation, () => SyzygyCfg.ins().getBeastActiveCostById(this.mIdSel)[0]);
    this.bindTap(this.activeBtn, () => this.requestOnce(Net.NetMsg_SYZYGY_HetiActivate, { hetiId: this.mIdSel }));
    this.bindTap(this.skinBtn, () => openPanel(Panel.Panel_SyzygySkinUI, { hetiId: this.mIdSel }));
    this.bindPanel(this.settingBtn, Panel.Panel_SyzygySkillSettingUI);
    for (const button of [this.activeBtn, this.skinBtn]) this.addDotImg(button);
    this.initSkills();
  }
  private initSites(): void {
    const { headCompList: heads, lockImgList: locks, pillarImgList: pillars } = this;
    this.sites = new SupportSites({ heads, locks, pillars });
    // Heads are indexed from 0 but sites are numbered from 1, so the first head opens the chooser
    // for site 1.
    heads.forEach((head, i) => this.bindTap(head, () => this.openChooser(i + 1)));
  }
  /**
   * A beast that is not active gets a message in place of the chooser, so its sites cannot be
   * filled from here.
   */
  private openChooser(site: number): void {
    if (!SyzygyMgr.ins().isBeastActiveById(this.mIdSel)) return SN.AMTK('syzygy_hufu_no_active');
    openPanel(Panel.Panel_SyzygyAssistSelUI, { hetiId: this.mIdSel, site });
  }
  private initSkills(): void {
    const cfg = SyzygyCfg.ins();
    // The skill id is passed as a function and evaluated at the tap, so that the tip fits the
    // beast and quality of that moment. If there is no such skill, the panel opens with id 0.
    const tell = (cell: Aux2SkillCell, panel: number, skillId: () => number | undefined): void =>
      this.bindTap(cell, () => openPanel(panel, { hetiId: this.mIdSel, skillId: skillId() ?? 0 }));
    const passive = (): readonly number[] => cfg.getBeastBeiSkillById(this.mIdSel, SyzygyMgr.ins().getBeastQualityById(this.mIdSel));
    tell(this.zskillComp, Panel.Panel_SyzygySkillTipUI, () => cfg.getBeastZhuSkillById(this.mIdSel));
    tell(this.bskillComp, Panel.Panel_SyzygyWeiYaSkillTipUI, () => passive()[0]);
    // Reads the second passive skill from the red row whatever the beast's present quality, so the
    // player can look at it before it is reached. The cell above uses the present quality instead.
    tell(this.bskillComp_dikang, Panel.Panel_SyzygyDiKangWeiYaSkillTipUI, () => cfg.getBeastBeiSkillById(this.mIdSel, Quality_Red)[1]);
  }
  protected override regNetMsgHdlrs(): void {
    for (const id of [Net.NetMsg_SYZYGY_onHetiNty, Net.NetMsg_AUX2_onAux2InstanceInfoNty]) this.addNetMsgHdlr(id, () => this.changed());
    // Item changes can be frequent, so only those that touch a price shown or hinted at for the
    // selected beast cause a redraw.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => this.items().includes(itemId) && this.refresh());
  }
  /**
   * Collects the item that activates the beast and the one for each of its skins. The skins belong
   * here because the dot on `skinBtn` depends on whether one of them can be activated. The list is
   * built per message, as it differs from beast to beast.
   */
  private items(): number[] {
    const cfg = SyzygyCfg.ins();
    const skins = cfg.getBeastSkinIdsById(this.mIdSel).map((skinId) => cfg.getSkinActiveCostBySkinId(skinId)[0]);
    return [cfg.getBeastActiveCostById(this.mIdSel)[0], ...skins];
  }
  protected override onDotsChanged(): void {
    this.strip.show(sortedBeasts());
  }
  private changed(): void {
    // The strip comes first because `refresh` takes the beast from it.
    this.strip.show(sortedBeasts());
    this.refresh();
  }
  private select(id: number): void {
    // Must be set before `refresh`, which would otherwise draw the beast selected before.
    this.strip.selected = id;
    this.refresh();
  }

  protected override refresh(): void {
    const { mIdSel: id } = this;
    const cfg = SyzygyCfg.ins();
    const mgr = SyzygyMgr.ins();
    const active = mgr.isBeastActiveById(id);
    show(!active, this.activeGrp);
    show(active, this.awakeGrp);
    // Awakening is a condition apart from activation, so an active beast can still have its sites
    // covered.
    show(!mgr.isBeastAwakeById(id), this.lockGrp);
    this.sites.show(id);
    // Fills only the group that was made visible above; the other keeps its old contents while
    // hidden.
    if (active) this.refreshAwakeGrp();
    else this.refreshActiveGrp();
    setFcComp(this.fcComp, mgr.getBeastBaseFcById(id));
    showBeastSkills(this, id);
    this.switchDotImg(
      this.skinBtn,
      cfg.getBeastSkinIdsById(id).some((skinId) => canActivateSkin(id, skinId)),
    );
  }
  private refreshActiveGrp(): void {
    const [itemId, need] = SyzygyCfg.ins().getBeastActiveCostById(this.mIdSel);
    // One result decides the colour of the count and the dot on the button, so the two cannot
    // disagree. Holding 3 of 10 gives a red "(3/10)" and no dot.
    const enough = showActivation(this.activation, [itemId, need]);
    const held = `(${BagMgr.ins().getItemCountByItemId(itemId)}/${need})`;
    this.itemCountLabel.htmlText = SN.GS('the_kun_has_soming_txt') + fontTag(enough ? GREEN_COLOR1_STR : RED_COLOR1_STR, held);
    this.switchDotImg(this.activeBtn, enough);
  }
  /**
   * Compares the attributes at the present quality with those at the next. Purple (4) is compared
   * with orange (5), and orange with red (6). For red, `getNextJichenQuality` clamps 7 back to 6,
   * so both columns show the same quality and the hint about supporters is hidden.
   */
  private refreshAwakeGrp(): void {
    const { mIdSel: id } = this;
    const quality = SyzygyMgr.ins().getLowestQuality(id);
    const next = SyzygyCfg.ins().getNextJichenQuality(id, quality);
    // Judged by the present quality for both columns. Below purple the inherited share is
    // therefore hidden in the next column too, although that column shows orange.
    const inherits = quality >= Quality_Purple;
    this.fillColumn(this.curAttrLabelList, this.curAttrImgList, quality, inherits);
    this.fillColumn(this.nextAttrLabelList, this.nextAttrImgList, next, inherits);
    // Orange leads to the title for red, red to the one for the maximum, and any other quality
    // falls back to the title for orange.
    this.nextTitleLabel.text = SN.GS({ [Quality_Orange]: 'syzygy_attrs_hong', [Quality_Red]: 'syzygy_attrs_max' }[quality] ?? 'syzygy_attrs_cheng');
    show(next !== quality, this.auxiliaryLabel);
    // `next` is clamped to 5 or 6, so this picks 'cheng' or 'hong' and cannot run past the end of
    // the list.
    const colour = SN.GS(colorStr[next]);
    const words = { PARAMCOLOR: `#${getQualityColorLCBGStr(next)}`, PARAM1: colour, PARAM2: colour };
    this.auxiliaryLabel.htmlText = fillWords(SN.GS('syzygy_submain_zhenrong_zuidi_to_nextlv'), words);
  }
  /**
   * Uses the first three labels for base attributes and the fourth for the inherited percentage,
   * so `labels` must hold at least four.
   */
  private fillColumn(labels: readonly Label[], grounds: readonly Image[], quality: number, inherits: boolean): void {
    const cfg = SyzygyCfg.ins();
    const id = this.mIdSel;
    fillAttrs(labels.slice(0, BASE_LINES), toAttrPairs(SyzygyMgr.ins().getBaseAttrsById(id, quality)), { sep: '+' });
    const inherited = labels[BASE_LINES]!;
    inherited.text = `${SN.GS('syzygy_submain_jc_add_text')}${cfg.getBeastJichengPerByQuality(id, quality)}%`;
    show(inherits, inherited);
    // Has to run last: each ground copies the visibility that its label was given by the steps
    // above.
    grounds.forEach((ground, i) => show(labels[i]!.visible, ground));
  }
}
