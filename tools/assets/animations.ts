// Makes the vector animations that the app ships into src/assets/animations, from the files in animations/ here: each
// exports an animation of its own name. dist/animations shows them as rows of pictures. Needs ffmpeg.
// Run: npx tsx tools/assets/animations.ts [name …]
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { filmStrip } from './filmStrip';

const target = join(__dirname, '../../src/assets/animations');
const names = readdirSync(join(__dirname, 'animations')).map((file) => file.replace('.ts', ''));
const wanted = process.argv.slice(2);

async function makeAll() {
  for (const name of names.filter((one) => wanted.length === 0 || wanted.includes(one))) {
    const made = (await import(`./animations/${name}`))[name];
    const animation = typeof made === 'function' ? await made() : made;
    writeFileSync(join(target, `${name}.json`), `${JSON.stringify(animation)}\n`);
    await filmStrip(animation, `dist/animations/${name}.png`);
  }
}

makeAll();
