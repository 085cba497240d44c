// A new shoe, spread over the whole stage. The player cuts it with a tap, a card is turned up, and those that it burns
// are shown. The tap decides only where the cut is drawn. It waits for him without end, and removes itself.
#pragma once

#include "client/widget/cards/Card.h"

#include <vector>

class ShoeCut : public Node {
public:
    // The turned card first, then up to thirteen burnt ones; one without a code isn't shown.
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
