import { TakenList } from '../../../common/claim/TakenList';
import { singleState } from '../../../platform/single';

const nothing = () => ({ isGetAll: false, createDays: 0, loginDays: 0 });
/** Days whose gift the button shows, and the number of its picture; the first that is not taken. */
const SHOWN: readonly (readonly [day: number, image: number])[] = [
  [1, 8],
  [2, 2],
  [7, 7],
  [8, 8],
];

/** The gifts of a role's first eight days, and how old the role is. */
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
  /** `days`: 1 on the day on which the role was made. */
  initCreateDays(days: number): void {
    this.fromServer.createDays = days;
  }
  getCreateDays = (): number => this.fromServer.createDays;
  initLoginDays(days: number): void {
    this.fromServer.loginDays = days;
  }
  getLoginDays = (): number => this.fromServer.loginDays;
  /** What the next great gift looks like; empty when all of them are taken. */
  getIconUrl(): string {
    const next = SHOWN.find(([day]) => !this.isInLoginGift(day));
    return next ? `resource/ui/activityicon/01batiandenglu${next[1]}.png` : '';
  }
}
