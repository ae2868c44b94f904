import { single } from '../platform/single';
import { SN } from './SN';

type Param = string | number | null;

/** Every text of the client, by key. pending: the tables */
export class StrUtil {
  static ins = single(() => new StrUtil());
  static i = this.ins;
  readonly #texts: Record<string, string> = Object.create(null);
  init(): void {
    for (const row of Object.values(SN.CNF('strcnf') ?? {})) this.#texts[row.key] = row.msg;
  }
  getString(key: string): string {
    return this.#texts[key] || key;
  }
  GS(key: string): string {
    return this.getString(key);
  }
  hasString(_key: string): boolean {
    return false;
  }
  getParamStr(key: string, p1?: Param, p2?: Param, p3?: Param): string {
    const params = [p1, p2, p3];
    return params.reduce<string>(
      (text, param, i) => (param == null ? text : text.replaceAll(`PARAM${i + 1}`, () => String(param))),
      this.getString(key),
    );
  }
  GPS(key: string, p1?: Param, p2?: Param, p3?: Param): string {
    return this.getParamStr(key, p1, p2, p3);
  }
}
