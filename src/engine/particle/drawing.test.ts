/*
 * Checks how billboards place and draw particles, and how their textures are requested, shared and
 * freed. The asset source is replaced by one that only records requests, so each case decides when
 * a texture arrives, or that it fails. Drawing cases run from a unit's burst through `render` to
 * the bitmap nodes; texture cases count `retain` against `release` and step the clock where work
 * is put off.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fixed, makeParticle, makeUnit, rounded } from '../../../testing/particles';
import { Clock } from '../../platform/Clock';
import type { BitmapNode } from '../../platform/display/renderNodes';
import { ColorEnhanceFilter } from '../../platform/filters';
import type { Matrix2D } from '../../platform/Matrix2D';
import { assets } from '../../platform/res/assets';
import { Resources } from '../../platform/res/Resources';
import { BitmapData, Texture } from '../../platform/res/Texture';
import { withProps } from '../../platform/withProps';
import { parseRenderer } from './parser/PSParserJson';
import { type PSParticle, ParticleType } from './PSParticle';
import { BillboardOrigin, BillboardType, PSRendererBillboard } from './PSRendererBillboard';
import { PSTextureMgr } from './PSTextureMgr';
import type { PSUnit } from './PSUnit';

/**
 * Calling `arrive` without a texture plays a failed load.
 */
let asked: { path: string; arrive: (texture?: Texture) => void }[];
beforeEach(() => {
  // A new list for each case, so that indices count that case's requests from 0.
  asked = [];
  assets.source = { getAsset: (path, done) => void asked.push({ path, arrive: (texture) => done(texture, path) }) };
});
const picture = (resKey = ''): Texture => new Texture(withProps(new BitmapData(null, 64, 32), { resKey }));

/** Where corners of a picture come to lie, y down. */
const corners = ({ a, b, c, d, tx, ty }: Matrix2D, width: number, height: number): number[][] =>
  [
    [0, 0],
    [width, height],
  ].map(([x, y]) => rounded([a * x + c * y + tx, b * x + d * y + ty]));
const place = { position: [100, 50, 0], width: 64, height: 32 } as Partial<PSParticle>;

// The particle's y points up and the screen's down, so its place is (100, -50) on the screen.
// Centred, the picture begins at 100 - 32 = 68 and -50 - 16 = -66. With `TOP_LEFT` it is the lower
// right corner that lies on the particle, and with `BOTTOM_CENTER` the middle of the upper edge. A
// flight to the right turns the picture's top to the right.
test.each<[string, BillboardOrigin, BillboardType, Partial<PSParticle>, number[][]]>([
  [
    'around its particle',
    BillboardOrigin.CENTER,
    0,
    {},
    [
      [68, -66],
      [132, -34],
    ],
  ],
  [
    'above and to the left',
    BillboardOrigin.TOP_LEFT,
    0,
    {},
    [
      [36, -82],
      [100, -50],
    ],
  ],
  [
    'below',
    BillboardOrigin.BOTTOM_CENTER,
    0,
    { scale: 2 },
    [
      [36, -50],
      [164, 14],
    ],
  ],
  [
    'turned to the left',
    BillboardOrigin.CENTER,
    0,
    { angle: 90 },
    [
      [84, -18],
      [116, -82],
    ],
  ],
  [
    'as it flies',
    BillboardOrigin.CENTER,
    BillboardType.ORIENTED_SELF,
    { direction: [5, 0, 0] },
    [
      [116, -82],
      [84, -18],
    ],
  ],
  [
    'upright while it stands',
    BillboardOrigin.CENTER,
    BillboardType.ORIENTED_SELF,
    { direction: [0, 0, 0] },
    [
      [68, -66],
      [132, -34],
    ],
  ],
])('a picture lies %s', (_, origin, type, props, expected) => {
  const renderer = new PSRendererBillboard(makeUnit());
  renderer.setOriginType(origin);
  renderer.setBillboardType(type);
  // The corners are taken at the plain picture size even for scale 2, because the matrix itself
  // has to carry the scaling.
  expect(corners(renderer.calcParticleMatrix(makeParticle({ ...place, ...props })), 64, 32)).toEqual(expected);
});

function draw(unit: PSUnit): BitmapNode[] {
  unit.render();
  // Nodes without commands show nothing and may stay in the list, so they are left out.
  return (unit.getRenderer()!.getRenderNode().nodes as BitmapNode[]).filter(({ commandCount }) => commandCount);
}
const makeShown = (): PSUnit => {
  // A forced emitter sends out its whole rate at once, so a step of 0 seconds is enough for three
  // particles.
  const unit = makeUnit([{ type: 'Point', forceEmit: true, emissionRate: 3, startColor: [1, 0.5, 0, 0.25], size: fixed(20) }]);
  parseRenderer(unit, { type: 'Billboard', textureName: 'dot', materialType: 1, enhanceAlpha: 0.5 });
  unit.emitParticles(0);
  return unit;
};

test('each particle that is to be seen has one picture, once its texture is there', () => {
  const unit = makeShown();
  // Drawing without the texture gives nothing, but by now the request has gone out, which the next
  // line relies on.
  expect(draw(unit)).toEqual([]);
  asked[0].arrive(picture());
  withProps(unit.getActiveParticleList()[0], { left: 0.5, right: 1 });
  const [first, second, third] = draw(unit);
  // The first four numbers are the part of the picture, the last four the target. A `left` of 0.5
  // begins at 0.5 * 64 = 32 and leaves 32 of the width.
  expect([first.commands, second.commands]).toEqual([[[32, 0, 32, 32, 0, 0, 20, 20]], [[0, 0, 64, 32, 0, 0, 20, 20]]]);
  expect([first.red, first.green, first.blue, first.alpha]).toEqual([1, 0.5, 0, 0.25]);
  expect(first.filter).toEqual(new ColorEnhanceFilter(0.5));
  // Identity counts here: the nodes share one filter object.
  expect(third.filter).toBe(first.filter);
  unit.getActiveParticleList()[0].width = 0;
  unit.getActiveParticleList()[1].type = ParticleType.Emitter;
  // Only the third particle is left to draw. It shows the whole picture, so equality with `first`,
  // which showed half of it, holds only if that node was filled anew.
  expect(draw(unit)).toEqual([first]);
});

test('renderers share a texture, and the last one frees it', () => {
  const destroy = vi.spyOn(Resources.ins(), 'destroyRes');
  const units = [makeShown(), makeShown()];
  units.forEach(draw);
  asked[0].arrive(picture('dot'));
  // Two renderers with the same texture name make one request, and its arrival serves both.
  expect([asked.length, draw(units[1]).length]).toEqual([1, 3]);
  units[0].clearTexture();
  expect(destroy).not.toHaveBeenCalled();
  units[1].clearTexture();
  expect(destroy.mock.calls).toEqual([['dot']]);
  // The freed texture has to be requested again, and until it arrives nothing is drawn.
  expect(draw(units[1])).toEqual([]);
  expect(asked).toHaveLength(2);
});

test('a texture that comes too late is freed, unless somebody wants it again', () => {
  const destroy = vi.spyOn(Resources.ins(), 'destroyRes');
  const texture = PSTextureMgr.ins().getPSTexture('dot');
  const comeLate = (): void => {
    // The only user leaves while the load is still running, so the texture arrives with nobody
    // holding it.
    texture.retain();
    texture.release();
    asked.at(-1)!.arrive(picture());
  };
  comeLate();
  texture.retain();
  asked.at(-1)!.arrive(picture());
  // Freeing at the moment of arrival would fail the check below. It has to wait for the clock, and
  // by then there is a user again.
  Clock.ins().step(16);
  expect(destroy).not.toHaveBeenCalled();
  texture.release();
  comeLate();
  Clock.ins().step(16);
  expect(destroy.mock.calls).toEqual([['dot']]);
});

test('a load that failed is tried again by the next user or after a while, and resident textures stay', () => {
  const destroy = vi.spyOn(Resources.ins(), 'destroyRes');
  const texture = PSTextureMgr.ins().getPSTexture('dot');
  PSTextureMgr.ins().regResident('dot');
  texture.retain();
  asked[0].arrive();
  // A second user sets off a new request at once, without any step of the clock.
  texture.retain();
  asked[1].arrive();
  // This time nobody new comes; the third request is due to the time passed alone.
  Clock.ins().step(2000);
  asked[2].arrive(picture('dot'));
  expect(texture.texture).not.toBeNull();
  texture.release();
  texture.release();
  // Two releases answer the two retains. The holder lets go of its texture, but a resident's
  // resource is not destroyed.
  expect([texture.texture, destroy.mock.calls]).toEqual([null, []]);
});

test('one release too many is logged', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Nobody has retained it, so the count falls from 0 to -1.
  PSTextureMgr.ins().getPSTexture('dot').release();
  expect(warn.mock.calls).toEqual([['PSTexture.release retainCount < 0', 'dot', -1]]);
});
