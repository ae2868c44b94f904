/*
 * Prepares the client for the marriage panels in one of two states, married or single but asked.
 * Both functions start with `playRole` and then push the messages that a server would send.
 * `samples` picks the fitting one for a panel.
 */
import { AttrType_Intimacy } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * Spread into the partner, who also serves as the one who proposes in `playSingle`.
 */
const base = { lv: 58, fighting: 152_000, career: 2 };
const susu = { id: 901, name: '苏小小', ...base };

/** The role is married, and flowers and news of the house have come. */
export function playMarried(): void {
  playRole();
  // Intimacy is what the house and the flowers deal in, so the panels need an amount of it.
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Intimacy, cv: 1200 }] });
  server.push('MarryInfoNty', {
    mateId: susu.id,
    mateName: susu.name,
    selfPos: 1,
    marryId: 2,
    maxMarryId: 2,
    marryTime: 1_700_000_000,
    houseLv: 3,
    houseExp: 2000,
  });
  server.push('RecvFlowerLogNty', { logs: [{ logId: 5, roleId: susu.id, roleName: susu.name, career: 2, itemId: 15801, itemCount: 2 }] });
  // The times aren't in order, so a panel that wants the newest first has to sort them. Three
  // steps at 800 experience make the 2400.
  server.push('HouseUpLogNty', { timestamps: [1_700_090_000, 1_700_000_000, 1_700_050_000], totalExp: 2400 });
}
/** The role is single, and has been asked. */
export function playSingle(): void {
  playRole();
  // Without the fields of a mate the role counts as single.
  server.push('MarryInfoNty', { marryRemainder: 1 });
  server.push('MarryProposalNty', { infos: [{ baseInfo: susu, marryId: 3 }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_MarryUI]: { prepare: playMarried },
  [Panel.Panel_ProposalTarListUI]: { prepare: playSingle },
  [Panel.Panel_ProposalUI]: { prepare: playSingle },
  [Panel.Panel_RecvFlowerUI]: { prepare: playMarried },
  [Panel.Panel_PresentFlowerUI]: { prepare: playMarried },
  [Panel.Panel_MarryCertificateUI]: { prepare: playMarried },
  [Panel.Panel_DivorceUI]: { prepare: playMarried },
  [Panel.Panel_HouseAttrUI]: { prepare: playMarried },
  [Panel.Panel_HouseUpDrawUI]: { prepare: playMarried },
};
