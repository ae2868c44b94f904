/*
 * Registers everything the talismans bring to the game: panels, message handlers, cells, the bag,
 * badge rules, and lookups for skills and items. The tables are keyed by the ids of panels, bags
 * and kinds, so general code can reach this feature without importing its classes. The module
 * declaration adds the payload types of its two local messages.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_Talisman } from '../../../common/item/equipSrc';
import { BagType_Talisman } from '../../../common/item/itemTypes';
import * as dots from '../../../dot/rules/talisman';
import { AuxType_fabao } from '../../../ids/auxTypes';
import { DotEvent_TalismanB } from '../../../ids/dotEvents';
import type { LocalMsg_TALISMAN_SwitchTab, LocalMsg_TALISMAN_XilianLockChange } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { XilianAttrCell } from '../xilian/XilianAttrCell';
import { FabaoSkillCfg } from './FabaoSkillCfg';
import { FabaoTipUI } from './FabaoTipUI';
import { FabaoTujianTipUI } from './FabaoTujianTipUI';
import { TalismanCfg } from './TalismanCfg';
import { TalismanFenjieUI } from './TalismanFenjieUI';
import { TalismanIconCell } from './TalismanIconCell';
import { TalismanMgr } from './TalismanMgr';
import { TalismanMsgHdlr } from './TalismanMsgHdlr';
import { TalismanSlotCell } from './TalismanSlotCell';
import { TalismanSlotDetailUI } from './TalismanSlotDetailUI';
import { TalismanTujianUI } from './TalismanTujianUI';
import { TalismanUI } from './TalismanUI';
import { TalismanXilianUI } from './TalismanXilianUI';

/**
 * Merged into the shared interface, so the payload of each message has a type. The ids are
 * imported as types alone, because they serve here as keys of an interface.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_TALISMAN_SwitchTab]: { tabType: number };
    [LocalMsg_TALISMAN_XilianLockChange]: { index: number; lockStatus: boolean };
  }
}

/**
 * Checked with satisfies and not annotated, so the shape is verified while the exact keys stay
 * known to the compiler.
 */
export const talisman = {
  panels: {
    [Panel.Panel_TalismanUI]: TalismanUI,
    [Panel.Panel_TalismanTujianUI]: TalismanTujianUI,
    [Panel.Panel_FabaoTipUI]: FabaoTipUI,
    [Panel.Panel_TalismanSlotDetailUI]: TalismanSlotDetailUI,
    [Panel.Panel_TalismanFenjieUI]: TalismanFenjieUI,
    [Panel.Panel_FabaoTujianTipUI]: FabaoTujianTipUI,
    [Panel.Panel_TalismanXilianUI]: TalismanXilianUI,
  },
  smallPanels: [Panel.Panel_FabaoTujianTipUI, Panel.Panel_TalismanFenjieUI],
  handlers: [TalismanMsgHdlr],
  cells: { TalismanIconCell, TalismanSlotCell, XilianAttrCell },
  bags: {
    [BagType_Talisman]: {
      // The managers and tables are fetched inside the functions here and below. Nothing is asked
      // of them when this module loads, only when an entry is used.
      fill: (items) => TalismanMgr.ins().initFabaoBag(items),
      change: (item) => TalismanMgr.ins().changeFabaoBagData(item),
      dots: () => [[DotEvent_TalismanB]],
    },
  },
  dots,
  skills: {
    [AuxType_fabao]: {
      // Active and passive skills have separate lookups, and a passive one is asked for its type
      // instead of its row.
      activeRow: (id) => FabaoSkillCfg.ins().getActSkillCnf(id),
      activeNameUrl: (id) => FabaoSkillCfg.ins().getActSkillBattleNameUrl(id),
      passiveType: (id) => FabaoSkillCfg.ins().getPSkillPassiveType(id),
      passiveNameUrl: (id) => FabaoSkillCfg.ins().getPSkillBattleNameUrl(id),
    },
  },
  items: {
    [EquipSrc_Talisman]: {
      icon: (id) => TalismanCfg.ins().getFabaoIconUrl(id),
      name: (id) => TalismanCfg.ins().getFabaoName(id),
      quality: (id) => TalismanCfg.ins().getFabaoQuality(id),
      gainHasQuality: true,
    },
  },
} satisfies Feature;
