// The bar at the bottom of a betting table. It shows the total of the bets, the win and the chosen chip, and has the
// buttons.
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
    BottomBar(const BarSpec&, Money firstStake);

    Signal<ButtonAct> tapped;
    Signal<> chipTapped;

    void total(Money staked);
    void showStaked(bool any);    // true: lights the button that starts the draw, and shows CLEAR in place of NEXT
    void light(ButtonAct, bool);  // shows a button as on or off, if it has a picture for both
    void win(Money);
    void changeChip(const ChipShown&);

    const Text& totalField() const { return *totalBetTxt; }
    const Text& winField() const { return *winTxt; }
    Node* button(ButtonAct) const;  // null: this bar has no such button
    void enable(ButtonAct, bool);
    void enableChip(bool);  // true: the chosen chip can be tapped, and hops once a second

private:
    Node& putButton(const TableButton&, const Area& place);
    void hopChip();

    const BarSpec& spec;
    Text *totalBetTxt = nullptr, *winTxt = nullptr;
    std::map<ButtonAct, Node*> buttons;
    Button* chosenChip = nullptr;
    Timer chipTimer;
};

}  // namespace tables
