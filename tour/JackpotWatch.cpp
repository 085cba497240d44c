/*
 * After every tick of the world, reads the jackpots on the current screen and throws if one is
 * lower than at its last reading. The lobby's own amount, the tiles of two kinds of list and a
 * slot's polled meters all go through one comparison, which keeps the latest amounts by game.
 * Passing the login screen forgets them.
 */
#include "tour/JackpotWatch.h"

#include "client/global.h"
#include "client/widget/lobby/gameIcon.h"
#include "client/widget/lobby/GameIconItem.h"
#include "records/slots/SlotSpec.h"

#include <numeric>

JackpotWatch::JackpotWatch(const Visit& visit) : world(visit.world), judge(visit) {
    // The hook holds a bare pointer to this object, which is why the destructor clears it and
    // copying is forbidden.
    world.afterTick = [this] { look(); };
}

void JackpotWatch::look() {
    if (world.screen() == Enviroment::brand().loginId) seen.clear();  // the next lobby has new meters
    if (world.screen() == Enviroment::brand().lobbyId) {
        compare("", judge.jackpotShown());
        lookAtTiles<GameItem>();
        lookAtTiles<ListedGame>();
    } else if (const slots::SlotSpec* slot = slots::find(world.screen())) {
        for (const slots::Meter& meter : slot->meters)
            if (meter.polled()) compare(world.screen(), textAt(*global.lobbyNav->shownScreen(), meter.at));
    }
}

template <class Game>
void JackpotWatch::lookAtTiles() {
    const auto* list = world.find<List<Game>>();
    for (int row = 0; list && row < list->count(); ++row) {
        const Game& game = *list->items()[std::size_t(row)];
        // A row may have no node, and a game without a meter has nothing to compare.
        if (!list->row(row) || !game.meter) continue;
        std::vector<std::string> words;
        eachVisible<Text>(*list->row(row), [&](const Text& text) {
            if (text.alpha() == 1 && !text.text().empty()) words.push_back(text.text());
        });
        if (words.size() > 2) words.erase(words.begin());  // the number of players
        compare(game.gameid, std::accumulate(words.begin(), words.end(), std::string()));
    }
}

void JackpotWatch::compare(const std::string& game, const std::string& shown) {
    if (shown.empty()) return;
    // A game that is new to the map starts from zero, so its first reading passes and becomes the
    // floor for the next one.
    Money& last = seen[game];
    const Money now = amountIn(shown);
    must(now >= last, "the jackpot of " + (game.empty() ? "the lobby" : game) + " falls from " + world.written(last) +
                          " to " + world.written(now));
    last = now;
}
