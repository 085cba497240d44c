// A slot whose cells turn alone. Its free games cover columns that the server names, and one symbol in all cells is an
// award, which is told and paid before any line.
#pragma once

#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/Gate.h"
#include "client/widget/slot/reels/WildReels.h"
#include "records/slots/AwardSpec.h"

class WildCellSlot : public CellSlot {
public:
    WildCellSlot(const slots::SlotSpec&, const slots::TallySpec&, const slots::WildReelsSpec&, const slots::AwardSpec&);

protected:
    struct Drawn {
        std::vector<slots::Column> window;  // as the cells land; wins lie in the result's own window
        std::vector<int> covered = {};      // columns that are wild as a whole
        std::string awarded = {};           // the symbol that has won an award
        bool spreads = false;               // wilds spread beyond their cells
        bool covers(int column) const;
        const std::string& at(slots::Cell cell) const { return window[std::size_t(cell.column - 1)].at(cell.row); }
    };
    static const Drawn& drawn(const slots::DrawResult& result) { return result.own.as<Drawn>(); }

    virtual void spread(const Json& entry, Drawn&, slots::DrawResult&) const = 0;  // notes which cells wilds spread to
    virtual void awardMarked(const std::string& symbol) = 0;  // what is heard when the award's cells move
    virtual void awardTold(const std::string& symbol) = 0;
    virtual bool showsLinesAfterAward() const { return !inFree(); }  // else lines are only counted, with the award

    void furnish() override;
    void reelsStart() override;
    Stops stopPlan(const slots::DrawResult&) const override;
    void pass(Done) override;  // does nothing after an award, which is told instead
    void wins(Done) override;
    void shutGate(std::vector<Gate::Part>, Done);

    std::optional<WildReels> wildReels;
    Node* effects = nullptr;  // over the cells; gone when these turn again
    Gate* gate = nullptr;     // around the free games

private:
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    void bonus(Done) override;
    void payBonus(Done done) override { done(); }  // the award's sign has counted it

    const slots::WildReelsSpec& reels;
    const slots::AwardSpec& award;
};
