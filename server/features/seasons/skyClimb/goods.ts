/*
 * Makes a function for each of three props that turns a count into an award.
 */
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/skyClimb';

export const [challenges, pills, sandals] = [props.CHALLENGE.id, props.PILL.id, props.SANDAL.id].map(amountOf);
