import type { Sound, SoundChannel } from '../outside';
import { single } from '../single';
import { dropFile, keepFile } from './files';
import { host } from './host';

/** Starts each piece of music that is playing. */
const music = single(() => new Set<() => void>());

/** Hosts silence all while they are hidden or the phone rings, and leave it so. */
export function openSound(): void {
  const resume = (): void => music().forEach((play) => play());
  host.onShow(resume);
  host.onAudioInterruptionEnd(resume);
}

export function makeSound(bytes: Uint8Array): Sound {
  let effect: Promise<string> | undefined;
  return {
    play: (loop) => {
      if (!loop) return play((effect ??= keepFile(bytes)), false);
      const file = keepFile(bytes);
      const channel = play(file, true);
      const stop = (): void => (channel.stop(), void file.then(dropFile, () => {})); // a megabyte each
      return { stop };
    },
  };
}

function play(file: Promise<string>, loop: boolean): SoundChannel {
  const player = host.createInnerAudioContext({ useWebAudioImplement: !loop }); // quicker to start, and keeps all of it in memory
  const start = (): void => player.play();
  let over = false;
  const stop = (): void => {
    if (over) return;
    over = true;
    music().delete(start);
    player.destroy();
  };
  player.loop = loop;
  player.onEnded(() => loop || stop());
  file.then(
    (src) => {
      if (over) return;
      if (loop) music().add(start);
      player.src = src;
      start();
    },
    (error) => console.error('sound', error),
  );
  return { stop };
}
