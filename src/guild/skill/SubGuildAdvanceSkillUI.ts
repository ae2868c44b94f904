import { SN } from '../../boot/SN';
import { attrLine } from '../../common/growth/attrLines';
import { sortBy } from '../../common/lists/sortBy';
import { setFcComp } from '../../common/uiFormat';
import { LocalMsg_GUILD_SwitchTab } from '../../ids/localMessages';
import { NetMsg_GUILD_GuildAdvanceSkillUpgrade, NetMsg_GUILD_onGuildAdvanceSkillNty } from '../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { Tab_GuildSkill } from '../guildTabs';
import { GuildSkillAdvanceCfg } from './GuildSkillAdvanceCfg';
import { GuildSkillAdvanceMgr, Option_HideAdvanceDot } from './GuildSkillAdvanceMgr';
import { GREEN_PLUS, GuildSkillAdvanceUtil } from './GuildSkillAdvanceUtil';
import type { GuildAdvanceSkillCell } from './GuildSkillCell';
import { GuildSkillPage } from './GuildSkillPage';

interface SkillAttr {
  attrType: number;
  attrVal: number;
}
/** What the skills give of one attribute. */
export class GuildSkillAttr_IR extends ItemRenderer<SkillAttr> {
  declare attrLabel: Label;

  override dataChanged(): void {
    this.attrLabel.htmlText = attrLine([this.data.attrType, this.data.attrVal], GREEN_PLUS);
  }
}

/** The advanced skills of the guild, which a member raises one by one. */
export class SubGuildAdvanceSkillUI extends GuildSkillPage {
  readonly pskinName = 'subGuildAdvanceSkillUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILD_onGuildAdvanceSkillNty];
  declare skillCompList: Parts<GuildAdvanceSkillCell>;
  declare attrScroller: Scroller;
  declare attrLabel: Label;
  declare nextAttrLabel: Label;
  protected readonly hideDotOption = Option_HideAdvanceDot;
  private readonly cfg = GuildSkillAdvanceCfg.ins();
  private readonly mgr = GuildSkillAdvanceMgr.ins();
  private readonly skillIds = this.cfg.getAllSkillIds();
  private readonly attrs = new ArrayCollection<SkillAttr>();
  private selectId = -1;

  protected override initCommon(): void {
    super.initCommon();
    this.addDotImg(this.upgradeBtn);
    this.skillCompList.forEach((cell, i) => this.initSkillComp(cell, i));
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: 0, verticalGap: 1 });
    this.bindList(this.attrScroller, { dp: this.attrs, ir: GuildSkillAttr_IR, irsn: 'guild_skill_adv_attr_item', layout });
    this.selectTab(0);
  }
  private initSkillComp(cell: GuildAdvanceSkillCell, at: number): void {
    const id = this.skillIds[at];
    cell.visible = id !== undefined;
    if (id === undefined) return;
    cell.selImg.visible = false;
    cell.iconImg.source = this.cfg.getSkillIconImg(id);
    cell.openDayLabel.text = SN.GS('func_open_day_tip').replace('DAY', String(this.cfg.getSkillOpenDay(id)));
    this.bindTap(cell, () => this.selectTab(at), false);
  }
  protected showOther(): void {
    SN.DLM(LocalMsg_GUILD_SwitchTab, { tabType: Tab_GuildSkill });
  }

  selectTab(at: number): void {
    const id = this.skillIds[at];
    if (id === undefined || id === this.selectId) return;
    this.selectId = id;
    this.skillCompList.forEach((cell, i) => (cell.selImg.visible = i === at));
    this.refreshDetail();
  }
  protected override refresh(): void {
    this.refreshAllSkillComp();
    this.refreshAttrScroller();
    this.refreshDetail();
  }
  private refreshAllSkillComp(): void {
    this.skillCompList.forEach((cell, i) => {
      const id = this.skillIds[i] ?? 0;
      const isOpen = this.mgr.isSkillOpen(id);
      cell.lvLabel.text = `+${this.mgr.getSkillLv(id)}`;
      cell.closeGrp.visible = !isOpen;
      cell.iconImg.visible = isOpen;
      cell.upImg.visible = this.mgr.canUpgrade(id);
    });
  }
  private refreshAttrScroller(): void {
    const all = this.mgr
      .getAllAttrAdd()
      .map(([attrType, attrVal], i) => ({ attrType, attrVal, order: this.cfg.getSkillAttrOrder(this.skillIds[i]) }));
    this.attrs.replaceAll(sortBy(all, ({ order }) => order));
  }
  protected refreshDetail(): void {
    const id = this.selectId;
    const lv = this.mgr.getSkillLv(id);
    this.lvLabel.text = `${lv}/${this.mgr.getLimit()}`;
    this.showCost(this.cfg.getGuildSkillUpCost(lv));
    setFcComp(this.fcComp, this.mgr.getFc());
    GuildSkillAdvanceUtil.refreshAttrsLabels(this.cfg.getAttr(id, lv) ?? [0, 0], this.attrLabel);
    GuildSkillAdvanceUtil.refreshAttrsLabels(this.cfg.getAttr(id, lv + 1), this.nextAttrLabel);
    this.switchDotImg(this.upgradeBtn, this.mgr.showsDot(id));
  }

  protected upgrade(all: boolean): void {
    const id = this.selectId;
    const lv = this.mgr.getSkillLv(this.selectId);
    if (!this.mgr.isSkillOpen(id)) return SN.AMTK('guild_advance_skill_not_open');
    if (lv >= this.mgr.getLimit()) return SN.AMTK('guild_to_max_lv');
    const cost = this.cfg.getGuildSkillUpCost(lv);
    if (cost === undefined || this.isShort(cost)) return;
    this.requestOnce(NetMsg_GUILD_GuildAdvanceSkillUpgrade, { type: id, oneKey: Number(all) }, () => this.refresh(), `skill ${id}`);
  }
}
