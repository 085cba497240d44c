// Lets the player peel a face-down card open ("squeeze" it): a tap turns the card, and a drag upwards peels its back
// away. While nobody touches the card, a hand shows now and then how to open it.
#pragma once

#include "client/widget/cards/peel.h"

#include <optional>

class Squeeze {
public:
    // The nodes of the card, each with its origin in the card's middle. `window` contains `body`, which contains
    // `front` and `back`. `hand` lies above them; whoever takes it instead of the card peels, too.
    struct Parts {
        Node &window, &body, &front;
        Image &face, &back, &hand;
    };
    Squeeze(Parts, Size card);

    bool follow(const Touch&);  // true: the finger has let go, and had peeled the card far enough to open it
    void letGo();               // ends the touch; the card lies flat again

private:
    void lieFlat();
    void demonstrateAfter(double seconds);
    void demonstrate();
    void turn();
    void show(const Peel&);

    const Parts parts;
    const Size card;
    Quad& cornerCover;
    PeelShadow& shadow;
    Orientation orientation = Orientation::none;
    std::optional<int> finger;
    bool dragged = false;
    Clock::Tween turning;
    Scope untouched;
    double pulled = 0;  // how far the hand has lifted the edge; below 0, it is still on its way there
};
