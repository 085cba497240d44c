// Who celebrates what is won: the dragon who guards the gold, and the lady whose falcon has come back to her glove.
#include "media/parts/Cheering.h"
#include "media/parts/Dolls.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

static void claw(Figure& figure, Point shoulder, Point elbow, Point paw) {
    figure.add(matter::hide, together({strand({shoulder, elbow}, 44, 28), disc(elbow, 14), strand({elbow, paw}, 28, 20)}), 0xd86020,
               scales({paw.x - 20, paw.y - 60}, {shoulder.x + 30, shoulder.y + 40}, 8, 1,
                       [](Point at) { return mix(0xf89040, 0xb04414, smooth(160, 260, at.y)); }));
    for (const double x : {-20., -6., 8.}) {
        const Point toe = paw + Point{x, 4};
        figure.add(matter::hide, strand({paw, toe, toe + Point{-2, 12}}, 20, 13), 0xf08030);
        figure.add(matter::horn, strand({toe + Point{-2, 10}, toe + Point{-6, 22}, toe + Point{-2, 32}}, 10, 1), 0xfff0d0);
    }
}

// Looks left.
void dragonRises(Figure& figure) {
    dragonWing(figure, {244, 206}, 2.55, -.22);
    const Line neck = "240,126 278,156 270,200 240,240 232,330";
    for (const Point at : placesAlong("262,96 296,146 294,200 284,240", 22)) figure.add(matter::horn, leaf(at - Point{14, 0}, at + Point{16, -8}, 9),
            0x20b8a0);
    figure.add(matter::hide, strand(neck, 58, 150), 0xe87428, [](cairo_t* c) {
        scales({120, 80}, {300, 340}, 11, 1.5, [](Point at) { return mix(0xf89040, 0x982c10, smooth(200, 310, at.x)); })(c);
        const Line belly = "218,140 248,164 238,204 204,242 190,330";
        painted(strand(belly, 26, 84), 0xffe0a0)(c);
        drawn(rungs(belly, 26, 84, 12), 0xb86820, 2.4)(c);
    });
    figure.mark(placed([&](cairo_t* c) {
        for (const auto& [colour, reach] : {std::pair{0xff5410u, 1.}, {0xffb428u, .74}, {0xfff8c0u, .44}})
            painted(scaled(blob("4,0 | -16,-2 -34,6 -52,0 | -46,10 -60,18 | -44,20 -50,34 | -32,26 -26,40 | -16,24 -6,22 | 2,10"), {0, 0}, reach, reach),
                    colour)(c);
    }, {184, 150}, 1.15));
    dragonHead(figure, {232, 126}, 1.34, .42);
    claw(figure, {226, 268}, {170, 262}, {150, 200});
}

void ladyCheers(Figure& figure) {
    const Cheerer her{.face = {.centre = {216, 134}, .size = 34, .skin = 0xffc89c, .lips = 0xd02838, .iris = 0x38a0e0, .lidColour = 0x50a878,
                               .eyeSize = .9, .smile = 1, .slant = .07, .brows = 1.25, .mood = Mood::laughing,
                               .turn = -.34, .gaze = {-.3, 0}, .frown = -.2, .wry = .4,
                               .wing = 1.3, .rouge = .3},
                      .hair = {{0xffb868, 0xd8501c, 0x802010}, Cut::waves, .3}, .cloth = {0x68f0a8, 0x109858, 0x064830}, .cuff = 0xffd860,
                      .dress = [](cairo_t* c) {
                          painted(blob("188,184 | 216,200 244,184 | 240,222 | 192,222"), 0xfff0d8)(c);
                          painted(blob("182,214 | 216,224 250,214 | 244,276 | 188,276"), along({182, 0}, {250, 0}, {0x7c1028, 0xe83c4c, 0x7c1028}))(c);
                          for (int i = 0; i < 4; i++)
                              drawn(together({curve({{206, 230. + i * 10}, {226, 240. + i * 10}}), curve({{226, 230. + i * 10}, {206, 240. + i * 10}})}),
                                    0xffd860, 2.4)(c);
                          drawn(curve("182,214 216,224 250,214"), 0xffd860, 4)(c);
                          painted(plate(150, 274, 130, 12), 0xffd860)(c);
                      }};
    {
        const LargeHead head(figure, her.face, 1.06);
        hairBehind(figure, her.face, her.hair);
    }
    trunk(figure, her, 340, her.dress);
    raisedArm(figure, her, 1, {2.35, 3.2}, {1.15, 3.75}, Palm::clenched);
    raisedArm(figure, her, -1, {-2.3, 3.3}, {-2.1, 1.75}, Palm::clenched);
    const Point glove{147, 178};
    figure.add(matter::hide, together({strand({glove + Point{-3, 26}, glove}, 34, 26), disc(glove, 16)}), 0xb87030,
               drawn(curve({glove + Point{-22, 22}, glove + Point{18, 24}}), 0xffd860, 6));
    zoomed(figure, {118, 94}, glove + Point{0, -12}, .94, [](Figure& bird) {
        for (const double side : {-1., 1.})
            for (int i = 4; i >= 0; i--)
                bird.add(matter::feather, leaf({120 + side * 6, 66}, Point{120, 66} + dial(side * (.3 + i * .24), 58. - i * 6), 8),
                         down(6, 80, {0xc8d4f8, 0x485080}));
        falcon(bird, 0);
    });
    {
        const LargeHead head(figure, her.face, 1.06);
        face(figure, her.face);
        hairBefore(figure, her.face, her.hair);
        const auto on = [&](double x, double y) { return onHead(her.face, x, y); };
        figure.add(matter::cast(metal::gold), together({wire({on(-1.05, -.9), on(-.5, -1.14), on(0, -1.08), {on(0, -1.08), corner}, on(.5, -1.14),
                                                              on(1.05, -.86)}, 5), leaf(on(0, -1.08), on(0, -1.86), 8)}));
        bead(figure, on(0, -1.22), 5, 0x20d080);
    }
}

}  // namespace art::slot_sarvenith
