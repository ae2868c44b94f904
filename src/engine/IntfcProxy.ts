import type { GameData } from '../boot/GameData';
import type { LocalMsgDispatcher } from '../boot/LocalMsgDispatcher';
import type { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { single } from '../platform/single';
import type { CnfMgr } from './CnfMgr';
import type { MCFtry } from './mc/MCFtry';
import type { PSFtry } from './particle/PSFtry';
import type { RESHash } from './RESHash';
import type { RESMgr } from './RESMgr';
import type { SoundMgr } from './SoundMgr';

interface Services {
  ICnfMgr: CnfMgr;
  IMCFtry: MCFtry;
  IPSFtry: PSFtry;
  INetMsgHdlr: NetMsgHdlr;
  ILocalMsgDispatcher: LocalMsgDispatcher;
  IGameData: GameData;
  IRESMgr: RESMgr;
  ISoundMgr: SoundMgr;
  IRESHash: RESHash;
}
const services = single((): Partial<Services> => ({}));
/** Nothing may fetch a service before the start-up has registered it. */
const fetch = <Key extends keyof Services>(key: Key): Services[Key] => services()[key] as Services[Key];

/** The services that both script modules share. */
export class IntfcProxy {
  static regCnfMgr = (it: CnfMgr): void => void (services().ICnfMgr = it);
  static getCnfMgr = (): CnfMgr => fetch('ICnfMgr');
  static regMCFtry = (it: MCFtry): void => void (services().IMCFtry = it);
  static getMCFtry = (): MCFtry => fetch('IMCFtry');
  static regPSFtry = (it: PSFtry): void => void (services().IPSFtry = it);
  static getPSFtry = (): PSFtry => fetch('IPSFtry');
  static regNetMsgHdlr = (it: NetMsgHdlr): void => void (services().INetMsgHdlr = it);
  static getNetMsgHdlr = (): NetMsgHdlr => fetch('INetMsgHdlr');
  static regLocalMsgDispatcher = (it: LocalMsgDispatcher): void => void (services().ILocalMsgDispatcher = it);
  static getLocalMsgDispatcher = (): LocalMsgDispatcher => fetch('ILocalMsgDispatcher');
  static regGameData = (it: GameData): void => void (services().IGameData = it);
  static getGameData = (): GameData => fetch('IGameData');
  static regRESMgr = (it: RESMgr): void => void (services().IRESMgr = it);
  static getRESMgr = (): RESMgr => fetch('IRESMgr');
  static regSoundMgr = (it: SoundMgr): void => void (services().ISoundMgr = it);
  static getSoundMgr = (): SoundMgr => fetch('ISoundMgr');
  static regRESHash = (it: RESHash): void => void (services().IRESHash = it);
  static getRESHash = (): RESHash => fetch('IRESHash');
}
