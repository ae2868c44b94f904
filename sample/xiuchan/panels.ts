/*
 * Plays a whole state for the xiuchan panels, from the two tracks to the energies. raiseXiuchan
 * sends these messages alone and can be laid over a role that was set up elsewhere, while
 * playXiuchan prepares role and bag first.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playFuzhou } from '../fuzhou/panels';
import { playRole } from '../role/panels';

/** Two physiques are active; there are points for some steps, not for all. */
export function raiseXiuchan(): void {
  // A rate of 60 shows a step that may fail, and the 100 of the next message one that cannot.
  server.push('XiuchanXiuxingNty', { stage: 2, lv: 3, rate: 60 });
  server.push('XiuchanHuashengNty', { stage: 2, lv: 1, rate: 100 });
  server.push('XiuchanTizhiNty', {
    infos: [
      { ck: 1, cv: 3 },
      { ck: 2, cv: 8 },
    ],
  });
  server.push('XiuchanDaohengNty', { daoheng: 4200 });
  server.push('Xiuchan30617Nty', {
    count: 260,
    efficiency: 50,
    xianzhenLv: 4,
    lines: [
      { line: 1, star: 2, lv: 3 },
      { line: 2, star: 4, lv: 5 },
      { line: 3, star: 1, lv: 5 },
      { line: 4, star: 3, lv: 2 },
      { line: 5, star: 1, lv: 0 },
    ],
  });
  // Type 1 gets 0, type 2 gets 10 and type 6 gets 5. The count equals that of the message before,
  // as the server fills both from one purse.
  server.push('Xiuchan30618Nty', { count: 260, xianfa: [1, 2, 3, 4, 5, 6].map((type) => ({ ck: type, cv: type === 2 ? 10 : type - 1 })) });
  server.push('XiuchanLingnengNty', {
    infos: [
      { id: 1, lv: 3, count: 450, speed: 20, fugui: 3 },
      { id: 2, lv: 2, count: 60, speed: 10, fugui: 0 },
      { id: 3, lv: 10, count: 900, speed: 65, fugui: 2 },
      { id: 4, lv: 1, count: 35, speed: 5, fugui: 0 },
    ],
    fuguiTotal: 8,
  });
}
export function playXiuchan(): void {
  playRole();
  fillBag();
  raiseXiuchan();
}

/**
 * The main panel is prepared by playFuzhou, wrapped so that no argument is passed on to it.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_XiuchanUI]: { prepare: () => playFuzhou() },
  [Panel.Panel_XcFofaUI]: { prepare: playXiuchan },
  [Panel.Panel_XcFoqiDetailUI]: { prepare: playXiuchan },
  [Panel.Panel_XcUpSucceedRateUI]: { data: { type: 1 }, prepare: playXiuchan },
  [Panel.Panel_XcTizhiUI]: { prepare: playXiuchan },
  [Panel.Panel_XcDetailAdditionUI]: { prepare: playXiuchan },
};
