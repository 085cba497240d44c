// The bar at the bottom of video poker. It shows the stake and the rank that wins the bonus with a full house, and has
// the buttons.
#pragma once

#include "client/widget/poker/StakeSelector.h"

#include <map>

namespace poker {

class PokerBar : public Node {
public:
    PokerBar(const PokerSpec&, const Stakes&);

    Signal<ButtonAct> tapped;
    StakeSelector* selector = nullptr;
    Button* fulBtn = nullptr;  // changes the rank that wins the bonus; null: the game has no bonus

    void offer(const std::vector<ButtonAct>& shown, const std::vector<ButtonAct>& enabled);
    void unlockStake(bool);  // true: the player can change the stake and the rank for the bonus
    std::string_view fulKey() const { return fulKeys[fulIndex]; }
    Node& button(ButtonAct act) const { return *buttons.at(act); }

private:
    void chooseBonusRank(std::size_t index);

    std::map<ButtonAct, Node*> buttons;
    std::int64_t restUntil = 0;  // the tick from which buttons may light up after a press
    Scope lighting{scope()};
    std::size_t fulIndex = 0;
};

}  // namespace poker
