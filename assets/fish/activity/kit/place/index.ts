/** The places of events: what their hubs' frames are made of, the ground before them and what drifts behind. */
export { confetti, leaf, petal, skyLantern, snowflake, spark } from './drifts';
export { bamboo, ice, lacquer, sailcloth, scroll, timber, wood } from './frames';
export { front } from './fronts';
export { beach, clouds, heap, meadow, snow, waves } from './grounds';
