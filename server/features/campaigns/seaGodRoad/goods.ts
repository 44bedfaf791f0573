/*
 * Makes award builders for the event's props, so `compasses(2)` is an award of two.
 */
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/seaGodRoad';

export const credit = amountOf(props.CREDIT.id);
export const compasses = amountOf(props.COMPASS.id);
export const hearts = amountOf(props.HEART.id);
export const sails = amountOf(props.SAIL.id);
