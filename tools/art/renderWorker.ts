/*
 * Draws each ordered SVG into a PNG file; the fonts are handed over only when the markup contains
 * a text element.
 */
import { Resvg } from '@resvg/resvg-js';
import { takeOrders } from './crew';
import { writeWhole } from './files';

export interface RenderOrder {
  svg: string;
  fontFiles: string[];
  file: string;
}

takeOrders(({ svg, fontFiles, file }: RenderOrder) => {
  const font = { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] };
  writeWhole(file, new Resvg(svg, { font }).render().asPng());
});
