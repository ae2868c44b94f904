/*
 * Reads from tables which files to load ahead, hands a loaded configuration group to the manager
 * that fits its key, and fetches the create-role pictures early. The file lists come from
 * `SN.CNF`, so they depend on the tables that are registered when the list is asked for. The
 * pictures are picked through `RoleCfg`, as skeleton textures or as portraits.
 */
import { CnfMgr } from '../engine/CnfMgr';
import { IntfcProxy } from '../engine/IntfcProxy';
import { MCCnfMgr } from '../engine/mc/MCCnfMgr';
import { PSCnfMgr } from '../engine/particle/PSCnfMgr';
import { tableRows } from '../engine/tableRows';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { PlatformUtil } from './PlatformUtil';
import { RoleCfg } from './RoleCfg';
import { SkelCnfMgr } from './skel/SkelCnfMgr';
import { SN } from './SN';
import { AssetAdapter } from './ui/AssetAdapter';

const WARMED = 'preloadCreateRoleUIRes';
const WARM_DELAY_MS = 1000;

/** Which files are loaded ahead, and what becomes of a loaded configuration group. */
export class ResUtil {
  /** The files that a table lists, each once. */
  static getResList(table: string): string[] {
    // Runs on every call and keeps the order of the rows; of a file named twice, the first place
    // counts.
    return [...new Set(tableRows(SN.CNF(table)).map(({ res }) => res as string))];
  }
  static getPreloadResList = (): string[] => ResUtil.getResList('preloadres');
  static getResidentImageList = (): string[] => ResUtil.getResList('residentimage');
  static getResidentUIList = (): string[] => ResUtil.getResList('residentui');
  static getResidentParticleList = (): string[] => ResUtil.getResList('residentparticle');
  static getResidentMCList = (): string[] => ResUtil.getResList('residentmc');

  /** By the beginning of its key: tables, the list of movie clips or particle effects. */
  static regCnfGrp(resKey: string): void {
    // The same flag chooses the zip or the JSON reader in each branch. A key with none of the
    // three beginnings is ignored without a message.
    const isZip = PlatformUtil.isCnfZip();
    if (resKey.startsWith(CnfMgr.CNFGRP_RESKEY)) {
      if (isZip) IntfcProxy.getCnfMgr().registerCnfGrpZip(resKey);
      else IntfcProxy.getCnfMgr().registerCnfGrpJson(resKey);
    } else if (resKey.startsWith('mcmanifest')) {
      if (isZip) MCCnfMgr.ins().initZip();
      else MCCnfMgr.ins().initJson();
    } else if (resKey.startsWith('pscnfgrp')) {
      if (isZip) PSCnfMgr.ins().registerCnfGrpZip(resKey);
      else PSCnfMgr.ins().registerCnfGrpJson(resKey);
    }
  }

  /** Once per device the pictures of the create-role screen load ahead. */
  static preloadCreateRoleUIRes(): void {
    if (outside.store.get(WARMED) === 'true') return;
    // Set before the wait and not after it, so a second call within that second finds the mark and
    // starts no second timer.
    outside.store.set(WARMED, 'true');
    Clock.ins().after(WARM_DELAY_MS, () => {
      for (const source of createRolePictures()) AssetAdapter.getAssetByUrl(source);
    });
  }
}

function createRolePictures(): string[] {
  const role = RoleCfg.ins();
  // Must make the same choice as `CreateRoleUI.refeshRoleImg`, or the files loaded here are not
  // the ones shown there.
  const figure = (profession: number): string =>
    PlatformUtil.isUseSkel() ? SkelCnfMgr.ins().getSkelTexPath(role.getSkelByProfession(profession)) : role.getPortraitUrlByProfession(profession);
  return ['resource/ui/bg/chuangjianjuese3.jpg', ...[1, 2, 3, 4].map(figure)];
}
