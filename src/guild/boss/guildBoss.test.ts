/*
 * Tests the guild boss from the server's messages to what the player sees, with a test server that
 * pushes, replies and refuses on demand. Covered are the revival countdown, the kept result of an
 * event, the table of places, and the two panels whose lists depend on the order or content of
 * replies.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playGuild } from '../../../sample/guild/panels';
import { playRole } from '../../../sample/role/panels';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { NetMsg_GUILDBOSS_GuildBossRevive } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { emptyServerState } from '../../platform/single';
import { GuildBossCfg } from './GuildBossCfg';
import { GuildBossMgr } from './GuildBossMgr';
import type { GuildBossRankUI } from './GuildBossRankUI';
import { GuildBossRankItem_IR } from './guildBossRows';
import { GuildBossShopItem_IR, type GuildBossShopUI } from './GuildBossShopUI';

test('the dead role waits, or pays; a refusal changes nothing', () => {
  server.push('GuildBossInfoNty', { isOpen: true, reviveCountdown: 12 });
  // Three seconds off the pushed 12 leave 9, the value that must outlast the refusal.
  GuildBossMgr.ins().update_1s(3);
  SN.GNMH().requestMsg(NetMsg_GUILDBOSS_GuildBossRevive, undefined);
  server.last('GuildBossReviveReq').refuse();
  expect(GuildBossMgr.ins().getReviveCountdown()).toBe(9);
  server.last('GuildBossReviveReq').reply();
  expect(GuildBossMgr.ins().getReviveCountdown()).toBe(0);
});

test('the result of an event waits for its role through a lost connection, and nobody else sees it', () => {
  playRole();
  server.push('GuildBossEndNty', { top1GuildName: '凌霄阁' });
  // The result itself survives this, as GuildBossMgr keeps it outside its per-login instance. It
  // reads as null because the role id no longer matches the stored one.
  emptyServerState();
  expect(GuildBossMgr.ins().getGuildBossEndNty()).toBeNull();
  // The same role is back, so the ids match again and the stored result can be read.
  playRole();
  expect(GuildBossMgr.ins().getGuildBossEndNty()?.top1GuildName).toBe('凌霄阁');
  GuildBossMgr.ins().clearGuildBossEndNty();
  expect(GuildBossMgr.ins().getGuildBossEndNty()).toBeNull();
});

test('the row that closes the table of places is not listed', () => {
  // The closing row has an id above 10000; it is the table's last and is filtered out.
  expect(GuildBossCfg.ins().getPersonalRankRewardIds()).toEqual([1, 2, 3, 10, 50, 10000]);
});

test('a ranking that comes late does not replace the other one', () => {
  enterTestScene();
  playGuild();
  const panel = openPanel<GuildBossRankUI>(Panel.Panel_GuildBossRank);
  // Opening the panel has already asked for the personal ranking; this tap asks for the guilds.
  tap(panel.guildBtn);
  server.last('ViewGuildBossGuildRankReq').reply({ ranks: [{ rank: 1, guildName: '听雪楼', hurt: 9 }] });
  // Answered after the guild ranking on purpose: the rows belong to the tab that was left and must
  // not appear.
  server.last('ViewGuildBossPersonalRankReq').reply({ ranks: [{ rank: 1, name: '苏沐雪', hurt: 5 }] });
  expect(rowsOf(panel.rewardScroller, GuildBossRankItem_IR).map(({ nameLabel }) => nameLabel.text)).toEqual(['听雪楼']);
});

test('goods that are sold out stand last; the others open the dialog', () => {
  enterTestScene();
  playGuild();
  const panel = openPanel<GuildBossShopUI>(Panel.Panel_GuildBossShopUI);
  // Goods 2 have nothing left by lave but still show a shared stock of 32, which keeps the two
  // numbers apart in the checks.
  const products = [1, 2, 3, 4].map((id) => ({ id, lave: id === 2 ? 0 : 1, allLave: 30 + id }));
  server.last('ShopListReq').reply({ products });
  const rows = (): GuildBossShopItem_IR[] => rowsOf(panel.itemScroller, GuildBossShopItem_IR);
  // Each entry pairs the id with its stock label, so both the order and the stock of 30 plus the
  // id are checked.
  expect(rows().map(({ id, stockLabel }) => `${id}: ${stockLabel.text}`)).toEqual(['1: 31', '3: 33', '4: 34', '2: 32']);
  // The fourth row is the sold-out one, id 2, and its button must not open the dialog.
  tap(rows()[3].buyBtn);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_CommonShopItemBuyUI)).toBe(false);
  tap(rows()[0].buyBtn);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_CommonShopItemBuyUI)).toBe(true);
});
