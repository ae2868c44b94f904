import { LoadingLayer } from './LoadingLayer';

/** The same bars while the client starts: they show at once how far it is, so nobody waits for them. */
export class StartLoadingLayer extends LoadingLayer {
  override update(dt: number): void {
    this.cur_percent1 = Math.max(this.cur_percent1, this.tar_percent1);
    this.cur_percent2 = Math.max(this.cur_percent2, this.tar_percent2);
    super.update(dt);
  }
}
