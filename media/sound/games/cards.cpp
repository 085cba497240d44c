#include "media/sound/packs/Sheet.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::cards {

static Sheet cardTable(const char* place, const std::string& prefix, const std::string& left, const std::string& right) {
    const World& in = world(place);
    return {{"click", click},
            {prefix + "move_card", cardSlides},
            {prefix + "card_flip1", cardFlips},
            {prefix + "chip_call", [] { return chipPlaced(0); }},
            {prefix + "move_chip", stackPushed},
            {prefix + "move_chip_long", chipsMoved},
            {prefix + "applause", applause},
            {prefix + "place_your_bets", [&in] { return betsCalled(in); }},
            {prefix + "you_win", [&in] { return youWin(in); }},
            {prefix + left + "_win", [&in] { return winnerCalled(in, Called::left); }},
            {prefix + right + "_win", [&in] { return winnerCalled(in, Called::right); }},
            {prefix + "tie_win", [&in] { return winnerCalled(in, Called::tie); }}};
}

void add(Packs& packs) {
    const auto baccarat = [](const char* place) { return cardTable(place, "baccarat_", "player", "banker"); };
    const auto dragonTiger = [](const char* place) { return cardTable(place, "", "dragon", "tiger"); };
    packs["casino_baccarat"] = baccarat("ocean");
    packs["casino_baccarata"] = baccarat("ice");
    packs["casino_baccaratb"] = baccarat("teahouse");
    packs["casino_dragontiger"] = dragonTiger("samurai");
    packs["casino_dragontigera"] = dragonTiger("riverking");
    packs["casino_dragontigerb"] = dragonTiger("bazaar");

    Sheet& riverboat = packs["casino_baccarat_syncres"] = withClock(baccarat("frontier"));
    riverboat.emplace_back("move_chip", chipsMoved);
    Sheet& parade = packs["casino_dragontiger_syncres"] = withClock(dragonTiger("teahouse"));
    parade.emplace_back("baccarat_chip_call", [] { return chipPlaced(2); });
}

}  // namespace sound::cards
