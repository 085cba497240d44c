// Shows the outcome of a round in the steps that the table's `TableSpec` lists: lights, lost chips, won chips, and the
// count of the win into the balance.
#pragma once

#include "client/widget/casino/BetBook.h"
#include "client/widget/casino/BottomBar.h"
#include "client/widget/casino/History.h"
#include "client/widget/casino/Show.h"
#include "client/widget/casino/WinSign.h"
#include "engine/motion/Steps.h"

class game_header;

namespace tables {

class Settlement {
public:
    struct Views {                 // the parts of the screen that show the settlement
        Node &prizes, &coinLayer;  // prizes lie above all, and coins rain behind the bet areas
        BetAreas& areas;
        History& history;
        BottomBar& bar;
        game_header& header;
        Show& show;
        const BetBook& book;
        std::function<void(Fn)> whenWatched;  // each step waits here until the player can see it
    };
    Settlement(const TableSpec&, Views);

    Signal<bool> chipsRaised;

    Signal<> resetDue;  // sent at the step `StepAct::resetGame`

    void run(const DrawResult&, const Done&);

private:
    void runStep(const Step&, const DrawResult&);
    double lengthOf(const Step&, const DrawResult&) const;

    Count countOf(const DrawResult&) const;
    bool lost(const BetArea&, const DrawResult&) const;

    void showWinners(const DrawResult&);
    void removeLostChips(const DrawResult&);
    void addWinChips(const DrawResult&);
    void collectChips(const DrawResult&);
    void showWin(const DrawResult&);
    void countWin(const DrawResult&);
    void showWinSign(const DrawResult&);

    const TableSpec& spec;
    const Views views;
    Steps steps{views.prizes.scope()};
    WinSign* sign = nullptr;  // the sign of a large win, until the win is counted
};

}  // namespace tables
