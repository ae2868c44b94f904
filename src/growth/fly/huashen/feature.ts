import type { Feature } from '../../../app/Feature';
import { PSkillOwner_Huashen } from '../../../battle/skillOwners';
import { Look_Huashen } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/huashen';
import { FlyHuashenCfg } from './FlyHuashenCfg';

export const huashen = {
  dots,
  looks: { [Look_Huashen]: { key: (id) => FlyHuashenCfg.ins().getHuashenResKey(id) } },
  skills: { [PSkillOwner_Huashen]: { passiveType: (id) => FlyHuashenCfg.ins().getPSkillPassiveType(id) } },
} satisfies Feature;
