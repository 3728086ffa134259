// Where a new player passes until the start screen stands. The game never loads this file:
// the build packs what it names, and what that needs, into one download. `nextRooms` are the second one.
import '../src/launch';
import '../src/launch/kestrowl_splash';
import '../src/launch/kestrowl_start1';
// Says so when something gets lost on its way.
import '../src/frame/floatText/prefab';
import '../src/game/modePictures';
import '../src/game/game-start/prefab';
import '../src/game/level-mark/prefab';
// Some hosts have a button of their own on it.
import '../src/game/add-desktop-icon/prefab';
import '../src/game/follow/prefab';
