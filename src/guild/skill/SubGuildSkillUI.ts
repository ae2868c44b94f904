import { FuncUtil } from '../../app/FuncUtil';
import { SN } from '../../boot/SN';
import { fillAttrs } from '../../common/growth/attrLines';
import type { AttrPair } from '../../common/growth/fcSums';
import { setFcComp } from '../../common/uiFormat';
import * as Attr from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import { Func_GuildAdvanceSkill } from '../../ids/functions';
import { LocalMsg_GUILD_SwitchTab } from '../../ids/localMessages';
import { NetMsg_GUILD_GuildSkillUpgrade } from '../../ids/netMessages';
import type { Timer } from '../../platform/Clock';
import { forThisLogin } from '../../platform/single';
import type { Group, Label, Parts } from '../../platform/ui/controls';
import { calculateFcByAttrList } from '../../role/fightingCapacity';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildCfg } from '../GuildCfg';
import { Tab_GuildAdvanceSkill } from '../guildTabs';
import { GuildTmpMgr } from '../GuildTmpMgr';
import type { GuildSkillCell } from './GuildSkillCell';
import { GuildSkillPage } from './GuildSkillPage';
import { affordable, after, isLimit, lvOf, Option_HideSkillDot, serverTurn, turnCost } from './skillTurn';

/** Milliseconds from one skill to the next while a whole round is bought. */
const UP_TICK = 60;
const TOTALS = [
  Attr.AttrType_Hp,
  Attr.AttrType_Atk,
  Attr.AttrType_Speed,
  Attr.AttrType_Hit,
  Attr.AttrType_Crit,
  Attr.AttrType_Defense,
  Attr.AttrType_Dodge,
  Attr.AttrType_CritDef,
];

/** The eight skills that a member learns from the guild, one after the other. */
export class SubGuildSkillUI extends GuildSkillPage {
  readonly pskinName = 'subGuildSkillUISkin';
  declare skillCompList: Parts<GuildSkillCell>;
  declare attrLabelList: Parts<Label, 2>;
  declare nextGrp: Group;
  declare nextAttrLabelList: Parts<Label, 2>;
  /** What all skills give, in the order of `TOTALS`. */
  declare totalLabelList: Parts<Label>;
  protected readonly hideDotOption = Option_HideSkillDot;
  /** The skill whose turn it is, as the page shows it: ahead of the server's while a round is bought. */
  private turn = serverTurn();
  private upgradeLock = false;
  /** How many skills the choice walks over, which are not asked for yet. */
  private rising = 0;
  private walk?: Timer;

  protected override initCommon(): void {
    super.initCommon();
    this.skillCompList.forEach((cell, i) => (cell.iconImg.source = GuildCfg.ins().getSkillIconImg(i + 1)));
    this.onClose(forThisLogin(() => this.buy()));
  }
  protected override regDots(): void {
    this.regDot(Badge.GuildSkillUpgrade, this.upgradeBtn);
    this.regDot(Badge.GuildSkillAdvance, this.skillBtn, -20, 10);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr('GuildSkillNty', () => this.upgradeLock || this.refresh());
  }
  override onSubTabOut(): void {
    super.onSubTabOut();
    this.buy();
  }
  protected showOther(): void {
    if (FuncUtil.checkFuncOpen(Func_GuildAdvanceSkill)) SN.DLM(LocalMsg_GUILD_SwitchTab, { tabType: Tab_GuildAdvanceSkill });
  }

  protected override refresh(): void {
    this.turn = serverTurn();
    this.refreshSkillCompLvs();
    this.refreshDetail();
  }
  private refreshSkillCompLvs(): void {
    this.skillCompList.forEach((cell, i) => {
      cell.selImg.visible = this.turn.skill === i + 1;
      cell.lvLabel.text = `+${lvOf(this.turn, i + 1)}`;
    });
  }
  protected refreshDetail(): void {
    const { skill, lv } = this.turn;
    this.lvLabel.text = `${lv}/${GuildCfg.ins().getGuildSkillLimit(GuildTmpMgr.ins().getGuildLv())}`;
    this.showCost(turnCost(this.turn));
    const own = lvOf(this.turn, skill);
    this.showAttrs(this.attrLabelList, own);
    this.showAttrs(this.nextAttrLabelList, own + 1);
    this.nextGrp.visible = own < GuildCfg.ins().getMaxGuildSkillLv();
    this.refreshTotals();
  }
  /** Writes what the next skill gives at a level. */
  private showAttrs(labels: Parts<Label>, level: number): void {
    const { skill, lv } = this.turn;
    const cfg = GuildCfg.ins();
    const attrs = labels.map((_label, i): AttrPair => [
      cfg.getGuildSkillUpAttrtype(skill, lv, i + 1),
      cfg.getGuildSkillUpAttrVal(skill, level, i + 1),
    ]);
    fillAttrs(labels, attrs, { sep: ' ' });
  }
  private refreshTotals(): void {
    const sumOf = (attrType: number): number =>
      this.skillCompList.reduce((sum, _cell, i) => sum + GuildCfg.ins().getAttrVal(i + 1, lvOf(this.turn, i + 1), attrType), 0);
    const sums = TOTALS.map((attrType) => [attrType, sumOf(attrType)] as const);
    this.totalLabelList.forEach((label, i) => (label.text = `+${sums[i]?.[1] ?? 0}`));
    setFcComp(this.fcComp, calculateFcByAttrList(Object.fromEntries(sums)));
  }

  protected upgrade(all: boolean): void {
    if (this.upgradeLock) return;
    this.refresh();
    if (this.isShort(turnCost(this.turn))) return;
    const count = affordable(this.turn, RoleMgr.ins().getGuildContribute());
    if (isLimit(this.turn) || !count) return SN.AMTK('guild_to_max_lv');
    this.upgradeLock = true;
    if (all) this.runThrough(count);
    else this.send(1);
  }
  /** The choice walks over the skills that will be raised. */
  private runThrough(count: number): void {
    this.rising = count;
    let left = count;
    const step = (): void => {
      this.turn = after(this.turn);
      this.refreshSkillCompLvs();
      this.refreshDetail();
      if (--left === 0) this.buy();
    };
    this.walk = this.every(UP_TICK, step, count);
  }
  /** After the last skill, or as the page is left: what the player saw rise is not lost. */
  private buy(): void {
    const count = this.rising;
    if (!count) return;
    this.rising = 0;
    this.walk?.stop();
    this.send(count);
  }
  private send(count: number): void {
    const answered = (): void => {
      this.upgradeLock = false;
      this.refresh();
    };
    this.requestMsg(NetMsg_GUILD_GuildSkillUpgrade, { count }, answered, answered);
  }
}
