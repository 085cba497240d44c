// Follows the player's finger on a covered card: a tap turns the card, and a drag upwards peels its back away. While
// nobody touches the card, its edge lifts now and then, to invite the player.
#pragma once

#include "client/widget/cards/peel.h"

#include <optional>

class Squeeze {
public:
    // All parts lie around the card's middle. The window contains the body, and the body contains the front and the
    // back.
    struct Parts {
        Node &window, &body, &front;
        Image &face, &back;
    };
    Squeeze(Parts, Size card);

    bool follow(const Touch&);  // true: the finger has let go, far enough up to open the card
    void letGo();               // the card lies flat again

private:
    void lieFlat();
    void beckon();
    void turn();
    void show(const Peel&);

    const Parts parts;
    const Size card;
    Quad& cornerCover;
    Fold& fold;
    Orientation orientation = Orientation::none;
    std::optional<int> finger;
    bool dragged = false;
    Clock::Tween turning;
    Scope untouched;
    double lifted = 0;  // how far the card's edge has lifted without a touch
};
