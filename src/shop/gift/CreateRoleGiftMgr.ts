import { singleState } from '../../platform/single';

/** Whether a new role has taken its gift. */
export class CreateRoleGiftMgr {
  static ins = singleState(() => new CreateRoleGiftMgr());
  private received = false;

  clear(): void {
    this.received = false;
  }
  initCreateRoleGift(received: boolean): void {
    this.received = received;
  }
  isGetCreateRoleGift = (): boolean => this.received;
}
