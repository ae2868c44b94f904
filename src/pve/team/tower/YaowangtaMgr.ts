import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The tower of the demon kings. pending: all but the record */
export class YaowangtaMgr {
  static ins = singleState(() => new YaowangtaMgr());
  protected info?: Messages['YaowangtaNty'];

  clear(): void {
    this.info = undefined;
  }
  initYaowangtaInfo(info: Messages['YaowangtaNty']): void {
    this.info = info;
  }
}
