// Where a new player passes until the first puzzles. The game never loads this file:
// the build packs what it names, and what that needs, into one download.
import '../src/launch';
import '../src/launch/kestrowl_splash';
import '../src/launch/kestrowl_start1';
import '../src/launch/kestrowl_game1';
import '../src/frame/floatText/prefab';
import '../src/game/modePictures';
import '../src/game/game-start/prefab';
import '../src/game/level-select/prefab';
import '../src/game/level-game/prefab';
import '../src/game/level-mark/prefab';
import '../src/game/follow/prefab';
import '../src/game/follow-panel/prefab';
import '../src/game/power/prefab';
import '../src/game/power-no-enough/prefab';
import '../src/game/role/prefab';
import '../src/game/result/prefab';
import '../src/level/level-1/prefab';
