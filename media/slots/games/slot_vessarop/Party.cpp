// Who celebrates what is won: the pineapple king with a glass of his own, and a pomegranate who laughs rubies.
#include "media/parts/Cheering.h"
#include "media/parts/Citrus.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

// Laid out in a unit square around the origin, so size is roughly half the stone's height and the
// glint keeps its place on the face through any turn.
static void ruby(Figure& figure, Point at, double size, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    figure.add(matter::gem, laid(facet("-.6,-.7 .6,-.7 1,-.1 0,1 -1,-.1")), down(at.y - size, at.y + size, {0xff90a0, 0xf01840, 0x8c0420}));
    figure.mark(laid(facet("-.5,-.6 .3,-.6 .1,-.2 -.6,-.1")), {0xffffff, .75});
}

// Later parts cover earlier ones, and the order carries the picture: the fruit hides the top of
// the robe, the collar hides the fruit's lower edge, and the glass stands in front of both.
void kingCheers(Figure& figure) {
    figure.add(matter::silk, blob("40,176 92,164 146,176 176,240 186,344 | 4,344 | 14,240"), down(170, 340, {0xff5068, 0xc01038, 0x680420}),
               folds({92, 60}, .8, 300, 12, {0x400010, .4}, {0xffb0b0, .3}));
    const Colour glove = 0xfffaf0;
    // Takes the three joints of an arm, so a pose is changed by moving points; the hand drawn next
    // to each call has its own coordinates and must be moved to match.
    const auto sleeve = [&](Point shoulder, Point elbow, Point hand) {
        figure.add(matter::silk, together({strand({shoulder, elbow}, 32, 28), disc(elbow, 14), strand({elbow, hand}, 28, 32)}), 0xe01c40,
                   drawn(curve({polar(hand, angleOf(elbow, hand) + pi / 2, 20), polar(hand, angleOf(elbow, hand) - pi / 2, 20)}), 0xfff4e8, 14));
    };
    sleeve({38, 196}, {12, 166}, {24, 120});
    openHand(figure, {{24, 122}, -1.4, 46, glove, -1, .26});
    // The point 75,82 of the pineapple's drawing lands on 92,148, and distances from it grow 1.42
    // times: 10 units above it becomes 14.2.
    zoomed(figure, {75, 82}, {92, 148}, 1.42, [&](Figure& figure) { pineappleAlone(figure, .4); });
    figure.add(matter::fur, blob("36,206 60,222 92,228 124,222 148,206 156,226 124,248 92,254 60,248 28,226"), 0xfffaf0);
    for (const Point at : Line("46,226 70,236 92,240 114,236 138,226")) figure.mark(leaf(at, at + Point{0, 9}, 2.4), 0x281018);
    cabochon(figure, {92, 246}, 11, 11, 0x20c878, metal::gold);
    // To the player's health!
    figure.add(matter::lacquered, wire("164,176 172,126 184,118", 5), 0xff4878);
    figure.add(matter::glass, blob("138,146 | 182,146 | 176,204 | 144,204 |"), 0xe8fcff,
               painted(plate(130, 160, 60, 50), down(160, 204, {0xffe048, 0xff8a14})));
    citrusSlice(figure, {140, 146}, 17, 0xff8a14, 0xffb028);
    sleeve({146, 204}, {182, 244}, {170, 210});
    fist(figure, {{172, 204}, -2.6, 40, glove, 1});
}

void rubiesBurst(Figure& figure) {
    constexpr Point middle{214, 204};
    Sculpture fruit;
    // The joint stands at the fruit's middle, so the body and crown are given relative to it, and
    // its turn and tilt carry them along.
    const Joint joint({middle.x, middle.y, 0}, {.turn = -.28, .tilt = -.06});
    // A reference to a part of the sculpture, so it must not be used after the sculpture is gone.
    Mass& body = fruit.mass(finish::lacquer, 8).on(joint);
    body.ball({}, {78, 76, 70}, 0xe81c38).dye({-30, -40, 30}, {50, 44, 70}, 0xff6848, 1);
    for (int i = 0; i < 6; i++) {  // its own little crown
        const double a = i * pi / 3;
        // Six spikes stand 60 degrees apart around the top. Their roots at y -70 sit inside the
        // ball, which reaches -76, so they blend into it; the tips lean out from radius 10 to 26.
        body.blend(6).limb({std::sin(a) * 10, -70, std::cos(a) * 10}, 9, {std::sin(a) * 26, -104, std::cos(a) * 26}, 2, 0xff7838);
    }
    jollyFace(fruit, body, joint, {.middle = {0, 0}, .size = 50, .blush = 0xff8880, .laughs = 1}, 0xf84058);
    // The body, crown and face have to be in place before this hands the sculpture to the figure;
    // the rubies follow, so they lie in front.
    fruit.put(figure);
    const struct { Point at; double size, turn; } flying[] = {
        {{170, 60}, 15, .4}, {{212, 34}, 20, -.3}, {{258, 64}, 16, .6}, {{284, 26}, 11, 0}, {{186, 104}, 12, 1}, {{282, 112}, 19, -.5}, {{134, 134}, 17, .3},
        {{106, 190}, 13, -.6}, {{124, 246}, 20, .2}, {{90, 270}, 15, .9}, {{238, 98}, 13, 0}};
    for (const auto& [at, size, turn] : flying) ruby(figure, at, size, turn);
}

}  // namespace art::slot_vessarop
