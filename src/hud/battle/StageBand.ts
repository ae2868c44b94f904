import { GuajiCfg } from '../../battle/GuajiCfg';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { GuanqiaCfg } from '../../battle/GuanqiaCfg';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import { Func_AutoFight } from '../../ids/functions';
import { LocalMsg_GUAJI_refreshAutoFight, LocalMsg_GUAJI_refreshGuajiCnt } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_GuanqiaGo, Panel_MapUI } from '../../ids/panels';
import { Scene_Main } from '../../ids/scenes';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { CityCfg } from '../../world/map/CityCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { sceneMaps } from '../../app/sceneMaps';
import { HudSection } from './HudSection';
import { sceneKind } from './sceneRules';
import { STAGE_WITHOUT_CHAT } from './values';

/** Around the picture of the stage once it can be fought. */
const READY = 'UI_113';

/** Where the role is, and how far it is from the next stage of the main line. */
export class StageBand extends HudSection {
  initMapGrp(): void {
    this.hud.bindTap(this.hud.mapImg, () => openPanel(Panel_MapUI));
  }
  initBattleGrp(): void {
    const { hud } = this;
    hud.bindTap(hud.switchMapBtn, () => this.onSwitchMapBtnTab());
    hud.bindTap(hud.guanqiaImg, () => this.onGuanqiaImgTab());
    hud.bindTap(hud.autoFightImg, () => this.onAutoFightImgTab());
    FuncUtil.refreshFuncNode(Func_AutoFight, hud.autoFightImg);
    if (!PlatformUtil.isChatGrpShow()) hud.battleGrp.y += STAGE_WITHOUT_CHAT;
  }

  refreshMapLabel(): void {
    if (sceneKind(this.hud.scene_type) === 'world') this.refreshMapLabel_MainScene();
    else this.showPlace(sceneMaps[this.hud.scene_type] ?? 0);
  }
  private refreshMapLabel_MainScene(): void {
    if (allPassed()) this.showPlace(RoleMgr.ins().getMapId());
    else this.showStage(DungeonMgr.ins().getCurGuanQiaId());
    this.hud.refreshDot(Badge.MapImg);
  }
  private showPlace(mapId: number, stage = ''): void {
    this.hud.mapLabel.text = CityCfg.ins().getName(mapId) ?? '';
    this.hud.guanqiaLabel.text = stage;
    this.hud.guanqiaBgImg.visible = stage !== '';
  }
  private showStage(stageId: number): void {
    const cfg = GuanqiaCfg.ins();
    const mapId = cfg.getMapId(stageId);
    const difficult = mapId >= GlobalUtil.ins().getValue('guaji_tuitu_difficult_guanqia_id');
    this.showPlace(mapId, `${difficult ? SN.GS('difficult') : ''}${cfg.getGuanqia1(stageId)}-${cfg.getGuanqia2(stageId)}`);
  }

  refreshBattleGrp(): void {
    const { hud } = this;
    if (hud.scene_type !== Scene_Main) return;
    hud.guanqiaGrp.visible = hud.switchMapGrp.visible = false;
    if (allPassed()) return;
    const mapId = stageMap();
    if (mapId === RoleMgr.ins().getMapId()) {
      hud.guanqiaGrp.visible = true;
      this.refreshGuanqiaGrp();
    } else {
      hud.switchMapGrp.visible = true;
      hud.switchMapLvLabel.text = `${RoleMgr.ins().getLv()}/${GuajiCfg.ins().getGuajiSceneLv(mapId)}`;
    }
  }
  refreshGuanqiaGrp(): void {
    const { hud } = this;
    if (hud.scene_type !== Scene_Main) return;
    const fought = GuajiTrigger.ins().getGuajiCnt();
    const needed = GuajiTrigger.ins().getMaxGuajiCnt();
    hud.guajiBar.minimum = 0;
    hud.guajiBar.maximum = needed;
    hud.guajiBar.value = fought;
    hud.guanqiaImg.source = fought < needed ? '01zidongzhandou3' : '01zidongzhandou4';
    if (fought < needed) UIUtil.removeParticleFromGrp(hud.UI_113_Grp, READY);
    else if (!UIUtil.hasParticleInGrp(hud.UI_113_Grp, READY)) UIUtil.addParticleToGrp(hud.UI_113_Grp, READY, 0, 0, READY);
    this.refreshAutoFightImg();
  }
  refreshAutoFightImg(): void {
    this.hud.autoFightImg.source = GuajiTrigger.ins().getAutoFight() ? '01zidongzhandou2' : '01zidongzhandou1';
  }

  private onSwitchMapBtnTab(): void {
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_PLAYER_SwitchMap, { mapId: stageMap() });
  }
  private onGuanqiaImgTab(): void {
    openPanel(Panel_GuanqiaGo);
  }
  private onAutoFightImgTab(): void {
    if (!FuncUtil.checkFuncOpen(Func_AutoFight)) return;
    GuajiTrigger.ins().setAutoFight(!GuajiTrigger.ins().getAutoFight());
    SN.DLM(LocalMsg_GUAJI_refreshAutoFight);
  }

  override listen(): void {
    const refresh = (): void => {
      this.refreshMapLabel();
      this.refreshBattleGrp();
    };
    this.hud.addNetMsgHdlr(Net.NetMsg_DUNGEON_onDungeonInfoNty, refresh);
    this.hud.addNetMsgHdlr(Net.NetMsg_PLAYER_onSwitchMapNty, refresh);
    this.hud.addLocalMsgListener(LocalMsg_GUAJI_refreshGuajiCnt, () => this.refreshGuanqiaGrp());
    this.hud.addLocalMsgListener(LocalMsg_GUAJI_refreshAutoFight, () => this.refreshAutoFightImg());
  }
}

const allPassed = (): boolean => DungeonMgr.ins().isAllGuanQiaPass();
const stageMap = (): number => GuanqiaCfg.ins().getMapId(DungeonMgr.ins().getCurGuanQiaId());
