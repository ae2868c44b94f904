import type { Feature } from '../../../app/Feature';
import { EquipSrc_Miji } from '../../../common/item/equipSrc';
import { plainItem } from '../../../common/item/itemSources';
import * as dots from '../../../dot/rules/miji';
import { AuxType_miji } from '../../../ids/auxTypes';
import { XiantongMijiCfg } from './XiantongMijiCfg';

export const miji = {
  // pending: `fights` of the plunder and the revenge: `showResult` with their own win panel, `followUp`
  skills: { [AuxType_miji]: { passiveType: (id) => XiantongMijiCfg.ins().getMijiPSkillPassiveType(id) } },
  dots,
  items: {
    [EquipSrc_Miji]: {
      ...plainItem,
      gain: { icon: (id) => XiantongMijiCfg.ins().getMijiIconUrl(id), name: (id) => XiantongMijiCfg.ins().getMijiName(id) },
      gainHasQuality: true,
    },
  },
} satisfies Feature;
