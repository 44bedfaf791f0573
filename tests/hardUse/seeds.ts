/** One seed, unless `SEEDS=2,3,4` asks for others. */
export const SEEDS = (process.env.SEEDS ?? '1').split(',').map(Number);
