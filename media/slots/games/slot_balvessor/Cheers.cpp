// The figures that cheer beside the amount won: the lord of the castle with his sword, and his horse, which rears under
// a banner.
#include "media/parts/Cheering.h"
#include "media/parts/Horses.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

void victoriousLord(Figure& figure) { armouredLord(figure, {112, 146}, 28); }

void rearingUnderTheBanner(Figure& figure) {
    figure.add(matter::wood, wire("269,130 286,300", 6), 0xe8c068);  // the banner's pole, planted behind the horse
    pasted(figure, {150, 134}, {229, 74}, -1.05, [](Figure& banner) { backBanner(banner, 0); });
    const Placement placed{{302, 128}, 1.42, .06, true};
    const Horse grey{.coat = {0xc8d0f0, 0x7880a8, 0x343858}, .mane = {0xffffff, 0xd8dcf0, 0x7078a0}, .muzzle = 0x403c50, .gape = 1, .wind = 1};
    rearingHorse(figure, grey, placed, all({painted(placed(blob("44,60 62,50 74,58 76,78 58,88 44,80")), down(200, 250, {0xff5838, 0xb01010})),
                                            drawn(placed(curve("44,60 62,50 74,58 76,78 58,88 44,80 44,60")), 0xffd860, 5)}));
    figure.add(matter::cast(metal::gold), placed(crest({60, 69}, 10)));
    bridle(figure, {placed(85, 16), 1.42 * .44, -.06, true}, 0xf03820, metal::gold);
}

}  // namespace art::slot_balvessor
