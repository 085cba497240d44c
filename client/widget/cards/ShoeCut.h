// A new shoe, spread over the whole stage. The player cuts the shoe with a tap. Then a card is turned up, and the burnt
// cards are shown. The tap decides only where the cut is drawn. `ShoeCut` waits for the tap without end, and removes
// itself afterwards.
#pragma once

#include "client/widget/cards/Card.h"

#include <vector>

class ShoeCut : public Node {
public:
    // `cutoffcard` lists the card that is turned up, then up to thirteen burnt cards. Cards without a code aren't
    // shown.
    ShoeCut(std::vector<std::string> cutoffcard, std::string_view flipSound, Fn done);

protected:
    void touched(std::span<const Touch>) override;

private:
    void cut(Node& tapped);
    void moveRightPart(Node& group);
    void setCutCard(Node& group);
    void turnUp();
    void layOutBurnt();
    void clearAway();

    const std::vector<std::string> cutoffcard;
    const std::string flipSound;
    const Fn done;
    NodeLink hint;
};
