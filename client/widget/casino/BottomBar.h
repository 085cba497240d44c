// The bar across the bottom of a table: what is staked, what was won, the current chip and what to do with the bets.
#pragma once

#include "client/widget/casino/splitIntoChips.h"
#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Timer.h"
#include "records/tables/TableSpec.h"

#include <map>

class Button;
class Text;

namespace tables {

class BottomBar : public Node {
public:
    BottomBar(const TableSpec&, Money firstStake);

    Signal<Do> tapped;
    Signal<> chipTapped;

    void total(Money staked);
    void win(Money);
    void changeChip(const ChipShown&);

    void enable(Do, bool);
    void enableChip(bool);  // then it hops, once a second

private:
    void chipMove();

    ::Text &totalBetTxt, &winTxt;
    std::map<Do, ::Button*> buttons;
    ::Button* display_chip = nullptr;
    Timer chipTimer;
};

}  // namespace tables
