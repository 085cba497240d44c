// A slot whose cells turn by themselves, and which has fevers. A fever is a series of further spins for one symbol: the
// symbol stays wherever it lands, and in the end its lines are shown and paid. An award for many cells with the same
// symbol begins it. Each game adds its own scenery.
#pragma once

#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/AwardMarks.h"
#include "client/widget/slot/RunningLight.h"

class FeverSlot : public CellSlot {
public:
    FeverSlot(const slots::SlotSpec& spec, const slots::TallySpec& tally, const slots::FeverSpec& fever)
        : CellSlot(spec, tally), fever(fever) {}

protected:
    struct Bonus {  // at most one of the two is set
        std::optional<slots::AllSameAward> award;
        std::vector<RunningLight::Run> lightRuns;
    };
    virtual const Bonus& bonusOf(const slots::DrawResult& result) const { return result.own.as<Bonus>(); }

    // The award of the paid spin, or that of the current fever in a game with several fevers. Null if there is none.
    virtual const slots::AllSameAward* feverAward() const {
        const auto& won = bonusOf(round.draw).award;
        return won ? &*won : nullptr;
    }
    AwardMarks& marks() { return *awardMarks; }

    // ---- a game's own steps of a bonus, in this order
    virtual void announce(Done done) { done(); }  // for any kind of bonus, before the spin's own win is counted
    virtual void feverBegins(Done done) { done(); }
    virtual void feverSpinStarts(int /*number*/) {}
    virtual void feverSpinLands(Done);  // marks the fever's symbol, and pauses
    virtual void marked(slots::Cell, Node& /*mark*/) {
    }                                             // called when the cell shows the fever's symbol for the first time
    virtual void feverLine(const slots::Win&) {}  // called for each line that is paid in the end, when it is shown
    virtual void feverLinesOver(Done done) { done(); }  // called after the last line; the fever's amount is shown next
    virtual void payFever(Done);                        // counts the fever's amount from a panel into the balance
    virtual void feverOver() {}
    virtual void otherBonus(Done done) { done(); }  // plays a bonus that is no fever

    void markAward();      // marks the cells that have won the award
    void playFever(Done);  // plays the award's further spins

    void furnish() override;
    void reelsStart() override;
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    Stops stopPlan(const slots::DrawResult&) const override;
    void collect(Done) override;
    void playBonus(Done) override;
    void payBonus(Done) override;

    const slots::FeverSpec& fever;

private:
    void markSymbol(slots::Cell);
    void showLines(Done);

    AwardMarks* awardMarks = nullptr;
};
