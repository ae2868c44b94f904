import type { Feature } from '../../app/Feature';
import { EquipSrc_PetExcNeidan, EquipSrc_PetNeidan } from '../../common/item/equipSrc';
import { Look_ExcNeidan } from '../../common/model/slots';
import * as dots from '../../dot/rules/neidan';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { PetNeidanCfg } from './PetNeidanCfg';

export const neidan = {
  // pending: `skills` of `PSkillOwner_PetExcNeidan`: `passiveType`, `passiveNameUrl`
  // pending: `bags` of neidans, ordinary and exclusive ones
  dots,
  items: {
    [EquipSrc_PetNeidan]: {
      icon: (id) => PetNeidanCfg.ins().getNeidanIconUrl(id),
      name: (id) => PetNeidanCfg.ins().getNeidanName(id),
      quality: (id) => PetNeidanCfg.ins().getNeidanQuality(id),
    },
    [EquipSrc_PetExcNeidan]: {
      icon: (id) => PetExcNeidanCfg.ins().getNeidanIconUrl(id),
      name: (id) => PetExcNeidanCfg.ins().getNeidanName(id),
      quality: (id) => PetExcNeidanCfg.ins().getNeidanQuality(id),
    },
  },
  looks: {
    /** A negative id is the pet in its fly look. */
    [Look_ExcNeidan]: {
      key: (id) => (id > 0 ? PetExcNeidanCfg.ins().getResKey1(id) : PetExcNeidanCfg.ins().getResKey2(-id)),
      own: () => PetExcNeidanMgr.ins().getExcNeidanId(Aux2Mgr.ins().getMgr(AuxType_pet).getBattleId1st()),
    },
  },
} satisfies Feature;
