import { type DisplayEvent, Ev_TouchCancel, Ev_TouchEnd, Ev_TouchMove } from '../events';
import { Stage } from '../Stage';
import { TAKEN } from '../Touches';

/** Follows the finger that went down over the whole stage until it lifts. Returns a function that stops it early. */
export function followTouch({ finger }: DisplayEvent, moved: (event: DisplayEvent) => void, lifted: () => void): () => void {
  const stage = Stage.ins();
  const move = (event: DisplayEvent): void => {
    if (event.finger === finger) moved(event);
  };
  const end = (): void => {
    stage.off(Ev_TouchMove, move, null, true);
    stage.off(Ev_TouchEnd, lift, null, true);
    stage.off(Ev_TouchCancel, lift, null, true);
  };
  const lift = (event: DisplayEvent): void => {
    if (event.data === TAKEN || event.finger !== finger) return;
    end();
    lifted();
  };
  stage.on(Ev_TouchMove, move, null, true);
  stage.on(Ev_TouchEnd, lift, null, true);
  stage.on(Ev_TouchCancel, lift, null, true);
  return end;
}
