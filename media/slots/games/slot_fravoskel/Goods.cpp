// Things that lie about the town.
#include "media/paint/Text.h"
#include "media/paint/Typeface.h"
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

// The symbols in dress() share one signature, so a still one such as this takes the phase without
// naming it.
void barrel(Figure& figure, double) {
    const Shape body = blob("40,22 | 110,22 | 123,68 111,116 | 75,128 39,116 | 27,68");
    figure.add(matter::wood, body, along({27, 0}, {123, 0}, {0xf8b860, 0xe08c38, 0x9a4c18}), [](cairo_t* c) {
        // Seven joints between the staves, 10 units apart at top and bottom and 14 at the middle.
        // The outermost goes from x = 105 out to 117 and back, which follows the belly of the
        // barrel.
        for (double i = -3; i <= 3; i++) drawn(curve({{75 + i * 10, 22}, {75 + i * 14, 70}, {75 + i * 10, 130}}), {0x5a2408, .8}, 1.5)(c);
    });
    // Each hoop sags by about 10 units in the middle, so the barrel looks round and seen from
    // slightly above, as the oval lid does.
    for (const char* hoop : {"34,37 75,47 116,37", "29,53 75,63 121,53", "29,88 75,99 121,88", "35,106 75,117 115,106"})
        figure.add(matter::forged(metal::steel, 2), strand(hoop, 7, 7));
    // The rivets are set by hand on the two middle hoops: the upper one falls from 53 at its ends
    // to 63 in the middle and is near 60 at x = 50. If a hoop moves, these points must move too.
    for (const Point at : Line("50,60 75,63 100,60 50,96 75,99 100,96")) rivet(figure, at, 2.2, metal::silver);
    figure.add(matter::wood, oval({75, 22}, 37, 13), 0xe8a050);
    figure.add(matter::paper, oval({75, 22}, 31, 9), 0xa85c20,
               drawn(together({curve("58,10 54,34"), curve("76,10 74,34"), curve("94,10 94,34")}), 0x5a2408, 1.4));
    figure.add(matter::cast(metal::gold), together({disc({75, 79}, 7), strand("75,79 75,93", 7, 6), wire("67,73 83,73", 4)}));
    figure.outline({0x240c04, .95});
}

void dynamite(Figure& figure, double) {
    // Shapes are drawn upright around 0,0, turned by .62 radians, about 36 degrees, and then
    // moved. Turning after the move would swing the bundle away from its place.
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, .62), {62, 78}); };
    // The sticks are listed from back to front. The two with their top at -48 pass the test
    // against -45 and get the darker red of the back row; those at -42 and -38 stay bright.
    for (const Point top : Line("-11,-48 11,-48 -21,-42 21,-42 0,-38")) {
        figure.add(matter::wax, placed(plate(top.x - 11, top.y, 22, 86, 6)), top.y < -45 ? 0xa81418 : 0xf03024);
        figure.add(matter::paper, placed(oval({top.x, top.y + 4}, 9, 4.4)), 0xffdca0);
    }
    for (const double y : {-18., 22.}) figure.add(matter::hide, placed(strand({{-33, y}, {0, y + 5}, {33, y}}, 9, 9)), 0x34282c);
    // The fuses skip placed() and use final coordinates. The front stick's top, 0,-38, lands near
    // 84,47 after the turn and the move, close to the fuse that starts at 82,50. A new angle means
    // new fuse points.
    figure.add(matter::cloth, together({wire("82,50 96,26 110,36 122,24", 3.6), wire("68,42 82,28 96,26", 3), wire("101,58 103,40 96,26", 3)}), 0xf0dcb0);
    figure.outline({0x280404, .95});
    // The spark is marked after the outline, so it gets no dark contour.
    figure.mark(star({125, 21}, 10, 20, 7), around({125, 21}, 20, {0xffffff, 0xffe040, 0xff6010}));
}

void telegraphKey(Figure& figure, double) {
    const Matter brass = matter::cast(metal::gold);
    figure.add(matter::lacquer(3), facet("8,102 142,102 142,120 8,120"), 0x14483c);
    // The top face reaches down to 104 and the front begins at 102; the overlap leaves no gap
    // between them.
    figure.add(matter::lacquer(3), facet("24,80 126,80 142,104 8,104"), down(80, 104, {0x1c8068, 0x38b890}));
    for (const double x : {42., 106.}) figure.add(matter::forged(metal::gold, 2), together({oval({x, 95}, 11, 4.4), plate(x - 4, 78, 8, 16)}));
    figure.add(matter::cast(metal::silver), wire("106,62 112,66 100,70 112,74 100,78 106,82", 2.4));
    figure.add(matter::forged(metal::gold, 3), blob("62,98 | 68,60 78,50 88,60 94,98 |"));
    figure.add(brass, strand("126,56 100,58 78,62 54,60 40,66 22,62", 10, 8));
    figure.add(brass, together({plate(115, 40, 6, 28, 2), plate(109, 36, 18, 8, 3), plate(24, 46, 8, 18)}));
    rivet(figure, {78, 62}, 7, metal::silver);
    figure.add(matter::lacquered, oval({28, 44}, 21, 10), 0xe02828);
    figure.add(matter::forged(metal::gold, 1.5), plate(46, 106, 58, 11, 3));
    // The centre of the brass plate is 46 + 58 / 2 = 75 and 106 + 11 / 2 = 111.5, which is where
    // the letters are set.
    figure.mark(lettering("S O S", {typeface::heavy, 10}, {75, 111.5}), 0x301804);
    figure.outline({0x04201c, .95});
    figure.mark(facet("82,4 56,28 70,29 60,47 94,21 79,20 96,4"), down(4, 46, {0xffffff, 0x58e0ff}));
}

void wagonWheel(Figure& figure, double) {
    const Point hub{75, 67};
    // Twelve spokes, 30 degrees apart, narrow from 10 to 5.4. They end at radius 50, beneath the
    // painted rim that covers 44 to 57, so their ends don't show.
    for (int i = 0; i < 12; i++) figure.add(matter::lacquered, strand({hub, polar(hub, i * pi / 6 + .13, 50)}, 10, 5.4), 0xffc838);
    figure.add(matter::forged(metal::steel, 2), ring(hub, 62, 54));
    // With an inner radius of 0 the star shrinks to six rays, which mark the joints of the rim.
    figure.add(matter::lacquer(3), ring(hub, 57, 44), down(10, 124, {0x48b8f0, 0x1860b8}), drawn(star(hub, 6, 80, 0, .4), 0x0c2850, 1.6));
    // The same angles as for the spokes, .13 included, put a rivet where each spoke meets the rim;
    // 50.5 is the middle of the rim.
    for (int i = 0; i < 12; i++) rivet(figure, polar(hub, i * pi / 6 + .13, 50.5), 2.4, metal::silver);
    figure.add(matter::lacquered, disc(hub, 18), 0x2888d8);
    rivet(figure, hub, 10, metal::silver);
    figure.outline({0x0c142c, .95});
}

void campfire(Figure& figure, double phase) {
    for (const char* log : {"10,120 112,96", "140,120 38,96", "75,128 75,100"}) {
        figure.add(matter::wood, wire(log, 18), down(92, 130, {0xb06830, 0x4c200c}), drawn(moved(wire(log, 4), {2, -3}), {0xff9038, .5}, 1.4));
        // The pale cut face sits on the first point of the log, so each string must begin with the
        // outer end.
        figure.add(matter::paper, disc(Line(log).front(), 8.6), 0xffd898, drawn(disc(Line(log).front(), 4.4), 0xa86830, 1.4));
    }
    figure.smudge(oval({75, 106}, 44, 13), {0xff5810, .9}, 4);
    bonfire(figure, {75, 112}, 82, 108, swing(phase, 2));
    // The stones come after the flames and stand in front of them. Their gradient is centred on
    // the fire, which lights the sides that face it.
    for (const Point at : Line("20,126 130,126 46,130 104,130 75,132")) figure.add(matter::stone, oval(at, 15, 8.6), around({75, 100}, 66,
                                                                                                              {0xffd8a0, 0xa890a0, 0x484460}));
    figure.outline({0x200c08, .95});
}

void horseshoe(Figure& figure, double) {
    const Line path = "44,14 33,42 28,72 44,102 75,113 106,102 122,72 117,42 106,14";
    // The same path, shifted by 2,4 in steel, shows beneath the silver shoe as its thickness.
    figure.add(matter::forged(metal::steel, 3), moved(strand(path, 24, 24), {2, 4}));
    figure.add(matter::forged(metal::silver, 5), together({strand(path, 24, 24), plate(26, 6, 34, 14, 4), plate(90, 6, 34, 14, 4)}));
    figure.mark(drawn(curve("36,34 28,72 44,102 75,113 106,102 122,72 114,34"), {0x38486c, .5}, 2));
    for (const Point at : Line("34,40 28,64 34,88 56,108")) figure.markPair(painted(plate(at.x - 3, at.y - 4, 6, 8, 1.5), 0x182034));
    figure.add(matter::leaf, strand("75,62 77,80 84,92", 4, 3), 0x38a838);
    // One heart above 75,60 is turned about that point by 45, 135, 225 and 315 degrees to make a
    // clover with four leaves. The stem is already there, so the leaves cover its top.
    for (int i = 0; i < 4; i++)
        figure.add(matter::leaf, turned(heart({75, 47}, 13), {75, 60}, pi / 4 + i * pi / 2), around({75, 60}, 26, {0x148030, 0x78e858}));
    figure.outline({0x0c1424, .95});
}

void moneyBag(Figure& figure, double) {
    const Paint canvas = down(8, 126, {0xb8e890, 0x58a850, 0x286838});
    figure.add(matter::cloth, blob("60,42 | 44,12 | 60,16 72,6 86,16 104,10 | 88,42 |"), canvas,
               drawn(together({curve("66,40 60,18"), curve("82,40 87,18")}), {0x143c1c, .5}, 2));
    // Neck and body share one gradient from 8 to 126, so the cloth shades evenly through both, and
    // the cord that follows hides the seam near y = 40.
    figure.add(matter::cloth, blob("60,38 | 88,38 | 114,66 122,100 104,124 44,124 26,100 34,66"), canvas,
               drawn(together({curve("62,42 48,62"), curve("86,42 100,62")}), {0x143c1c, .4}, 2));
    figure.add(matter::cloth, together({wire("57,39 74,43 91,39", 6), wire("88,41 106,42 114,54", 3.6), wire("88,41 100,52 102,64", 3.6)}), 0xf0c878);
    figure.add(matter::forged(metal::gold, 2.4), lettering("$", typeface::saloon.at(62), {73, 85}));
    // The coins are listed from the bottom of each pile upwards, about 6 units apart, so each one
    // partly covers the coin beneath it.
    for (const Point at : Line("122,124 122,118 124,112 121,106 24,124 26,118")) figure.add(matter::forged(metal::gold, 2), oval(at, 16, 6));
    figure.outline({0x0c200c, .95});
}

}  // namespace art::slot_fravoskel
