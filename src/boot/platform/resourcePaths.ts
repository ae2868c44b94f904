import { SoundMgr } from '../../engine/SoundMgr';
import type { Texture } from '../../platform/res/Texture';
import { single } from '../../platform/single';
import { resConfigFile } from '../loading/resConfigFile';
import { serverCnf } from './page';

const splash = single(() => ({
  bgImg: '',
  bgTex: null as Texture | null,
  bgTex2: null as Texture | null,
  logoTex: null as Texture | null,
  hidesVersion: false,
}));

/** Sounds don't go through the adapter that puts the root before a path. */
export const initResourceRoot = (): void => void (SoundMgr.RESOURCE_ROOT = getResourceRoot());
/** In front of every path of the game's files; empty for the page's own folder. */
export const getResourceRoot = (): string => serverCnf().RESOURCE_ROOT ?? '';
/** A mini-game brings its first files along; from its loading scene on all come over the network. */
export function noUseLocalRes(): void {
  const { REMOTE_RESOURCE_ROOT } = serverCnf();
  if (REMOTE_RESOURCE_ROOT === undefined) return;
  serverCnf().RESOURCE_ROOT = REMOTE_RESOURCE_ROOT;
  initResourceRoot();
}

const themeUrl = (name: string, hashKey: string): string => `${getResourceRoot()}resource/${resConfigFile(name, hashKey)}`;
export const getMainThemeUrl = (): string => themeUrl('default.thm', 'THM_JSON');
export const getLoginThemeUrl = (): string => themeUrl('login.thm', 'GAMEEUILOGIN_JSON');

export const getLogoImg = (): string => serverCnf().LOGO_IMG ?? 'resource/start/logo.png';
export const getLoadingBgImg = (): string => splash().bgImg || serverCnf().LOADING_BG_IMG || 'resource/start/loadingBg.jpg';
export const setLoadingBgImg = (path: string): void => void (splash().bgImg = path);
export const getLoadingBgImg2 = (): string => serverCnf().LOADING_BG_IMG2 ?? '';
/** The picture of the splash, which all later loading screens share. */
export const getLoadingBgTex = (): Texture | null => splash().bgTex;
export const setLoadingBgTex = (texture: Texture): void => void (splash().bgTex = texture);
export const getLoadingBgTex2 = (): Texture | null => splash().bgTex2;
export const setLoadingBgTex2 = (texture: Texture): void => void (splash().bgTex2 = texture);
export const getLogoTex = (): Texture | null => splash().logoTex;
export const setLogoTex = (texture: Texture): void => void (splash().logoTex = texture);
/** Milliseconds. */
export const getCreateLoadingBgDelay = (): number => serverCnf().LOADING_BG_DELAY ?? 0;
export const setHideGameVer = (flag: boolean): void => void (splash().hidesVersion = flag);
export const isGameVerHidden = (): boolean => splash().hidesVersion;
