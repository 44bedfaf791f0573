/*
 * Names the views to open as samples, each with its scenario and the data it opens with. Most
 * entries are generated from a list of types.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

const selecting = (type: number): Sample => ({ scenario: 'centre', view: Views.ACTIVITY, data: () => ({ type }) });

/** Each has a scenario of its own, and its sample is "centre" and its type. */
const PLAYED = [
  7, 8, 16, 17, 105, 106, 111, 116, 117, 207, 208, 209, 210, 212, 217, 224, 227, 229, 316, 317, 320, 425, 430,
];

/**
 * Type 7 becomes "centre7". The scenario written after the spread replaces "centre" with "7",
 * while view and data stay.
 */
export const samples: Samples = {
  ...Object.fromEntries(PLAYED.map(type => [`centre${type}`, { ...selecting(type), scenario: `${type}` }])),
  giveaway: { scenario: '229', view: Views.NQDPSVIEW },
  threefoldGift: { scenario: '218', view: Views.NEWPLAYERTHREEGIFT },
  supplementTip: { view: Views.SUPPLEMENTTIP, data: () => 30 },
  centre: selecting(22),
  centreCountDown: selecting(25),
  centreEmpty: { loggedIn: true, view: Views.ACTIVITY },
  centreInNotices: { scenario: 'centre', view: Views.NOTICEVIEW, data: () => ({}) },
};
