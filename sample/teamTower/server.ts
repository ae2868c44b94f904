import { FightType_Yaoshendian, FightType_Yaowangta } from '../../src/ids/fightTypes';
import type { Player } from '../../sandbox/server/Player';
import { ladder } from '../team/server/ladder';

/** A new role has won the first tower, from which on the shrine is open. */
const START = 5;
/** Any number will do: reports are fought again. */
const REPORT = 1;

const towers = ladder(FightType_Yaowangta, 'yaowangta_guanqia', START, (player, progress) => player.push('YaowangtaNty', progress));
const shrine = ladder(FightType_Yaoshendian, 'yaoshendian_guanqia', 1, (player, progress) => {
  player.push('YaoshenShrinesNty', progress);
  player.push('YaoshenShrinesReportNty', { reports: progress.guanqiaIds.map((ck) => ({ ck, cv: REPORT })) });
});

export const dawned = (player: Player): void => {
  towers.dawned(player);
  shrine.dawned(player);
};
export const entered = (player: Player): void => {
  player.push('YaowangtaNty', towers.progress(player));
  player.push('YaoshenShrinesNty', shrine.progress(player));
};
export const fights = { [FightType_Yaowangta]: towers.fights, [FightType_Yaoshendian]: shrine.fights };
