/*
 * Reads the roulette part of a reply into a `Setup` or a `DrawResult`, and makes the wheel and two
 * sorts of history display. `readShared` fills in what the other players got and then leaves the
 * rest to `readDraw`, which alone decides whether the reply is readable.
 */
#include "client/screens/casino/family.h"
#include "client/screens/casino/replies.h"
#include "client/widget/casino/roulette/HistoryStrip.h"
#include "client/widget/casino/roulette/PocketRow.h"
#include "client/widget/casino/roulette/Wheel.h"

namespace tables {

void readInit(const WheelSpec&, const Json& game, Setup& setup) {
    // Replaces the limits that `decodeInit` has taken from "maxbet", even if this list is missing.
    setup.limits = betsOf(field(game, "maxbet_list")).value_or(Bets{});
    setup.rebet = betsOf(field(game, "rebet"));
    setup.history = pastOf(field(game, "lastresult"));
}

bool readDraw(const WheelSpec&, const Json& game, DrawResult& drawn) {
    const Json& result = field(game, "result");
    const auto number = amountOf(field(result, "winnumber"));
    const auto winners = textsOf(field(result, "winlabel"));
    const auto pays = betsOrNone(field(result, "winchipstake_display"));
    const auto refunds = betsOrNone(field(result, "refunds"));
    if (!number || !winners || !pays || !refunds) return false;

    drawn.result = Pocket{*number};
    drawn.winners = *winners;
    drawn.pays = *pays;
    drawn.refunds = *refunds;
    // "total" is a sum, not an area. It must leave the map before the loop below, which would keep
    // it as an area: {a: 50, total: 50} becomes {a: 50} and a refund of 50.
    if (const auto total = drawn.refunds.extract("total")) drawn.refund = total.mapped();
    drawn.kept = {winners->begin(), winners->end()};
    for (const auto& [area, amount] : drawn.refunds) drawn.kept.insert(area);
    drawn.history = pastOf(field(game, "lastresult"));
    return true;
}

bool readShared(const WheelSpec& wheel, const Json& game, DrawResult& drawn) {
    const Json& theirs = field(game, "result", "winother");
    // What the others won is optional here: if it is missing, the draw still counts.
    drawn.others.back = amountOf(field(theirs, "winamt")).value_or(0);
    drawn.others.pays = betsOf(field(theirs, "winchipstake_display")).value_or(Bets{});
    return readDraw(wheel, game, drawn);
}

std::unique_ptr<Show> makeShow(const WheelSpec& spec, ShowPlace place) { return std::make_unique<Wheel>(spec, place); }

std::unique_ptr<History> makeHistory(const StripSpec& strip, const TableSpec& table, Node&) {
    return std::make_unique<HistoryStrip>(strip, std::get<WheelSpec>(table.show));
}

std::unique_ptr<History> makeHistory(const PocketRowSpec& row, const TableSpec& table, Node&) {
    return std::make_unique<PocketRow>(row, std::get<WheelSpec>(table.show));
}

}  // namespace tables
