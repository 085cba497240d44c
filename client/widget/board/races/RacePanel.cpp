/*
 * Lays out the result of a race in a row: the winning racers with their badges, then the odds,
 * with any jackpot below these. The server's kind is first reduced to one that can be shown, and
 * the layout follows that kind. The widths are added up beforehand, so that the row is centred on
 * the panel's origin.
 */
#include "client/widget/board/races/RacePanel.h"

#include "client/global.h"
#include "client/widget/board/parts.h"

#include <algorithm>

namespace boards {

bool hasBetOn(const Bets& bets, int racer) {
    const auto named = [number = std::to_string(racer)](const auto& bet) {
        // The digits may stand anywhere in the bet's name. This works only while racers have one
        // digit: a bet on 12 would also count for 1 and 2.
        return bet.first.find(number) != std::string::npos;
    };
    return std::ranges::any_of(bets, named);
}

std::string kindToShow(const DrawResult& result) {
    const bool known = std::ranges::count(raceKinds, result.kind) > 0;
    // A multiwin needs its extra racer, because RaceRun looks it up by number and number 0 lies
    // outside its array.
    return known && (result.kind != "multiwin" || result.placing.extra > 0) ? result.kind : "normal";
}

RacePanel::RacePanel(const RaceSpec& race, const DrawResult& result) {
    const std::string kind = kindToShow(result);
    putCentred(*this, track::panel, {});
    putCentred(*this, kindTitle, {0, -116}, kind);

    // The panel has a column for each racer that wins, and a wider column for the odds.
    const Placing& placing = result.placing;
    std::vector<int> racers{placing.first};
    if (race.pairs) racers.push_back(placing.second);
    if (kind == "multiwin") racers.push_back(placing.extra);
    const double column = racers.size() > 2    ? 138
                          : racers.size() == 2 ? 150
                                               : 230,
                 figures = racers.size() > 2    ? 140
                           : racers.size() == 2 ? 230
                                                : 210;
    // With two racers the row is 2 * 150 + 230 = 530 wide. It begins at -265, the racers' middles
    // are at -190 and -40, and the loop leaves `left` at 35, where the odds begin.
    double left = -(column * double(racers.size()) + figures) / 2;
    for (std::size_t i = 0; i < racers.size(); ++i, left += column) {
        // A place without a racer leaves its column empty, since `left` still moves on.
        if (racers[i] == 0) continue;
        Node& entry = groupAt(*this, {left + column / 2, 26});
        // A single racer is so large that it overlaps the panel's edge.
        entry.scale(racers.size() == 1 ? 1.42 : racers.size() == 2 ? 1.06 : 0.92);
        putCentred(entry, track::portrait, {}, std::to_string(racers[i]));
        if (kind == "multiwin" && i + 1 == racers.size())
            putCentred(entry, track::golden, {-38, -60}, 14, scope().clock()).scale(0.5);
        else
            putCentred(entry, track::place, {-54, -54}, std::to_string(i + 1));
    }

    std::string odds = result.winOdds > 0 ? oddsText(result.winOdds) : "";
    if (kind == "multiplier") odds += " " + oddsText(result.multiplier);
    const bool cash = result.jackpot > 0;
    putDigits(*this, odds, {left, cash ? -52. : -24., figures, 84}, kind == "multiplier" ? 52 : 68);
    if (cash) putDigits(*this, shownMoney(result.jackpot), {left, 30, figures, 56}, 44, 0xffffff);
}

}  // namespace boards
