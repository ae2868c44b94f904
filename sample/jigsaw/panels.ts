import { Activity_KaifuJigsaw } from '../../src/ids/activities';
import { Panel_JigsawBuQianBuyUI, Panel_JigsawUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** The first picture has two of its pieces, and a third one waits. */
function playJigsaw(): void {
  playRole();
  runActivities(Activity_KaifuJigsaw);
  server.push('LianChongPuzzleNty', {
    puzzles: [
      { puzzleId: 1, lit: 2, activations: 1, buyable: 1 },
      { puzzleId: 2, lit: 4, buyable: 0 },
    ],
    recharges: [{ ck: 1, cv: 2 }],
  });
}
export const samples: Record<number, Sample> = {
  [Panel_JigsawUI]: { prepare: playJigsaw },
  [Panel_JigsawBuQianBuyUI]: { data: { puzzleId: 1 }, prepare: playJigsaw },
};
