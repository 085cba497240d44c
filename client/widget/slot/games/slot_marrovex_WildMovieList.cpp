#include "client/widget/slot/games/slot_marrovex_WildMovieList.h"

#include "client/widget/slot/parts.h"

slot_marrovex_WildMovieList::slot_marrovex_WildMovieList(const ReelBoard& reels) : reels(reels) { touchable(false); }

void slot_marrovex_WildMovieList::addManMovie(slots::Cell cell, const ClipArt& clip, int games) {
    if (const auto old = wilds.find(cell); old != wilds.end()) {
        old->second.games = games;
        return;
    }
    constexpr double seconds = 0.3;
    const Area at = reels.cell(cell);
    auto& node = make<Node>();
    put(node, clip, {0, 0, at.width, at.height}, node.scope().clock());
    node.pivot(at.width / 2, at.height / 2);
    node.at(at.x + at.width / 2, at.y + at.height / 2);
    popIn(node, seconds);
    wilds[cell] = {&node, games};
}

void slot_marrovex_WildMovieList::freeGameOver() {
    for (auto entry = wilds.begin(); entry != wilds.end();) {
        const auto wild = entry++;
        if (--wild->second.games > 0) continue;
        wild->second.node->dispose();
        wilds.erase(wild);
    }
}

void slot_marrovex_WildMovieList::remove() {
    wilds.clear();
    clear();
}
