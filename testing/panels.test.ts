/*
 * Opens the registered panels one by one, ticks them and closes them, comparing counts of
 * listeners, timers and nodes from before and after. Faults are gathered by class name, so one bad
 * panel does not hide the next.
 */
import { expect, test } from 'vitest';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { LocalMsgDispatcher } from '../src/boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../src/boot/NetMsgHdlr';
import { Clock } from '../src/platform/Clock';
import { Resources } from '../src/platform/res/Resources';
import type { SceneNode } from '../src/platform/SceneNode';
import { Stage } from '../src/platform/Stage';
import { Component } from '../src/platform/ui/Component';
import { plainSkin } from '../src/platform/ui/plainSkin';
import { enterTestScene } from './client';
import { samples } from './samples';

/** What outlives a panel, and what the panel may have hung on it. */
function load(): Record<string, number> {
  const nodes: SceneNode[] = [Stage.ins()];
  // The list grows while it is walked, so the loop goes on to children of children until the whole
  // tree is in it.
  for (const node of nodes) nodes.push(...node.children);
  return {
    messages: LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count(),
    timersAndTweens: Clock.ins().load,
    nodes: nodes.length,
    listeners: [...nodes, Resources.ins()].reduce((sum, { listeners }) => sum + listeners, 0),
  };
}

test.each([true, false])('every panel opens, ticks and leaves nothing behind, optional parts: %s', (optionalToo) => {
  // Set before the scene is entered, so that its components get the plain skin too.
  Component.skins = (owner) => plainSkin(owner, optionalToo);
  enterTestScene();
  const mgr = UILayerMgr.ins();
  const faults: Record<string, unknown> = {};
  for (const [id, cls] of mgr.classes) {
    const { data, prepare } = samples[id] ?? {};
    prepare?.();
    // Counted after `prepare`, so what that sets up is not blamed on the panel.
    const before = load();
    mgr.loadUILayer(id, data);
    if (!mgr.hasUILayer(id)) faults[cls.name] = 'did not open';
    Clock.ins().step(20);
    // not through the scene, which would catch what a panel throws
    mgr.getUILayer(id)?.update(0.02);
    mgr.getUILayer(id)?.update_1s(1);
    mgr.getUILayer(id)?.update_1min(60);
    mgr.releaseUILayerById(id);
    // A lower count is a fault as well: the panel then removed something that was not its own, and
    // the difference is negative.
    const left = Object.entries(load()).filter(([what, count]) => count !== before[what]);
    if (left.length) faults[cls.name] = Object.fromEntries(left.map(([what, count]) => [what, count - before[what]]));
  }
  expect(faults).toEqual({});
});
