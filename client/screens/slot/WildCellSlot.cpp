/*
 * Keeps with each draw a record of where the cells land, which columns are wild as a whole and
 * which symbol has won an award. `decodeOwn` fills it, and the later steps read it back through
 * `drawn`. With an award, `showFirstPass` passes straight on and `playBonus` marks the cells and
 * counts the money; without one, `CellSlot` shows the lines. `furnish` has to run before
 * `reelsStart`, which uses `effects` and `wildReels` unchecked.
 */
#include "client/screens/slot/WildCellSlot.h"

#include "client/widget/slot/AwardMarks.h"
#include "client/widget/slot/AwardSign.h"

#include <algorithm>

WildCellSlot::WildCellSlot(const slots::SlotSpec& spec, const slots::TallySpec& tally,
                           const slots::WildReelsSpec& reels, const slots::AwardSpec& award)
    : CellSlot(spec, tally), reels(reels), award(award) {}

bool WildCellSlot::Drawn::covers(int column) const { return std::ranges::count(covered, column) > 0; }

void WildCellSlot::furnish() {
    wildReels.emplace(playfield(), reels);
    effects = &add(std::make_unique<Node>(), &playfield().bar);
    effects->touchable(false);
}

bool WildCellSlot::decodeOwn(const Json& entry, slots::DrawResult& result) {
    // Copies the window before `readSpread` gets the result to change, so that the cells still
    // land on the symbols as drawn.
    Drawn own{result.window, slots::flaggedColumns(field(entry, "bonusdata", "wild_reel"), spec)};
    if (result.bonus == slots::allSameBonus) {
        const auto award = slots::decodeAllSame(entry, result, spec, setup());
        if (!award) return false;
        own.awarded = award->symbol;
    } else {
        result.bonus.clear();  // in these games any other bonus only announces wilds
    }
    readSpread(entry, own, result);
    result.own = std::move(own);
    return true;
}

void WildCellSlot::reelsStart() {
    effects->clear();
    wildReels->cover({});
}

CellSlot::Stops WildCellSlot::stopPlan(const slots::DrawResult& result) const {
    const Drawn& own = drawn(result);
    // The wins are left out because they refer to the spread window, not to the one on which the
    // cells land.
    Stops plan = CellSlot::stopPlan({.window = own.window, .wins = {}});
    for (ReelBoard::Stop& stop : plan) stop.covered = own.covers(stop.column);
    return plan;
}

void WildCellSlot::showFirstPass(Done done) {
    drawn(*round.shown).awarded.empty() ? CellSlot::showFirstPass(std::move(done)) : done();
}

void WildCellSlot::showWins(Done done) {
    if (!drawn(*round.shown).awarded.empty() && !showsLinesAfterAward()) return done();
    wildReels->showWon();
    CellSlot::showWins(std::move(done));
}

void WildCellSlot::playBonus(Done done) {
    const Drawn& own = drawn(*round.shown);
    // Lines that won't be shown later are counted here: in free games, by default, an award of 500
    // with lines of 40 adds 540 at once.
    const Money amount = round.shown->bonusAmount, lines = showsLinesAfterAward() ? 0 : round.shown->amount;
    auto& marks = make<AwardMarks>(playfield(), inFree() ? spec.winFrame.freePlate : spec.winFrame.plate);
    for (const slots::Cell cell : cells()) {
        const std::string_view code = own.covers(cell.column) ? slots::wild : std::string_view(round.shown->at(cell));
        if (slots::hasSymbol(spec, code)) marks.mark(cell, code);
    }
    awardMarked(own.awarded);
    // `marks` and `own` are held by reference, so both the marks and the shown round must last
    // until this has run.
    after(award.signAfter, [=, this, &marks, &own, done = std::move(done)] {
        awardShown(own.awarded);
        inFree() ? freeGames->addWin(amount + lines) : playfield().bar.win(amount);
        make<AwardSign>(playfield(), *freeGames, award, own.awarded, amount).pay([&marks, done] {
            marks.dispose();
            done();
        });
    });
}

void WildCellSlot::shutGate(std::vector<Gate::Part> parts, Done shut) {
    gate = &make<Gate>(std::move(parts));
    gate->close(std::move(shut));
}
