import { expect, test } from 'vitest';
import { UILayerMgr } from '../src/app/UILayerMgr';
import { LocalMsgDispatcher } from '../src/boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../src/boot/NetMsgHdlr';
import { Clock } from '../src/platform/Clock';
import { Component } from '../src/platform/ui/Component';
import { plainSkin } from '../src/platform/ui/plainSkin';
import { enterTestScene } from './client';
import { samples } from './samples';

const running = (): number => LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count() + Clock.ins().load;

test.each([true, false])('every panel opens, ticks and leaves nothing behind, optional parts: %s', (optionalToo) => {
  Component.skins = (owner) => plainSkin(owner, optionalToo);
  const scene = enterTestScene();
  const mgr = UILayerMgr.ins();
  const left: string[] = [];
  for (const [id, cls] of mgr.classes) {
    const before = running();
    const { data, prepare } = samples[id] ?? {};
    prepare?.();
    mgr.loadUILayer(id, data);
    const opened = mgr.hasUILayer(id);
    Clock.ins().step(20);
    scene.update(0.02);
    scene.update_1s(1);
    scene.update_1min(60);
    mgr.releaseUILayerById(id);
    if (!opened || running() !== before) left.push(cls.name);
  }
  expect(left).toEqual([]);
});
