/*
 * Registers the mecha and monster prefabs by path, each built on demand from its number.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { range } from '@game/common/range';

/**
 * Imported inside a function, so the models load only when one is first built.
 */
const models = () => import('./parts/models');

export default {
  ...prefabSeries(
    range(181, 183),
    kind => `fish/MeCha/mecha/fish${kind}`,
    async kind => (await models()).Mecha({ kind }),
  ),
  ...prefabSeries(
    range(1, 7),
    id => `fish/MeCha/monster/Monster_${id}`,
    async id => (await models()).Monster({ id }),
  ),
};
