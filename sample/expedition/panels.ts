/*
 * Puts the client in the middle of an expedition so that its panels can be shown. Team, rival and
 * progress arrive as pushed messages, on top of the state that playTianxian sets up. Buff offers
 * and shop goods go directly into their managers. The panels listed here share one preparation,
 * and some also receive opening data.
 */
import * as Panel from '../../src/ids/panels';
import { ExpeditionMgr } from '../../src/pve/adventure/expedition/ExpeditionMgr';
import { ExpeditionMysteryShopMgr } from '../../src/pve/adventure/expedition/ExpeditionMysteryShopMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playTianxian } from '../tianxian/panels';

const unit = (type: number, id: number, hp = 800) => ({ type, id, lv: 3, hp, hpLmt: 1000 });
/** Two fights are won; the box behind the first one is open, the buff behind the second is not chosen. */
export function playExpedition(curGuanqia = 5): void {
  playTianxian();
  server.push('YuanzhengTeamInfoNty', { teamInfos: [unit(0, 0, 600), unit(13, 0), unit(4, 1)], hpLmt: 1000 });
  // The rival's second companion has 0 life, so the panel also shows a fallen unit beside those
  // with 800 of 1000.
  const units = [unit(0, 0), unit(13, 0), unit(2, 1), unit(2, 2, 0), unit(4, 1)];
  server.push('YuanzhengImageInfoNty', { imageInfo: { career: 2, name: '荒城主', fc: 12000, lv: 31, hpLmt: 1000, units } });
  server.push('YuanzhengUserInfoNty', {
    curGuanqia,
    processed: [2],
    resetCount: 1,
    refreshCounts: [{ ck: 4, cv: 2 }],
    buffs: [
      { buffId: 17501, lv: 3 },
      { buffId: 17502, lv: 2 },
    ],
    viewed: true,
  });
}
function prepare(): void {
  playExpedition();
  // The three offers for stage 4 have levels 2, 3 and 4.
  const offers = [17501, 17502, 17503].map((buffId, i) => ({ buffId, lv: i + 2 }));
  ExpeditionMgr.ins().initBuyBuffs(offers, 4);
  // The first article has 0 as its lave, the other three have 1.
  ExpeditionMysteryShopMgr.ins().initShopList([1, 2, 3, 4].map((id) => ({ id, lave: Math.min(id - 1, 1) })));
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_ExpeditionBuffTipUI]: { prepare },
  [Panel.Panel_ExpeditionBuffUI]: { data: { guanqiaId: 4 }, prepare },
  [Panel.Panel_ExpeditionMysteryShopUI]: { prepare },
  [Panel.Panel_ExpeditionPlayerUI]: { prepare },
  [Panel.Panel_ExpeditionPrepare]: { data: { gameObjectType: 4 }, prepare },
  [Panel.Panel_ExpeditionTeamUI]: { prepare },
};
