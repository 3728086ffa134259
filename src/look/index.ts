/**
 * How the game looks. Everything here is a `Picture`, a description of a node, or makes one.
 *
 * | For                 | there is |
 * | ------------------- | -------- |
 * | the ground          | `meadow` `room` `kitchen` `bathroom` `bedroom` `restaurant` `classroom` `hospital` `office` `hall` `stage` `street` `beach` `desert` `forest` `snow` `sea` `night` `space` `paper`: the first node of a scene, each with options (colours, `horizon`), so that neighbours differ |
 * | people              | `boy` `girl` `baby` `man` `woman` `granny` `grandpa` `student` `teacher` `boss` `doctor` `nurse` `chef` `officer` `firefighter` `builder` `farmer` `thief` `king` `queen` `pirate` `wizard` `athlete` `superhero` `caveman`, or `person` from nothing |
 * | furniture, things   | `things/`: `table` `chair` `sofa` `bed` `shelf` `tv` `door` `toilet` `bathtub` `gift` `carton` `cage` `safe` `chest` `glass` `car` `bus` `sign` `kennel` `magnifier` `phone` `pipe` `note` `gear` `block` `board` `clock` `suitcase` `bottle` `splat` `tree` `rock` ... |
 * | words               | `wordCard` `says` (a speech bubble), the styles `question` `title` `small` `speech` `bigWords()` |
 * | cards and places    | `card` `panel` `slot` `bubble` `thought` `barGround` and `barFilling` `veil` |
 * | buttons             | `buttonOf` with a `pill`, `tile` or `disc`, and icons: `backIcon` `homeIcon` `soundIcon` ... |
 * | marks and prizes    | `rightMark` `wrongMark` `star` `noStar` `coin` `bolt` `lock` `newDot` `rays()` `confetti` |
 * | the same, otherwise | `greyed` (stone), `dimmed` (without light), `silhouette` (a shape in one colour), `redrawn` for whole descriptions, `flattened` (a scene as one picture: jigsaws, photos) |
 * | your own pictures   | `drawn` and the shapes in `shapes.ts`, in the `colours` and their `shade` and `tint` |
 *
 * To see it all: `node tools/look-sheet.mjs people`, `places`, `things` or `signs`.
 *
 * A person is made of looks, and placed like any node; mood is the face, any Noto smiley:
 *
 *     import worried from 'noto:worried-face';
 *     granny('granny', { face: worried, arms: 'up', holds: cake }, { x: 120, y: -200 })
 *
 * A face that Noto lacks is made of `features`: `smiley('sulking', features.eyes, features.sorry)`.
 * Rules change the mood through the picture of its child `face` (`partOf(granny)`), and the pose with `changeLooks`.
 * What Noto has (animals, food, tools) comes from there: `import cake from 'noto:birthday-cake'`.
 */
export * from './backdrops';
export * from './buttons';
export * from './cast';
export * from './colours';
export * from './icons';
export * from './lettering';
export * from './marks';
export * from './panels';
export * from './shapes';
export * from './things';
export * from './treated';
