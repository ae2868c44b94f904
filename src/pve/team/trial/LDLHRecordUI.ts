import type { Answer } from '../../../app/contracts';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/CommonUtil';
import { NetMsg_DUNGEON_LiuDaoLunHuiRecord } from '../../../ids/netMessages';
import type { Image, Label } from '../../../platform/ui/controls';
import { LiudaolunhuiCfg } from './LiudaolunhuiCfg';

type Kill = Answer<typeof NetMsg_DUNGEON_LiuDaoLunHuiRecord>['firstChallenge'];

/** Who won a stage first, and who with the fewest rounds. */
export class LDLHRecordUI extends PanelUILayer<{ guanqia_id: number }> {
  readonly pskinName = 'LDLHRecordUISkin';
  declare bgComp: BgComp;
  declare titleImg: Image;
  declare stageLabel: Label;
  declare firstNamesLabel: Label;
  declare firstRoundLabel: Label;
  declare firstTimeLabel: Label;
  declare fastestNamesLabel: Label;
  declare fastestRoundLabel: Label;
  declare fastestTimeLabel: Label;

  protected override initCommon(): void {
    const cfg = LiudaolunhuiCfg.ins();
    const { guanqia_id: guanqiaId } = this.data;
    const first = [this.firstNamesLabel, this.firstRoundLabel, this.firstTimeLabel];
    const fastest = [this.fastestNamesLabel, this.fastestRoundLabel, this.fastestTimeLabel];
    this.bindFrame(this.bgComp);
    for (const label of [...first, ...fastest]) label.text = '';
    this.stageLabel.text = `( ${cfg.getSmallId(guanqiaId)} )`;
    this.titleImg.source = cfg.getBigGuanqiaTitleImgUrl(cfg.getBigId(guanqiaId));
    this.requestMsg(NetMsg_DUNGEON_LiuDaoLunHuiRecord, { guanqiaId }, ({ firstChallenge, fastestChallenge }) => {
      fill(first, firstChallenge);
      fill(fastest, fastestChallenge);
    });
  }
}
function fill([names, rounds, time]: Label[], kill: Kill): void {
  names.text = SN.GS('wu');
  if (!kill) return;
  names.text = kill.names.join(',');
  rounds.text = kill.round + SN.GS('ldlh_round');
  time.text = timestampStr(kill.time);
}
