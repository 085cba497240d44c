/*
 * Reads the replies of dice tables and builds the show and the history that the table's spec asks
 * for. `readShared` extends `readDraw` with the angles and the other players' payouts. Both need
 * the stakes in `drawn` beforehand, because the server's amounts include them.
 */
#include "client/screens/casino/family.h"
#include "client/screens/casino/replies.h"
#include "client/widget/casino/dice/CrossingSwitch.h"
#include "client/widget/casino/dice/FanTanDealer.h"
#include "client/widget/casino/dice/HistoryColumn.h"
#include "client/widget/casino/dice/HistoryTray.h"
#include "client/widget/casino/dice/ParityRoad.h"
#include "client/widget/casino/dice/pieces.h"
#include "client/widget/casino/dice/Shaker.h"
#include "client/widget/casino/dice/SpinningTop.h"

namespace tables {

namespace {

std::unique_ptr<Show> makeView(const ShakerSpec& shaker, const DiceSpec& dice, ShowPlace place) {
    return std::make_unique<Shaker>(shaker, dice, place);
}

std::unique_ptr<Show> makeView(const FanTanSpec& dealer, const DiceSpec&, ShowPlace place) {
    return std::make_unique<FanTanDealer>(dealer, place);
}

std::unique_ptr<Show> makeView(const TopSpec& top, const DiceSpec& dice, ShowPlace place) {
    return std::make_unique<SpinningTop>(top, dice, place);
}

}  // namespace

void readInit(const DiceSpec&, const Json& game, Setup& setup) {
    setup.rebet = betsOf(field(game, "initial", "rebets"));
    setup.history = pastOf(field(game, "initial", "lastmatch"));
}

bool readDraw(const DiceSpec& dice, const Json& game, DrawResult& drawn) {
    const Json& result = field(game, "result");
    const auto thrown = throwOf(dice, partsOf(field(result, dice.resultKey)));
    const auto winners = textsOf(field(result, "winlabel"));
    const auto paidBack = betsOrNone(field(result, "winstakes"));
    // Nothing has been written to `drawn` yet, so an unreadable reply leaves it unchanged.
    if (!thrown || !winners || !paidBack) return false;

    drawn.result = *thrown;
    drawn.winners = *winners;
    for (const auto& [area, amount] : *paidBack) {
        drawn.kept.insert(area);
        // 300 paid back on a stake of 100 is a win of 200. If only the stake comes back, the win
        // is 0: the area keeps its chips but gets no new ones.
        drawn.pays[area] = amount - amountOn(drawn.staked, area);
    }
    drawn.history = pastOf(field(game, "lastmatch"));
    return true;
}

bool readShared(const DiceSpec& dice, const Json& game, DrawResult& drawn) {
    if (!readDraw(dice, game, drawn)) return false;
    // `readDraw` has stored the `Throw` that takes the angles. Full turns are dropped, so 725
    // becomes 5, while a negative angle keeps its sign.
    for (const Json& angle : listOf(field(game, "coordinate")))
        std::get<Throw>(drawn.result).angles.push_back(double(numberOf(angle) % 360));
    const Json& theirs = field(game, "result", "winother");
    drawn.others.back = amountOf(field(theirs, "winamt")).value_or(0);
    drawn.others.pays = betsOf(field(theirs, "winstakes")).value_or(Bets{});
    // Subtracts the others' own stakes in place, as `readDraw` does for the player.
    for (auto& [area, amount] : drawn.others.pays) amount -= amountOn(drawn.others.staked, area);
    return true;
}

std::unique_ptr<Show> makeShow(const DiceSpec& dice, ShowPlace place) {
    if (dice.crossings) place.extraButtons.make<CrossingSwitch>(*dice.crossings, place.areas);
    // The type held in `dice.view` selects the overload of `makeView`. A new kind of view needs
    // its own overload, or this doesn't compile.
    return std::visit([&](const auto& view) { return makeView(view, dice, place); }, dice.view);
}

// `std::get` throws if the table's show isn't a `DiceSpec`, so this history and the parity road
// can only be used at dice tables.
std::unique_ptr<History> makeHistory(const HistoryTraySpec& tray, const TableSpec& table, Node& extraButtons) {
    return std::make_unique<HistoryTray>(tray, std::get<DiceSpec>(table.show), extraButtons);
}

std::unique_ptr<History> makeHistory(const ParityRoadSpec& road, const TableSpec& table, Node& extraButtons) {
    return std::make_unique<ParityRoad>(road, std::get<DiceSpec>(table.show), extraButtons);
}

std::unique_ptr<History> makeHistory(const ColumnSpec& column, const TableSpec&, Node&) {
    return std::make_unique<HistoryColumn>(column);
}

}  // namespace tables
