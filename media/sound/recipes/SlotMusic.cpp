// Music for slots that have no tunes of their own: the tunes of their world, arranged for each occasion.
#include "media/sound/instruments/Instruments.h"
#include "media/sound/kit/Master.h"
#include "media/sound/kit/Song.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Music.h"

namespace sound {

// The world's first tune, and its second as an answer, over a band that grows.
Clip freeGamesMusic(const World& world) {
    Song song(world.room, 3 * world.step, 4, world.chords + "|" + world.chords);
    song.extend(clarinet);
    song.notes(world.lead, {-18, .1, -8}, world.tune(0)).notes(world.runs, {-18, -.1, -8}, world.tune(1), 5);
    song.pattern(world.runs, {-24, -.4, -9}, "01234321", 2, "F3");
    song.pattern(strings, {-26, 0, -8}, "c---", 1, "A3");
    song.pattern(bass, {-22, 0, -22}, "w-ww", 1, "E2");
    song.pattern(world.drum, {-28, .05, -11}, "X..x..x.", 2, "A2");
    song.pattern(shaker, {-33, .35, -10}, "x.xxx.xx", 2, "C4");
    return music(song.loop());
}

Clip gameMusic(const World& world) { return boardTune(world, 0); }

Clip guideMusic(const World& world) {
    Song song(world.room, .5, 4, world.chords + "|" + world.chords);
    song.notes(world.runs, {-19, -.2, -9}, world.tune(0)).notes(glassBell, {-21, .3, -6}, world.tune(0), 5);
    song.pattern(harp, {-24, .3, -9}, "0.2.3.2.", 2, "F3");
    song.pattern(strings, {-24, 0, -8}, "c---", 1, "A3");
    song.pattern(bass, {-23, 0, -22}, "r---", 1, "E2");
    return music(song.loop(), -18);
}

// Tense music, with a soft heartbeat, a ticking like a clock, and a humming choir.
Clip gambleMusic(const World& world) {
    Song song(world.room, .44, 4, world.chords + "|" + world.chords);
    song.notes(world.low, {-19, .3, -10}, world.tune(0)).notes(choir, {-23, -.2, -6}, world.tune(0), 5);
    song.pattern(pizzicato, {-21, -.1, -11}, "r..r..f.", 2, "F2");
    song.pattern(strings, {-25, 0, -8}, "c---", 1, "F3");
    song.pattern(softKick, {-25, 0, -26}, "xx......", 2, "C4");
    song.pattern(rim, {-31, .35, -9}, "x.x.x.x.", 2, "C4");
    return music(song.loop(), -18);
}

}  // namespace sound
