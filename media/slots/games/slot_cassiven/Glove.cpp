/*
 * Draws a gloved hand that rocks a cube of chalk on the end of a cue. One angle, twist, goes to
 * both the chalk and the fingers, while the cue and the sleeve take none of it, so hand and chalk
 * move as one against a still arm.
 */
#include "media/parts/Gems.h"
#include "media/parts/Limbs.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

// A glove that chalks a cue with a twist of the wrist.
void whiteGlove(Figure& figure, double phase) {
    const double twist = .14 * swing(phase, 2);
    const Point tip{66, 38}, wrist{104, 76};
    const Matter leather{.depth = .7, .ambient = .78, .diffuse = .5, .gloss = .2, .focus = 10, .rim = .7, .bump = .8};
    cue(figure, {-12, 142}, tip, 15);
    // Turning the three faces about the same point keeps them joined at their shared edges. As
    // that point is also the cue's end, the chalk stays on it.
    const auto chalk = [&](const Shape& shape) { return turned(shape, tip, twist); };
    figure.add(matter::lacquer(3), chalk(facet("40,18 70,6 92,24 62,38")), 0x78d0ff);
    figure.add(matter::lacquer(3), chalk(facet("40,18 62,38 64,64 42,44")), 0x2078d8);
    figure.add(matter::lacquer(3), chalk(facet("62,38 92,24 92,50 64,64")), 0x3898f0);
    figure.add(leather, pinch({wrist, -2.5 + twist, 54, 0xf8f4ff, -1}));
    figure.add(leather, strand({{134, 118}, {118, 96}, wrist}, 42, 30), along({90, 70}, {140, 120}, {0xffffff, 0xe8e4f4, 0xa8a4cc}));
    figure.add(matter::silk, strand({{146, 130}, {130, 110}}, 54, 46), along({100, 90}, {150, 134}, {0xc080ff, 0x6a2cc0, 0x30106c}));
    figure.add(leather, strand({{108, 116}, {122, 106}, {136, 92}}, 8, 8), 0xf4f0fc);
    cabochon(figure, {130, 116}, 5, 5, 0xfff0e0, metal::gold);
    figure.outline({0x1c1438, .95});
    dust(figure, {50, 28}, 26 + 6 * pulse(phase, 2), {0x80d0ff, .8}, 4);
}

}  // namespace art::slot_cassiven
