import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../testing/client';
import { setMoney } from '../../testing/overlays';
import { server } from '../../testing/server';
import { Panel_RoleRenameUI } from '../ids/panels';
import { Ev_Tap } from '../platform/events';
import { RoleMgr } from './RoleMgr';
import type { RoleRenameUI } from './RoleRenameUI';

test('a new name goes to the server, and is the role’s once the server has agreed', () => {
  enterTestScene();
  const panel = openPanel<RoleRenameUI>(Panel_RoleRenameUI);
  panel.nameInput.text = '七个字的名字啊';
  panel.okBtn.emit(Ev_Tap);
  expect(tips).toEqual(['名字太长']);
  panel.nameInput.text = '云中君';
  panel.okBtn.emit(Ev_Tap);
  expect(RoleMgr.ins().getName()).toBe('');
  server.last('RoleReNameReq').reply();
  expect(RoleMgr.ins().getName()).toBe('云中君');
  expect(panel.closed).toBe(true);
});

test.each([
  [0, 0, 1],
  [1, 0, 0],
  [1, 1e6, 1],
])('after %i new names, with %i gold and no card, %i more are sent', (renameCount, gold, sent) => {
  enterTestScene();
  server.push('RoleInfoNty', { renameCount });
  setMoney(gold);
  const panel = openPanel<RoleRenameUI>(Panel_RoleRenameUI);
  panel.nameInput.text = '云中君';
  panel.okBtn.emit(Ev_Tap);
  expect(server.sent.filter(({ name }) => name === 'RoleReNameReq')).toHaveLength(sent);
});
