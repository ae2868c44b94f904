/*
 * Holds the sign-in state: days signed in, pieces owned, day rewards taken and whether the final
 * reward is taken. A full push replaces all of it, while answers to claims mark single rewards in
 * between.
 */
import { TakenList } from '../../../common/claim/TakenList';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/**
 * The numbers that the whole picture needs. Positions 1, 2, 3 and 5 are not enough; adding 4
 * completes it, in whatever order they come.
 */
const PIECES = [1, 2, 3, 4, 5];
type Info = Messages['SignInCollectTaskNty'];
const makeState = () => ({ received: false, positions: [] as readonly number[], signInDays: 0, taskIds: new TakenList() });

/** The days on which the player signed in, and the pieces of the picture that came with them. */
export class ContinueSignInMgr {
  static ins = singleState(() => new ContinueSignInMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initCollectInfo(received: Info['received'], positions: Info['positions'], signInDays: Info['signInDays'], taskIds: Info['taskIds']): void {
    // Starts from a fresh list of taken ids, so marks made through addGotId do not outlive a full
    // push that lacks them.
    this.state = { received, positions, signInDays, taskIds: new TakenList() };
    this.state.taskIds.init(taskIds);
  }
  setRece(): void {
    this.state.received = true;
  }
  addGotId = (id: number): void => this.state.taskIds.add(id);

  isGetAllPintu = (): boolean => PIECES.every((piece) => this.state.positions.includes(piece));
  isGetFinalRwd = (): boolean => this.state.received;
  getPosArr = (): readonly number[] => this.state.positions;
  getSignInDays = (): number => this.state.signInDays;
  getTaskIds = (): readonly number[] => this.state.taskIds.all();
  isInGotIds = (id: number): boolean => this.state.taskIds.has(id);
}
