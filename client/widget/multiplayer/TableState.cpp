#include "client/widget/multiplayer/TableState.h"

#include "engine/motion/Ticker.h"

namespace multiplayer {

namespace {

// Returns the time that is so many milliseconds away. Less than a tick counts as a whole tick, since 0 means never.
Moment momentAfter(std::int64_t milliseconds) {
    const Moment left = milliseconds * ticksPerSecond / 1000;
    return milliseconds > 0 ? Ticker::current().elapsed() + std::max<Moment>(1, left) : 0;
}

}  // namespace

void Seat::read(const Fields& fields) { fields("name", name)("avatar", avatar)("deposit", deposit)("status", status); }

void Offer::read(const Fields& fields) {
    std::int64_t timeout = 0;
    fields("offer", id)("minbuy", least)("maxbuy", most)("timeout", timeout);
    most = std::max(least, most);
    until = momentAfter(timeout);
}

void Turn::read(const Fields& fields) {
    std::int64_t left = 0;
    fields("id", id)("seats", seats)("left", left)("length", length);
    until = momentAfter(left);
    length = length * ticksPerSecond / 1000;
}

void TableState::read(const Fields& fields) {
    std::string status;
    std::int64_t next = 0;
    BySeat<Money> bets;
    fields("stake", stake)("deposit", deposit)("pointa", balance)("seatindex", seat)("seats", seats)("buy", offer);
    fields("status", status)("playing", playing)("turn", turn)("incomes", "income", incomes)("next", next);
    fields["match"]("players", "bettotal", bets);

    running = status == "playing";
    // While `playing` is true, the player can't leave some games. So the server's value is ignored unless a hand is
    // running and somebody has a turn.
    playing = playing && running && turn.id > 0;
    myTurn = !fields["legal"].missing();
    nextDeal = momentAfter(next);
    if (running)
        for (auto& [index, holder] : seats) holder.deposit -= entryOf(bets, index);
}

}  // namespace multiplayer
