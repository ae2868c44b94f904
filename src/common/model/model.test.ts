import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { MCAdv } from '../../engine/mc/MCAdv';
import { calcCompSkinId, Look_Skin, Look_Stage } from '../../growth/aux1/auxTypes';
import * as Aux from '../../ids/auxTypes';
import { LocalMsg_QUICKUSE_CHECK_CACHE } from '../../ids/localMessages';
import { Panel_UnlockNewFormUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Group, Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { McCompGrp, Mode_JinglingFliesIn } from '../McCompGrp';
import { MsgTipMgr } from '../tip/MsgTipMgr';
import { UnlockNewFormUI } from '../UnlockNewFormUI';
import { showcase } from './showcase';

const stage = (id: number): number => calcCompSkinId(Look_Stage, id);
const clips = (figure: McCompGrp): string[] => figure.children.map((node) => (node instanceof MCAdv ? node.key : node.name));
let figure: McCompGrp;
beforeEach(() => (figure = enterTestScene().addChild(new McCompGrp(1))));

test('only what changed is built anew', () => {
  const looks = { [Aux.AuxType_role]: 1, [Aux.AuxType_wing]: stage(1) };
  figure.refresh(looks);
  const before = [...figure.children];
  figure.refresh(looks);
  expect(figure.children).toEqual(before);
  figure.refresh({ ...looks, [Aux.AuxType_wing]: stage(2) });
  expect(clips(figure).sort()).toEqual(['player_1', 'shenbing_1', 'wing_2']);
  expect(figure.children.filter((node) => before.includes(node))).toHaveLength(2);
});

test('a role carries the weapon of its profession, unless it shall not or the figure is large', () => {
  figure.refresh({ [Aux.AuxType_role]: 1 });
  expect(clips(figure)).toContain('shenbing_1');
  for (const without of [(it: McCompGrp) => it.setNeedShenbing(false), (it: McCompGrp) => it.setLarge(true)]) {
    const other = new McCompGrp(1);
    without(other);
    other.refresh({ [Aux.AuxType_role]: 1 });
    expect(clips(other)).toEqual(['player_1']);
  }
});

test('a rider sits on its mount, and walks without it', () => {
  const looks = { [Aux.AuxType_role]: 1, [Aux.AuxType_mount]: stage(1) };
  figure.refresh(looks);
  expect(clips(figure).sort()).toEqual(['mount_1', 'mount_1', 'player_1r', 'shenbing_1r']);
  expect(figure.children.find((node) => (node as MCAdv).key === 'player_1r')?.y).toBe(-34);
  figure.refresh({ ...looks, [Aux.AuxType_mount]: 0 });
  expect(clips(figure).sort()).toEqual(['player_1', 'shenbing_1']);
  figure.refresh(looks);
  expect(clips(figure)).toContain('mount_1');
});

test('a fashion takes the place of the body', () => {
  figure.refresh({ [Aux.AuxType_role]: 1, [Aux.AuxType_fashion]: calcCompSkinId(Look_Skin, 1) });
  expect(clips(figure).sort()).toEqual(['player_201', 'shenbing_1']);
  figure.refresh({ [Aux.AuxType_role]: 1, [Aux.AuxType_fashion]: 0 });
  expect(clips(figure).sort()).toEqual(['player_1', 'shenbing_1']);
});

test('a footprint shows only without a role', () => {
  figure.refresh({ [Aux.AuxType_footprint]: 1 });
  expect(clips(figure)).toEqual(['footprint_1']);
  figure.refresh({ [Aux.AuxType_footprint]: 1, [Aux.AuxType_role]: 1 });
  expect(clips(figure)).not.toContain('footprint_1');
});

test('a new spirit flies to its place beside the role', () => {
  figure.setMode(Mode_JinglingFliesIn);
  figure.refresh({ [Aux.AuxType_jingling]: stage(1) });
  const [spirit] = figure.children;
  expect(spirit.x).toBeLessThan(-130);
  Clock.ins().advance(1600);
  expect([spirit.x, spirit.y]).toEqual([-130, -130]);
});

test.each([
  ['a new look', UnlockNewFormUI.COMMON, false],
  ['a red card', UnlockNewFormUI.REDCARD, true],
])('%s is celebrated for five seconds; then waiting offers are looked at again', (_what, type, tipsAgain) => {
  const offers: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_QUICKUSE_CHECK_CACHE, (data) => offers.push(data));
  const showTip = vi.spyOn(MsgTipMgr.ins(), 'showTip');
  const panel = openPanel<UnlockNewFormUI>(Panel_UnlockNewFormUI, UnlockNewFormUI.genData(type, '', 1, { 1: 1 }));
  panel.update(4.5);
  expect([panel.closed, panel.confirmBtn.label]).toEqual([false, '确定(1)']);
  panel.update(0.6);
  expect([panel.closed, offers.length]).toEqual([true, 1]);
  expect(showTip).toHaveBeenCalledTimes(tipsAgain ? 1 : 0);
});

test('the first thing that is there takes the place of the former one', () => {
  const picture = new Image();
  const group = withProps(new Group(), { width: 200, height: 300 });
  const sparks = withProps(new Group(), { width: 80, height: 60 });
  picture.y = 40;
  for (const part of [picture, group, sparks]) figure.parent!.addChild(part);
  const places = { image: picture, model: group, particle: sparks };
  const shown = (): unknown[] => [picture.visible && picture.y, group.children.length, sparks.visible && sparks.children.map(({ x, y }) => [x, y])];
  const seen = (
    [
      [{ image: '', model: 'mount_1', particle: 'UI_140' }, { mount: true }],
      [{ particle: 'UI_140', model: 'pet_1' }],
      [{ image: 'resource/image/gift/1.png', model: 'pet_1' }, { y: 5 }],
      [{ image: 'resource/image/gift/2.png' }, { y: 5 }],
      [{ model: '' }],
    ] as const
  ).map(([exhibit, placing]) => [showcase(places, exhibit, placing), ...shown()]);
  expect(seen).toEqual([
    [true, false, 2, false],
    [true, false, 0, [[40, 30]]],
    [true, 45, 0, false],
    [true, 45, 0, false],
    [false, false, 0, false],
  ]);
});
