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

    void run(const Outcome&, const Done&);

private:
    void runStep(const Step&, const Outcome&);
    double lengthOf(const Step&, const Outcome&) const;

    Count countOf(const Outcome&) const;
    bool lost(const BetArea&, const Outcome&) const;

    void showWinners(const Outcome&);
    void removeLostChips(const Outcome&);
    void addWinChips(const Outcome&);
    void collectChips(const Outcome&);
    void showWin(const Outcome&);
    void countWin(const Outcome&);
    void showWinSign(const Outcome&);

    const TableSpec& spec;
    const Views views;
    Steps steps{views.prizes.scope()};
    WinSign* sign = nullptr;  // the sign of a large win, until the win is counted
};

}  // namespace tables
