import { CnfMgr } from '../engine/CnfMgr';
import { groupEntry } from '../engine/groups';
import { IntfcProxy } from '../engine/IntfcProxy';
import { MapLayer } from '../engine/map/MapLayer';
import { MCFtry } from '../engine/mc/MCFtry';
import { MCPool } from '../engine/mc/MCPool';
import { PSFtry } from '../engine/particle/PSFtry';
import { PSRenderer } from '../engine/particle/PSRenderer';
import { RESHash } from '../engine/RESHash';
import { RESMgr } from '../engine/RESMgr';
import { SimplePatch } from '../engine/SimplePatch';
import { SoundMgr } from '../engine/SoundMgr';
import { watchLacks } from '../platform/lacks';
import { assets } from '../platform/res/assets';
import { Resources } from '../platform/res/Resources';
import { List } from '../platform/ui/controls';
import { BCUtil } from './BCUtil';
import { GameData } from './GameData';
import { H5NetMgr } from './H5NetMgr';
import { LocalMsgDispatcher } from './LocalMsgDispatcher';
import { NetMsgHdlr } from './NetMsgHdlr';
import { isSet, pageFlags } from './platform/page';
import { PlatformUtil } from './PlatformUtil';
import { SkelCnfMgr } from './skel/SkelCnfMgr';
import { AssetAdapter } from './ui/AssetAdapter';

/** Milliseconds: what nobody uses is taken back, and freed after a while. */
const RECYCLE_INTERVAL = 30000;
const RELEASE_INTERVAL = 60000;

/** Makes the engine ready for this host, and enters the services that both modules share. */
export function setUpServices(): void {
  PSRenderer.USE_HASH = MCPool.USE_HASH = SkelCnfMgr.USE_HASH = H5NetMgr.SAFE_MODE = !PlatformUtil.isDevMode();
  RESHash.USE_HASH = isSet(pageFlags().RESHASH_USE_HASH);
  SimplePatch.USE_ZIP = true;
  if (PlatformUtil.isInDevPlat()) watchLacks();
  Resources.ins().groupEntry = groupEntry;
  Resources.ins().published = published;
  PlatformUtil.initResourceRoot();
  assets.source = new AssetAdapter();
  registerServices();
  IntfcProxy.getSoundMgr().setSilent(BCUtil.isSilent());
  if (PlatformUtil.isH5NetMgrWSS()) H5NetMgr.WSS = true;
  if (PlatformUtil.isH5NetMgrNGINXWSS()) H5NetMgr.NGINXWSS = true;
  if (PlatformUtil.hasWXSDK()) MapLayer.UNLOAD_MAPAREA = false;
  if (PlatformUtil.isWxGame()) CnfMgr.CNFGRP_RESKEY = 'wxcnfgrp';
  for (const factory of [IntfcProxy.getMCFtry(), IntfcProxy.getPSFtry()]) {
    factory.setAutoRecycleInterval(RECYCLE_INTERVAL);
    factory.setAutoReleaseInterval(RELEASE_INTERVAL);
  }
  IntfcProxy.getRESMgr().setAutoRecycleInterval(RELEASE_INTERVAL);
  List.irsn_prefix = 'resource/custom_skins/item/';
}

/** Skins, tables and code name files without their hash. */
function published(url: string): string {
  const root = PlatformUtil.getResourceRoot();
  return url.startsWith(root) ? root + IntfcProxy.getRESHash().getResPath(url.slice(root.length)) : url;
}

function registerServices(): void {
  IntfcProxy.regCnfMgr(new CnfMgr());
  IntfcProxy.regMCFtry(new MCFtry());
  IntfcProxy.regPSFtry(new PSFtry());
  IntfcProxy.regRESMgr(new RESMgr());
  IntfcProxy.regRESHash(new RESHash());
  IntfcProxy.regSoundMgr(new SoundMgr());
  IntfcProxy.regLocalMsgDispatcher(LocalMsgDispatcher.ins());
  IntfcProxy.regNetMsgHdlr(NetMsgHdlr.ins());
  IntfcProxy.regGameData(new GameData());
}
