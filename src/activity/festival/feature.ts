import type { Feature } from '../../app/Feature';
import { Look_Festival } from '../../common/model/slots';
import { FestivalMonsterChangeCfg } from './FestivalMonsterChangeCfg';

export const festival = {
  looks: { [Look_Festival]: { key: (id) => FestivalMonsterChangeCfg.ins().getResKey(id) } },
} satisfies Feature;
