import type { Feature } from '../../../app/Feature';
import { PSkillOwner_YuhunSuit } from '../../../battle/skillOwners';
import { EquipSrc_Yuhun } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/yuhun';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';
import { XiantongYuhunMsgHdlr } from './XiantongYuhunMsgHdlr';

export const yuhun = {
  handlers: [XiantongYuhunMsgHdlr],
  skills: {
    [PSkillOwner_YuhunSuit]: {
      passiveType: (id) => XiantongYuhunCfg.ins().getYuhunSuitSkillPassiveType(id),
      passiveNameUrl: (id) => XiantongYuhunCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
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
