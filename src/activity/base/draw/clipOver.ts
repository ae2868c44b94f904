import { addMcToGrp, removeMcFromGrp } from '../../../common/uiEffect';
import type { Timer } from '../../../platform/Clock';
import type { SceneNode } from '../../../platform/SceneNode';

interface Panel {
  after(ms: number, fn: () => void): Timer;
}

/** A play for `Playback`: a clip over one of the parts that `group` covers, such as a box that opens. */
export function clipOver(
  panel: Panel,
  group: SceneNode,
  part: SceneNode,
  clip: string,
  ms: number,
): { play(_: unknown, done: () => void): void; stop(): void } {
  let timer: Timer | undefined;
  const stop = (): void => {
    timer?.stop();
    removeMcFromGrp(group, clip);
  };
  return {
    stop,
    play(_, done) {
      addMcToGrp(group, clip, part.x + (part.width - group.width) / 2, part.y + (part.height - group.height) / 2, clip, 1);
      timer = panel.after(ms, () => {
        stop();
        done();
      });
    },
  };
}
