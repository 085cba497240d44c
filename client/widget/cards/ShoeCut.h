// The ceremony with a new shoe, the box from which the cards are dealt. All its cards lie spread over the stage, and
// the player cuts them with a tap. Then one card is turned up, and the cards that are taken out of play ("burnt") are
// shown. The tap decides only where the cut is drawn. `ShoeCut` waits for the tap without a limit, and removes itself
// at the end.
#pragma once

#include "client/widget/cards/Card.h"

#include <vector>

class ShoeCut : public Node {
public:
    // `cutoffcard` lists the card that is turned up, and then up to thirteen burnt cards. Cards with an empty code
    // aren't shown.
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
