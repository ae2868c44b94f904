import { sampleTables } from '../../content/tables';
import { type Answer, answerAs } from './http';

export async function findResource(name: string): Promise<Answer | null> {
  if (name === 'cnfgrp/cnfgrp1.json') return answerAs(name, JSON.stringify(sampleTables()));
  return null;
}
