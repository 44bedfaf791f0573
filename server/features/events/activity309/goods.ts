/*
 * Turns the double festival's props into awards, in a chosen amount or singly.
 */
import { amountOf, type Award } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';

export const [leaves, credit, tickets] = [props.LEAF, props.CREDIT, props.TICKET].map(({ id }) => amountOf(id));

export const oneOf = ({ id }: { id: number }): Award => ({ id, count: 1 });
