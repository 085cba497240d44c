/*
 * Turns touches on the board into chips in the bet book. A press places one chip at once and
 * starts a timer, whose ticks place more until the finger lifts, the book refuses a chip or
 * enable(false) is called. After a change of bets, show() passes the new state to board, bar and
 * header, and the header is told only the part that the server hasn't taken yet.
 */
#include "client/widget/board/Staking.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/messages.h"

namespace boards {

namespace {

constexpr int tapTicks = ticksPerSecond / 4;  // a touch up to this long is a tap, which stakes one chip

tables::BetBook bookOf(const BoardSpec& spec, Money cap) {
    std::vector<std::string> ids;
    Bets caps;
    for (const Box& box : spec.boxes) caps[ids.emplace_back(box.id)] = cap;
    return {ids, caps};
}

void showTooDear() { showMessage(langText("error"), langText("insufficientfunds")); }

}  // namespace

Staking::Staking(const BoardSpec& spec, const Stakes& stakes, Money cap, Views views, Scope& scope)
    : spec(spec),
      chips(stakes.values),
      cap(cap),
      chip(stakes.first),
      views(views),
      book(bookOf(spec, cap)),
      holding(scope, everyTick, 0, [this] { step(); }) {
    views.board.pressed.connect(scope, [this](const Box& box) { hold(box); });
    views.board.released.connect(scope, [this] {
        endHold();
        released();
    });
    views.bar.chip(chips[chip]);
}

void Staking::hold(const Box& box) {
    endHold();
    // bets() returns a copy, so looking up an empty box adds no entry to the book.
    if (bets()[box.id] >= cap) return;
    held = &box;
    heldSince = Ticker::current().now();
    // The timer must run before the first chip is placed: if the book refuses that chip, endHold()
    // stops the sound only if it finds the timer running.
    holding.start();
    assets.soundManager.stopAllSfx();
    assets.soundManager.playLoopSfx(assets.gameAssetsManager, named(spec.sounds.hold, box.id));
    placeChip();
}

void Staking::step() {
    // After a stall, many ticks pass at once, and a short tap isn't a long touch for that.
    const bool isTap = Ticker::current().seenFor(heldSince) < tapTicks;
    if (!isTap && holding.count() % 2 == 0) placeChip();
}

void Staking::placeChip() {
    const tables::Taken taken = book.place(held->id, chips[chip], views.header.getCredit());
    if (taken == tables::Taken::yes) return show();
    endHold();
    if (taken == tables::Taken::tooDear) showTooDear();
}

void Staking::endHold() {
    // Without a hold, other sounds must go on.
    if (!holding.running()) return;
    holding.stop();
    assets.soundManager.stopAllSfx();
}

void Staking::show() {
    views.board.showBets(bets());
    views.bar.total(book.total());
    views.header.lay(book.total() - paid);
}

void Staking::setPaidBets(const Bets& bets) {
    // The limit is the sum of these bets themselves, so the player's credit plays no part.
    book.repeat(bets, tables::sumOf(bets));
    paid = book.total();
    show();
}

bool Staking::repeat(const Bets& earlier) {
    views.header.lay(0);  // the bets that lie there make room for these
    // Paid bets are replaced too, so their money counts again: with a credit of 200 and 300 paid,
    // the new bets may cost 500.
    const bool placed = book.repeat(earlier, views.header.getCredit() + paid);
    show();
    if (!placed) showTooDear();
    return placed;
}

void Staking::enable(bool usable) {
    if (!usable) endHold();
    views.board.touchable(usable);
}

void Staking::nextChip() {
    chip = (chip + 1) % chips.size();
    views.bar.chip(chips[chip]);
}

Bets Staking::bets() const {
    Bets placed = book.bets.value_or(Bets{});
    std::erase_if(placed, [](const auto& bet) { return bet.second == 0; });
    return placed;
}

}  // namespace boards
