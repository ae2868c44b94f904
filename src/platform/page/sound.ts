import type { Sound, SoundChannel } from '../outside';
import { single } from '../single';
import { withProps } from '../withProps';

const context = single(() => new AudioContext());
/** One player for all music: phones let only this one start by itself once a touch has started it. */
const music = single(() => withProps(new Audio(), { loop: true }));
const state = single(() => ({ touched: false, track: null as SoundChannel | null }));

/** Browsers keep silent until the player has touched the page, and after each call on a phone. */
export function openSound(): void {
  for (const type of ['pointerup', 'touchend', 'keydown']) document.addEventListener(type, wake, true);
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden) return wake();
    music().pause();
    void context().suspend();
  });
}
function wake(): void {
  state().touched = true;
  if (context().state !== 'running') void context().resume();
  if (state().track) startMusic();
}
function startMusic(): void {
  if (music().paused && !document.hidden)
    music()
      .play()
      .catch(() => {}); // not touched yet: the next touch tries again
}

/** Effects are decoded and music is streamed from its file: two minutes of decoded music would take 40 MB. */
export function makeSound(file: Uint8Array): Sound {
  let effect: Promise<AudioBuffer> | undefined;
  const playEffect = (): SoundChannel => {
    let source: AudioBufferSourceNode | undefined;
    let stopped = false;
    effect ??= context().decodeAudioData(file.slice().buffer as ArrayBuffer);
    effect.then(
      (buffer) => !stopped && (source = startEffect(buffer)),
      (error) => console.error('sound', error),
    );
    return { stop: () => ((stopped = true), source?.stop()) };
  };
  return { play: (loop) => (loop ? playMusic(file) : playEffect()) };
}

function startEffect(buffer: AudioBuffer): AudioBufferSourceNode | undefined {
  if (!state().touched || document.hidden) return undefined; // all that waited would sound at once
  const source = new AudioBufferSourceNode(context(), { buffer });
  source.connect(context().destination);
  source.start();
  return source;
}

function playMusic(file: Uint8Array): SoundChannel {
  const url = URL.createObjectURL(new Blob([file as BlobPart], { type: 'audio/mpeg' }));
  const track: SoundChannel = {
    stop: () => {
      URL.revokeObjectURL(url);
      if (state().track !== track) return;
      state().track = null;
      music().pause();
    },
  };
  state().track = track;
  music().src = url;
  startMusic();
  return track;
}
