#include "client/screens/casino/family.h"
#include "client/screens/casino/replies.h"
#include "client/widget/casino/roulette/HistoryStrip.h"
#include "client/widget/casino/roulette/PocketRow.h"
#include "client/widget/casino/roulette/Wheel.h"

namespace tables {

void readInit(const WheelSpec&, const Json& game, Opening& opening) {
    opening.limits = betsOf(field(game, "maxbet_list")).value_or(Bets{});
    opening.rebet = betsOf(field(game, "rebet"));
    opening.history = pastOf(field(game, "lastresult"));
}

bool readDraw(const WheelSpec&, const Json& game, Outcome& outcome) {
    const Json& result = field(game, "result");
    const auto number = amountOf(field(result, "winnumber"));
    const auto winners = textsOf(field(result, "winlabel"));
    const auto pays = betsOrNone(field(result, "winchipstake_display"));
    const auto refunds = betsOrNone(field(result, "refunds"));
    if (!number || !winners || !pays || !refunds) return false;

    outcome.result = Pocket{*number};
    outcome.winners = *winners;
    outcome.pays = *pays;
    outcome.refunds = *refunds;
    if (const auto total = outcome.refunds.extract("total")) outcome.refund = total.mapped();
    outcome.kept = {winners->begin(), winners->end()};
    for (const auto& [area, amount] : outcome.refunds) outcome.kept.insert(area);
    outcome.history = pastOf(field(game, "lastresult"));
    return true;
}

bool readShared(const WheelSpec& wheel, const Json& game, Outcome& outcome) {
    const Json& theirs = field(game, "result", "winother");
    outcome.others.back = amountOf(field(theirs, "winamt")).value_or(0);
    outcome.others.pays = betsOf(field(theirs, "winchipstake_display")).value_or(Bets{});
    return readDraw(wheel, game, outcome);
}

std::unique_ptr<Show> makeShow(const WheelSpec& spec, ShowPlace place) { return std::make_unique<Wheel>(spec, place); }

std::unique_ptr<History> makeHistory(const StripSpec& strip, const TableSpec& table, Node&) {
    return std::make_unique<HistoryStrip>(strip, std::get<WheelSpec>(table.show));
}

std::unique_ptr<History> makeHistory(const PocketRowSpec& row, const TableSpec& table, Node&) {
    return std::make_unique<PocketRow>(row, std::get<WheelSpec>(table.show));
}

}  // namespace tables
