import { bakeArt, printBake } from './bakeArt';

const result = await bakeArt();
printBake(result);
process.exitCode = result.problems.length > 0 ? 1 : 0;
