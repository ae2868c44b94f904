/*
 * Puts the client into the state that a miji panel needs before it is shown, mainly by pushing the
 * messages a server would send. The prepare functions build on one another: playPlunder starts
 * from playXiantong, while winFight and playRich start from playPlunder and add their own part.
 * The samples table at the end ties a panel id to its prepare function and, where needed, to the
 * data it is opened with.
 */
import { MijiFightMgr } from '../../src/growth/xiantong/miji/MijiFightMgr';
import * as Panel from '../../src/ids/panels';
import { BagType_Xiantong } from '../../src/common/item/itemTypes';
import { AttrType_Gold, AttrType_GoldBind } from '../../src/ids/attrTypes';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playXiantong } from '../xiantong/panels';

/**
 * Whole seconds, since the ticks below are sums of this and a number of seconds.
 */
const now = (): number => Math.floor(Date.now() / 1000);
/**
 * Serves twice: as the pushed log entry and as the info given to the revenge panel, so both show
 * the same record. Its roleId is that of the first opponent below.
 */
const log = {
  logType: 2,
  logTime: 1,
  name: '陆长庚',
  roleId: 30001,
  itemId: 11321,
  status: 1,
  index: 1,
  fighting: 180_000,
  guildName: '青云盟',
  career: 3,
};

/** Four books can be won, one has all its fragments, and two players defend the next one. */
export function playPlunder(): void {
  playXiantong();
  const frags = [11321, 11322, 11323, 11331, 11332, 11341];
  // Bag ids run from 100 to 105, a separate stack of one piece for each fragment.
  const items = frags.map((itemId, i) => ({ id: 100 + i, itemId, count: 1, quality: 4, equipSrc: 1 }));
  for (const item of items) server.push('BagItemChangeNty', { bagType: BagType_Xiantong, ...item });
  const challengeInfo = { currentAvaiableCount: 3, challengeBuy: 1, recoveryTick: now() + 900 };
  server.push('ChestFightInfoNty', { chestTujian: [11301, 11302, 11303, 11304], freeWarEndTick: now() + 5000, challengeInfo });
  server.push('ChestFightLogNty', { logs: [log] });
  const battles = [11, 35].map((ck) => ({ ck, cv: 1 }));
  server.push('ChestFightOpponentInfoNty', {
    nextRefreshTime: now() + 60,
    opponents: [
      { id: 30001, name: '陆长庚', lv: 71, fc: 184_600, career: 3, battles },
      { id: -2, name: '守卷童子', lv: 20, fc: 9000, career: 1, battles },
    ],
  });
}
function winFight(): void {
  playPlunder();
  MijiFightMgr.ins().setFragItemId(11333);
  // The item matches the fragment set just above. The cast lets this partial message pass the type
  // check.
  MijiFightMgr.ins().setGainTipsNty({ itemlist: [{ itemId: 11333, count: 1 }], kvs: [], equiplist: [], auxEquiplist: [], godEquiplist: [] } as never);
}
/** Rich enough for anything that is sold here. */
function playRich(): void {
  playPlunder();
  server.push('RoleInfoNty', {
    id: 7,
    lv: 60,
    vip: 4,
    attrs: [
      { ck: AttrType_Gold, cv: 5000 },
      { ck: AttrType_GoldBind, cv: 5000 },
    ],
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_XiantongMijiAvoidWarUI]: { prepare: playRich },
  [Panel.Panel_XiantongMijiBagUI]: { data: { mijiType: 1, xiantongId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongMijiComposeUI]: { prepare: playRich },
  [Panel.Panel_XiantongMijiFightUI]: { data: { itemId: 11333 }, prepare: playPlunder },
  [Panel.Panel_XiantongMijiFightWinUI]: { prepare: winFight },
  [Panel.Panel_XiantongMijiJibanUI]: { data: { typeId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongMijiMaterialUI]: { data: { bookUId: 1, places: 5 }, prepare: playXiantong },
  [Panel.Panel_XiantongMijiQuickFightUI]: { data: { itemId: 11302 }, prepare: playRich },
  [Panel.Panel_XiantongMijiRevengeUI]: { data: { info: log }, prepare: playPlunder },
  [Panel.Panel_XiantongMijiTipUI]: { data: { bookUId: 1, xiantongId: 1 }, prepare: playXiantong },
  [Panel.Panel_XiantongMijiTujianUI]: { prepare: playXiantong },
  [Panel.Panel_XiantongMijiUI]: { data: { xiantongId: 1, mijiType: 2 }, prepare: playXiantong },
};
