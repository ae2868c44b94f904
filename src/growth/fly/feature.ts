import type { Feature } from '../../app/Feature';
import { Look_Fly } from '../../common/model/slots';
import { FlyMgr } from './FlyMgr';

export const fly = {
  // pending: `skills` of `PSkillOwner_FlyTalent`: `passiveType`
  looks: { [Look_Fly]: { own: () => FlyMgr.ins().getLv() } },
} satisfies Feature;
