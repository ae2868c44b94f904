import { tableRows } from '../engine/tableRows';
import { single } from '../platform/single';
import { BaseParam } from './BaseParam';
import { serverCnf } from './platform/page';
import { SN } from './SN';
import { StrCnf } from './StrCnf';

type Param = string | number | null;

/** Every text of the client, by key. */
export class StrUtil {
  static ins = single(() => new StrUtil());
  static i = this.ins;
  /** The page's, until a table has others. */
  private readonly _str_cnfs = new Map<string, string>(Object.entries(serverCnf().TEXTS ?? {}));
  private _inited = false;
  private _inited_login = false;

  init(): void {
    this._inited = this.#load('strcnf', 'StrUtil.init', this._inited);
  }
  /** The texts of the login module. */
  init_login(): void {
    this._inited_login = this.#load('strcnflogin', 'StrUtil.init_login', this._inited_login);
  }
  /** A missing table may come later. */
  #load(name: string, log: string, loaded: boolean): boolean {
    console.log(`${log}1`, loaded);
    if (loaded) return true;
    console.log(`${log}2`);
    const table = SN.CNF(name);
    if (!table) return false;
    for (const { key, msg } of tableRows(table)) this._str_cnfs.set(key, msg);
    console.log(`${log}3`);
    return true;
  }

  getString(key: string): string {
    return StrCnf[key] || this.#find(key) || key;
  }
  /** Before the main module has started, the log-in may ask for what only the game's table has. */
  #find(key: string): string | undefined {
    if (!this._inited && BaseParam.LOADED_CNF_GRP && !this._str_cnfs.has(key)) this.init();
    return this._str_cnfs.get(key);
  }
  GS(key: string): string {
    return this.getString(key);
  }
  hasString(key: string): boolean {
    return !!this.#find(key);
  }
  /** The text with PARAM1 to PARAM3 filled in; without a parameter its placeholder stays. */
  getParamStr(key: string, p1?: Param, p2?: Param, p3?: Param): string {
    const params = [p1, p2, p3];
    return this.getString(key).replace(/PARAM([123])/g, (placeholder, n) => String(params[n - 1] ?? placeholder));
  }
  GPS(key: string, p1?: Param, p2?: Param, p3?: Param): string {
    return this.getParamStr(key, p1, p2, p3);
  }
}
