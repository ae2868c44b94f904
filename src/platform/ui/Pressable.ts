import { type DisplayEvent, Ev_ReleaseOutside, Ev_RemovedFromStage, Ev_Tap, Ev_TouchBegin, Ev_TouchCancel, Ev_TouchEnd } from '../events';
import type { SceneNode } from '../SceneNode';
import { Component } from './Component';

const releases = new Set([Ev_TouchEnd, Ev_TouchCancel, Ev_ReleaseOutside, Ev_RemovedFromStage]);

/** A button in a row is pressed without the row. */
function nearest(target: unknown): Pressable | undefined {
  for (let at = target as SceneNode | null; at; at = at.parent) if (at instanceof Pressable) return at;
  return undefined;
}

/** A control that looks different while a finger is on it and while it is selected. */
export class Pressable extends Component {
  #pressed = false;
  #selected = false;

  /** Setting it in code raises no event. */
  get selected(): boolean {
    return this.#selected;
  }
  set selected(value: boolean) {
    if (value === this.#selected) return;
    this.#selected = value;
    this.invalidateState();
  }

  override get hearsTaps(): boolean {
    return true;
  }
  /** Not a listener, so that the control does not look as if a tap were bound already. */
  protected override notify(event: DisplayEvent, capture: boolean): void {
    if (!capture) {
      if (event.type === Ev_TouchBegin) this.#press(nearest(event.target) === this);
      else if (releases.has(event.type)) this.#press(false);
      else if (event.type === Ev_Tap) this.tapped();
    }
    super.notify(event, capture);
  }
  /** Before all who listen for the tap. */
  protected tapped(): void {}

  protected override get ownState(): string {
    const state = this.enabled && this.#pressed ? 'down' : super.ownState;
    return this.#selected ? `${state}AndSelected` : state;
  }
  #press(pressed: boolean): void {
    if (pressed === this.#pressed) return;
    this.#pressed = pressed;
    this.invalidateState();
  }
}
