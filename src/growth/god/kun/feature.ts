import type { Feature } from '../../../app/Feature';
import { EquipSrc_StrangeFire } from '../../../common/item/equipSrc';
import { plainItem } from '../../../common/item/itemSources';
import { lookId } from '../../../common/model/lookKeys';
import { Look_Kun } from '../../../common/model/slots';
import { getStrangeFireQualityColorLCBG } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/kun';
import { AuxType_the_kun_skin } from '../../../ids/auxTypes';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunMsgHdlr } from './TheKunMsgHdlr';

export const kun = {
  handlers: [TheKunMsgHdlr],
  dots,
  items: { [EquipSrc_StrangeFire]: { ...plainItem, tipColor: getStrangeFireQualityColorLCBG } },
  looks: {
    [AuxType_the_kun_skin]: {
      key: (look) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(lookId(look)),
      own: () => TheKunMgr.ins().getHuanhuaId(),
    },
    [Look_Kun]: { key: (kunId) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(kunId) },
  },
} satisfies Feature;
