// Collects the app's icons into src/design/icons/drawings.ts. Run: npx tsx tools/assets/drawings.ts
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { icons as phosphor } from '@iconify-json/ph';
import { Resvg } from '@resvg/resvg-js';
import { ICON_TYPE } from '../../src/design/icons/iconType';
import { logos } from './logos';
import { arc, circle, line } from './strokes';

/**
 * From members of `ICON_TYPE` to the names of Phosphor's icons. `satisfies` rejects a key that is
 * no member, yet keeps the exact keys for the cast in the loop below. The table may be partial, as
 * the other members are drawn in `OWN` or `logos`.
 */
const FROM_PHOSPHOR = {
  AlignmentBuilding: 'person-arms-spread',
  CardioRespiratory: 'heartbeat',
  CoreBalance: 'person-simple',
  Endurance: 'person-simple-run',
  Flexibility: 'person-simple-tai-chi',
  Hiit: 'lightning',
  Mobility: 'person-simple-throw',
  MuscularEndurance: 'timer',
  Nutrition: 'fork-knife',
  Performance: 'chart-line-up',
  Power: 'rocket-launch',
  Stamina: 'battery-charging',
  Strength: 'hand-fist',
  Workout: 'barbell',
  Yoga: 'flower-lotus',
  Trophy: 'trophy',
  Pregnant: 'baby',
  DietPescatarian: 'fish',
  DietStandard: 'cooking-pot',
  DietVegan: 'plant',
  DietVegetarian: 'carrot',
  Nutrients: 'bowl-food',
  ActivityLevel: 'pulse',
  Add: 'plus-circle',
  Age: 'cake',
  Calendar: 'calendar-blank',
  ChefHat: 'chef-hat',
  Calories: 'fire',
  Comment: 'chat-circle',
  Communities: 'chats-circle',
  Dashboard: 'house',
  Delete: 'trash',
  Download: 'download-simple',
  Edit: 'pencil-simple',
  ExternalLink: 'arrow-square-out',
  Filter: 'funnel-simple',
  Goal: 'target',
  Guide: 'book-open-text',
  Heart: 'heart',
  Save: 'bookmark-simple',
  HeartFilled: 'heart-fill',
  Height: 'arrows-out-line-vertical',
  Hydration: 'drop-half-bottom',
  Like: 'thumbs-up',
  LikeFilled: 'thumbs-up-fill',
  Login: 'sign-in',
  Notification: 'bell',
  Person: 'user',
  Planner: 'calendar-dots',
  Send: 'paper-plane-tilt',
  Share: 'share-network',
  Star: 'star',
  StarFilled: 'star-fill',
  Submenu: 'dots-three',
  Support: 'lifebuoy',
  Switch: 'swap',
  TakePicture: 'camera',
  Text: 'text-aa',
  Tick: 'check',
  Tutorial: 'graduation-cap',
  Units: 'ruler',
  Water: 'drop',
  Ellipse: 'circle-fill',
  EllipseOutline: 'circle',
  Users: 'users',
  ExclamationCircle: 'warning-circle',
  Info: 'info',
  Gift: 'gift',
  Player: 'play-circle',
  Wand: 'magic-wand',
  List: 'list-bullets',
  Copy: 'copy',
  Gear: 'gear-six',
  Move: 'arrows-out-cardinal',
  MoveRidge: 'dots-six-vertical',
  Exit: 'sign-out',
  Question: 'question',
  FilledTick: 'check-circle-fill',
  Customise: 'sliders-horizontal',
  Collapse: 'arrows-in-simple',
  Continue: 'arrow-circle-right',
  ArrowDown: 'caret-down',
  ArrowLeft: 'caret-left',
  ArrowRight: 'caret-right',
  ArrowUpIcon: 'caret-up',
  CloseIcon: 'x',
  ExpandIcon: 'plus',
  FullArrowDown: 'arrow-down',
  FullArrowLeft: 'arrow-left',
  FullArrowRight: 'arrow-right',
  FullArrowUp: 'arrow-up',
  Menu: 'list',
  Minimise: 'minus-circle',
  Pause: 'pause-fill',
  Play: 'play-fill',
  Search: 'magnifying-glass',
  View: 'eye',
  WorkoutFlow: 'queue',
  Home: 'house-line',
  Content: 'article',
  Instagram: 'instagram-logo',
  Facebook: 'facebook-logo',
  Google: 'google-logo',
  Apple: 'apple-logo',
} satisfies Partial<Record<keyof typeof ICON_TYPE, string>>;

/** What Phosphor lacks. */
const OWN = {
  // A dancer with one foot on the rail.
  BarreIcon:
    circle([88, 40], 24) +
    line([88, 96], [88, 152], [88, 224]) +
    line([88, 152], [216, 96]) +
    line([32, 120], [88, 96], [144, 64]) +
    line([184, 128], [248, 128]) +
    line([216, 128], [216, 224]),
  DownloadCompletedIcon:
    line([40, 144], [40, 208], [216, 208], [216, 144]) + line([80, 96], [112, 128], [176, 56]),
  // Bathroom scales.
  WeightIcon:
    line([40, 40], [216, 40], [216, 216], [40, 216], [40, 40]) +
    arc([128, 128], 48, 180, 360) +
    line([80, 128], [176, 128]) +
    line([128, 128], [144, 104]),
};

/**
 * Gives the bare path data of an icon, without its element: a body of `<path fill="currentColor"
 * d="M0 0h8"/>` becomes `M0 0h8`.
 */
function phosphorPath(name: string) {
  // The pattern spans the whole body, so an icon of several elements or with further attributes
  // does not match, and neither does an unknown name.
  const path = phosphor.icons[name]?.body.match(/^<path fill="currentColor" d="([^"]+)"\/>$/);
  // Ends the run before anything is written, so the previous drawings stay as they were.
  if (!path) throw new Error(`Phosphor has no drawing "${name}" of a single path.`);
  return path[1] as string;
}

/**
 * Keyed by the values of `ICON_TYPE`, which is how the output looks them up. Where a key occurs
 * twice the later source wins: `logos` over `OWN`, and Phosphor over both.
 */
const drawings: Record<string, string> = { ...OWN, ...logos };
for (const [member, name] of Object.entries(FROM_PHOSPHOR)) {
  // The table has member names as its keys, so each is turned into the member's value here.
  drawings[ICON_TYPE[member as keyof typeof FROM_PHOSPHOR]] = phosphorPath(name);
}

/**
 * Measures how far a path reaches to the right of 0, so empty space on its left counts too: a box
 * at x 10 that is 300.2 wide gives 311. A path without a box gives 0.
 */
function widthOf(path: string) {
  const box = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg"><path d="${path}"/></svg>`,
  ).getBBox();
  return Math.ceil((box?.x ?? 0) + (box?.width ?? 0));
}

/**
 * Logos are the ones measured, and those wider than the usual 256 get an entry; one of exactly 256
 * gets none.
 */
const widths = Object.entries(logos)
  .map(([name, path]) => [name, widthOf(path)] as const)
  .filter(([, width]) => width > 256)
  .map(([name, width]) => `  ${name}: ${width},`);
/**
 * Goes through `ICON_TYPE` and not through the drawings: the output follows its order, a drawing
 * without a member is left out, and every member needs a drawing in one of the three sources.
 */
const lines = Object.values(ICON_TYPE).map((name) => `  ${name}:\n    '${drawings[name]}',`);
// Replaces the whole file, so an edit made there by hand is lost with the next run; changes belong
// in the tables above or in `logos`.
writeFileSync(
  join(__dirname, '../../src/design/icons/drawings.ts'),
  `// Made by tools/assets/drawings.ts, mostly from Phosphor Icons: see Phosphor-LICENSE.txt.
import type { ICON_TYPE } from './iconType';

/** The outline of each drawing, 256 high and as wide, but for those in \`WIDTHS\`. */
export const DRAWINGS: Record<ICON_TYPE, string> = {
${lines.join('\n')}
};

export const WIDTHS: Partial<Record<ICON_TYPE, number>> = {
${widths.join('\n')}
};
`,
);
