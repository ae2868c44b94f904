import type { Feature } from '../../../app/Feature';
import { Look_Lingjie } from '../../../common/model/slots';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';

export const lingjie = {
  // pending: `skills` of `PSkillOwner_Lingjie`: `passiveType`
  looks: { [Look_Lingjie]: { key: (id) => LingjieCfg.ins().getResKey(id), own: () => LingjieMgr.ins().getHuanhuaId() } },
} satisfies Feature;
