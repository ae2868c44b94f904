/*
 * Plays clips on the real stage and moves the shared clock by hand, then compares frames, events
 * and hits with what the frame times give. The clips share one small action of ten frames at 100
 * ms each, unless a test sets another rate. A clip plays only on the stage, so `makeClip` adds it
 * there first; load 0 on the clock shows that a clip which ended or left the stage has given up
 * its frame callback.
 */
import { expect, test } from 'vitest';
import { Clock } from '../Clock';
import { Ev_Complete } from '../events';
import { BitmapData, Texture } from '../res/Texture';
import { SceneNode } from '../SceneNode';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { ClipDataFactory } from './ClipData';
import { Ev_ClipFrame, Ev_LoopComplete, MovieClip } from './MovieClip';

/** "stand" has the frames 1 to 4, "run" 5 to 10; 10 frames a second. */
function makeFactory(): ClipDataFactory {
  const factory = new ClipDataFactory();
  // The durations add up to 2 + 1 + 1 + 6 = 10 frames. The labels are out of order and have no
  // `end`: sorted by frame, "stand" ends at 4, just before "run", and "run" at the last frame, 10.
  factory.set = {
    frameRate: 10,
    frames: [{ res: 'a', duration: 2 }, { res: 'b', x: 5 }, { res: 'c' }, { res: 'a', duration: 6 }],
    labels: [
      { name: 'run', frame: 5 },
      { name: 'stand', frame: 1 },
    ],
    events: [{ name: 'step', frame: 7 }],
    res: { a: { x: 0, y: 0, w: 10, h: 20 }, b: { x: 10, y: 0, w: 30, h: 20 }, c: { x: 40, y: 0, w: 10, h: 20 } },
  };
  return factory;
}
function makeClip(factory = makeFactory()): MovieClip {
  const clip = Stage.ins().addChild(new MovieClip());
  clip.clipData = factory.build();
  return clip;
}
const sheet = (): Texture => new Texture(new BitmapData(null, 64, 64));

test('a label repeats its own frames at the rate of the data, or of the clip', () => {
  const clip = makeClip();
  clip.gotoAndPlay('stand', -1);
  Clock.ins().advance(300);
  expect([clip.currentFrame, clip.currentLabel]).toEqual([4, 'stand']);
  Clock.ins().advance(100);
  expect(clip.currentFrame).toBe(1);
  clip.frameRate = 2.5;
  // A frame now lasts 1000 / 2.5 = 400 ms, so 800 ms lead from frame 1 to 3.
  Clock.ins().advance(800);
  expect(clip.currentFrame).toBe(3);
});

test('a counted clip plays its times, tells of each, and stays on its last frame', () => {
  const clip = makeClip();
  const told: string[] = [];
  for (const type of [Ev_LoopComplete, Ev_Complete]) clip.on(type, () => told.push(type));
  clip.gotoAndPlay('stand', 2);
  // One play takes 400 ms: the first ends at 400, the second would end at 800.
  Clock.ins().advance(780);
  expect(told).toEqual([Ev_LoopComplete]);
  Clock.ins().advance(1000);
  expect(told).toEqual([Ev_LoopComplete, Ev_LoopComplete, Ev_Complete]);
  expect([clip.currentFrame, clip.isPlaying]).toEqual([4, false]);
  clip.gotoAndPlay('stand'); // the count stays two
  Clock.ins().advance(1000);
  // Two more plays tell three more events, as the first two did.
  expect(told).toHaveLength(6);
  expect(Clock.ins().load).toBe(0);
});

test('a label that is not there and data that is not valid change nothing', () => {
  const clip = makeClip();
  clip.gotoAndStop(3);
  clip.gotoAndPlay('fly', 1);
  expect([clip.currentFrame, clip.isPlaying]).toEqual([3, false]);
  clip.clipData = new ClipDataFactory().build();
  clip.gotoAndPlay(2);
  // `play` does turn playing on, but without valid data no frame advances.
  clip.play();
  Clock.ins().advance(500);
  expect([clip.currentFrame, clip.shownFrame]).toEqual([0, null]);
});

test('after a pause a clip shows what it has missed', () => {
  const clip = makeClip();
  clip.frameRate = 12;
  let loops = 0;
  clip.on(Ev_LoopComplete, () => loops++);
  clip.gotoAndPlay(1, 5);
  MovieClip.PAUSE_UPDATE = true;
  Clock.ins().advance(2000);
  expect(clip.currentFrame).toBe(1);
  MovieClip.PAUSE_UPDATE = false;
  Clock.ins().step(1);
  // A frame lasts 83.3 ms, so 2000 ms are 24 frames on from frame 1: two loops of ten and frame 5.
  // The count of 5 matters, since an endless clip may skip missed loops.
  expect(loops * 10 + clip.currentFrame).toBe(25);
});

test('a clip that is taken away for a while goes on where it was, and one that slept for hours does not make up all its loops', () => {
  const clip = makeClip();
  clip.gotoAndPlay('stand', 1);
  Clock.ins().advance(160);
  clip.removeSelf();
  expect(Clock.ins().load).toBe(0);
  Clock.ins().advance(5000);
  Stage.ins().addChild(clip);
  Clock.ins().advance(60);
  // Frame 2 had been shown for 60 ms when the clip left. Its time starts anew on return, so 60 ms
  // more don't reach frame 3.
  expect([clip.currentFrame, clip.isPlaying]).toEqual([2, true]);
  let loops = 0;
  clip.on(Ev_LoopComplete, () => loops++);
  clip.play(-1);
  Clock.ins().step(3_600_000);
  // An hour holds 9000 loops of 400 ms; all but about the last are skipped in one go.
  expect(loops).toBeLessThan(3);
});

test('frame events come once for each time that the frame is reached, by the data or by the clip', () => {
  const clip = makeClip();
  const told: string[] = [];
  clip.on(Ev_ClipFrame, (event) => told.push(event.data));
  clip.gotoAndPlay('run', -1);
  Clock.ins().advance(1200);
  // "run" lasts 600 ms and reaches frame 7 after 200 and after 800 ms.
  expect(told).toEqual(['step', 'step']);
  // The index is the frame number, so place 0 stays empty. This list replaces the data's events.
  clip.frameEvents = ['', '1', '2'];
  clip.gotoAndPlay('stand', 1);
  Clock.ins().advance(1000);
  expect(told.slice(2)).toEqual(['1', '2']);
});

test('a texture that comes later reaches the clips that were made before, and is marked as shown', () => {
  const factory = makeFactory();
  const clip = makeClip(factory);
  clip.gotoAndStop(3);
  // Frame 3 is part "b", as "a" takes the first two. Its offset is known before the sheet is in.
  expect(clip.shownFrame).toEqual({ texture: null, x: 5, y: 0 });
  factory.texture = sheet();
  factory.texture.bitmapData.resKey = 'hero_stand';
  expect(clip.shownFrame?.texture).toMatchObject({ x: 10, width: 30 });
  // The part is drawn from x 5 on, so 6 hits it and 1 lies to its left.
  expect([clip.hitTest(6, 1), clip.hitTest(1, 1)]).toEqual([clip, null]);
  clip.removeSelf();
  expect([...BitmapData.getDisposeResKeys()]).toEqual(['hero_stand']);
});

test('an effect that takes no taps does not widen the button on which it plays', () => {
  const button = withProps(Stage.ins().addChild(new SceneNode()), { touchChildren: false });
  const clip = button.addChild(makeClip(Object.assign(makeFactory(), { texture: sheet() })));
  clip.gotoAndStop(1);
  const hit = (): unknown => button.hitTest(1, 1);
  // Taken before the clip stops accepting taps, as `hit` asks anew on each call.
  const wide = hit();
  clip.touchEnabled = false;
  expect([wide, hit()]).toEqual([button, null]);
});
