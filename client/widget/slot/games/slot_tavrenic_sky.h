// The weather behind the reels, and the two drummers who call the storm.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/games/slot_tavrenic.h"

class slot_tavrenic_sky {
public:
    explicit slot_tavrenic_sky(const Playfield&);

    void leftDrums(Done back = {});  // drums once; `back` is called when the drummer is at rest again
    void rightDrums() { drum(right, {}); }

    void darken();     // clouds race, and a shade falls on the reels
    void liftShade();  // the clouds stay
    void clear();      // the clouds go
    void flash(Node& into);

private:
    struct Shown {
        Clip *acts, *returns;
    };
    Shown put(Node& into, const slots::tavrenic::Drummer&);
    void drum(const Shown&, Done back);
    void fade(Node&);

    Clip* clouds;
    Shown left, right;
    Quad* shade;
};
