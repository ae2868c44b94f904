import { afterEach, beforeEach, expect, test } from 'vitest';
import { Clock } from '../Clock';
import { Ev_Complete } from '../events';
import { assets } from '../res/assets';
import { BitmapData, Texture } from '../res/Texture';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { Group, Image } from './controls';

const before = assets.source;
let asked: string[] = [];
let deliver: (() => void)[] = [];
beforeEach(() => {
  asked = [];
  deliver = [];
  assets.source = {
    getAsset: (source, done) => {
      asked.push(source);
      deliver.push(() => done(new Texture(new BitmapData(null, source.length * 10, 8)), source));
    },
  };
});
afterEach(() => {
  assets.source = before;
  Image.LAZY_SOURCE = false;
});

function makeImage(lazy: boolean, source = ''): Image {
  Image.LAZY_SOURCE = lazy;
  return withProps(new Image(), { source });
}

test('a lazy image in a hidden group loads when the group is shown, any other at once', () => {
  const group = Stage.ins().addChild(new Group());
  group.visible = false;
  const lazy = group.addChild(makeImage(true, 'later'));
  group.addChild(makeImage(false, 'now'));
  expect(asked).toEqual(['now']);
  lazy.source = 'latest';
  Clock.ins().advance(100);
  expect(asked).toEqual(['now']);
  group.visible = true;
  expect(asked).toEqual(['now']);
  Clock.ins().step(20);
  expect(asked).toEqual(['now', 'latest']);
  lazy.source = 'seen';
  lazy.source = 'seen';
  expect(asked).toEqual(['now', 'latest', 'seen']);
  expect(Clock.ins().load).toBe(0);
});

test('an image off the stage waits, and only the last source counts', () => {
  const image = makeImage(false, 'first');
  image.so = 'ab';
  expect(asked).toEqual([]);
  Stage.ins().addChild(image);
  image.source = 'abcd';
  let known = 0;
  image.on(Ev_Complete, () => known++);
  for (const answer of deliver.toReversed()) answer();
  expect([asked, known, image.width]).toEqual([['ab', 'abcd'], 1, 40]);
  image.source = '';
  expect([image.texture, image.width]).toEqual([null, 0]);
});

test('an empty place has a picture of its own, which takes no taps', () => {
  const image = Stage.ins().addChild(withProps(makeImage(false), { vacant: 'free', width: 70, height: 70 }));
  const look = (): unknown[] => [asked.at(-1), image.hitTest(5, 5) === image];
  expect(look()).toEqual(['free', false]);
  image.source = 'icon';
  deliver[0]();
  expect([...look(), image.texture]).toEqual(['icon', true, null]);
  image.source = '';
  expect(look()).toEqual(['free', false]);
});

test('a picture that was freed meanwhile is loaded again with the next showing', () => {
  const image = Stage.ins().addChild(makeImage(false, 'icon'));
  deliver[0]();
  image.removeSelf();
  BitmapData.dispose(image.texture!.bitmapData);
  Stage.ins().addChild(image);
  expect(asked).toEqual(['icon', 'icon']);
});

test('a picture that did not come is asked for again: a few times, and with the next showing', () => {
  const working = assets.source;
  assets.source = { getAsset: (source, done) => (asked.push(source), done(undefined, source)) };
  const image = Stage.ins().addChild(makeImage(false, 'bar'));
  Clock.ins().advance(600_000, 1000);
  expect(asked).toHaveLength(4);
  image.removeSelf();
  Stage.ins().addChild(image).removeSelf();
  expect([asked.length, Clock.ins().load]).toEqual([5, 0]);

  Stage.ins().addChild(image);
  assets.source = working;
  Clock.ins().advance(2000);
  deliver[0]();
  expect(image.width).toBe(30);
});

test('a closed panel with unseen images leaves nothing running', () => {
  const group = Stage.ins().addChild(withProps(new Group(), { visible: false }));
  group.addChild(makeImage(true, 'a'));
  expect(Clock.ins().load).toBe(1);
  group.removeSelf();
  expect(Clock.ins().load).toBe(0);
});

test('an image takes taps while its picture is on the way, and none without a picture', () => {
  const image = Stage.ins().addChild(withProps(makeImage(false), { width: 70, height: 70 }));
  expect(image.hitTest(35, 35)).toBe(null);
  image.source = 'slow';
  expect(image.hitTest(35, 35)).toBe(image);
});
