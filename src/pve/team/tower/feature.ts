/*
 * Registers the panels, cells, dots, shops and fight rules of the two towers under their ids.
 * Entries that need a manager reach it inside a function, so its state is read at the time of the
 * call. For the shrine, skipAtOnce and showResult both depend on the manager's report flag, which
 * closeReport resets.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/teamTower';
import { FightType_Yaoshendian, FightType_Yaowangta } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Shop_Yaoshendian, Shop_Yaowangta } from '../../../ids/shops';
import type { FightEnd } from '../../../battle/stage/results';
import { flagOf } from '../../ChallengeClock';
import { ShrineChapterCell } from './ShrineChapterCell';
import { Tab_Yaowangta } from '../../adventure/adventureTabs';
import { TowerEntryCell } from './TowerEntryCell';
import { YaoshendianMgr } from './YaoshendianMgr';
import { YaoshendianTeamUI } from './YaoshendianTeamUI';
import { YaoshendianUI } from './YaoshendianUI';
import { YaowangtaMgr } from './YaowangtaMgr';
import { YaowangtaTeamUI } from './YaowangtaTeamUI';
import { YaowangtaTipUI } from './YaowangtaTipUI';

/** A report leads back to the stage that it was about. */
function closeReport(_end: FightEnd): boolean {
  const mgr = YaoshendianMgr.ins();
  // Without a report on view nothing is opened, and false tells the caller so.
  if (!mgr.isViewReport()) return false;
  // The stage id is read after this call, so setViewReport(false) has to leave it in place.
  mgr.setViewReport(false);
  openPanel(Panel.Panel_YaoshendianUI, { guanqia_id: mgr.getViewGuanqiaId(), after_view_report: true });
  return true;
}

export const teamTower = {
  panels: {
    [Panel.Panel_YaoshendianUI]: YaoshendianUI,
    [Panel.Panel_YaoshendianTeamUI]: YaoshendianTeamUI,
    [Panel.Panel_YaowangtaTeamUI]: YaowangtaTeamUI,
    [Panel.Panel_YaowangtaTipUI]: YaowangtaTipUI,
  },
  cells: { ShrineChapterCell, TowerEntryCell },
  dots,
  shops: {
    [Shop_Yaowangta]: { progress: () => YaowangtaMgr.ins().getPassCount() },
    [Shop_Yaoshendian]: { progress: () => YaoshendianMgr.ins().getPassCount() },
  },
  fights: {
    [FightType_Yaowangta]: {
      inTeam: true,
      autoChallenge: flagOf(YaowangtaMgr, 'isAutoChallenge'),
      // The stage just fought is handed on, so the adventure panel opens on the tower tab with
      // that stage's id.
      followUp: (guanqiaId) => openPanel(Panel.Panel_AdventureUI, { tabType: Tab_Yaowangta, guanqiaId }),
    },
    [FightType_Yaoshendian]: {
      inTeam: true,
      autoChallenge: { ...flagOf(YaoshendianMgr, 'isAutoChallenge'), allPassed: () => YaoshendianMgr.ins().hasPassAllGuanqia() },
      followUp: (guanqia_id) => openPanel(Panel.Panel_YaoshendianUI, { guanqia_id }),
      // Asked anew on each call, because the same fight type serves both real fights and viewed
      // reports.
      skipAtOnce: () => YaoshendianMgr.ins().isViewReport(),
      showResult: closeReport,
    },
  },
} satisfies Feature;
