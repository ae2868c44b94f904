/*
 * Supplies the data with which the panels of this feature are opened as samples. playWedding
 * pushes a set of server messages on top of the state that playMarried leaves, and four panels
 * share it as their preparation. The candy tip and the fireworks preview take plain data instead
 * and need no pushes.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds } from '../../testing/specialMaps';
import { playMarried } from '../marry/panels';

/** Couples gather on the bridge; the role has submitted some score. */
export function playWedding(): void {
  playMarried();
  // The next state is due well before the close, 300 against 900, so a countdown to either still
  // has time left.
  server.push('CrossMarryActInfoNty', { state: 1, nextStateTick: inSeconds(300), closeTime: inSeconds(900) });
  const info = { submitCount: 1, surplusScore: 450, curScore: 700, maxScore: 700, awards: [1], tasks: [{ ck: 1, cv: 3 }] };
  server.push('CrossMarryUserInfoNty', { info, teamScore: 1300 });
  server.push('MarryRoleInfoNty', { grade: 1, roleId1: 903, name1: '陆长庚', career1: 3, roleId2: 906, name2: '柳如是', career2: 2 });
  server.push('MarrySceneInfoNty', { sceneId: 1130, state: 2, score: 340 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_KuafuMarryUI]: { prepare: playWedding },
  [Panel.Panel_KuafuMarryRankUI]: { prepare: playWedding },
  [Panel.Panel_KuafuMarryTaskUI]: { prepare: playWedding },
  [Panel.Panel_KuafuMarryBless]: { prepare: playWedding },
  [Panel.Panel_KuafuMarryCandyTipUI]: { data: { count: 3, redbagType: 8 } },
  [Panel.Panel_FireworksGiftPreViewUI]: {
    data: {
      rewardData: [
        [1001, 5],
        [15801, 1],
      ],
      tipsTxt: '积分达到300可领取',
    },
  },
};
