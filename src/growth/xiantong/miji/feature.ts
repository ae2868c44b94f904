import type { Feature } from '../../../app/Feature';
import { EquipSrc_Miji } from '../../../common/item/equipSrc';
import { plainItem } from '../../../common/item/itemSources';
import * as dots from '../../../dot/rules/miji';
import { XiantongMijiCfg } from './XiantongMijiCfg';

export const miji = {
  // pending: `skills` of `AuxType_miji`: `passiveType`
  // pending: `fights` of the plunder and the revenge: `showResult` with their own win panel, `followUp`
  dots,
  items: {
    [EquipSrc_Miji]: {
      ...plainItem,
      gain: { icon: (id) => XiantongMijiCfg.ins().getMijiIconUrl(id), name: (id) => XiantongMijiCfg.ins().getMijiName(id) },
      gainHasQuality: true,
    },
  },
} satisfies Feature;
