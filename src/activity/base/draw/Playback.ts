import type { Answer, Params } from '../../../app/contracts';
import type { PanelRun } from '../../../app/PanelUILayer';
import { NetMsgHdlr, type Refused, unlessAsked } from '../../../boot/NetMsgHdlr';
import { Clock } from '../../../platform/Clock';
import { forThisLogin, singleState } from '../../../platform/single';

interface Panel {
  /** The player sees the panel. */
  readonly shown: boolean;
  readonly closed: boolean;
  onClose(fn: () => void): void;
  addRun(run: PanelRun): void;
  onNewDay(redraw: () => void): void;
}
/** Something that the panel shows over time. */
export interface Play<Reply = void> {
  /** Shows the reply and calls `done` at the end. */
  play(reply: Reply, done: () => void): void;
  /** Takes back what is half shown when the play is broken off. */
  stop?(): void;
  /** Tells what the reply brought: after the play, or at once when nobody watches it. */
  gains?(reply: Reply): void;
  /** The server has said no, or the line is down. */
  refused?(): void;
}

/** The boards on which a draw is under way or its play is running. */
const playing = singleState(() => new Set<Playback>());
/** Holds `DRAW` while a draw that no board has asked for is on its way. */
const underWay = singleState(() => new Set<unknown>());
const DRAW = 'draw';

/** A draw that nothing plays, as from the list of the last prizes. It shares one lock with the boards: only one thing is drawn at a time. */
export function drawOnce<Id extends number>(id: Id, params: Params<Id>, done?: (reply: Answer<Id>) => void): void {
  if (playing().size) return;
  const send = (granted: (reply: Answer<Id>) => void, refused: Refused): void => NetMsgHdlr.ins().requestMsg(id, params, granted, null, refused);
  unlessAsked(underWay(), DRAW, send, done);
}

/**
 * A draw, a throw, a walk: the panel plays what its manager knows already. One at a time, and meanwhile the panel is not redrawn.
 * It ends when the panel closes or its tab is left.
 */
export class Playback {
  private isPlaying = false;
  private finishNow?: () => void;
  private isStale = false;

  constructor(
    private readonly panel: Panel,
    private readonly redrawPanel: () => void,
  ) {
    panel.onNewDay(() => this.redraw());
    panel.onClose(() => this.finish());
    panel.addRun({ update: () => {}, stop: () => this.finish() });
  }

  /** A draw is under way, so another can't begin. */
  get busy(): boolean {
    return this.isPlaying || underWay().size > 0;
  }
  private lock(): void {
    this.isPlaying = true;
    playing().add(this);
  }

  /** Now, or after the play; a panel that has closed meanwhile rests. */
  redraw(): void {
    this.isStale = this.isPlaying;
    if (!this.isPlaying && !this.panel.closed) this.redrawPanel();
  }
  /** Asks the server and plays its reply. Who does not watch any more is shown the gains at once. */
  send<Id extends number>(id: Id, params: Params<Id>, { play, stop, gains, refused }: Play<Answer<Id>>): void {
    if (this.busy) return;
    this.lock();
    const answered = (reply: Answer<Id>): void => {
      this.begin({ play: (_, done) => play(reply, done), ...(stop && { stop }) }, () => gains?.(reply), true);
    };
    NetMsgHdlr.ins().requestMsg(id, params, answered, null, () => {
      this.unlock();
      refused?.();
    });
  }
  /** Plays first and goes on then; whoever leaves before has changed his mind. */
  run(play: Play, then: () => void): void {
    if (!this.busy) this.begin(play, then, false);
  }
  /** Ends at once what is being played. */
  finish(): void {
    this.finishNow?.();
  }

  private begin({ play, stop }: Play, then: () => void, always: boolean): void {
    this.lock();
    const end = (goOn: () => void): void => {
      if (!this.finishNow) return;
      delete this.finishNow;
      this.unlock();
      goOn();
    };
    this.finishNow = () => {
      stop?.();
      end(() => always && Clock.ins().nextFrame(forThisLogin(then))); // by then it is known what the player sees instead
    };
    if (this.panel.shown) play(undefined, () => end(then));
    else this.finish();
  }
  private unlock(): void {
    this.isPlaying = false;
    playing().delete(this);
    if (this.isStale) this.redraw();
  }
}
