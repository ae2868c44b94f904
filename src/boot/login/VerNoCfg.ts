import { tableRows } from '../../engine/tableRows';
import { single } from '../../platform/single';
import { getSDKName } from '../platform/hostFlags';
import { SN } from '../SN';

/** `sdk_names`, and a text for each place under "VER_TIP_" and its key. */
type PublishVer = { sdk_names: string[] } & Record<`VER_TIP_${string}`, string | undefined>;

/** The client's version, and what each publisher has to say beside it. */
export class VerNoCfg {
  static ins = single(() => new VerNoCfg());
  static readonly VERSION = '1.0';
  /** Builds that say nothing. */
  static readonly NO_PUB_VER_SDK_NAMES: readonly string[] = ['plain'];

  getVersion(): string {
    return VerNoCfg.VERSION;
  }
  hasPubVer(): boolean {
    return !VerNoCfg.NO_PUB_VER_SDK_NAMES.includes(getSDKName());
  }
  getPublishVerCnf(): PublishVer | null {
    return tableRows<PublishVer>(SN.CNF('publishver')).find((row) => row.sdk_names.includes(getSDKName())) ?? null;
  }
  getVerTip(key: string): string {
    return this.getPublishVerCnf()?.[`VER_TIP_${key}`] ?? '';
  }
  getVerTipColor(): number {
    return parseInt(this.getVerTip('COLOR'), 16) || 0;
  }
}
