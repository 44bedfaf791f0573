import { ActRedFirstShowList } from '@game/client/util/ConstantVals';

const ACT_RED_NAME = 'ACT_323';

/** The national-day event. */
export const GuoQingView323 = {
  ACT_RED_TYPE: 323,
  ACT_RED_NAME,
  /** The red points of its pages, which show until each page has been opened. */
  RedType: Object.keys(ActRedFirstShowList).filter(key => key.startsWith(`${ACT_RED_NAME}:`)),
};
