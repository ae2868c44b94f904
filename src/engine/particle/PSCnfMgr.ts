import { single } from '../../platform/single';

/** The definitions of all particle effects. pending: all */
export class PSCnfMgr {
  static ins = single(() => new PSCnfMgr());
  static i = this.ins;
  init(): void {}
  registerCnfGrpJson(_resKey: string): void {}
  registerCnfGrpZip(_resKey: string): void {}
}
