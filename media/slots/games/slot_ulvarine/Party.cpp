// Who celebrates what is won: the striker who scored and keeps the ball, and the keeper with the cup.
#include "media/paint/Text.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

// The order of the parts decides what holds what: one arm, the trunk, the ball, then the other
// arm, which so lies across the ball and clasps it. The head comes last.
void strikerCheers(Figure& figure) {
    const Cheerer him{.face = {.centre = {84, 112}, .size = 35, .skin = 0xd89060, .iris = 0x6a3c18, .eyeSize = .88, .smile = 1, .man = true,
                               .chin = .06, .mouth = 1.15, .turn = .32, .nod = -.08, .gaze = {.25, 0}, .frown = -.2, .wry = .5},
                      .hair = {hairHue::black, Cut::cropped, .4}, .cloth = {0xff7868, 0xe81c30, 0x780818}, .sleeve = 0, .dress = [](cairo_t* c) {
                          for (const double x : {38., 112.}) painted(plate(x, 150, 16, 200), {0xffffff, .92})(c);
                          drawn(curve("64,164 | 86,190 110,164"), white, 9)(c);
                          painted(lettering("10", {typeface::heavy, 50}, {80, 226}), 0xffe048)(c);
                      }};
    // `side` picks the shoulder at x 34 or 134, and `way` runs from there to the end of the
    // sleeve. The white hem crosses it at 80 % and gets its length from `way` too: for {13, 20} it
    // reaches 19 to either side, half of the sleeve's width of 38. A longer `way` would make the
    // hem too wide.
    const auto shortSleeve = [&](double side, Point way) {
        const Point shoulder{84 + side * 50, 184};
        figure.add(matter::silk, together({disc(shoulder, 19), strand({shoulder, shoulder + way}, 38, 35)}), 0xe81c30,
                   drawn(curve({shoulder + way * .8 + Point{-way.y, way.x} * .8, shoulder + way * .8 - Point{-way.y, way.x} * .8}), white, 7));
    };
    raisedArm(figure, him, -1, {-2.2, 1.1}, {-1.75, -.85}, Palm::clenched);
    trunk(figure, him, 340, him.dress);
    // A sleeve has to follow its arm and the trunk, since it covers the joint between them.
    shortSleeve(-1, {-13, -20});
    football(figure, {140, 244}, 33, 0xffd838, 0xb05c08, .3);
    raisedArm(figure, him, 1, {2.3, 3.35}, {2.05, 4.2}, Palm::open);
    shortSleeve(1, {13, 20});
    {
        // This object works for as long as it lives, so the braces decide which calls belong to
        // the large head. It needs its name: a temporary would be gone before the ears are drawn.
        const LargeHead head(figure, him.face, 1.05);
        ears(figure, him.face);
        face(figure, him.face);
        trimmedBeard(figure, him.face, hairHue::black);
        hairBefore(figure, him.face, him.hair);
    }
}

// The cup is drawn around the middle of its foot and reaches 94 above it, so `foot` needs that
// much room overhead.
static void silverCup(Figure& figure, Point foot) {
    const auto at = [&](const char* line) { return moved(blob(line), foot); };
    const Matter silver = matter::cast(metal::silver);
    // The handle is mirrored around x 0 and only then moved; the other way round, the left one
    // would land far from the cup. The bowl added later covers the handles' ends.
    for (const double side : {-1., 1.}) figure.add(silver, moved(scaled(wire("26,-74 50,-80 50,-52 20,-36", 6), {0, 0}, side, 1), foot));
    figure.add(silver, at("-6,-26 | 6,-26 | 8,-12 24,-4 | 24,2 | -24,2 | -24,-4 -8,-12"));
    figure.add(silver, at("-34,-88 | 34,-88 | 30,-54 16,-30 0,-24 -16,-30 -30,-54"));
    figure.add(matter::forged(metal::gold, 2), moved(plate(-38, -94, 76, 9, 4), foot));
    figure.add(matter::chased(metal::gold, 4), moved(star({0, -60}, 5, 15, 6.4), foot));
}

void keeperCheers(Figure& figure) {
    const Face him{.centre = {222, 146}, .size = 31, .skin = 0xf4b888, .iris = 0x3c88c8, .eyeSize = .9, .smile = 1, .man = true, .jaw = 1.1, .chin = .1,
            .mood = Mood::laughing, .turn = -.32,
                   .frown = -.3};
    // The arms end without palms, because the gloves are drawn below, after the cup. The head
    // callback refers to `him`, which therefore has to outlive this call.
    cheerer(figure, {.face = him, .cloth = {0xf0ff80, 0xb4e010, 0x4c7808}, .left = {176, 82},
            .right = {264, 82},
                      .cuff = 0x1c2448, .palm = Palm::none, .dress = [](cairo_t* c) {
                          painted(facet("150,208 222,246 294,208 294,236 222,274 150,236"), 0x1c2448)(c);
                          drawn(curve("202,194 | 222,212 242,194"), 0x1c2448, 7)(c);
                      }, .head = [&](Figure& figure) {
                          const LargeHead head(figure, him, 1.08);
                          ears(figure, him);
                          face(figure, him);
                          trimmedBeard(figure, him, hairHue::brown);
                          hairBefore(figure, him, {hairHue::auburn, Cut::cropped, -.4});
                      }});
    // With the foot at y 98 the gold rim starts at y 4, just inside the picture.
    silverCup(figure, {220, 98});
    for (const double side : {-1., 1.}) {
        const Point hand{220 + side * 38, 66};
        std::vector<Shape> glove{disc(hand, 14)};
        // The fingers spread .8 radians to either side of a middle that leans .5 from upright
        // towards the cup. Being added after the cup, the gloves seem to grip it from the front.
        for (int finger = -2; finger <= 2; finger++) glove.push_back(wire({hand, polar(hand, -pi / 2 - side * .5 + finger * .4, 25)}, 9));
        figure.add(matter::wax, together(glove), white, painted(disc(hand, 9), 0xff6414));
    }
}

}  // namespace art::slot_ulvarine
