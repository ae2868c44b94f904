import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

const nothing = () => ({ isGetAll: false, createDays: 0, loginDays: 0 });

/** The gifts of a role's first eight days, and how old the role is. pending: the icon of its button */
export class LoginGiftMgr {
  static ins = singleState(() => new LoginGiftMgr());
  private readonly taken = new TakenList();
  private fromServer = nothing();

  clear(): void {
    this.taken.clear();
    this.fromServer = nothing();
  }
  initLoginGift = (ids: readonly number[]): void => this.taken.init(ids);
  setLoginGift = (id: number): void => this.taken.add(id);
  isInLoginGift = (id: number): boolean => this.taken.has(id);
  setIsGetLoginGift(isGetAll: boolean): void {
    this.fromServer.isGetAll = isGetAll;
  }
  isGetAllLoginGift = (): boolean => this.fromServer.isGetAll;
  /** 1 on the day on which the role was made. */
  initCreateDays(days: number): void {
    this.fromServer.createDays = days;
  }
  getCreateDays = (): number => this.fromServer.createDays;
  initLoginDays(days: number): void {
    this.fromServer.loginDays = days;
  }
  getLoginDays = (): number => this.fromServer.loginDays;
}
