// The faces on the seats' plates: a man's and a woman's in turn.
#include "media/multiplayer/HostLook.h"
#include "media/parts/Folk.h"
#include "media/parts/Plants.h"
#include "records/multiplayer/HostSpec.h"

namespace art {

namespace {

constexpr Point middle{32, 32};
constexpr double size = 14.5, eyes = 1.25;

struct Guest {
    Colour ground;
    Face face;
    Hair hair;
    Hue shirt;
    void (*worn)(Figure&, const Guest&) = nullptr;  // over head and hair

    Node at(double x, double y, bool sharp = false) const { return {onHead(face, x, y), sharp}; }
};

void peakedCap(Figure& f, const Guest& guest) {
    f.add(matter::cloth, together({blob("16,24 | 19,9 32,5 45,9 48,24 |"), plate(15, 20, 42, 5.4, 2.7)}), glazed(4, 28, guest.shirt));
}

void songkok(Figure& f, const Guest&) { f.add(matter::cloth, blob("16,23 | 20,10 | 32,7 44,10 | 48,23 | 32,20"), down(7, 24, {0x5a5478, 0x1c1828})); }

void headscarf(Figure& f, const Guest& guest) {
    const Shape opening = oval(guest.at(0, .16), size * .86, size * 1.14);
    f.add(matter::silk, {[=](cairo_t* c) {
              cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
              blob("32,7 45,11 51,26 50,44 57,62 | 7,62 | 14,44 13,26 19,11")(c);
              opening(c);
          }}, glazed(2, 66, guest.shirt), drawn(together({curve("16,44 30,54 50,46"), curve("14,52 32,60 54,56")}), alpha(guest.shirt.deep, .5), 1.4));
}

void moustache(Figure& f, const Guest& guest) {
    for (const double side : {-1., 1.})
        f.add(matter::fur, strand({guest.at(0, .5), guest.at(side * .26, .46), guest.at(side * .5, .66)}, 3.6, 1), guest.hair.hue.body);
}

void goatee(Figure& f, const Guest& guest) {
    moustache(f, guest);
    f.add(matter::fur, blob({guest.at(-.3, 1.02), guest.at(0, .94), guest.at(.3, 1.02), guest.at(.1, 1.66, true)}), guest.hair.hue.body);
}

void spectacles(Figure& f, const Guest& guest) {
    const Shape rims = together({ring(guest.at(-.46, .02), 6.4, 5.3), ring(guest.at(.46, .02), 6.4, 5.3), wire({guest.at(-.06, -.04), guest.at(.06, -.04)}, 1.2)});
    f.mark(rims, 0x2c1418);
    moustache(f, guest);
}

void flower(Figure& f, const Guest&) { blossom(f, {47, 19}, 8, 0xfff4f8, 5, .4); }

const Guest guests[] = {
    {0x3a9ae8, {.centre = middle, .size = size, .iris = 0x4a3020, .eyeSize = eyes, .smile = .7, .man = true, .turn = .3, .wry = .6},
     {hairHue::black, Cut::cropped}, hue::steel},
    {0xe85a9a, {.centre = middle, .size = size, .skin = 0xffd8b8, .iris = 0x7a4a28, .lidColour = 0x9858c8, .eyeSize = eyes, .smile = .8, .mood = Mood::sly,
        .turn = -.3},
     {hairHue::brown, Cut::bob}, hue::violet},
    {0xd84a3a, {.centre = middle, .size = size, .skin = 0xffd2a4, .iris = 0x3a2414, .eyeSize = eyes, .smile = .9, .man = true, .mood = Mood::laughing,
        .turn = -.3, .wry = -.5},
     {hairHue::black, Cut::cropped, .3}, hue::green, peakedCap},
    {0x20b0c0, {.centre = middle, .size = size, .skin = 0xb87848, .iris = 0x3a2010, .eyeSize = eyes, .smile = .8, .turn = -.26},
     {hairHue::black, Cut::waves, .4}, hue::amber, flower},
    {0xf0a030, {.centre = middle, .size = size, .skin = 0xd8985c, .iris = 0x3a2010, .eyeSize = eyes, .smile = .8, .man = true, .jaw = 1.12,
        .mood = Mood::laughing, .turn = .28},
     {hairHue::black, Cut::cropped, .5}, hue::red, moustache},
    {0x90b838, {.centre = middle, .size = size, .skin = 0xf6c8a0, .iris = 0x3a2414, .eyeSize = eyes, .smile = .7, .slant = .04, .mood = Mood::sly, .turn = -.28,
        .wing = 1.4},
     {hairHue::black, Cut::bun, .2}, hue::pink},
    {0x2ab07a, {.centre = middle, .size = size, .skin = 0xc88850, .iris = 0x3a2010, .eyeSize = eyes, .smile = .5, .man = true, .mood = Mood::sly, .turn = .3,
        .wry = .4},
     {hairHue::black, Cut::cropped}, hue::blue, songkok},
    {0xf06a50, {.centre = middle, .size = size, .skin = 0xffe0c4, .iris = 0x2a1a14, .lidColour = 0xe86a80, .eyeSize = eyes, .smile = .6, .slant = .06, .turn = .26,
                .wing = 1.5}, {hairHue::black, Cut::bob, 0}, hue::teal},
    {0xb060d8, {.centre = middle, .size = size, .skin = 0xa86c40, .iris = 0x2a1810, .eyeSize = eyes, .smile = .7, .man = true, .mood = Mood::laughing,
        .turn = -.24},
     {hairHue::black, Cut::cropped, -.5}, hue::amber, spectacles},
    {0x3ac0e8, {.centre = middle, .size = size, .skin = 0xc88c5c, .iris = 0x3a2414, .eyeSize = eyes, .smile = .9, .turn = .28},
     {hairHue::black, Cut::bob, .2}, hue::amber, peakedCap},
    {0x8a6ae8, {.centre = middle, .size = size, .skin = 0xe0a878, .iris = 0x4a3a30, .lashes = 0x605860, .eyeSize = 1.1, .smile = .4, .man = true,
        .mood = Mood::scowling, .turn = .32,
                .frown = .5}, {{white, 0xd0d0dc, 0x686878}, Cut::cropped, .3}, hue::steel, goatee},
    {0xffc040, {.centre = middle, .size = size, .skin = 0xe0a070, .iris = 0x3a2414, .eyeSize = eyes, .smile = .8, .mood = Mood::laughing, .turn = -.22},
     {hairHue::black, Cut::bob}, hue::violet, headscarf}};
static_assert(std::size(guests) == multiplayer::faces);

}  // namespace

void guestFace(cairo_t* c, int number, const Tones& rim) {
    const Guest& one = guests[std::size_t(number - 1) % std::size(guests)];
    Figure guest(c, Size{64, 64});
    guest.contact = {1, .4, {.4, .9}};
    guest.mark(disc({32, 32}, 30), down(2, 62, {{0, mix(one.ground, white, .35)}, {1, one.ground * .7}}));
    halfLength(guest, one.face, one.hair, 66, one.shirt);
    if (one.worn) one.worn(guest, one);
    fade(guest.canvas, painted(disc({32, 32}, 30), white));
    guest.add(matter::cast(rim), ring({32, 32}, 31.5, 28.5));
    guest.canvas.put(c);
}

}  // namespace art
