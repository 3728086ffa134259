// As `firstRooms.ts`, in a build with the idle office: its part in the launch comes with the first download, too.
import '../src/launch/office';
