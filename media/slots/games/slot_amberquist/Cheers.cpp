// The figures that cheer beside the amount won: a charioteer behind his horse, and an eagle that brings laurel.
#include "media/paint/Clay.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Horses.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// Two branches rise from one lowest point and stop a quarter of the radius short of the middle at
// the top. For a radius of 27 the stems end 13.5 apart, which leaves the wreath open.
static void wreath(Figure& figure, Point middle, double radius) {
    for (const double side : {-1., 1.})
        laurel(figure, {middle + Point{0, radius}, middle + Point{side * radius * .9, radius * .5}, middle + Point{side * radius * .9, -radius * .5},
                        middle + Point{side * radius * .25, -radius}}, radius * .7);
}

// The victor, half-length, with one arm around his best horse.
void victor(Figure& figure) {
    // The size of the head, which is also the unit for the helmet and its plumes.
    constexpr double u = 36;
    const Cheerer him{.face = {.centre = {114, 138}, .size = u, .skin = 0xe8a070, .iris = 0x584018, .lashes = 0x40200c, .eyeSize = .86, .smile = 1, .man = true,
                               .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1, .mood = Mood::laughing, .turn = .32, .frown = -.1},
                      .cloth = {0xff8058, 0xd82028, 0x780c18}, .sleeve = .34, .cuff = 0xffc838, .palm = Palm::clenched};
    figure.add(matter::silk, blob("56,200 | 170,200 | 206,270 214,340 | 6,340 | 18,260"), down(200, 340, {0xb868ff, 0x6820b8, 0x340a6c}),
               folds({112, 120}, 1, 260, 11, {0x200440, .4}, {0xe0b0ff, .35}));
    // Both gripOf and raisedArm get these joints, so the wreath stays in the hand if the arm is
    // changed. Its centre is 32 above the grip with a radius of 27, which puts its lowest point 5
    // above the fist, and the arm is drawn later to overlap the leaves.
    const Point elbow{-2.4, 2.6}, wrist{-2.1, .7};
    wreath(figure, gripOf(him, elbow, wrist) - Point{0, 32}, 27);
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    trunk(figure, him);
    figure.add(matter::cast(metal::gold), blob("66,222 | 112,250 158,222 | 168,280 162,340 | 62,340 | 56,280"), white,
               drawn(together({curve("112,250 112,340"), curve("62,286 112,304 162,286")}), 0xa06008, 3.4));
    sunDisc(figure, {112, 276}, 17, metal::gold, 0xffa018);
    // Turns head units into places in the figure, measured from the centre of the face: (0, -1.5)
    // becomes (114, 84). Helmet and plumes therefore follow the face when it is moved or resized.
    const auto on = [&](double x, double y, bool sharp = false) { return LinePoint(him.face.centre + Point{x, y} * u, sharp); };
    face(figure, him.face);
    trimmedBeard(figure, him.face, hairHue::brown);
    // The middle plume is the longest, 1.3 head units or 46.8, and the outermost are 1.1 or 39.6.
    // The helmet must come afterwards to hide their common root.
    for (int i = 0; i < 9; i++)
        figure.add(matter::feather, leaf(on(0, -1.1), on(0, -1.1) + dial(-1.9 + i * .36, u * (1.3 - std::abs(i - 4) * .05)), u * .28), i % 2 ? 0xff7a50 : 0xd81c28);
    figure.add(matter::cast(metal::gold), blob({on(-1.12, .5, true), on(-1.16, -.6), on(-.7, -1.3), on(0, -1.5), on(.7, -1.3), on(1.16, -.6), on(1.12, .5, true),
                                                on(.84, -.3), on(0, -.62), on(-.84, -.3)}));
    // Head and bridle share this placement and have to change together. They come last because the
    // horse stands in front of the man.
    const Placement poll{{218, 212}, 1.08, -.04};
    horseHead(figure, {.coat = {0xffffff, 0xf0ecf0, 0xa8a0c0}, .mane = {0xfff0c0, 0xe8b850, 0x8c5c18}, .muzzle = 0x9a7880, .gape = .8, .wind = .4}, poll);
    bridle(figure, poll, 0xd81c2c, metal::gold);
}

// The white head of an eagle, whose neck feathers end in points.
void eaglesHead(Figure& figure) {
    // The length alternates between 62 and 74, as `%` and `*` are worked out from left to right,
    // which gives the collar its jagged edge. The head then covers the roots.
    for (int i = 0; i < 9; i++)
        figure.add(matter::feather, leaf({196, 138}, Point{196, 138} + dial(pi - 1.1 + i * .27, 62 + i % 2 * 12), 14), i % 2 ? 0xffffff : 0xfff0dc);
    figure.add(matter::feather, blob("176,82 208,74 234,92 240,128 228,158 196,166 170,150 160,120 162,96"), around({184, 92}, 80, {0xffffff, 0xfff4e4, 0xd8b8a0}));
}

// Kept apart from eaglesHead so that something can be drawn between the two: eagleWithLaurel puts
// its wreath there, over the neck but under the beak. Beak and eye are placed for that head, in
// the same coordinates.
void eaglesFace(Figure& figure) {
    figure.add(matter::horn, blob("166,122 | 150,124 138,132 | 146,142 166,140 |"), 0xe08810);
    figure.add(matter::horn, blob("172,96 | 146,94 126,108 120,128 124,142 | 134,128 152,126 172,126 |"), down(94, 142, {0xfff0a0, 0xffb820, 0xd07808}));
    figure.mark(oval({150, 106}, 4, 2.4, -.3), 0x703808);
    eyeIn(figure, {.centre = {188, 108}, .radius = 8.4, .bright = 0xffc828, .dark = 0x8c3c04, .lid = 0xfff0dc, .rim = 0x301408, .pupil = .5, .rimWidth = 2},
          almond({174, 112}, {204, 106}, 9, 7));
    figure.add(matter::feather, strand("172,100 188,92 210,98", 4, 9), 0xffffff);
}

void eagleWithLaurel(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0xd89850, 0x8c4c1c, 0x3c1a08}, {0xffd880, 0xe0982c, 0x80440c}, {0xc07c3c, 0x74401c, 0x381808}}};
    // Outer feathers come first and the middle one last, so it lies on top. Its angle is the
    // literal 0, so the exact comparison that picks its brighter colour holds.
    for (const double angle : {-.5, .5, -.25, .25, 0.})
        feather(figure, {{214, 262}, Point{214, 262} + dial(pi - .2 + angle, 84), 15, 0x3c1a08, angle == 0 ? 0xffe0a0 : 0xc07c3c});
    // The far wing is smaller, 120 against 172, and comes before the body, which overlaps its
    // root. `zoomed` leaves its size alone here and serves to shift it and turn it by -1.2 about
    // the shoulder.
    zoomed(figure, {172, 202}, {178, 212}, 1, [&](Figure& far) { raisedWing(far, {172, 202}, -1, 120, wing, 1.1); }, -1.2);
    // The feathers darken downwards: the mix is 0 at y = 150, .5 at 215 and 1 at 280.
    Clay(figure).mass(blob("176,146 214,142 244,176 258,222 240,274 208,290 176,268 160,222 162,176"), .7)
        .finish(matter::feather, plumage({140, 120}, {280, 300}, 13, 10, [](Point at) { return mix(0xc88444, 0x6c3814, (at.y - 150) / 130); }));
    raisedWing(figure, {240, 206}, 1, 172, wing, 1.3);
    eaglesHead(figure);
    // Must stay between head and face, or the eagle would no longer hold the wreath in its beak.
    wreath(figure, {140, 168}, 27);
    eaglesFace(figure);
}

}  // namespace art::slot_amberquist
