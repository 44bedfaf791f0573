/*
 * Defines the experience with which players raise the level of their avatar frame.
 */
import { prop } from '../data/props';

export const props = { BORDER_EXP: prop(100877, '头像框经验', 2, '在渔场中点击自己的头像，可用它升级头像框') };
