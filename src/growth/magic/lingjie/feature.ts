import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Lingjie } from '../../../battle/skillOwners';
import { Look_Lingjie } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/lingjie';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import { LingjieMsgHdlr } from './LingjieMsgHdlr';

export const lingjie = {
  handlers: [LingjieMsgHdlr],
  dots,
  looks: { [Look_Lingjie]: { key: (id) => LingjieCfg.ins().getResKey(id), own: () => LingjieMgr.ins().getHuanhuaId() } },
  skills: { [PSkillOwner_Lingjie]: { passiveType: (id) => LingjieCfg.ins().getPassiveType(id) } },
} satisfies Feature;
