// The faces on the seats' plates.
#include "media/multiplayer/HostLook.h"
#include "media/parts/Folk.h"

namespace art {

void guestFace(cairo_t* c, int number, const Tones& rim) {
    constexpr Point middle{32, 32};
    constexpr double size = 14.5, eyes = 1.25;
    static const struct {
        Colour ground;
        Face face;
        Hair hair;
        Hue shirt;
        bool capped = false;
    } guests[] = {
        {0x3a9ae8, {.centre = middle, .size = size, .iris = 0x4a3020, .eyeSize = eyes, .smile = .7, .man = true, .turn = .3, .wry = .6},
         {hairHue::black, Cut::cropped}, hue::steel},
        {0xe85a9a, {.centre = middle, .size = size, .skin = 0xffd8b8, .iris = 0x7a4a28, .lidColour = 0x9858c8, .eyeSize = eyes, .smile = .8,
                    .turn = -.3}, {hairHue::brown, Cut::bob}, hue::violet},
        {0x2ab07a, {.centre = middle, .size = size, .skin = 0xc88c5c, .iris = 0x3a2414, .eyeSize = eyes, .smile = .9, .turn = .28},
         {hairHue::black, Cut::bob, .2}, hue::amber, true},
        {0xf0a030, {.centre = middle, .size = size, .skin = 0xf6c8a0, .iris = 0x3a2414, .eyeSize = eyes, .smile = .7, .slant = .04,
                    .turn = -.28, .wing = 1.4}, {hairHue::black, Cut::bun, .2}, hue::red},
        {0x8a6ae8, {.centre = middle, .size = size, .skin = 0xe0a878, .iris = 0x4a6a90, .lashes = 0x605860, .eyeSize = 1.1, .smile = .4,
                    .man = true, .turn = .32, .frown = .5}, {{white, 0xb8b8c8, 0x606078}, Cut::cropped, .3}, hue::blue},
        {0x20b0c0, {.centre = middle, .size = size, .skin = 0xb87848, .iris = 0x3a2010, .eyeSize = eyes, .smile = .8, .turn = -.26},
         {hairHue::black, Cut::waves, .4}, hue::amber},
        {0xd84a3a, {.centre = middle, .size = size, .iris = 0x3a8a50, .eyeSize = eyes, .smile = .9, .man = true, .turn = -.3, .wry = -.5},
         {hairHue::brown, Cut::cropped, .3}, hue::green, true},
        {0x90b838, {.centre = middle, .size = size, .skin = 0xe8ac7c, .iris = 0x4a7a30, .eyeSize = eyes, .smile = .8, .turn = .3},
         {hairHue::auburn, Cut::bun}, hue::blue}};
    const auto& [ground, face, hair, shirt, capped] = guests[std::size_t(number - 1) % std::size(guests)];
    Figure guest(c, Size{64, 64});
    guest.contact = {1, .4, {.4, .9}};
    guest.mark(disc({32, 32}, 30), down(2, 62, {{0, mix(ground, white, .35)}, {1, ground * .7}}));
    halfLength(guest, face, hair, 66, shirt);
    if (capped) guest.add(matter::cloth, together({blob("16,24 | 19,9 32,5 45,9 48,24 |"), plate(15, 20, 42, 5.4, 2.7)}), glazed(4, 28, shirt));
    fade(guest.canvas, painted(disc({32, 32}, 30), white));
    guest.add(matter::cast(rim), ring({32, 32}, 31.5, 28.5));
    guest.canvas.put(c);
}

}  // namespace art
