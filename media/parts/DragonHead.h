// Heads of dragons in space, wild or wise.
#pragma once

#include "media/parts/Eyeballs.h"

namespace art {

// Lengths are in half widths of the head.
struct DragonHead {
    Joint joint;
    double size;
    Colour hide, belly;          // the belly's colour is that of the jaw, too
    Colour horn = 0xffeec8, spikes = 0x20b8a0;
    double muzzle = 1;           // how far it stands out
    double horns = 1;
    double gape = .3;            // how far the jaw hangs
    Colour iris = 0x58c820;
    double eye = 1, closed = 0, stern = .25;
    Finish skin = finish::scales;
};
Mass& dragonHead(Sculpture& sculpture, const DragonHead& dragon);

// Skin between bones that spread like fingers. It faces the joint's z.
struct DragonWing {
    Joint shoulder;
    double length, side;
    Colour skin, bones;
};
void dragonWing(Sculpture& sculpture, const DragonWing& wing);

}  // namespace art
