/*
 * Gathers what the mingge feature gives to the rest of the program into one object: panels by id,
 * message handlers, cells, dot rules and item lookups. It also adds the payload types of the
 * feature's local messages to the shared LocalPayloads interface, which has no effect at run time.
 */
import type { Feature } from '../../../app/Feature';
import { EquipSrc_GoldenMingge, EquipSrc_Mingge } from '../../../common/item/equipSrc';
import type { BagItem } from '../../../common/item/records';
import { getMinggeQualityColorLCBGStr, minggePalette } from '../../../common/uiQuality';
import * as dots from '../../../dot/rules/mingge';
import type { LocalMsg_MINGGE_ComposeSel, LocalMsg_MINGGE_SelectedGoldenMingge, LocalMsg_MINGGEUI_Skip } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { MinggeAwakeUI } from './MinggeAwakeUI';
import { MinggeCell } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeComposeSelUI } from './MinggeComposeSelUI';
import { MinggeComposeUI } from './MinggeComposeUI';
import { MinggeDetailTipUI } from './MinggeDetailTipUI';
import { MinggeEquipUI } from './MinggeEquipUI';
import { MinggeFenjieSelUI } from './MinggeFenjieSelUI';
import { MinggeMaterialUI } from './MinggeMaterialUI';
import { MinggeMsgHdlr } from './MinggeMsgHdlr';
import { MinggeTipUI } from './MinggeTipUI';
import { MinggeTujianUI } from './MinggeTujianUI';
import { MinggeUI } from './MinggeUI';

/**
 * Merges into the interface of the other module, so the imported message ids are needed as types
 * alone. void marks a message without data.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    [LocalMsg_MINGGEUI_Skip]: void;
    [LocalMsg_MINGGE_ComposeSel]: { id: number; selIndex: number };
    [LocalMsg_MINGGE_SelectedGoldenMingge]: { item: BagItem };
  }
}

/**
 * satisfies checks the object against Feature and yet keeps its own exact type.
 */
export const mingge = {
  panels: {
    [Panel.Panel_MinggeUI]: MinggeUI,
    [Panel.Panel_MinggeTujianUI]: MinggeTujianUI,
    [Panel.Panel_MinggeDetailTipUI]: MinggeDetailTipUI,
    [Panel.Panel_MinggeFenjieSelUI]: MinggeFenjieSelUI,
    [Panel.Panel_MinggeComposeUI]: MinggeComposeUI,
    [Panel.Panel_MinggeAwakeUI]: MinggeAwakeUI,
    [Panel.Panel_MinggeEquipUI]: MinggeEquipUI,
    [Panel.Panel_MinggeTipUI]: MinggeTipUI,
    [Panel.Panel_MinggeComposeSelUI]: MinggeComposeSelUI,
    [Panel.Panel_MinggeMaterialUI]: MinggeMaterialUI,
  },
  handlers: [MinggeMsgHdlr],
  cells: { MinggeCell },
  dots,
  items: {
    [EquipSrc_Mingge]: {
      // MinggeCfg is asked for when a lookup is called, not while this object is being built.
      icon: (id) => MinggeCfg.ins().getIconUrl(id),
      name: (id) => MinggeCfg.ins().getName(id),
      quality: (id) => MinggeCfg.ins().getQuality(id),
      palette: minggePalette,
      tipColor: getMinggeQualityColorLCBGStr,
      gainHasQuality: true,
    },
    [EquipSrc_GoldenMingge]: {
      // Golden ids have their own lookups; the palette, tip colour and gain setting are the same
      // as for ordinary ones.
      icon: (id) => MinggeCfg.ins().getGoldenIconUrl(id),
      name: (id) => MinggeCfg.ins().getGoldenName(id),
      quality: (id) => MinggeCfg.ins().getGoldenQuality(id),
      palette: minggePalette,
      tipColor: getMinggeQualityColorLCBGStr,
      gainHasQuality: true,
    },
  },
} satisfies Feature;
