import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { type AttrPair, fcOfEach } from '../../common/growth/fcSums';
import { Func_GuildAdvanceSkill } from '../../ids/functions';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildCfg } from '../GuildCfg';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { GuildSkillAdvanceCfg } from './GuildSkillAdvanceCfg';

/** The number of the option by which the player hides the badges of these skills; the server keeps it. */
export const Option_HideAdvanceDot = 13;

/** The levels of the role's advanced guild skills. */
export class GuildSkillAdvanceMgr {
  static ins = singleState(() => new GuildSkillAdvanceMgr());
  private levels = new Map<number, number>();

  clear(): void {
    this.levels = new Map();
  }
  initData(skills: readonly Messages['CommonKV1'][]): void {
    this.levels = new Map(skills.map(({ ck, cv }) => [ck, cv]));
  }
  setSkillLv(id: number, lv: number): void {
    this.levels.set(id, lv);
  }
  getSkillLv = (id: number): number => this.levels.get(id) ?? 0;

  isSkillOpen = (id: number): boolean => KaifuActivityMgr.ins().getOpenServerDays() >= GuildSkillAdvanceCfg.ins().getSkillOpenDay(id);
  /** The level to which the skills can rise: as far as the guild's level and the table allow. */
  getLimit = (): number =>
    Math.min(GuildCfg.ins().getGuildSkillAdvanceLimit(GuildTmpMgr.ins().getGuildLv()), GuildSkillAdvanceCfg.ins().getMaxSkillLv());
  canUpgrade(id: number): boolean {
    const lv = this.getSkillLv(id);
    const cost = GuildSkillAdvanceCfg.ins().getGuildSkillUpCost(lv);
    return this.isSkillOpen(id) && lv < this.getLimit() && cost !== undefined && RoleMgr.ins().getGuildContribute() >= cost;
  }
  /** Whether the player is told of it. */
  showsDot = (id: number): boolean => SysSettingMgr.ins().getOptionVal(Option_HideAdvanceDot) === 0 && this.canUpgrade(id);
  hasUpgrade = (): boolean => FuncMgr.ins().isFuncOpen(Func_GuildAdvanceSkill) && GuildSkillAdvanceCfg.ins().getAllSkillIds().some(this.showsDot);

  /** What the skills give, an entry for each by their ids. */
  getAllAttrAdd(): AttrPair[] {
    const cfg = GuildSkillAdvanceCfg.ins();
    return cfg.getAllSkillIds().map((id) => cfg.getAttr(id, this.getSkillLv(id)) ?? [0, 0]);
  }
  getFc = (): number => fcOfEach(this.getAllAttrAdd());
}
