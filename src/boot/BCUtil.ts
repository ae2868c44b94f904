import { Panel_BaseConfirmUI } from '../ids/panels';
import { outside } from '../platform/outside';
import type { SceneNode } from '../platform/SceneNode';
import type { Label } from '../platform/ui/controls';
import { VerNoCfg } from './login/VerNoCfg';
import { PlatformUtil } from './PlatformUtil';
import { getServerIdPart } from './serverIdPart';
import { SN } from './SN';
import { bindTouchAction } from './touch';
import { BaseConfirmUI } from './ui/BaseConfirmUI';
import { BaseUILayerMgr } from './ui/BaseUILayerMgr';
import { setImageAndAnchor } from './ui/images';

const number = (key: string): number => Number(outside.store.get(key)) || 0;
const text = (key: string): string => outside.store.get(key) ?? '';
const keep = (key: string, value: number | string | boolean): void => outside.store.set(key, String(value));

/** Panels on which publishers have to say something. */
interface VerTipPanel {
  verTipLabel1?: Label;
  verTipLabel2?: Label;
}

/** The device's clock, what it remembers from one run to the next, and small helpers of the login module's panels. */
export class BCUtil {
  /** Whole seconds. */
  static getLocalTime = (): number => Math.floor(outside.deviceTime() / 1000);
  static getLocalTimeInMs = (): number => outside.deviceTime();

  /** The map on which the role was last; 0 for none. */
  static getLastMapId = (): number => number('last_map_id');
  static setLastMapId = (mapId: number): void => keep('last_map_id', mapId);
  static getNoticeVersion = (): string => text('notice_version');
  static setNoticeVersion = (version: string | number): void => keep('notice_version', version);
  static getLastPlayerResKey = (): string => text('last_player_res_key');
  static setLastPlayerResKey = (key: string): void => keep('last_player_res_key', key);
  /** 0 for a new player. */
  static getLastRoleLv = (): number => number('last_role_lv');
  static setLastRoleLv = (level: number): void => keep('last_role_lv', level);
  static saveLoadComplete = (): void => keep('load_complete', 'true');
  static isSilent = (): boolean => text('silent') === 'true';
  static setSilent = (flag: boolean): void => keep('silent', flag);
  /** Where no channel knows the player: the name that he typed. */
  static getLastAccount = (): string => text('last_account');
  static setLastAccount = (name: string): void => keep('last_account', name);

  static getOriServerIdPart(roleId: number | string): number {
    return getServerIdPart(roleId);
  }
  static bindTouchAction(control: SceneNode): void {
    bindTouchAction(control);
  }
  static setImageAndAnchor(...args: Parameters<typeof setImageAndAnchor>): void {
    setImageAndAnchor(...args);
  }
  /** In the middle of the group. */
  static addParticleToGrp(group: SceneNode, key: string): void {
    const particles = group.addChild(SN.PSC(key));
    particles.x = group.width / 2;
    particles.y = group.height / 2;
    particles.touchEnabled = false;
  }

  static initVerTip(panel: VerTipPanel): void {
    const shown = VerNoCfg.ins().hasPubVer();
    [panel.verTipLabel1, panel.verTipLabel2].forEach((label, i) => {
      if (label) label.text = shown ? VerNoCfg.ins().getVerTip(String(i + 1)) : '';
    });
  }
  /** This client is too old for the server. */
  static openRestartModal(): void {
    const restart = (): void => PlatformUtil.loadFailAndReloadPage();
    const data = BaseConfirmUI.toConfirmData(SN.GS('maintain_complete_and_restart'), null, restart, null, null, '', true);
    BaseUILayerMgr.ins().loadUILayer(Panel_BaseConfirmUI, data);
  }
}
