import { Resvg } from '@resvg/resvg-js';
import { messageOf, writeWhole } from './files';

export interface RenderJob {
  svg: string;
  fontFiles: string[];
  file: string;
}

process.on('message', ({ svg, fontFiles, file }: RenderJob) => {
  try {
    const font = { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] };
    writeWhole(file, new Resvg(svg, { font }).render().asPng());
    process.send?.({});
  } catch (error) {
    process.send?.({ error: messageOf(error) });
  }
});
