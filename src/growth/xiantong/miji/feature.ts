/*
 * Collects in one object what this feature offers to the program: panels by id, cells by name,
 * message handlers, badge rules, the look of its items and what happens after its fights. The
 * values are classes and functions, so tables and managers are asked when one of them is called,
 * not when the object is built. After a won plunder the cards are opened, and the follow-up of
 * either kind of fight opens the panel of books.
 */
import type { Feature } from '../../../app/Feature';
import type { FightEnd } from '../../../battle/stage/results';
import { EquipSrc_Miji } from '../../../common/item/equipSrc';
import { plainItem } from '../../../common/item/itemSources';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/miji';
import { AuxType_miji } from '../../../ids/auxTypes';
import { FightType_MijiFight, FightType_MijiFightRevenge } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { MijiCardCell } from './MijiCardCell';
import { MijiFightMgr } from './MijiFightMgr';
import { MijiFragCell } from './MijiFragCell';
import { MijiMaterialCell } from './MijiMaterialCell';
import { XiantongMijiAvoidWarUI } from './XiantongMijiAvoidWarUI';
import { XiantongMijiBagUI } from './XiantongMijiBagUI';
import { XiantongMijiCfg } from './XiantongMijiCfg';
import { XiantongMijiComposeUI } from './XiantongMijiComposeUI';
import { XiantongMijiFightMsgHdlr } from './XiantongMijiFightMsgHdlr';
import { XiantongMijiFightUI } from './XiantongMijiFightUI';
import { XiantongMijiFightWinUI } from './XiantongMijiFightWinUI';
import { XiantongMijiJibanUI } from './XiantongMijiJibanUI';
import { XiantongMijiMaterialUI } from './XiantongMijiMaterialUI';
import { XiantongMijiQuickFightUI } from './XiantongMijiQuickFightUI';
import { XiantongMijiRevengeUI } from './XiantongMijiRevengeUI';
import { XiantongMijiTipUI } from './XiantongMijiTipUI';
import { XiantongMijiTujianUI } from './XiantongMijiTujianUI';
import { XiantongMijiUI } from './XiantongMijiUI';

/** A win is celebrated with cards; whoever loses sees what all losers see. */
function showCards({ won, gainTipsNty }: FightEnd): boolean {
  // Both are stored before the panel is opened, because the call hands it no data. They are stored
  // after a defeat too, which replaces what an earlier win left behind.
  MijiFightMgr.ins().setIsSuccess(won);
  MijiFightMgr.ins().setGainTipsNty(gainTipsNty);
  if (won) openPanel(Panel.Panel_XiantongMijiFightWinUI);
  // True says that the result has been shown here; after a defeat nothing was opened, and false
  // leaves the display to the caller.
  return won;
}
const backToBooks = (): void => openPanel(Panel.Panel_XiantongMijiComposeUI);

/**
 * Panels and fights are keyed by the id constants, so a new panel of this feature needs its entry
 * under `panels`, and a small one is named in `smallPanels` as well. A revenge fight has no
 * `showResult` of its own, only the way back. `plainItem` is spread first so that the entries
 * after it take precedence. `satisfies` checks the object against Feature but keeps its exact type
 * for those who import it.
 */
export const miji = {
  panels: {
    [Panel.Panel_XiantongMijiAvoidWarUI]: XiantongMijiAvoidWarUI,
    [Panel.Panel_XiantongMijiBagUI]: XiantongMijiBagUI,
    [Panel.Panel_XiantongMijiComposeUI]: XiantongMijiComposeUI,
    [Panel.Panel_XiantongMijiFightUI]: XiantongMijiFightUI,
    [Panel.Panel_XiantongMijiFightWinUI]: XiantongMijiFightWinUI,
    [Panel.Panel_XiantongMijiJibanUI]: XiantongMijiJibanUI,
    [Panel.Panel_XiantongMijiMaterialUI]: XiantongMijiMaterialUI,
    [Panel.Panel_XiantongMijiQuickFightUI]: XiantongMijiQuickFightUI,
    [Panel.Panel_XiantongMijiRevengeUI]: XiantongMijiRevengeUI,
    [Panel.Panel_XiantongMijiTipUI]: XiantongMijiTipUI,
    [Panel.Panel_XiantongMijiTujianUI]: XiantongMijiTujianUI,
    [Panel.Panel_XiantongMijiUI]: XiantongMijiUI,
  },
  smallPanels: [Panel.Panel_XiantongMijiMaterialUI, Panel.Panel_XiantongMijiTipUI],
  cells: { MijiCardCell, MijiFragCell, MijiMaterialCell },
  handlers: [XiantongMijiFightMsgHdlr],
  skills: { [AuxType_miji]: { passiveType: (id) => XiantongMijiCfg.ins().getMijiPSkillPassiveType(id) } },
  fights: {
    [FightType_MijiFight]: { showResult: showCards, followUp: backToBooks },
    [FightType_MijiFightRevenge]: { followUp: backToBooks },
  },
  dots,
  items: {
    [EquipSrc_Miji]: {
      ...plainItem,
      gain: { icon: (id) => XiantongMijiCfg.ins().getMijiIconUrl(id), name: (id) => XiantongMijiCfg.ins().getMijiName(id) },
      gainHasQuality: true,
    },
  },
} satisfies Feature;
