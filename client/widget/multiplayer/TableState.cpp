#include "client/widget/multiplayer/TableState.h"

#include "engine/motion/Ticker.h"

namespace multiplayer {

namespace {

// Less than a tick counts as a whole tick, since 0 means never.
Moment momentAfter(Money milliseconds) {
    const Moment left = milliseconds * ticksPerSecond / 1000;
    return milliseconds > 0 ? Ticker::current().elapsed() + std::max<Moment>(1, left) : 0;
}

}  // namespace

void Seat::read(const Fields& told) { told("name", name)("avatar", avatar)("deposit", deposit)("status", status); }

void Offer::read(const Fields& told) {
    Money timeout = 0;
    told("offer", id)("minbuy", least)("maxbuy", most)("timeout", timeout);
    most = std::max(least, most);
    until = momentAfter(timeout);
}

void Turn::read(const Fields& told) {
    Money left = 0;
    told("id", id)("seats", seats)("left", left)("length", length);
    until = momentAfter(left);
    length = length * ticksPerSecond / 1000;
}

void TableState::read(const Fields& told) {
    std::string status;
    Money next = 0;
    BySeat<Money> bets;
    told("stake", stake)("deposit", deposit)("pointa", balance)("seatindex", seat)("seats", seats)("buy", offer);
    told("status", status)("playing", playing)("turn", turn)("incomes", "income", incomes)("next", next);
    told["match"]("players", "bettotal", bets);

    running = status == "playing";
    // Some games can't be left while `playing` is true, so what the server says counts only while a hand has a turn.
    playing = playing && running && turn.id > 0;
    myTurn = !told["legal"].none();
    nextDeal = momentAfter(next);
    if (running)
        for (auto& [index, holder] : seats) holder.deposit -= entryOf(bets, index);
}

}  // namespace multiplayer
