// What stands behind a jackpot: a thing of its game's world, which is seen above the title and at both sides of it.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// What a title is written on.
using Sign = Shape(const Area& at);

namespace signs {
Sign rounded, notched, cut, pointed, arched;
}  // namespace signs

struct Glory {
    Drawing thing;  // on 760 x 608 units; the title hides what lies between 180, 70 and 580, 202, the amount what is below
    Sign* title = signs::rounded;
    const char* named = nullptr;  // what is won, by its key in the client's language file; "JACKPOT" without one
};

namespace glory {

// Draws one of the things that a fan is made of, from 0, 0 upwards and `length` long.
using Rib = std::function<void(Figure& fan, double length, int number)>;

// Ribs that spread from behind the amount. Those in the middle lie upon the others, or beneath them.
Drawing fan(int count, const Rib& rib, bool middleOnTop = true);

Rib crystal(const std::vector<Colour>& colours);
Rib plume(const std::vector<Hue>& hues, bool withEyes = false);
Rib frond(const std::vector<Hue>& hues);  // of a palm or a fern
Rib broadLeaf(const std::vector<Hue>& hues);
Rib petal(const Tones& fromFoot);
Rib fold(const std::vector<Hue>& hues, const Matter& of, Colour hem);  // of a shell or an awning; 17 leave no gaps
Rib pipe(const std::vector<Hue>& hues, double joint = 0);              // with joints as in bamboo, `joint` apart
Rib cane(const std::vector<Colour>& stripes);                          // twisted sugar
Rib ray(const Tones& metal);
Rib blade(const Tones& metal, Colour grip);
Rib tongue(const Hue& fire);  // of flame
Rib arm(const Hue& hide);     // of an octopus
Rib coral(const std::vector<Hue>& hues);
Rib ear(const Hue& corn);
Rib bolt(const Hue& light);

Drawing wheel(Colour wood, const Tones& metal);  // of a ship
Drawing gears(const std::vector<const Tones*>& metals);
Drawing theatre(const Hue& front, const std::vector<Colour>& lamps);  // its roof rises in steps, with lamps along each
Drawing eaves(Colour tiles, Colour lamps);                            // two tiled roofs
Drawing domes(const std::vector<Hue>& hues, const Hue& walls);
Drawing combs(const Hue& wax);
Drawing rainbow(const Hue& clouds);

}  // namespace glory

}  // namespace art
