// The jackpot meters of a game: they count up to a new amount, and fall to a lower one at once.
#pragma once

#include "engine/text/Text.h"
#include "records/slots/SlotSpec.h"

#include <memory>
#include <optional>
#include <span>
#include <vector>

class jackpotManager {
public:
    jackpotManager(const std::vector<slots::Meter>&, Node& into);  // each meter has a node of its own in `into`

    void setJackpotAmt(std::span<const Money>);  // sets the amount of each meter when the game opens
    void setGrandJackpot(std::optional<Money>);  // updates the meters whose amounts come from lobby polls
    void hideAbove(double edge);                 // hides the meters that begin above `edge`; 0 shows them all
    void fadeIn(double seconds);                 // fades in plates and amounts

private:
    struct MeterView {
        slots::Meter spec;
        Node* node;
        Caption caption;
        Text* text;
        std::unique_ptr<Scope> counting;
        Money amount = 0;
    };
    void show(MeterView&, Money);
    void countTo(MeterView&, Money);

    std::vector<MeterView> meters;
};
