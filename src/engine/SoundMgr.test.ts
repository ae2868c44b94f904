import { beforeEach, expect, test, vi } from 'vitest';
import { settle } from '../../testing/files';
import { Sound_BattleMusic, Sound_BtnTap, Sound_MainMusic } from '../ids/sounds';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { SoundMgr } from './SoundMgr';

const HIT = 2001;
let mgr: SoundMgr;
/** What was heard: "12000 loop", "12000 stop", "1001". */
let heard: string[];
let asked: number[];
/** Files come when the test says so; without a gate at once. */
let arrive: (id: number) => Promise<void>;

beforeEach(() => {
  mgr = new SoundMgr();
  heard = [];
  asked = [];
  const waiting = new Map<number, () => void>();
  outside.load = (url) => {
    const id = Number(/(\d+)\.mp3$/.exec(url)![1]);
    asked.push(id);
    return new Promise((done) => waiting.set(id, () => done(new TextEncoder().encode(String(id)))));
  };
  outside.makeSound = (file) => {
    const id = new TextDecoder().decode(file);
    return { play: (loop) => (heard.push(loop ? `${id} loop` : id), { stop: () => void heard.push(`${id} stop`) }) };
  };
  arrive = (id) => (waiting.get(id)!(), settle());
});

test('one music at a time: what was given up while it loaded is never heard', async () => {
  mgr.playBGMusic(Sound_MainMusic);
  mgr.playBGMusic(Sound_MainMusic);
  mgr.playBGMusic(Sound_BattleMusic);
  await arrive(Sound_MainMusic);
  await arrive(Sound_BattleMusic);
  expect(heard).toEqual(['12001 loop']);
  mgr.playBGMusic(Sound_MainMusic);
  expect(heard.slice(1)).toEqual(['12001 stop', '12000 loop']);
  mgr.stopBGMusic();
  expect(heard.at(-1)).toBe('12000 stop');
});

test('a music whose file fails is asked for again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { load } = outside;
  outside.load = () => Promise.reject(new Error('offline'));
  mgr.playBGMusic(Sound_MainMusic);
  await settle();
  outside.load = load;
  Clock.ins().advance(2000);
  await arrive(Sound_MainMusic);
  expect(heard).toEqual(['12000 loop']);
});

test('an effect that loads too long is not heard, the next one is at once', async () => {
  mgr.playEffect(HIT);
  mgr.playEffect(Sound_BtnTap);
  mgr.playEffect(Sound_BtnTap);
  Clock.ins().advance(900);
  await arrive(Sound_BtnTap);
  Clock.ins().advance(600);
  await arrive(HIT);
  expect(heard).toEqual(['1001']);
  mgr.playEffect(HIT);
  expect(heard).toEqual(['1001', '2001']);
});

test('no new sound starts while muted', async () => {
  mgr.playBGMusic(Sound_MainMusic);
  await arrive(Sound_MainMusic);
  mgr.playEffect(HIT);
  mgr.setSilent(true);
  await arrive(HIT);
  mgr.playEffect(HIT);
  mgr.playBGMusic(Sound_BattleMusic);
  expect(heard).toEqual(['12000 loop']);
});

test('a failed sound is loaded again by the next use', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { load } = outside;
  outside.load = () => Promise.reject(new Error('offline'));
  mgr.playBGMusic(Sound_MainMusic);
  mgr.playEffect(HIT);
  await settle();
  outside.load = load;
  mgr.playBGMusic(Sound_MainMusic);
  mgr.playEffect(HIT);
  expect(asked).toEqual([Sound_MainMusic, HIT]);
});

test('effects that nobody plays are unloaded after a minute, but for the tap', async () => {
  for (const id of [HIT, Sound_BtnTap]) {
    mgr.preloadEffect(id);
    await arrive(id);
  }
  Clock.ins().advance(62000, 1000);
  mgr.playEffect(HIT);
  mgr.playEffect(Sound_BtnTap);
  expect(heard).toEqual(['1001']);
  expect(asked).toEqual([HIT, Sound_BtnTap, HIT]);
});
