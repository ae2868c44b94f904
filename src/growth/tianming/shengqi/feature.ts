import type { Feature } from '../../../app/Feature';
import { Look_Shengqi } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/shengqi';
import { ShengqiCfg } from './ShengqiCfg';

export const shengqi = { dots, looks: { [Look_Shengqi]: { key: (id) => ShengqiCfg.ins().getShengqiResKey(id) } } } satisfies Feature;
