// Shows the player's bets, page by page: all, open, cancelled, drawn or won. The player can cancel open bets here.
#pragma once

#include "client/screens/fourd/controls.h"
#include "client/screens/fourd/FourDData.h"

namespace fourd {

class BetHistoryWindow : public Node {
public:
    explicit BetHistoryWindow(FourDData&);

    static Node& show(Node& opener, FourDData&);  // the window closes with `opener` at the latest

private:
    class RecordRow;

    void putTabs();
    void putFilters();
    void putPager();
    void turnTo(int page);
    void showPage();
    void askToCancel(const BetRecord&);  // asks whether to cancel this bet alone, or all bets of its ticket
    void cancel(const BetRecord&, bool wholeTicket);

    FourDData& data;
    RecordQuery query{recordKinds.front()};
    std::vector<ToggleButton*> tabs;
    List<BetRecord>* list = nullptr;
    Cell *notice = nullptr, *pageNumber = nullptr;
    Button *previous = nullptr, *next = nullptr;
};

}  // namespace fourd
