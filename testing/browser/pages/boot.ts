/*
 * Gives a table of functions, each of which puts one screen from the start of the game on the
 * stage. Plain nodes go through `show`, which also ties their update to the clock, while the
 * dialogs are opened by the layer manager over a test scene. Some entries first set values on
 * `outside.page`, before the screen is made. Nothing here takes a screen down again, so two
 * entries called on one stage would lie on top of each other.
 */
import { LoadingLayer } from '../../../src/boot/loading/LoadingLayer';
import { LoadingMainModLayer } from '../../../src/boot/loading/LoadingMainModLayer';
import { StartLoadingUI } from '../../../src/boot/loading/StartLoadingUI';
import { RoleCfg } from '../../../src/boot/RoleCfg';
import { SkelCnfMgr } from '../../../src/boot/skel/SkelCnfMgr';
import { SkelFtry } from '../../../src/boot/skel/SkelFtry';
import { AssetAdapter } from '../../../src/boot/ui/AssetAdapter';
import { BaseConfirmUI } from '../../../src/boot/ui/BaseConfirmUI';
import { BaseReconnectUI } from '../../../src/boot/ui/BaseReconnectUI';
import { BaseUILayerMgr } from '../../../src/boot/ui/BaseUILayerMgr';
import { SMsgTipMgr } from '../../../src/boot/ui/SMsgTipMgr';
import { StartAuthUI } from '../../../src/boot/ui/StartAuthUI';
import { Panel_BaseConfirmUI, Panel_BaseReconnectUI } from '../../../src/ids/panels';
import { Clock } from '../../../src/platform/Clock';
import { outside } from '../../../src/platform/outside';
import { Resources } from '../../../src/platform/res/Resources';
import type { SceneNode } from '../../../src/platform/SceneNode';
import { Stage } from '../../../src/platform/Stage';
import { withProps } from '../../../src/platform/withProps';
import { enterTestScene } from '../../client';

type Ticking = SceneNode & { update(dt: number): void };
/**
 * Returns the node it was given, with its own type, so that a call such as `setState` can follow
 * in the same expression. The frame listener stays for as long as the clock runs.
 */
function show<Node extends Ticking>(node: Node): Node {
  Stage.ins().addChild(node);
  Clock.ins().onFrame((dt) => node.update(dt));
  return node;
}
function dialog(id: number, data: object): void {
  // Added before the dialog is loaded, to have something behind it. The scene doesn't pass through
  // `show`, which is why it needs its own frame listener below.
  show(new LoadingLayer());
  const scene = enterTestScene();
  Clock.ins().onFrame((dt) => scene.update(dt));
  BaseUILayerMgr.ins().loadUILayer(id, data);
}

function showFigure(profession: number): void {
  const name = RoleCfg.ins().getSkelByProfession(profession);
  // The figure is made in the callback, after the request for its texture has been answered.
  // Professions 1 to 4 stand side by side at x 130, 260, 390 and 520.
  new AssetAdapter().getAsset(SkelCnfMgr.ins().getSkelTexPath(name), () => {
    const figure = SkelFtry.ins().create(name)!;
    withProps(Stage.ins().addChild(figure), { x: profession * 130, y: 800, scaleX: 0.5, scaleY: 0.5 });
    figure.play('stand');
  });
}

/** What the login module shows, by name. */
export const bootScreens: Record<string, () => void> = {
  splash: () => show(new StartLoadingUI()).setState(2),
  loading: () => show(new LoadingLayer()).setTip2('正在载入地图'),
  mainmod: () => {
    outside.page.gaproxy.getMainModState = () => 1;
    show(new LoadingMainModLayer());
  },
  confirm: () => dialog(Panel_BaseConfirmUI, BaseConfirmUI.toConfirmData('只能在最新的服务器创建角色，现在就去吗？')),
  confirmOnly: () => dialog(Panel_BaseConfirmUI, BaseConfirmUI.toConfirmData('请前往最新的服务器', null, null, null, null, '', true)),
  reconnect: () => dialog(Panel_BaseReconnectUI, BaseReconnectUI.toConfirmData('与服务器的连接<font color="#ffd86b">已断开</font>')),
  weakNet: () => dialog(Panel_BaseReconnectUI, BaseReconnectUI.toConfirmData('', null, null, true, true)),
  tips: () => {
    show(new LoadingLayer());
    SMsgTipMgr.ins().attach(Stage.ins());
    for (const text of ['名字太长', '服务器正在维护', '获得<font color="#8fe07c">灵石*100</font>']) SMsgTipMgr.ins().addMsgTip(text);
    // With a quarter of `dt` the tips run four times slower than the clock.
    Clock.ins().onFrame((dt) => SMsgTipMgr.ins().update(dt / 4));
  },
  figures: () => {
    outside.page.SERVER_CNF = { USE_SKEL: true };
    // `init` runs when the archive has arrived. The figures are asked for 500 ms later by the
    // clock, since `showFigure` looks up names and paths right away.
    Resources.ins().getResAsync('skel_zip', () => SkelFtry.ins().init());
    Clock.ins().after(500, () => [1, 2, 3, 4].forEach(showFigure));
  },
  auth: () => {
    outside.page.SERVER_CNF = { SDK: 'wx' };
    show(new LoadingLayer());
    Stage.ins().addChild(new StartAuthUI()).setAuthState(2);
  },
};
