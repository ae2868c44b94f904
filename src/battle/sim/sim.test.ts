import { expect, test } from 'vitest';
import { GuajiTrigger } from '../GuajiTrigger';
import { RoleMgr } from '../../role/RoleMgr';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';

test('smoke', () => {
  RoleMgr.ins().setAttrs([
    { ck: 1, cv: 2600 },
    { ck: 2, cv: 320 },
    { ck: 3, cv: 160 },
    { ck: 6, cv: 40 },
  ]);
  RoleMgr.ins().setLv(30);
  let rec: any;
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_Start, (r) => (rec = r));
  GuajiTrigger.ins().enterScene(1);
  const t = performance.now();
  GuajiTrigger.ins().triggerGuajiBattle();
  console.log(performance.now() - t, JSON.stringify(rec, null, 1).length, rec.win_grp, rec.battle_round_list.length);
  console.log(JSON.stringify(rec.battle_round_list[0]));
  console.log(JSON.stringify(rec.battle_objs_grp_b));
});
