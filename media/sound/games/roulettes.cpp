/*
 * Builds the sound packs of six roulette tables. `rouletteSounds` makes the common list from a
 * table's highest number and the names of its chip sounds. For four tables `tableSounds` then puts
 * two sounds played in the table's own world in front of that list. The other two do without such
 * a world, and one of them gets a countdown.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::roulettes {

static const World
    bay{"bay terrace", 67, {0, 2, 4, 7, 9}, clarinet, guitar, bass, shaker, 60, .13, "X.x.X.xx", lounge, "G | Em7 | Cadd9 | D"},
    library{"library", 65, {0, 2, 4, 7, 9}, strings, harpsichord, pizzicato, triangle, 60, .16, "x..x..", lounge, "F | Dm7 | Bb | C"},
    observatory{"observatory", 69, {0, 2, 5, 7, 9}, glassBell, celesta, vibraphone, triangle, 60, .17, "x...x...", hall, "Asus | Bm7 | D | Asus"},
    clockTower{"clock tower", 62, {0, 2, 4, 7, 9}, chime, musicBox, marimba, woodBlock, 74, .15, "x.x.x.x.", hall, "D | Bm7 | Gadd9 | A"};

static SoundList rouletteSounds(int highestNumber, const std::vector<std::string>& chips) {
    SoundList list{{"click", click},
                   {"place_bet", placeYourBets},
                   {"move_chip", chipsMoved},
                   {"roulette push", wheelPushed},
                   {"roulette start", ballThrown},
                   {"roulette mid", ballRolls},
                   {"sound red", redCalled},
                   {"sound black", blackCalled},
                   {"sound odd", oddCalled},
                   {"sound even", evenCalled},
                   {"roulette_win", tableWon},
                   {"player_wins", playerWins}};
    // The index goes with the name, so a table with one chip name gets `chipPlaced(0)` and a table
    // with three gets 0 to 2. It is captured by value because the loop is over when the sound is
    // made.
    for (int i = 0; i < int(chips.size()); ++i) list.emplace_back(chips[i], [i] { return chipPlaced(i); });
    for (int i = 0; i < 3; ++i) list.emplace_back("sound hit " + std::to_string(2 + i), [i] { return ballHits(i); });
    // Both 0 and the highest number are included: a table up to 12 gets 13 calls.
    for (int number = 0; number <= highestNumber; ++number)
        list.emplace_back("sound " + std::to_string(number), [number] { return numberCalled(number); });
    return list;
}

// The sounds of a roulette table whose call to bet and whose sound for the player's win are played by the instruments
// of the world `in`. All other sounds are those of `house`.
static SoundList tableSounds(const World& in, const SoundList& house) {
    // The house list holds these two names as well, so each appears twice. Keep the world's
    // entries in front, where a search from the beginning meets them first.
    SoundList list{{"place_bet", [in] { return betsCalled(in); }}, {"player_wins", [in] { return youWin(in); }}};
    list.insert(list.end(), house.begin(), house.end());
    return list;
}

void add(Packs& packs) {
    const std::vector<std::string> oneChip{"chip_place"}, threeChips{"chip_place1", "chip_place2", "chip_place3"};
    packs["roulette_12"] = tableSounds(clockTower, rouletteSounds(12, threeChips));
    packs["roulette_24"] = tableSounds(observatory, rouletteSounds(24, threeChips));
    packs["roulette_36"] = rouletteSounds(36, threeChips);
    packs["roulette_36_syncres"] = withCountdown(rouletteSounds(36, threeChips));
    packs["roulette_36a"] = tableSounds(bay, rouletteSounds(36, oneChip));
    packs["roulette_36b"] = tableSounds(library, rouletteSounds(36, oneChip));
}

}  // namespace sound::roulettes
