import type { Answer, Params } from '../../../app/contracts';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { stageTween } from '../../../common/uiMotion';
import { MathUtil } from '../../../engine/MathUtil';
import type { Timer } from '../../../platform/Clock';
import { sineInOut, Tween } from '../../../platform/Tween';
import type { Group, Image } from '../../../platform/ui/controls';
import { hasGold, payGold } from '../../../shop/pay';
import { Playback } from '../draw/Playback';

/** Milliseconds for which one face is seen while the die rolls. */
const FACE_TIME = 80;

/** Milliseconds after which a board that throws by itself looks again whether the player sees it. */
const LOOK_AGAIN = 1000;

/** The move that a throw has brought. */
export interface Move {
  /** The face of the die, 1 to 6; nothing for a move without a die. */
  face?: number;
  /** The cells on which the piece stops, one after another. */
  path: readonly number[];
}
/** What else belongs to a throw. */
interface Throw<Reply> {
  /** The face is known before: the die does not roll. */
  atOnce?: boolean;
  move(reply: Reply): Move;
  /** Tells the player what the piece has taken. */
  gains(reply: Reply): void;
}

/** A board on which a die moves a piece: it is thrown by hand or by itself, and the piece walks to where the server has put it. */
export abstract class DiceBoardUI<Data = void> extends PanelUILayer<Data> {
  declare headGrp: Group;
  /** The die, which shows its face. */
  declare diceImg?: Image;
  /** The cell on which the piece is drawn; the server may have it further on. */
  protected pos = 0;
  protected isSkipAni = false;
  protected isAutoThrow = false;
  protected readonly playback = new Playback(this, () => this.redraw());
  private isWalking = false;
  /** Ends the roll, or waits for the next throw. */
  private timer?: Timer;

  /** How long the die rolls, in milliseconds. */
  protected abstract readonly rollTime: number;
  /** Milliseconds that the piece takes for a cell. */
  protected abstract get walkSpeed(): number;
  /** Milliseconds between throws that follow by themselves. */
  protected autoInterval(): number {
    return 0;
  }
  /** The price of the next throw; `gold` is nothing where no row tells it. */
  protected abstract price(): { free: number; gold: number | undefined };
  /** Where the piece stands when it is on a cell. */
  protected abstract spotOf(cell: number): { x: number; y: number };
  /** How many cells further on it is. */
  protected abstract hopTo(cell: number): number;
  /** Called when the piece has come to a cell. */
  protected abstract arrive(cell: number, hop: number): void;
  /** Draws everything as the manager has it. */
  protected abstract redraw(): void;
  protected abstract sendThrow(point: number): void;
  /** Called after the last cell of a move; `done` ends the move. */
  protected walked(done: () => void): void {
    done();
  }
  protected isAutoOver(): boolean {
    return false;
  }

  /** Tells the player why nothing can be done now. */
  protected isCanHandle(): boolean {
    const doing = this.playback.busy && (this.isWalking ? 'walking' : 'throwing');
    const why = this.isAutoThrow ? 'auto_throwing' : doing;
    if (why) SN.AMTK(`weekendmonopoly_${why}`);
    return !why;
  }
  /** `point`: the face that the player has chosen, 0 for none. */
  protected throw(point = 0): void {
    const { free, gold } = this.price();
    const price = free > 0 ? 0 : gold;
    if (!hasGold(price)) this.setAutoThrow(false);
    payGold(price, () => this.sendThrow(point));
  }
  protected setAutoThrow(on: boolean): void {
    this.isAutoThrow = on;
    if (!on && !this.playback.busy) this.timer?.stop();
  }

  /** Asks the server, and shows what comes of it. */
  protected move<Id extends number>(id: Id, params: Params<Id>, { atOnce, move, gains }: Throw<Answer<Id>>): void {
    if (this.playback.busy) return;
    const rolls = !atOnce && !this.isSkipAni && !!this.diceImg;
    if (rolls) this.roll();
    this.isWalking = false;
    this.playback.send(id, params, {
      play: (reply, done) => this.show(move(reply), rolls, done),
      stop: () => this.stop(),
      gains: (reply) => {
        gains(reply);
        this.goOn();
      },
      refused: () => {
        this.stop();
        this.setAutoThrow(false);
      },
    });
  }
  private roll(): void {
    const die = this.diceImg!;
    this.tween(die, { loop: true })
      .call(() => this.showFace(MathUtil.randInRange(1, 6)))
      .wait(FACE_TIME);
  }
  protected showFace(face: number): void {
    if (this.diceImg) this.diceImg.source = `dice${face}`;
  }
  private show({ face, path }: Move, rolls: boolean, done: () => void): void {
    const start = (): void => {
      if (this.diceImg) Tween.removeTweens(this.diceImg);
      if (face) this.showFace(face);
      this.isWalking = true;
      this.walk(path, () => {
        this.playback.redraw();
        done();
      });
    };
    if (rolls && face) this.timer = this.after(this.rollTime, start);
    else start();
  }
  private walk([cell, ...rest]: readonly number[], done: () => void): void {
    if (cell === undefined) return this.walked(done);
    const hop = this.hopTo(cell);
    Tween.removeTweens(this.headGrp);
    stageTween(this.headGrp)
      .to(this.spotOf(cell), hop * this.walkSpeed, sineInOut)
      .call(() => {
        this.arrive(cell, hop);
        this.walk(rest, done);
      });
  }
  /** Ends the play and the automatic throws. */
  private stop(): void {
    this.timer?.stop();
    for (const moving of [this.diceImg, this.headGrp]) if (moving) Tween.removeTweens(moving);
    this.playback.redraw();
  }
  private goOn(): void {
    if (!this.isAutoThrow || this.closed) return;
    if (this.isAutoOver()) this.setAutoThrow(false);
    else this.throwIn(this.autoInterval());
  }
  /** Throws again after a while. A panel that is covered by another waits, so that it spends nothing unseen. */
  private throwIn(ms: number): void {
    this.timer = this.after(ms, () => {
      if (UILayerMgr.ins().isCovered(this)) this.throwIn(LOOK_AGAIN);
      else if (this.isAutoThrow) this.throw();
    });
  }
  /** Stops the automatic throws, so that a hidden tab spends nothing. */
  override onSubTabOut(): void {
    this.setAutoThrow(false);
    super.onSubTabOut();
  }
}
