// The bar at the bottom of a running-light game or a race: the fields WIN and TOTAL BETS, and the buttons. Which
// buttons are visible depends on the state of the round.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "engine/text/Text.h"
#include "records/boards/BoardSpec.h"

#include <map>

namespace boards {

class BoardBar : public Node {
public:
    explicit BoardBar(const BarSpec&);

    Signal<ButtonAct> tapped;  // sent before the button's click is played

    void win(Money);
    void total(Money);
    void chip(Money);

    struct State {
        bool shown = false;
        bool usable = true;  // false: the button is grey and takes no touches
        bool lit = false;    // the button is switched on, and keeps its colour even if it isn't usable
        bool idle = false;   // a tap would change nothing: the button is grey, and only clicks
    };
    void set(ButtonAct, State);  // does nothing if the bar lacks the button
    Node* button(ButtonAct) const;

    Text *winText, *totalText;

private:
    struct Made {
        const BoardButton* spec;
        Node* node;
        bool lit = false;
    };
    Node& putButton(const BoardButton&);
    void applyStyle(Node& button, const BoardButton&, Name style);

    const BarSpec& spec;
    std::map<ButtonAct, Made> buttons;
};

}  // namespace boards
