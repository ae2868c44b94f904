/*
 * Builds the node shown over an actor's head for a numeric kind of mark. makeTopInfo looks the
 * kind up in the makers table and runs the function found there, so a fresh node is made on each
 * call. Only the challenge bubble needs to know whose head it is over; the other makers ignore the
 * actor. Placing the node and taking it off again are left to the caller.
 */
import { BagCfg } from '../../common/item/BagCfg';
import { addParticleToGrp } from '../../common/uiEffect';
import { setImageAndAnchor } from '../../common/uiLayout';
import type { SceneNode } from '../../platform/SceneNode';
import { Group, Image, ProgressBar } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import type { ActorImpl } from './ActorImpl';
import { ActorUtil } from './ActorUtil';
import { TopInfo_Challenge, TopInfo_Collecting, TopInfo_Fighting, TopInfo_UniversalKey } from './topInfoKinds';

function particles(key: string, scale: number, dy = 0): Group {
  const group = withProps(new Group(), { scaleX: scale, scaleY: scale });
  addParticleToGrp(group, key, 0, dy, key);
  return group;
}
function picture(source: string, scale = 1): Image {
  const image = withProps(new Image(), { scaleX: scale, scaleY: scale });
  setImageAndAnchor(image, source, 0.5, 0.5);
  return image;
}
function challengeBubble({ entityType, entityId }: ActorImpl): SceneNode {
  // The class is asked of ActorUtil at call time, and the ! relies on one being there for
  // TopInfo_Challenge; without it the new below would throw.
  const Bubble = ActorUtil.ActorTopInfoTypeClazz(TopInfo_Challenge)!;
  return new Bubble({ entityType, entityId });
}
function collectBar(): ProgressBar {
  return withProps(new ProgressBar(), { skinName: 'collectProgressBarSkin', width: 300, height: 33, anchorOffsetX: 180 });
}

/** No map shows the kinds that have only a number. */
const makers: Readonly<Record<number, (actor: ActorImpl) => SceneNode>> = {
  [TopInfo_Challenge]: challengeBubble,
  [TopInfo_Fighting]: () => particles('UI_119', 0.8, -25),
  3: () => particles('UI_121', 1),
  [TopInfo_UniversalKey]: () => picture(BagCfg.ins().getItemIconUrl(HJXBMgr.ins().getUniversalKeyItemId()), 0.7),
  5: () => particles('UI_137', 2),
  6: () => picture('211jindiboss_icon01'),
  [TopInfo_Collecting]: collectBar,
};
/**
 * A kind without a maker, such as 0 or 8, gives null instead of throwing.
 */
export const makeTopInfo = (kind: number, actor: ActorImpl): SceneNode | null => makers[kind]?.(actor) ?? null;
