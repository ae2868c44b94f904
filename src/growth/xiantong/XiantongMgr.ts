/*
 * Keeps one wearing record for each xiantong in a map, under the record's xiantongId. initData
 * takes a whole list and replaces what was there, while initWearingInfo puts in or replaces a
 * single record.
 */
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** The bag ids of what one xiantong wears. */
export type WearingInfo = NonNullable<Messages['XianTongBookPutOnRes']['info']>;

/** What each xiantong wears. */
export class XiantongMgr {
  static ins: () => XiantongMgr = singleState(() => new XiantongMgr());
  private readonly _wearingInfos = new Map<number, WearingInfo>();

  clear(): void {
    this.clearData();
  }
  clearData(): void {
    this._wearingInfos.clear();
  }
  initData(info: Messages['XianTongBookInfoNty']['info']): void {
    // Cleared first, so that a xiantong absent from the new list keeps no old record. A missing
    // info leaves the map empty.
    this.clearData();
    for (const record of info?.wearingInfo ?? []) this.initWearingInfo(record);
  }
  initWearingInfo(record: WearingInfo): void {
    this._wearingInfos.set(record.xiantongId, record);
  }
  getWearingInfo(xiantongId: number): WearingInfo | undefined {
    return this._wearingInfos.get(xiantongId);
  }
  getWearingIds(): number[] {
    return [...this._wearingInfos.keys()];
  }
}
