import { single } from '../../platform/single';

/** Chat lines about escorts. pending: all but its tick */
export class YabiaoMsgTrigger {
  static ins = single(() => new YabiaoMsgTrigger());
  update_1min(_dt: number): void {}
}
