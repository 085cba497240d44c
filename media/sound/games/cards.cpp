/*
 * Builds the packs of the baccarat and dragon tiger tables from one list of recipes. `cardSounds`
 * turns a world and a naming scheme into such a list. `add` fixes the scheme once for each game,
 * then varies the world. The last two tables also pass through `withCountdown` and get one extra
 * name each.
 */
#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/MoreInstruments.h"
#include "media/sound/packs/SoundList.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::cards {

static const World
    plumSilk{"plum silk", 65, {0, 2, 4, 7, 9}, koto, harp, pizzicato, woodBlock, 74, .15, "x..x.x..", lounge, "F | Dm7 | Bb | C"},
    inkBrush{"ink brush", 69, {0, 2, 5, 7, 9}, flute, koto, koto, woodBlock, 76, .16, "x...x.x.", lounge, "Asus | D | Bm7 | Asus"},
    caveShrine{"cave shrine", 62, {0, 3, 5, 7, 10}, horns, chime, marimba, bigDrum, 38, .17, "X...X.x.", hall, "Dm | C | Dm | Am7"},
    nightParade{"night parade", 67, {0, 2, 4, 7, 9}, clarinet, santur, koto, bigDrum, 45, .12, "X.xxX.x.", hall, "G | Em7 | Cadd9 | D"};

// The prefix `baccarat_` and left `player` give `baccarat_player_win`; an empty prefix and
// `dragon` give `dragon_win`. `click` takes no prefix. Recipes that need the world hold their own
// copy, so `in` may go away.
static SoundList cardSounds(const World& in, const std::string& prefix, const std::string& left, const std::string& right) {
    return {{"click", click},
            {prefix + "move_card", cardSlides},
            {prefix + "card_flip1", cardFlips},
            {prefix + "chip_call", [] { return chipPlaced(0); }},
            {prefix + "move_chip", stackPushed},
            {prefix + "move_chip_long", chipsMoved},
            {prefix + "applause", applause},
            {prefix + "place_your_bets", [in] { return betsCalled(in); }},
            {prefix + "you_win", [in] { return youWin(in); }},
            {prefix + left + "_win", [in] { return winnerCalled(in, Winner::left); }},
            {prefix + right + "_win", [in] { return winnerCalled(in, Winner::right); }},
            {prefix + "tie_win", [in] { return winnerCalled(in, Winner::tie); }}};
}

void add(Packs& packs) {
    const auto baccarat = [](const World& in) { return cardSounds(in, "baccarat_", "player", "banker"); };
    const auto dragonTiger = [](const World& in) { return cardSounds(in, "", "dragon", "tiger"); };
    packs["casino_baccarat"] = baccarat(world("ocean"));
    packs["casino_baccarata"] = baccarat(world("ice"));
    packs["casino_baccaratb"] = baccarat(plumSilk);
    packs["casino_dragontiger"] = dragonTiger(world("samurai"));
    packs["casino_dragontigera"] = dragonTiger(inkBrush);
    packs["casino_dragontigerb"] = dragonTiger(caveShrine);

    SoundList& riverboat = packs["casino_baccarat_syncres"] = withCountdown(baccarat(world("frontier")));
    // Not a duplicate: the list already has `baccarat_move_chip`, which plays `stackPushed`, while
    // this name has no prefix and plays `chipsMoved`.
    riverboat.emplace_back("move_chip", chipsMoved);
    SoundList& parade = packs["casino_dragontiger_syncres"] = withCountdown(dragonTiger(nightParade));
    // The reverse case: a prefixed name beside the plain `chip_call`, with 2 instead of 0.
    parade.emplace_back("baccarat_chip_call", [] { return chipPlaced(2); });
}

}  // namespace sound::cards
