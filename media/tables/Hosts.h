// Animals who deal, on 220 x 160 units.
#pragma once

#include "media/parts/BeastHead.h"
#include "media/tables/Croupier.h"

namespace art {

constexpr Point hostsHead{110, 46};
constexpr double hostsRim = 100;  // there the table hides the body

struct AnimalHost {
    Hue cloth;  // of its jacket
    Tones paws;
    Colour cuff;
    void (*head)(Figure&, Luck);                    // around `hostsHead`, some 38 to each side
    void (*dress)(Figure&);                         // on the chest
    std::function<void(Figure&, Point grip)> holds;  // in its raised paw, until the game is decided; none: both rest
};
std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back);

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who);
void onTile(Figure& tile, const AnimalHost& who, double x = 80);  // seen from near, as its game's tile shows it; its head's middle is at `x`

// A furry head; `size` is half its width.
struct Muzzle {
    Point middle;
    double size;
    Tones coat;
    Colour iris, nose;
    Ears ears = Ears::none;
    Colour within = 0xffa0b0;          // of its ears
    Drawing markings = nullptr;        // painted on the face
};
void furryFace(Figure& figure, const Muzzle& face, Luck luck);

}  // namespace art
