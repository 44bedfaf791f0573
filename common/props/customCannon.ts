/*
 * Builds one item for every cannon part in the data, so a new part needs no change here.
 */
import { CANNON_PARTS, PART_CAPTIONS } from '../data/cannonParts';
import { prop, PropType, soldFor } from '../data/props';

const USABLE = { canuse: 1, type: PropType.TOOL, ...soldFor(2000) };

/**
 * The part's `id` makes the key and must be unique, or a later part would replace an earlier one.
 */
export const props = Object.fromEntries(
  CANNON_PARTS.map(({ id, propId, name, kind }) => [
    `PART_${id}`,
    prop(propId, name, 3, `使用后永久激活这件${PART_CAPTIONS[kind]}，可用于组装炮台`, USABLE),
  ]),
);
