#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_quenmarel {

// A steam train: its pistons, and a whistle of three pipes.
static Clip runTrain() {
    Song song(lounge, .36, 4, "G | G | C | G | G | G | D7 | G");
    song.notes(flute, {-20, .1, -7}, "G5+B5+E6:1 G5+B5+E6:3 | -:4 | -:4 | -:4 | G5+B5+E6:.5 G5+B5+E6 G5+B5+E6:2 -:1 | -:4 | -:4 | -:4");
    song.pattern(brush, {-22, -.1, -14}, "Xxxx", 4, "C4");
    song.pattern(banjo, {-22, -.35, -12}, "01230132", 2, "G3");
    song.pattern(bass, {-21, 0, -20}, "r.f.", 2, "E2");
    return music(song.loop());
}

// The music of the free games: a train ride, in G.
static Clip freeGames() {
    Song song(lounge, .42, 4, "G | G | C | G | Em | A7 | D7 | D7 | G | B7 | C | Am | G | D7 | G | G");
    song.extend(flute);
    song.swing = .25;
    song.notes(clarinet, {-18, .1, -9},
               "D5:1 G5 B5:.5 A5 G5:1 | B5:2 D6 | E6:1 C6 G5:.5 A5 C6:1 | B5:3 -:1 | G5:1 B5 E6 B5 | C#6:1 A5 G5 E5 | F#5:1 A5 C6 A5 | D6:3 -:1");
    song.notes(accordion, {-19, -.12, -9},
               "B5:1 D6 B5 G5 | F#5:1 B5 A5 F#5 | E5:1 G5 C6:2 | C6:1 A5 E5:2 | D5:1 G5 B5 D6 | C6:1 A5 F#5 A5 | G5:4 | -:4", 9);
    song.pattern(banjo, {-24, -.4, -12}, ".s.s", 1, "G3");
    song.pattern(bass, {-21, 0, -20}, "wwww", 1, "E2");
    song.pattern(brush, {-31, .3, -14}, "Xxxx", 2, "C4");
    return music(song.loop());
}

void add(Packs& packs) {
    addSlot(packs, "slot_quenmarel", {
        .world = {"railway", 67, {0, 2, 4, 7, 9}, clarinet, banjo, bass, brush, 60, .1, "XxxxXxxx", lounge, "G | C | Am7 | D7"},
        .own = {{"startSpin", reelStart}, {"scatterTrigger", freeGamesWon}, {"scatter", calls(chime, {5}, .1)},
                {"wildWin", calls(flute, {12, 10, 12, 8}, .2)}, {"getcard", coverOpens}, {"runtrain", always(runTrain)},
                {"freegame_resultBoxAppear", totalAppears}, {"freeSpinbgMusic", always(freeGames)}}});
}

}  // namespace sound::slot_quenmarel
