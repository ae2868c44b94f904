import type { Feature } from '../../../app/Feature';
import { Look_Shengqi } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/shengqi';
import * as Panel from '../../../ids/panels';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMsgHdlr } from './ShengqiMsgHdlr';
import { ShengqiTreasureUI } from './ShengqiTreasureUI';

export const shengqi = {
  panels: {
    [Panel.Panel_ShengqiTreasureUI]: ShengqiTreasureUI,
  },
  handlers: [ShengqiMsgHdlr],
  dots,
  looks: { [Look_Shengqi]: { key: (id) => ShengqiCfg.ins().getShengqiResKey(id) } },
} satisfies Feature;
