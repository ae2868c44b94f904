import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magic';
import { AuxType_magic } from '../../../ids/auxTypes';
import { AuxMgr } from '../../aux1/AuxMgr';
import { MagicMgr } from './MagicMgr';

export const magic = {
  // pending: `skills` of `PSkillOwner_Magic`: `passiveType`
  dots,
  looks: {
    [AuxType_magic]: {
      key: (skinId) => AuxMgr.ins().getCfg(AuxType_magic).getSkinResKey(skinId),
      own: () => MagicMgr.ins().getMagicSkinId(),
    },
  },
} satisfies Feature;
