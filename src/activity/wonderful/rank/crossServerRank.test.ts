/*
 * Plays a session against a test server: it starts the activity, pushes the player's standing,
 * opens the panel and answers two page requests by hand. Because the answers are held back until
 * reply(), the label can be checked before, between and after them.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { Activity_WonderfulCrossServerConsumeRank } from '../../../ids/activities';
import { Panel_WonderfulActivityUI } from '../../../ids/panels';
import type { WonderfulActivityUI } from '../WonderfulActivityUI';
import { RankRewardItem_IR } from './crossServerRows';
import type { SubCrossServerCsmRankUI } from './SubCrossServerCsmRankUI';

/**
 * Serves twice: it tells the panel which tab to open and is the key under which that tab's layer
 * is found.
 */
const Tab_Csm = 234;

test('a race of several servers is read page by page; past the last entry the page stays', () => {
  enterTestScene();
  runActivities(Activity_WonderfulCrossServerConsumeRank);
  // Pushed before the panel opens, so the very first drawing already has place 21 to judge.
  server.push('CrossServerConsumeNty', { rank: 21, gold: 300 });
  const race = openPanel<WonderfulActivityUI>(Panel_WonderfulActivityUI, { tabType: Tab_Csm })._subLayers.get(Tab_Csm) as SubCrossServerCsmRankUI;
  expect([race.tabLabel.text, race.selfRankLabel.text]).toEqual(['1/1', '未上榜']); // 20 places win something
  const asked = server.last('CrossServerCsmRankInfoReq');
  asked.reply({ ranks: [{ rank: 1, name: '云起', gold: 9000, serverId: 3 }] });
  const [first] = rowsOf(race.rankScroller, RankRewardItem_IR);
  expect([asked.message, race.tabLabel.text, first!.nameLabel.text]).toMatchObject([{ startIndex: 1, endIndex: 8 }, '1/12', '云起.S3']);
  tap(race.nextBtn);
  const next = server.last('CrossServerCsmRankInfoReq');
  // An answer without ranks stands for a page past the end: places 9 to 16 were asked for, yet the
  // label keeps "1/12" and the tip appears.
  next.reply();
  expect([next.message, race.tabLabel.text, tips]).toMatchObject([{ startIndex: 9, endIndex: 16 }, '1/12', ['后面没有更多排名了']]);
});
