// Draws the large ornament behind a jackpot: a thing from the game's world, visible above the title and at both sides
// of it.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// The outline of the sign on which a title is written.
using Sign = Shape(const Area& at);

namespace signs {
Sign rounded, notched, cut, pointed, arched;
}  // namespace signs

struct JackpotOrnament {
    // On 760 x 608 units; the title hides the area from 180, 70 to 580, 202, and the amount everything below.
    Drawing thing;
    Sign* title = signs::rounded;
    const char* named = nullptr;  // what the player has won, as a key of the client's language file; null: "JACKPOT"
};

namespace ornament {

// Draws one rib of a fan, from 0, 0 upwards and `length` long.
using Rib = std::function<void(Figure& fan, double length, int number)>;

// Ribs that spread from behind the amount. The middle ribs lie on top of the others, or beneath them.
Drawing fan(int count, const Rib& rib, bool middleOnTop = true);

Rib crystal(const std::vector<Colour>& colours);
Rib plume(const std::vector<Hue>& hues, bool withEyes = false);
Rib frond(const std::vector<Hue>& hues);  // leaves of a palm or a fern
Rib broadLeaf(const std::vector<Hue>& hues);
Rib petal(const Tones& fromFoot);
// Folds of a shell or an awning; 17 of them leave no gaps.
Rib fold(const std::vector<Hue>& hues, const Matter& of, Colour hem);
// Tubes, or bamboo with joints that lie `joint` apart.
Rib pipe(const std::vector<Hue>& hues, double joint = 0);
Rib cane(const std::vector<Colour>& stripes);                          // sticks of twisted sugar
Rib ray(const Tones& metal);
Rib blade(const Tones& metal, Colour grip);
Rib tongue(const Hue& fire);  // tongues of flame
Rib arm(const Hue& hide);     // arms of an octopus
Rib coral(const std::vector<Hue>& hues);
Rib ear(const Hue& corn);
Rib bolt(const Hue& light);

Drawing wheel(Colour wood, const Tones& metal);  // a ship's wheel
Drawing gears(const std::vector<const Tones*>& metals);
// A front whose roof rises in steps, with lamps along each step.
Drawing theatre(const Hue& front, const std::vector<Colour>& lamps);
Drawing eaves(Colour tiles, Colour lamps);                            // two tiled roofs
Drawing domes(const std::vector<Hue>& hues, const Hue& walls);
Drawing combs(const Hue& wax);
Drawing rainbow(const Hue& clouds);

}  // namespace ornament

}  // namespace art
