import type { Feature } from '../../../app/Feature';
import { PSkillOwner_SyzygySkin, SkillOwner_SyzygySkin } from '../../../battle/skillOwners';
import * as dots from '../../../dot/rules/syzygy';
import { AuxType_heti } from '../../../ids/auxTypes';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMsgHdlr } from './SyzygyMsgHdlr';

export const syzygy = {
  handlers: [SyzygyMsgHdlr],
  dots,
  looks: { [AuxType_heti]: { key: (beastId) => SyzygyCfg.ins().getBeastResKeyById(beastId) } },
  skills: {
    [AuxType_heti]: {
      activeRow: (id) => SyzygyCfg.ins().getActSkillCnf(id),
      passiveType: (id) => SyzygyCfg.ins().getPSkillPassiveType(id),
      passiveNameUrl: (id) => SyzygyCfg.ins().getPSkillBattleNameUrl(id),
    },
    [SkillOwner_SyzygySkin]: { activeRow: (id) => SyzygyCfg.ins().getSkinActSkillCnf(id) },
    [PSkillOwner_SyzygySkin]: {
      passiveType: (id) => SyzygyCfg.ins().getSkinPSkillPassiveType(id),
      passiveNameUrl: (id) => SyzygyCfg.ins().getSkinPSkillBattleNameUrl(id),
    },
  },
} satisfies Feature;
