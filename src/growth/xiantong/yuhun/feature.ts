import type { Feature } from '../../../app/Feature';
import { EquipSrc_Yuhun } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/yuhun';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';

export const yuhun = {
  // pending: `skills` of `PSkillOwner_YuhunSuit`: `passiveType`, `passiveNameUrl`
  dots,
  items: {
    [EquipSrc_Yuhun]: {
      icon: (id) => XiantongYuhunCfg.ins().getYuhunIconUrl(id),
      name: (id) => XiantongYuhunCfg.ins().getYuhunName(id),
      quality: (id) => XiantongYuhunCfg.ins().getYuhunQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
