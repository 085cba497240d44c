// The faces on the seats' plates.
#include "media/multiplayer/HostLook.h"

namespace art {

void guestFace(cairo_t* c, int number, const Tones& rim) {
    enum Hair { cropped, bobbed, knotted, capped };
    constexpr struct {
        std::uint32_t ground, skin, hair, shirt;
        Hair cut;
    } guests[] = {{0x3a9ae8, 0xf6c9a0, 0x241810, 0xf4f4f4, cropped}, {0xe85a9a, 0xfad8b8, 0x3a1c14, 0x7a3ad0, bobbed},
                  {0x2ab07a, 0xc88c5c, 0x141014, 0xffc83a, capped},  {0xf0a030, 0xf2c8a4, 0x18141c, 0xd02838, knotted},
                  {0x8a6ae8, 0xe0a878, 0xc8c8d0, 0x284878, cropped}, {0x20b0c0, 0xb87848, 0x1c1010, 0xf06a2a, bobbed},
                  {0xd84a3a, 0xf6d0ac, 0x503018, 0x208850, capped},  {0x90b838, 0xdca070, 0x602818, 0x2a6ae0, knotted}};
    const auto& [ground, skin, hair, shirt, cut] = guests[std::size_t(number - 1) % std::size(guests)];
    Figure guest(c, Size{64, 64});
    guest.contact = {1, .4, {.4, .9}};
    guest.mark(disc({32, 32}, 30), down(2, 62, {{0, mix(ground, white, .35)}, {1, Colour(ground) * .7}}));
    if (cut == bobbed) guest.add(matter::fur, blob("16,46 | 15,24 32,10 49,24 48,46 |"), hair);
    if (cut == knotted) guest.add(matter::fur, disc({32, 11}, 6.5), hair);
    guest.add(matter::cloth, oval({32, 62}, 21, 15), shirt);
    guest.add(matter::skin, together({plate(28, 40, 8, 11, 4), oval({32, 31}, 12.5, 14)}), skin);
    guest.add(matter::fur, blob(cut == cropped ? "19,30 | 20,18 32,13 44,18 45,30 | 41,22 | 26,22 |" : "18,33 | 19,19 32,13 45,19 46,33 | 37,21 | 27,25"), hair);
    if (cut == capped) guest.add(matter::cloth, together({blob("19,22 | 22,12 42,12 45,22 |"), plate(17, 19, 36, 5, 2.5)}), shirt);
    guest.twinMarks(all({painted(oval({27, 31.5}, 1.6, 2.1), 0x20141c), painted(disc({24.5, 36}, 2.4), {0xf06a6a, .35})}));
    guest.mark(drawn(arc({32, 36}, 4, .5, pi - .5), 0x9a3030, 1.5));
    fade(guest.canvas, painted(disc({32, 32}, 30), white));
    guest.add(matter::cast(rim), ring({32, 32}, 31.5, 28.5));
    guest.canvas.put(c);
}

}  // namespace art
