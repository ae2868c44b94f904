import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The demon shrine. pending: all but its records */
export class YaoshendianMgr {
  static ins = singleState(() => new YaoshendianMgr());
  protected info?: Messages['YaoshenShrinesNty'];
  protected reports: readonly Messages['CommonKV1'][] = [];

  clear(): void {
    this.info = undefined;
    this.reports = [];
  }
  initYaoshendianInfo(info: Messages['YaoshenShrinesNty']): void {
    this.info = info;
  }
  /** Of the last fight in each stage: stage id, report id. */
  setReportInfos(reports: readonly Messages['CommonKV1'][]): void {
    this.reports = reports;
  }
  /** A fight of others is looked at again. */
  isViewReport(): boolean {
    return false;
  }
}
