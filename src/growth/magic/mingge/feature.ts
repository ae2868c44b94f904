import type { Feature } from '../../../app/Feature';
import { EquipSrc_GoldenMingge, EquipSrc_Mingge } from '../../../common/item/equipSrc';
import { getMinggeQualityColorLCBGStr, minggePalette } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/mingge';
import { MinggeCfg } from './MinggeCfg';
import { MinggeMsgHdlr } from './MinggeMsgHdlr';

export const mingge = {
  handlers: [MinggeMsgHdlr],
  dots,
  items: {
    [EquipSrc_Mingge]: {
      icon: (id) => MinggeCfg.ins().getIconUrl(id),
      name: (id) => MinggeCfg.ins().getName(id),
      quality: (id) => MinggeCfg.ins().getQuality(id),
      palette: minggePalette,
      tipColor: getMinggeQualityColorLCBGStr,
      gainHasQuality: true,
    },
    [EquipSrc_GoldenMingge]: {
      icon: (id) => MinggeCfg.ins().getGoldenIconUrl(id),
      name: (id) => MinggeCfg.ins().getGoldenName(id),
      quality: (id) => MinggeCfg.ins().getGoldenQuality(id),
      palette: minggePalette,
      tipColor: getMinggeQualityColorLCBGStr,
      gainHasQuality: true,
    },
  },
} satisfies Feature;
