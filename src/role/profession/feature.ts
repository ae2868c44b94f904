/*
 * Describes the profession area to the app as data: panels by id, cells by name, message handlers,
 * the look of awakened items and one town icon. The closing satisfies checks the object against
 * Feature but keeps its exact type.
 */
import type { Feature } from '../../app/Feature';
import { icon } from '../../hud/town/townIcons';
import { EquipSrc_Awake } from '../../common/item/equipSrc';
import { AWAKEGOLDEQUIP_QUALITY, awakePalette, getQualityTipColorStr } from '../../common/uiQuality';
import { Activity_TreasureAwakeTreasure } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import type { LocalMsg_FUYIN_MoveUpSkill } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';
import { AwakeGoldEquipDetailedTipUI } from './AwakeGoldEquipDetailedTipUI';
import { AwakeGoldEquipTipUI } from './AwakeGoldEquipTipUI';
import { AwakeSlotCell } from './AwakeSlotCell';
import { AwakeTreasureUI } from './AwakeTreasureUI';
import { ChangeCareerNewUI } from './ChangeCareerNewUI';
import { ChangeProfessionMsgHdlr } from './ChangeProfessionMsgHdlr';
import { ChangeProfessionSelUI } from './ChangeProfessionSelUI';
import { ChangeProfessionUI } from './ChangeProfessionUI';
import { FuyinMsgHdlr } from './FuyinMsgHdlr';
import { FuyinSettingUI } from './FuyinSettingUI';
import { FuyinSlotCell } from './FuyinSlotCell';
import { FuyinUI } from './FuyinUI';
import { XiulianMsgHdlr } from './XiulianMsgHdlr';
import { XiulianSoulCell } from './XiulianSoulCell';
import { XiulianUI } from './XiulianUI';

/**
 * Adds the payload of one local message to the shared interface. It exists for the type checker
 * alone, so importing the id as a type is enough.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_FUYIN_MoveUpSkill]: { skillId: number };
  }
}

/**
 * Two panel ids, Panel_ChangeCareerAgainUI and Panel_ChangeCareerNewUI, lead to the same class, so
 * a change to it affects both.
 */
export const profession = {
  panels: {
    [Panel.Panel_AwakeGoldEquipDetailedTipUI]: AwakeGoldEquipDetailedTipUI,
    [Panel.Panel_AwakeGoldEquipTipUI]: AwakeGoldEquipTipUI,
    [Panel.Panel_AwakeTreasureUI]: AwakeTreasureUI,
    [Panel.Panel_ChangeCareerAgainUI]: ChangeCareerNewUI,
    [Panel.Panel_ChangeCareerNewUI]: ChangeCareerNewUI,
    [Panel.Panel_ChangeProfessionSelUI]: ChangeProfessionSelUI,
    [Panel.Panel_ChangeProfessionUI]: ChangeProfessionUI,
    [Panel.Panel_FuyinSettingUI]: FuyinSettingUI,
    [Panel.Panel_FuyinUI]: FuyinUI,
    [Panel.Panel_XiulianUI]: XiulianUI,
  },
  cells: { AwakeSlotCell, FuyinSlotCell, XiulianSoulCell },
  handlers: [ChangeProfessionMsgHdlr, FuyinMsgHdlr, XiulianMsgHdlr],
  items: {
    [EquipSrc_Awake]: {
      // Wrapped in a function so that the config is asked for when an item is drawn, not while
      // this module loads.
      icon: (id) => AwakeGoldEquipCfg.ins().getEquipmentIconUrl(id),
      name: (id) => AwakeGoldEquipCfg.ins().getEquipmentName(id),
      // The id is ignored: awakened items all share one quality.
      quality: () => AWAKEGOLDEQUIP_QUALITY,
      palette: awakePalette,
      // The tip colours are looked up one lower, so quality 8 asks for colour 7.
      tipColor: (quality) => getQualityTipColorStr(quality - 1),
    },
  },
  townIcons: {
    draws: [icon('awakeTreasureGrp', Activity_TreasureAwakeTreasure, Panel.Panel_AwakeTreasureUI, { dot: Badge.AwakeTreasure })],
  },
} satisfies Feature;
