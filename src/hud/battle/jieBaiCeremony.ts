import { openPanel } from '../../common/openPanel';
import { Panel_MarryUI } from '../../ids/panels';
import { CeremonyAnswerDialog } from '../../social/jiebai/CeremonyAnswerDialog';
import { Tab_JieBai } from '../../social/marry/marryTabs';
import { UILayerMgr } from '../../app/UILayerMgr';
import type { HudParts } from './HudParts';

/** Who joins a sworn-brother ceremony sees its group next. */
export function onJieBaiFormalGrpTab(hud: HudParts): void {
  const showGroup = (): void => {
    if (!UILayerMgr.ins().hasUILayer(Panel_MarryUI)) openPanel(Panel_MarryUI, { tabType: Tab_JieBai });
  };
  if (!CeremonyAnswerDialog.show(showGroup)) hud.jiebaiFormalGrp.visible = false;
}
