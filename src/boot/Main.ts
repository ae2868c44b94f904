import { SceneNode } from '../platform/SceneNode';

/** The root of all that the client draws: brings the client from nothing to the start scene. pending: the start-up */
export class Main extends SceneNode {
  constructor(readonly importMainMod: () => Promise<{ startMainMod(): void }>) {
    super();
  }
  initProxy(): void {}
  getRemoteResVerAsync(callback: () => void, thisObj?: unknown): void {
    callback.call(thisObj);
  }
  runGame(): void {}
}
