/*
 * Bakes the art, prints the result and signals problems by exit code 1.
 */
import { bakeArt, printBake } from './bakeArt';
import { joinFonts } from './fonts';

if (process.argv.includes('--join-fonts')) joinFonts();
const result = await bakeArt();
printBake(result);
process.exitCode = result.problems.length > 0 ? 1 : 0;
