import { Declarations } from '../Declarations';
import { PropId, type PropRecord, PROPS } from './props';

const ofFeatures = import.meta.glob<Record<string, PropRecord>>('../props/*.ts', { import: 'props', eager: true });

const EVENTS = /\/activity(\d+)\.ts$/;

const declared = new Declarations<PropRecord, number>('prop');
/** No two props may share a name, since players tell them apart by it. */
const names = new Declarations<PropRecord>('name of a prop');
for (const [file, props] of Object.entries({ './props.ts': PROPS, ...ofFeatures })) {
  for (const prop of Object.values(props)) {
    declared.add(prop.id, file, prop);
    names.add(prop.fullname, file, prop);
  }
}

/** Every prop that the server tells its clients of. */
export const CATALOGUE = declared.pairs.map(([, prop]) => prop);

/** The type of the activity that the prop was made for, if it is named by its number. */
export const activityOf = (id: number): number => Number(EVENTS.exec(declared.entries.get(id)?.owner ?? '')?.[1]);

export const propRecordOf = (id: number): PropRecord | undefined => declared.find(id);

export const propNameOf = (id: number): string =>
  id === PropId.SCORE ? '幸运豆' : (propRecordOf(id)?.fullname ?? '道具');
