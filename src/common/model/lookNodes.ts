import { SN } from '../../boot/SN';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxShouhunCfg } from '../../growth/aux1/AuxShouhunCfg';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { AuxXianweiCfg } from '../../growth/aux1/AuxXianweiCfg';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import * as Aux from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { setImageAndAnchor } from '../uiLayout';
import { isTitleImg, Look_Lingjie, lookId, type Wearer } from './lookKeys';
import * as V from './values';

/** What the parts of a figure know of the whole. */
export interface Figure extends Wearer {
  has_partner: boolean;
  /** How high the mount carries its rider. */
  lift: number;
  flipX: boolean;
  jingling: readonly [x: number, y: number];
}

function clip(key: string, z: number, action = 'standfront'): MCAdv {
  const made = SN.MCC(key);
  made.zorder = z;
  made.playAnimation(action, -1);
  made.frameRate = V.DEF_FRAME_RATE;
  made.touchEnabled = false;
  return made;
}
function particles(key: string, z: number): PSParticleSystem {
  return Object.assign(SN.PSC(key), { zorder: z, touchEnabled: false });
}
function picture(url: string, scale: number): Image {
  const made = Object.assign(new Image(), { zorder: V.Z.title, scaleX: scale, scaleY: scale });
  setImageAndAnchor(made, url, 0.5, 0.5);
  return made;
}

type Make = (key: string, look: number, figure: Figure) => SceneNode[];
/** The circle under a companion, and what rises from it. */
const circle =
  (auxType: number): Make =>
  (key, look) => [particles(key, V.Z.around), particles(AuxMgr.ins().getCfg(auxType).getResKeyXia(lookId(look)), V.Z.under)];
const weaponZ = ({ profession }: Figure): number => (V.WEAPON_BEHIND.includes(profession) ? V.Z.weaponBehind : V.Z.weapon);

/** Slots that are more than one clip in the middle of the figure. */
const makers: Readonly<Record<number, Make>> = {
  [Aux.AuxType_mount]: (key) => [clip(key, V.Z.mount), clip(key, V.Z.mountBack, 'standfront2')],
  [Aux.AuxType_magic]: (key) => [clip(key, V.Z.magic), clip(key, V.Z.magicBack, 'standback')],
  [Aux.AuxType_tongling]: circle(Aux.AuxType_tongling),
  [Aux.AuxType_fazhen]: circle(Aux.AuxType_fazhen),
  [Aux.AuxType_shouhun]: (key) => [particles(key, V.Z.title)],
  [Aux.AuxType_footprint]: (key) => [particles(key, V.Z.under)],
  [Aux.AuxType_title]: (key, look) => [isTitleImg(look) ? picture(key, 1) : clip(key, V.Z.title)],
  [Aux.AuxType_xianwei]: (key, _look, { has_partner }) => [picture(key, has_partner ? V.PARTNER_TITLE_SCALE : AuxXianweiCfg.UI_SCALE)],
  [Aux.AuxType_the_kun_skin]: (key) => [clip(key, V.Z.title)],
  [Aux.AuxType_wing]: (key) => [clip(key, V.Z.wing)],
  [Aux.AuxType_shenbing]: (key, _look, figure) => [clip(key, weaponZ(figure))],
  [Aux.AuxType_jingling]: (key) => [clip(key, V.Z.around)],
  [Look_Lingjie]: (key) => [clip(key, V.Z.around)],
};
export const makeLook = (slot: number, key: string, look: number, figure: Figure): SceneNode[] =>
  key ? (makers[slot] ?? (() => [clip(key, V.Z.figure)]))(key, look, figure) : [];

type Place = (node: SceneNode, figure: Figure, look: number) => void;
const rides: Place = (node, { lift }) => void (node.y = -lift);
const at = (node: SceneNode, x: number, y: number): void => void Object.assign(node, { x, y });
function titleY({ has_partner, dressed, riding }: Figure): number {
  if (has_partner) return V.TITLE_IMG_Y.partner;
  if (!dressed) return V.TITLE_IMG_Y.alone;
  return riding ? V.TITLE_IMG_Y.riding : V.TITLE_IMG_Y.standing;
}
const placeTitle: Place = (node, figure) => {
  const { dressed, riding, flipX } = figure;
  if (node instanceof Image) node.y = titleY(figure);
  else node.y = !dressed ? V.DEF_TITLE_Y_NO_ROLE : riding ? V.DEF_TITLE_Y_ON_MOUNT : V.DEF_TITLE_Y_NO_MOUNT;
  node.scaleX = Math.abs(node.scaleX) * (flipX ? -1 : 1);
};

/** Places that depend on the rest of the figure, so they are set whenever that changes. */
const places: Readonly<Record<number, Place>> = {
  [Aux.AuxType_role]: rides,
  [Aux.AuxType_fashion]: rides,
  [Aux.AuxType_wing]: rides,
  [Aux.AuxType_shenbing]: rides,
  [Aux.AuxType_title]: placeTitle,
  [Aux.AuxType_xianwei]: placeTitle,
  [Aux.AuxType_magic]: (node, { riding }) => void (node.y = riding ? V.DEF_MAGIC_Y_ON_MOUNT : V.DEF_MAGIC_Y_NO_MOUNT),
  [Aux.AuxType_shouhun]: (node) => {
    at(node, -AuxShouhunCfg.SHOUHUN_OFFSET_X_UI, -AuxShouhunCfg.SHOUHUN_OFFSET_Y_UI);
    node.scaleX = node.scaleY = 1 / AuxUtil.getAuxModelScale(0);
  },
  [Aux.AuxType_the_kun_skin]: (node) => at(node, -TheKunCfg.HUAKUN_OFFSET_X_UI, -TheKunCfg.HUAKUN_OFFSET_Y_UI),
  [Aux.AuxType_jingling]: (node, { dressed, jingling: [x, y] }, look) => {
    at(node, dressed ? -x : 0, dressed ? -y : 0);
    node.scaleX = node.scaleY = AuxUtil.getJinglingScale(look);
  },
};
export function placeLook(slot: number, node: SceneNode, figure: Figure, look: number): void {
  places[slot]?.(node, figure, look);
}
