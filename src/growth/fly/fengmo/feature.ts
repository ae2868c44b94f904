import type { Feature } from '../../../app/Feature';
import { EquipSrc_Hunyu } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/fengmo';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemUtil } from './FmSystemUtil';

export const fengmo = {
  // pending: `skills` of `PSkillOwner_FmSystem`: `passiveType`, `passiveNameUrl`
  dots,
  items: {
    [EquipSrc_Hunyu]: {
      icon: (id) => FmSystemCfg.ins().getHunyuIconById(id),
      name: (id) => FmSystemCfg.ins().getHunyuNameById(id),
      tipColor: (quality) => FmSystemUtil.getHunyuNameColorStrByQuality(quality),
    },
  },
} satisfies Feature;
