/*
 * Gathers what the tiannv adds to the game into one object: her panels by id, the source of her
 * skills' battle data, her part as an ally, and her dot rules. The skill source only forwards to
 * the first kind's configuration.
 */
import type { Feature } from '../../../app/Feature';
import type { SkillSource } from '../../../battle/skillSources';
import * as dots from '../../../dot/rules/tiannv';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { AuxMgr } from '../AuxMgr';
import { tiannvAllies } from './allies';
import type { AuxTiannvCfg } from './AuxTiannvCfg';
import { TiannvComeUI } from './TiannvComeUI';
import { TiannvFamilyUI } from './TiannvFamilyUI';
import { TiannvSkillTipUI } from './TiannvSkillTipUI';
import { TiannvSkillUI } from './TiannvSkillUI';

/**
 * A function, so the configuration is looked up at each use and not while the modules are still
 * loading.
 */
const cfg = (): AuxTiannvCfg => AuxMgr.ins().getCfg(AuxType_tiannv);
/** Skills of the tiannv; those that came with a skin have a table of their own. */
const skills: SkillSource = {
  // The ordinary table goes first; the skin table is asked only when that has no row for the id.
  activeRow: (id) => cfg().getTNActSkillCnf(id) ?? cfg().getTNActSkillSkinCnf(id),
  activeNameUrl: (id) => cfg().getActSkillBattleNameUrl(id),
  targets: (id) => cfg().getTNActSkillTarCnt(id),
  dmgRate: (id, lv) => cfg().getTNActSkillDmgRateByLv(id, lv),
  dmgAdd: (id, lv) => cfg().getTNActSkillDmgAddByLv(id, lv),
};

/**
 * The check by satisfies keeps the exact keys in the type while still holding the object to
 * Feature.
 */
export const tiannv = {
  panels: {
    [Panel.Panel_TiannvFamily]: TiannvFamilyUI,
    [Panel.Panel_TiannvSkillUI]: TiannvSkillUI,
    [Panel.Panel_TiannvComeUI]: TiannvComeUI,
    [Panel.Panel_TiannvSkillTipUI]: TiannvSkillTipUI,
  },
  skills: { [AuxType_tiannv]: skills },
  allies: tiannvAllies,
  dots,
} satisfies Feature;
