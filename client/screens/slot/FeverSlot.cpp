/*
 * Plays a fever on top of the cell slot's round. `decodeOwn` stores the bonus in the draw, and
 * `collect` announces it before the spin's own win is counted. `playBonus` then leads through the
 * further spins to the paid lines and the panel that counts the amount, each step passing on
 * `done` as a callback. `markSymbol` is shared by all ways of marking a cell, and the marks stay
 * until a paid spin starts.
 */
#include "client/screens/slot/FeverSlot.h"

#include "client/widget/slot/LineTally.h"

void FeverSlot::furnish() {
    awardMarks = &playfield().frames.make<AwardMarks>(playfield(), fever.plate);
    // With `holds`, a cell is marked and held as soon as it rests, so it is already fixed when the
    // next fever spin starts.
    playfield().reels.rests.connect(scope(), [this](slots::Cell cell) {
        if (fever.holds && phase() == Phase::busy) markSymbol(cell);
    });
}

// Fails only if an award for equal symbols is named but can't be decoded. Any other bonus is read
// as runs of the light.
bool FeverSlot::decodeOwn(const Json& entry, slots::DrawResult& result) {
    Bonus bonus;
    if (result.bonus == slots::allSameBonus)
        bonus.award = decodeAllSame(entry, result, spec, setup());
    else if (!result.bonus.empty())
        bonus.lightRuns = RunningLight::runsOf(field(entry, "bonusdata"));
    const bool read = result.bonus != slots::allSameBonus || bonus.award;
    result.own = std::move(bonus);
    return read;
}

void FeverSlot::reelsStart() {
    const bool inFever = phase() == Phase::busy;
    playfield().reels.clipPace(inFever ? fever.clipPace : 1);
    // Further spins of a fever must keep the marks and held cells, so only a paid spin clears
    // them.
    if (inFever) return;
    awardMarks->sweep();
    playfield().reels.release();
}

CellSlot::Stops FeverSlot::stopPlan(const slots::DrawResult& result) const {
    if (phase() != Phase::busy) return CellSlot::stopPlan(result);
    Stops plan;
    stopCells(plan, result, cells(), fever.first, fever.step);
    return plan;
}

void FeverSlot::markSymbol(slots::Cell cell) {
    const std::string& symbol = feverAward()->symbol;
    if (playfield().reels.shownAt(cell) != symbol) return;
    // This is asked before `mark` is called, since afterwards the cell has a mark in any case. It
    // keeps `marked` from being called twice for a cell.
    const bool fresh = !awardMarks->markOf(cell);
    Node& mark = awardMarks->mark(cell, symbol);
    if (fever.holds) playfield().reels.hold(cell);
    if (fresh) marked(cell, mark);
}

void FeverSlot::markAward() {
    for (const slots::Cell cell : feverAward()->cells) markSymbol(cell);
}

void FeverSlot::feverSpinLands(Done done) {
    // With `holds` the cells were marked one by one as they came to rest; otherwise they are all
    // checked here, after the spin.
    if (!fever.holds)
        for (const slots::Cell cell : cells()) markSymbol(cell);
    after(fever.after, std::move(done));
}

void FeverSlot::collect(Done done) {
    if (!round.bonusOwed) return CellSlot::collect(std::move(done));
    announce([this, done = std::move(done)] { CellSlot::collect(done); });
}

void FeverSlot::playBonus(Done done) { feverAward() ? playFever(std::move(done)) : otherBonus(std::move(done)); }

void FeverSlot::playFever(Done done) {
    const auto starts = [this](int number) {
        feverSpinStarts(number);
        return true;
    };
    const auto lands = [this](Done next) { feverSpinLands(std::move(next)); };
    feverBegins([=, this, done = std::move(done)] {
        play(
            feverAward()->spins, fever.turns, starts, [this, done] { showLines(done); }, lands);
    });
}

void FeverSlot::showLines(Done done) {
    const auto also = [this](const slots::Win& win) {
        // Clearing first leaves just the current line drawn. After the last one, all the won lines
        // blink together.
        playfield().lines.clear();
        playfield().lines.showWon(win.line);
        feverLine(win);
    };
    showEach(playfield(), feverAward()->wins, fever.line, also, [this, done = std::move(done)] {
        blinkLines(playfield(), feverAward()->wins, tally.blink);
        feverLinesOver([this, done] { payFever(done); });
    });
}

void FeverSlot::payFever(Done done) {
    after(0, [this, done = std::move(done)] {
        const Money amount = round.draw.bonusAmount;
        payFromPanel(playfield(), spec.total, amount, spec.counts.total.step(amount), done);
    });
}

void FeverSlot::payBonus(Done done) {
    // `payFever` has already counted the fever's amount, so the base's payment is left out here.
    if (!feverAward()) return CellSlot::payBonus(std::move(done));
    feverOver();
    done();
}
