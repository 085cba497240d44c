#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_rostavel {

// The music of the free games: a waltz for a carousel's organ, in C.
static Clip freeGames() {
    Song song(lounge, .3, 3, "C | C | G7 | G7 | G7 | G7 | C | C | C | C7 | F | F | C | G7 | C | C");
    song.extend(choir);
    song.notes(accordion, {-18, .1, -9},
               "G4:1 C5 E5 | G5:2 E5:1 | F5:1 D5 B4 | G4:3 | G4:1 B4 D5 | F5:2 D5:1 | E5:1 C5 E5 | G5:3");
    song.notes(flute, {-18, -.12, -8},
               "G5:1 E5 G5 | Bb5:2 G5:1 | A5:1 F5 A5 | C6:2 A5:1 | G5:1 E5 C5 | D5:1 F5 B4 | C5:1 E5 G5 | C6:2 -:1", 9);
    song.pattern(musicBox, {-26, .45, -6}, "..3.4. ......", 2, "G4");
    song.pattern(accordion, {-26, -.35, -10}, ".cc", 1, "G3");
    song.pattern(horns, {-24, 0, -16}, "r.. f..", 1, "E2");
    song.pattern(brush, {-32, .3, -12}, ".xx", 1, "C4");
    song.pattern(triangle, {-34, .35, -9}, "x.. ...", 1, "C4");
    return music(song.loop());
}

// A wheel of fortune: pegs hit the pointer, ever slower, over a drum roll. It lasts as long as the wheel turns.
static Clip wheelTurns(const World& world) {
    constexpr double seconds = 5.03, pegs = 90;
    Mix mix(lounge);
    for (unsigned peg = 0; peg < pegs; ++peg)
        mix.add(knock(stroke(.6, .5, peg)), seconds * (1 - std::sqrt(1 - peg / pegs)), {0, .3, -16});
    for (unsigned stroke = 0; stroke < 80; ++stroke)
        mix.add(brush({440, .1, .2 + stroke / 200., stroke}), stroke * seconds / 80, {-8, -.2, -12});
    for (int step = 0; step < 8; ++step)
        mix.add(world.lead({world.tone(step + 2), .6, .5, unsigned(step)}), step * seconds / 8, {-7, 0, -10});
    return music(mix.all().wrap(seconds + .4), -19);
}

void add(Packs& packs) {
    addSlot(packs, "slot_rostavel", {
        .world = {"funfair", 60, {0, 2, 4, 7, 9}, accordion, musicBox, marimba, brush, 60, .13, "X.x.x.", lounge, "C | F | G7 | C"},
        .own = {{"bigwin", winMedium},
                {"bonusintro", freeGamesAppear},
                {"bonusWheelspin", wheelTurns},
                {"bonusWin", freeGamesWon},
                {"freespin", always(freeGames)}}});
}

}  // namespace sound::slot_rostavel
