// Lets the player peel a face-down card open ("squeeze" it): a tap turns the card, and a drag upwards peels its back
// away. While nobody touches the card, its edge lifts now and then to invite the player.
#pragma once

#include "client/widget/cards/peel.h"

#include <optional>

class Squeeze {
public:
    // The nodes of the card, each with its origin in the card's middle. `window` contains `body`, which contains
    // `front` and `back`.
    struct Parts {
        Node &window, &body, &front;
        Image &face, &back;
    };
    Squeeze(Parts, Size card);

    bool follow(const Touch&);  // true: the finger has let go, and had peeled the card far enough to open it
    void letGo();               // ends the touch; the card lies flat again

private:
    void lieFlat();
    void inviteLater();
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
    double lifted = 0;  // how far the edge has lifted by itself, to invite the player
};
