#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

void knight(Figure& figure, double phase) {
    const Matter steel = matter::cast(metal::silver);
    const auto swung = [&](const Shape& shape) { return turned(shape, {124, 108}, .1 - .34 * pulse(phase, 2)); };
    figure.add(matter::silk, blob("50,52 26,76 12,128 | 118,128 | 108,78 88,52"), down(50, 128, {0x38b8f0, 0x1448b0}),
               folds({68, 20}, 1.2, 120, 10, {0x081c60, .4}, {0xffffff, .2}));
    figure.add(steel, blob("38,129 | 40,102 68,92 96,102 98,129 |"));
    figure.add(matter::enamel, facet("52,104 84,104 84,129 52,129"), white, painted(together({plate(64, 100, 8, 30), plate(50, 113, 36, 7)}), 0x1c68d8));
    for (const double side : {-1., 1.})
        for (int lame = 1; lame >= 0; lame--) {
            const Shape plate = scaled(moved(blob("20,116 | 24,100 38,93 52,100 | 46,112 34,113"), {-lame * 2., lame * 10.}), {68, 0}, side, 1);
            figure.add(matter::cast(metal::gold), moved(plate, {0, 2}));
            figure.add(steel, plate);
        }
    for (const double side : {-1., 1.})
        for (int i = 3; i >= 0; i--)
            feather(figure, {{68 + side * 8, 44},
                             Point{68 + side * 8, 44} + dial(side * (.62 + i * .26 - .2 * pulse(phase, 2)), 44. - i * 3), 7, 0xa8c4f0, white, side * 3});
    figure.add(steel, blob("68,38 88,44 94,62 | 92,92 | 68,102 | 44,92 | 42,62 | 48,44"));
    figure.add(matter::forged(metal::gold, 2), together({facet("42,58 68,62 94,58 94,73 68,77 42,73"), plate(64.5, 44, 7, 57, 2)}));
    figure.mark(together({facet("46,63 64,66 64,72 46,69"), facet("90,63 72,66 72,72 90,69")}), 0x0c1028);
    for (const Point at : Line("51,81 57,83 51,87 57,89 85,81 79,83 85,87 79,89")) figure.mark(disc(at, 1.4), 0x0c1028);
    figure.add(matter::lacquer(1), facet("58,8 44,16 59,15"), 0xff9018);
    figure.add(matter::porcelain, together({oval({68, 43}, 15, 8), strand("66,42 64,32 73,20 71,9 62,10", 14, 8), oval({62, 11}, 7, 5.4)}), white);
    figure.mark(disc({61, 10}, 1.4), 0x101830);
    figure.add(matter::chased(metal::silver, 5), swung(facet("118,96 118,28 124,14 130,28 130,96")));
    figure.add(matter::cast(metal::gold), swung(together({wire("109,94 124,98 139,94", 5.4), wire("124,98 124,122", 5), disc({124, 124}, 5)})));
    figure.add(steel, swung(plate(115, 102, 17, 16, 6)));
    figure.outline({0x0c1030, .95});
}

void falcon(Figure& figure, double spread) {
    for (int i = 0; i < 3; i++) feather(figure, {{120, 80}, {124. + i * 6, 110}, 4.4, 0x8894b8, 0x384060});
    for (int i = 0; i < 4; i++) feather(figure, {{122, 62}, Point{122, 62} + dial(2.6 - spread * (2.2 - i * .4), 34. - i * 2), 6, 0x8894b8, 0x384060, 2});
    figure.add(matter::feather, blob("114,44 128,52 131,74 120,92 107,82 103,60"), 0xfff0d8, spots(22, {104, 60}, {128, 90}, 1, 1.8, 0x684828));
    figure.add(matter::feather, blob("120,54 131,58 136,78 132,96 | 121,78"), down(54, 96, {0x98a4c8, 0x384060}));
    figure.add(matter::horn, blob("106,40 | 98,44 98,53 | 106,49 |"), 0xffc020);
    figure.add(matter::feather, oval({114, 45}, 11, 11), 0x586488, painted(oval({112, 56}, 9, 7), 0xfff0d8));
    roundEye(figure, {.centre = {110, 43}, .radius = 3.2, .bright = 0xffc838, .dark = 0x804010, .lid = 0x586488, .rimWidth = .8});
}

void lady(Figure& figure, double phase) {
    const Face her{.centre = {58, 54}, .size = 22, .iris = 0x38a0e0, .lidColour = 0x50a878, .eyeSize = 1.14,
                   .closed = moment(phase, .5, .25), .smile = .6, .turn = glance(.34, phase), .gaze = {.4, -.05}};
    const Hair copper{{0xffb868, 0xd8501c, 0x802010}, Cut::waves, 0};
    hairBehind(figure, her, copper);
    neck(figure, her, 104, 9);
    figure.add(matter::skin, blob("26,106 42,90 74,90 90,106 58,122"), her.skin);
    figure.add(matter::silk, blob("10,129 | 16,104 34,92 | 42,108 58,115 74,108 82,92 | 100,104 106,129 |"),
               down(90, 130, {0x48e090, 0x087848}), drawn(curve("34,92 42,108 58,115 74,108 82,92"), 0xffd860, 6));
    figure.mark(drawn(curve("48,90 58,101 68,90"), 0xe0a028, 1.4));
    cabochon(figure, {58, 103}, 3, 4, 0xf02040, metal::gold);
    face(figure, her);
    hairBefore(figure, her, copper);
    figure.add(matter::cast(metal::gold), together({wire("33,38 46,32 58,35 | 70,32 83,38", 3.4), leaf({58, 38}, {58, 18}, 5)}));
    bead(figure, {58, 30}, 3, 0x20d080);
    figure.add(matter::hide, together({strand("104,128 114,102", 24, 17), plate(102, 88, 26, 17, 8)}), 0xb87030, drawn(curve("92,118 120,126"), 0xffd860, 4));
    falcon(figure, pulse(phase, 2));
    figure.outline({0x24080c, .95});
}

}  // namespace art::slot_sarvenith
