// The sky behind the reels, whose weather changes in the storm bonus, and the two drummers who call the storm.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/games/slot_tavrenic.h"

class slot_tavrenic_sky {
public:
    explicit slot_tavrenic_sky(const Playfield&);

    void drumLeft(Done back = {});  // lets the left drummer drum once; `back` is called when he is at rest again
    void drumRight() { drum(right, {}); }

    void darken();     // clouds race over the sky, and the reels get darker
    void liftShade();  // the reels get bright again, but the clouds stay
    void clear();      // removes the clouds
    void flash(Node& into);

private:
    struct DrummerClips {
        Clip *acts, *returns;
    };
    DrummerClips put(Node& into, const slots::tavrenic::Drummer&);
    void drum(const DrummerClips&, Done back);
    void fade(Node&);

    Clip* clouds;
    DrummerClips left, right;
    Quad* shade;
};
