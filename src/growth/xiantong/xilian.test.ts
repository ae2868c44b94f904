/*
 * Checks how skills are rerolled while some places are locked. Each test pushes a xiantong with
 * three skills, opens the panel, and taps locks or the reroll button; the level decides how many
 * places are open. The opened panel is kept in a shared variable that each opening replaces, so
 * later reads concern the newest one.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { playXiantong } from '../../../sample/xiantong/panels';
import { sent, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Panel_XiantongSkillXilianUI } from '../../ids/panels';
import type { XiantongSkillXilianUI } from './XiantongSkillXilianUI';

const TYPE_ID = 2;
let panel: XiantongSkillXilianUI;
/** At level 3 three places are open, at level 5 four. */
const own = (lv: number, more: object = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xiantong, info: { typeId: TYPE_ID, lv, passiveSkillIds: [7301, 7302, 7303], ...more } });
const open = (): void => void (panel = openPanel<XiantongSkillXilianUI>(Panel_XiantongSkillXilianUI, { typeId: TYPE_ID }));
/**
 * Taps the places out of order on purpose: the request must still list them as 0, 1, 2.
 */
const lockAll = (): void => [panel.skillCompList[2], panel.skillCompList[0], panel.skillCompList[1]].forEach((cell) => tap(cell.lockImg));
beforeEach(() => {
  playXiantong();
  enterTestScene();
});

test.each([
  [3, 0],
  [5, 1],
])('with all skills locked at level %i, %i reroll is sent: only an open place can still change', (lv, rerolls) => {
  own(lv);
  open();
  lockAll();
  tap(panel.xilianBtn);
  expect(sent('Aux2XiLianReq')).toBe(rerolls);
  if (rerolls) expect(server.last('Aux2XiLianReq').message).toMatchObject({ lockIndexes: [0, 1, 2], costType: 1, itemId: 2504 });
});

test('a second reroll waits for the answer, and a refusal ends the wait', () => {
  own(3);
  open();
  tap(panel.xilianBtn);
  tap(panel.xilianBtn);
  expect([sent('Aux2XiLianReq'), tips]).toEqual([1, ['操作太快，请稍候']]);
  // The refusal has to end the wait just as a good answer would, or the third tap would be turned
  // away like the second.
  server.last('Aux2XiLianReq').refuse(9);
  tap(panel.xilianBtn);
  expect(sent('Aux2XiLianReq')).toBe(2);
});

test('a place is locked beside its present skill or the new one, and locks outlive the panel, also one that a fight closes', () => {
  own(5, { passiveAvailableSkillIds: [7303, 7305, 7308, 7301] });
  open();
  tap(panel.nextSkillCompList[1].lockImg);
  tap(panel.nextSkillCompList[3].lockImg); // has no skill to keep
  // Closes the panel from outside, without its own button. The lock on place 1 must still show in
  // the panel opened next, so it cannot be kept in the panel itself.
  UILayerMgr.ins().releaseAllUILayers();
  open();
  const cells = [panel.skillCompList[0], panel.skillCompList[1], panel.nextSkillCompList[3]];
  expect(cells.map(({ lockImg }) => lockImg.source)).toEqual(['67weisuoding', '67suoding', '67weisuoding']);
});
