/*
 * Gathers what the magic devices add to the client in one object of the shape that `Feature` asks
 * for: panels and message handling, badge rules, entries for the town and the activities, and the
 * lookups for items of this source. It keeps no state of its own. The panel and handler classes
 * are handed over as classes, and the configs are asked inside arrow functions, so loading this
 * module calls no `ins()` here.
 */
import { SubHuntUI } from '../../../activity/base/draw/SubHuntUI';
import { wonderfulTab } from '../../../activity/wonderful/wonderfulTabs';
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { EquipSrc_MagicDevice } from '../../../common/item/equipSrc';
import * as dots from '../../../dot/rules/magicDevice';
import { Activity_KaifuMagicDeviceTreasure, Activity_WonderfulMagicDeviceTreasure } from '../../../ids/activities';
import type { LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { MagicDeviceBuildResolveUI } from './MagicDeviceBuildResolveUI';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { MagicDeviceCopyEquipListUI } from './MagicDeviceCopyEquipListUI';
import { MagicDeviceEquipListUI } from './MagicDeviceEquipListUI';
import { MagicDeviceEquipTipUI } from './MagicDeviceEquipTipUI';
import { MagicDeviceMsgHdlr } from './MagicDeviceMsgHdlr';
import { MagicDeviceResonanceUI } from './MagicDeviceResonanceUI';
import { MagicDeviceTreasureCfg } from './MagicDeviceTreasureCfg';
import { MagicDeviceTreasureUI } from './MagicDeviceTreasureUI';
import { MagicDeviceUI } from './MagicDeviceUI';
import { MagicDeviceUtil } from './MagicDeviceUtil';

/**
 * Merges one more entry into the existing `LocalPayloads`. It works on types alone and leaves
 * nothing at run time, so the message id can be a type-only import.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The device whose enchantments are to be transferred. */
    [LocalMsg_MD_TRANSFER_CHECK_COPYEQUIP]: { id: number };
  }
}

/**
 * `satisfies` checks the object against `Feature` but keeps the narrower type of what is written
 * here.
 */
export const magicDevice = {
  panels: {
    [Panel.Panel_MagicDeviceUI]: MagicDeviceUI,
    [Panel.Panel_MagicDeviceEquipListUI]: MagicDeviceEquipListUI,
    [Panel.Panel_MagicDeviceEquipTipUI]: MagicDeviceEquipTipUI,
    [Panel.Panel_MagicDeviceCopyEquipListUI]: MagicDeviceCopyEquipListUI,
    [Panel.Panel_MagicDeviceBuildResolveUI]: MagicDeviceBuildResolveUI,
    [Panel.Panel_MagicDeviceResonanceUI]: MagicDeviceResonanceUI,
    [Panel.Panel_MagicDeviceTreasureUI]: MagicDeviceTreasureUI,
  },
  smallPanels: [
    Panel.Panel_MagicDeviceEquipListUI,
    Panel.Panel_MagicDeviceEquipTipUI,
    Panel.Panel_MagicDeviceCopyEquipListUI,
    Panel.Panel_MagicDeviceResonanceUI,
  ],
  handlers: [MagicDeviceMsgHdlr],
  townIcons: {
    draws: [icon('magicDeviceTreasureGrp', Activity_KaifuMagicDeviceTreasure, Panel.Panel_MagicDeviceTreasureUI)],
  },
  dots,
  activityTabs: [
    wonderfulTab(Activity_WonderfulMagicDeviceTreasure, (data) => new SubHuntUI(data, MagicDeviceTreasureCfg.ins(), 'moqi_xunbao_desc')),
  ],
  items: {
    [EquipSrc_MagicDevice]: {
      // Asks the config at each call, not once while the module loads.
      icon: (id) => MagicDeviceCfg.ins().getItemIconUrl(id),
      name: (id) => MagicDeviceCfg.ins().getMdNameById(id),
      quality: (id) => MagicDeviceCfg.ins().getMdQualityById(id),
      // Takes a quality, unlike the three above, which take an item id.
      tipColor: (quality) => MagicDeviceUtil.getEquipNameColorStrByQuality(quality),
    },
  },
} satisfies Feature;
