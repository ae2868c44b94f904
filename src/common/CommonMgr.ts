import { PlatformUtil } from '../boot/PlatformUtil';
import { PhpUtil } from '../engine/PhpUtil';
import { outside } from '../platform/outside';
import { single } from '../platform/single';
import { patchTable, patchTables, type RowPatch } from './cnfPatch';

const VERSION_KEY = 'FrontEnd_Online_Update_Version';

/** Changed rows of the tables and switches, fetched from the platform while the game runs. */
export class CommonMgr {
  static ins = single(() => new CommonMgr());
  private activeCodeSwitch = false;

  /** Empty until the first patch. */
  getFrontEndOnlineUpdateVersion(): string {
    return outside.store.get(VERSION_KEY) ?? '';
  }
  setFrontEndOnlineUpdateVersion(version: string): void {
    outside.store.set(VERSION_KEY, version);
  }

  /** Asks for a new patch, and applies it when there is one. */
  checkGameVersion(): void {
    const answered = (reply: { VER?: number | string } | null): void => {
      const version = String(reply?.VER || '');
      if (version && version !== this.getFrontEndOnlineUpdateVersion()) this.checkGameCnfInfo(version);
    };
    PhpUtil.post(updateUrl('VER'), {}, answered, (event) => console.error('checkGameVersionRequest error event:', event));
  }
  /** The version counts as reached once its rows are in: a patch that fails is asked for again. */
  checkGameCnfInfo(version = ''): void {
    const answered = (reply: { CNFJSONSTR?: string } | null): void => {
      if (!reply?.CNFJSONSTR) return;
      patchTables(reply.CNFJSONSTR);
      if (version) this.setFrontEndOnlineUpdateVersion(version);
    };
    PhpUtil.post(updateUrl('CNFJSONSTR'), {}, answered, (event) => console.error('checkGameCnfInfoRequest error event:', event));
  }
  changeCnfInfoByLineInfo(tableName: string, rowsById: RowPatch): void {
    patchTable(tableName, rowsById);
  }

  requestActivePlatforms(): void {
    const url = `${PlatformUtil.getPlatUrl()}activecode_chanel.php?channelString=${encodeURIComponent(PlatformUtil.getSDKName())}`;
    const answered = (reply: { result?: boolean } | null): void => {
      if (reply) this.activeCodeSwitch = !!reply.result;
    };
    PhpUtil.post(url, {}, answered, (event) => console.error('requestActivePlatforms error event:', event));
  }
  /** Whether the welfare panel has its gift-code tab. */
  isOpenActiveCode(): boolean {
    return this.activeCodeSwitch;
  }
}

function updateUrl(op: 'VER' | 'CNFJSONSTR'): string {
  const base = PlatformUtil.getPlatUrl() + PlatformUtil.getCnfUpdateName();
  return `${base}.php?plat_name=${encodeURIComponent(PlatformUtil.getPlatName())}&update_op=${op}`;
}
