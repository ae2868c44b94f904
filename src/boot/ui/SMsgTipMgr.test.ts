/*
 * Runs three tips through their whole life on the stage and checks their places, their fading and
 * the state of a tip added afterwards.
 */
import { expect, test } from 'vitest';
import { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { SMsgTipMgr } from './SMsgTipMgr';

test('tips stack with the newest lowest, fade and go, however long a frame takes', () => {
  const root = Stage.ins().addChild(new SceneNode());
  const mgr = SMsgTipMgr.ins();
  mgr.attach(root);
  for (const text of ['a', 'b', 'c']) mgr.addMsgTip(text);
  const tips = [...root.children[0].children];
  for (let second = 0; second < 20; second++) mgr.update(5); // counts as 0.1 each
  // After 2 s they have arrived: 550 for the newest, 58 less for each one above it.
  expect(tips.map((tip) => tip.y)).toEqual([434, 492, 550]);
  for (let i = 0; i < 4; i++) mgr.update(0.1);
  expect(tips[0].alpha).toBeLessThan(0.6);
  for (let i = 0; i < 2; i++) mgr.update(0.1);
  expect(root.children[0].children).toEqual([]);
  // Comes from the pool, so its alpha and y must have been reset.
  mgr.addMsgTip('d');
  expect(root.children[0].children[0]).toMatchObject({ alpha: 1, y: 580 });
});
