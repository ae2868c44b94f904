/*
 * Gathers what the kun and strange fires add to the game into one object for the application to
 * take up: panels by id, a cell, the message handler, badge rules, the colour of fire tips and the
 * models to show. The looks connect the parts, as they read the illusion that `TheKunMsgHdlr`
 * stores on a push and turn it into a resource key through `TheKunCfg`.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_StrangeFire } from '../../../common/item/equipSrc';
import { plainItem } from '../../../common/item/itemSources';
import { lookId } from '../../../common/model/lookKeys';
import { Look_Kun } from '../../../common/model/slots';
import { getStrangeFireQualityColorLCBG } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/kun';
import { AuxType_the_kun_skin } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { FireCell } from './FireCell';
import { StrangeFireSyntheticUI } from './StrangeFireSyntheticUI';
import { StrangeFireTipUI } from './StrangeFireTipUI';
import { StrangeFireUI } from './StrangeFireUI';
import { TheKunAbilityUI } from './TheKunAbilityUI';
import { TheKunCfg } from './TheKunCfg';
import { TheKunDetailUI } from './TheKunDetailUI';
import { TheKunIllusUI } from './TheKunIllusUI';
import { TheKunMgr } from './TheKunMgr';
import { TheKunMsgHdlr } from './TheKunMsgHdlr';
import { TheKunPillUI } from './TheKunPillUI';
import { TheKunPuzzleActiveUI } from './TheKunPuzzleActiveUI';
import { TheKunSkillTipUI } from './TheKunSkillTipUI';

/**
 * A panel needs its entry in `panels` to be found by id; `smallPanels` marks some of them besides.
 * `StrangeFireUI` and `StrangeFireSyntheticUI` are left out of that second list.
 */
export const kun = {
  panels: {
    [Panel.Panel_TheKunPuzzleActiveUI]: TheKunPuzzleActiveUI,
    [Panel.Panel_TheKunIllusUI]: TheKunIllusUI,
    [Panel.Panel_TheKunSkillTipUI]: TheKunSkillTipUI,
    [Panel.Panel_TheKunAbilityUI]: TheKunAbilityUI,
    [Panel.Panel_TheKunDetailUI]: TheKunDetailUI,
    [Panel.Panel_TheKunPillUI]: TheKunPillUI,
    [Panel.Panel_StrangeFireUI]: StrangeFireUI,
    [Panel.Panel_StrangeFireTipUI]: StrangeFireTipUI,
    [Panel.Panel_StrangeFireSyntheticUI]: StrangeFireSyntheticUI,
  },
  smallPanels: [
    Panel.Panel_TheKunPuzzleActiveUI,
    Panel.Panel_TheKunIllusUI,
    Panel.Panel_TheKunSkillTipUI,
    Panel.Panel_TheKunAbilityUI,
    Panel.Panel_TheKunDetailUI,
    Panel.Panel_TheKunPillUI,
    Panel.Panel_StrangeFireTipUI,
  ],
  cells: { FireCell },
  handlers: [TheKunMsgHdlr],
  dots,
  items: { [EquipSrc_StrangeFire]: { ...plainItem, tipColor: getStrangeFireQualityColorLCBG } },
  looks: {
    [AuxType_the_kun_skin]: {
      // The look is turned into an id by `lookId` first, whereas `Look_Kun` below is given the id
      // itself.
      key: (look) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(lookId(look)),
      // The player's own look is the illusion last told by `KunIllusionNty`.
      own: () => TheKunMgr.ins().getHuanhuaId(),
    },
    [Look_Kun]: { key: (kunId) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(kunId) },
  },
} satisfies Feature;
