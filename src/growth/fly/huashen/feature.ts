import type { Feature } from '../../../app/Feature';
import { Look_Huashen } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/huashen';
import { FlyHuashenCfg } from './FlyHuashenCfg';

export const huashen = {
  // pending: `skills` of `PSkillOwner_Huashen`: `passiveType`
  dots,
  looks: { [Look_Huashen]: { key: (id) => FlyHuashenCfg.ins().getHuashenResKey(id) } },
} satisfies Feature;
