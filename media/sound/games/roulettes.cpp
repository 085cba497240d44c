#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Table.h"

namespace sound::roulettes {

static Sheet roulette(int highestNumber, const std::vector<std::string>& chips) {
    Sheet sheet{{"click", click},
                {"place_bet", placeYourBets},
                {"move_chip", chipsMoved},
                {"roulette start", ballThrown},
                {"roulette mid", ballRolls},
                {"sound red", redCalled},
                {"sound black", blackCalled},
                {"sound odd", oddCalled},
                {"sound even", evenCalled},
                {"roulette_win", tableWon},
                {"player_wins", playerWins}};
    for (int i = 0; i < int(chips.size()); ++i) sheet.emplace_back(chips[i], [i] { return chipPlaced(i); });
    for (int i = 0; i < 3; ++i) sheet.emplace_back("sound hit " + std::to_string(2 + i), [i] { return ballHits(i); });
    for (int number = 0; number <= highestNumber; ++number)
        sheet.emplace_back("sound " + std::to_string(number), [number] { return numberCalled(number); });
    return sheet;
}

void add(Packs& packs) {
    const std::vector<std::string> oneChip{"chip_place"}, threeChips{"chip_place1", "chip_place2", "chip_place3"};
    packs["roulette_12"] = roulette(12, threeChips);
    packs["roulette_24"] = roulette(24, threeChips);
    packs["roulette_36"] = roulette(36, threeChips);
    packs["roulette_36_syncres"] = withClock(roulette(36, threeChips));
    packs["roulette_36a"] = roulette(36, oneChip);
    packs["roulette_36b"] = roulette(36, oneChip);
}

}  // namespace sound::roulettes
