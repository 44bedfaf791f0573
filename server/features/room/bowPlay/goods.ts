/*
 * Turns three prop ids into functions that make an award of a given count.
 */
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';

export const [bows, tokens, fire] = [props.BOW, props.EMPEROR_TOKEN, playProps.FINE_FIRE].map(({ id }) => amountOf(id));
