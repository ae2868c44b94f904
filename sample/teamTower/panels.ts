/*
 * Sample setups for the panels of the two towers: each entry names a panel, the data it opens with
 * and the prepare step that pushes the server messages it shows. The team panels first climb and
 * then add teams on top of that state.
 */
import type { Sample } from '../../testing/samples';
import { FightType_Yaoshendian, FightType_Yaowangta } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';
import { listTeams, playInTeam } from '../team/panels';

/** The first tower is won, and half of the first chapter of the shrine. */
export function climb(): void {
  playRole();
  server.push('YaowangtaNty', { guanqiaId: 7, guanqiaIds: [5], assistTimes: 1 });
  server.push('YaoshenShrinesNty', { guanqiaId: 3, guanqiaIds: [1], assistTimes: 0 });
  server.push('YaoshenShrinesReportNty', { reports: [{ ck: 3, cv: 9 }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_YaowangtaTeamUI]: {
    data: { big_id: 2 },
    // The teams are listed for stage 7, the same guanqiaId that climb pushes for this tower.
    prepare: () => {
      climb();
      listTeams(FightType_Yaowangta, 7);
    },
  },
  [Panel.Panel_YaowangtaTipUI]: { data: { id: 5 }, prepare: climb },
  [Panel.Panel_YaoshendianUI]: { prepare: climb },
  [Panel.Panel_YaoshendianTeamUI]: {
    data: { big_id: 1 },
    prepare: () => {
      climb();
      playInTeam(FightType_Yaoshendian, 3);
    },
  },
};
