import { LoadingLayer } from './LoadingLayer';

/** The same bars while the client starts: they do not keep a player waiting who has everything already. */
export class StartLoadingLayer extends LoadingLayer {
  protected override get isFast(): boolean {
    return super.isFast || this.isDone;
  }
}
