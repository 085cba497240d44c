// Prizes for travellers: vehicles, and tickets for far places.
#include "media/lobby/awards/Prizes.h"
#include "media/paint/Text.h"

namespace art {

namespace {

// Shared by the scooter and the bicycle, so a change here alters both.
const Matter paintwork{.depth = .75, .ambient = .76, .diffuse = .55, .gloss = 1, .focus = 26, .rim = .8};

// The spokes come first, so that the rim hides their outer ends and the hub their inner ones. A
// hub of .14 of the radius must stay larger than 4, where the spokes begin: a radius of 38 gives
// 5.3. The sizes run inwards from the radius: with a tyre of 12, the tyre covers 38 to 26 and the
// rim 26 to 22.
void wheel(Figure& p, Point at, double radius, double tyre, int spokes) {
    for (int i = 0; i < spokes; ++i) {
        const double turn = i * 2 * pi / spokes;
        // The outer end is turned by .25 against the inner one, so the spokes slant instead of
        // pointing straight at the centre.
        p.mark(drawn(curve({at + dial(turn, 4), at + dial(turn + .25, radius - tyre)}), 0xdfe6f4, 1.6));
    }
    p.add(matter::cloth, ring(at, radius, radius - tyre), 0x1e2030);
    p.add(matter::cast(metal::seaSilver), ring(at, radius - tyre, radius - tyre - 4));
    p.add(matter::forged(metal::gold, 2), disc(at, radius * .14));
}

// ---------------------------------------------------------------- the places behind tickets

void gate(Figure& p) {
    // One paint for all the red beams. It is fixed to the picture's height, not to each part, so
    // the gate darkens evenly from top to foot.
    const Paint red = down(60, 300, {0xff6a4a, 0xd82a1c, 0x8a1208});
    for (double x : {118., 274.}) {
        // The posts widen from 26 at the top to 36 at the foot. The stone drawn next covers their
        // lower ends.
        p.add(matter::wood, facet({{x, 96}, {x + 26, 96}, {x + 31, 312}, {x - 5, 312}}), red);
        p.add(matter::stone, plate(x - 10, 296, 46, 18, 4), 0x3a3444);
    }
    p.add(matter::wood, plate(88, 132, 242, 20, 3), red);
    p.add(matter::wood, plate(196, 92, 26, 44, 3), red);
    p.add(matter::wood, blob("46,62 209,86 372,62 | 360,92 209,106 58,92 |"), red);
    p.add(matter::lacquer(4), blob("34,44 209,72 384,44 | 378,64 209,90 40,64 |"), 0x2a2434);
}

// `foot` is the height of the eaves, and the roof rises from it by `height`. The eaves reach 14
// past `left` and `right` and turn up by 12, while the middle sags by 4. For the palace's lower
// roof this puts the tips at (50, 188) and (370, 188) and the middle at (210, 204).
void roof(Figure& p, double left, double right, double foot, double height) {
    const double middle = (left + right) / 2, wide = right - left;
    const Shape tiles = blob({{left - 14, foot - 12, corner},
                              {left + wide * .16, foot - height * .5},
                              {left + wide * .24, foot - height, corner},
                              {right - wide * .24, foot - height, corner},
                              {right - wide * .16, foot - height * .5},
                              {right + 14, foot - 12, corner},
                              {middle, foot + 4}});
    p.add(matter::lacquer(5), tiles, down(foot - height, foot, {0x4a8a9a, 0x1c4a5c, 0x0c2434}), [&](cairo_t* c) {
        for (int i = 0; i <= 14; ++i) {
            const double x = left + wide * i / 14;
            // Each line starts nearer to the middle at the ridge than at the eaves, so the rows of
            // tiles fan out. With x = 64 and the middle at 210, it begins at about 130 and ends at
            // 64.
            drawn(
                curve(
                    {{lerp(x, middle, .45), foot - height}, {lerp(x, middle, .16), foot - height * .5}, {x, foot + 6}}),
                {0x9ae0e8, .5}, 1.8)(c);
        }
    });
    p.add(matter::forged(metal::gold, 2), plate(left + wide * .2, foot - height - 5, wide * .6, 8, 4));
}

// The walls come first and the roofs last, so that each roof covers the top of its own wall, and
// the lower roof also covers the foot of the upper storey.
void palace(Figure& p) {
    p.add(matter::stone, plate(60, 278, 300, 38, 4), 0xb8b0a8);
    for (const auto& [left, right, top, foot] : {std::tuple{90., 330., 196., 280.}, {136., 284., 106., 154.}}) {
        p.add(matter::wood, plate(left, top, right - left, foot - top), 0x1c7a5a);
        // Dividing by 6.2 rather than 6 brings a seventh pillar in just before the right edge,
        // where `x < right` still holds. Downstairs the step is 240 / 6.2, about 38.7, and the
        // last pillar starts at 322.
        for (double x = left; x < right; x += (right - left) / 6.2)
            p.add(matter::wood, plate(x, top, 12, foot - top, 2), along({x, 0}, {x + 12, 0}, {0xf0543a, 0x9a1c10}));
    }
    roof(p, 64, 356, 200, 50);
    roof(p, 112, 308, 112, 54);
}

void tower(Figure& p) {
    const Matter iron = matter::cast(metal::oldBronze);
    const Line left{"128,312 172,226 196,120 207,32"};
    // Only the left leg is written out; the right one is its mirror image about x = 210.
    const auto side = [&](double x) { return x < 210 ? left : mirrored(left, 210); };
    for (double x : {0., 420.}) p.add(iron, strand(side(x), 26, 6));
    for (int i = 0; i < 11; ++i) {  // lattice
        // Half the lattice's width shrinks evenly from 74 at y = 312 to 4 at y = 32. Each round
        // crosses two wires over a strip 24 high: the first runs from 70 beside the middle at y =
        // 296 to 64 on the other side at y = 272. Eleven strips end at y = 32, where the legs end
        // too.
        const double y = 296 - i * 24., high = 24, low = lerp(74, 4, (312 - y) / 280),
                     up = lerp(74, 4, (312 - y + high) / 280);
        p.add(iron, together({wire({{210 - low, y}, {210 + up, y - high}}, 3),
                              wire({{210 + low, y}, {210 - up, y - high}}, 3)}));
    }
    for (const auto& [y, half] : {std::pair{226., 58.}, {136., 34.}, {56., 14.}})
        p.add(matter::forged(metal::gold, 3), plate(210 - half, y, 2 * half, 11, 4));
    p.add(iron, strand("210,56 210,10", 5, 1.4));
}

// Draws a boarding pass over the lower part of the picture, so it must follow the drawing of the
// place. The route is lettered at a fixed size and isn't fitted: a long name would run into the
// plane, which begins at about x = 224.
void ticket(Figure& p, const char* route, const Hue& hue) {
    const Point pivot{210, 262};
    // All shapes below are written for an upright ticket and turned together about one pivot. A
    // shape that skips this would stand askew to the rest.
    const auto tilted = [&](const Shape& shape) { return turned(shape, pivot, -.07); };
    p.add(matter::paper, tilted(plate(92, 216, 240, 96, 10)), down(210, 316, {0xffffff, 0xf0ecf8}));
    p.mark(tilted(plate(92, 216, 240, 26, 8)), glazed(212, 246, hue));
    p.mark(tilted(lettering("BOARDING PASS", {typeface::heavy, 13, 1}, {104, 229}, 0)), 0xffffff);
    p.mark(tilted(lettering(route, {typeface::heavy, 30, 1}, {102, 272}, 0)), 0x241c44);
    // The dotted line at x = 276 marks off the stub, which carries the bar code.
    for (int i = 0; i < 9; ++i) p.mark(tilted(disc({276, 248 + i * 7.4}, 1.6)), 0xa8a0c0);
    // Bars start 3 apart and are at most 2.2 wide, so they never touch.
    for (int i = 0; i < 12; ++i) p.mark(tilted(plate(288 + i * 3., 252, i % 3 == 1 ? 2.2 : 1.2, 48)), 0x241c44);
    // The plane is outlined around the origin with its nose to the right. It is scaled there first
    // and moved afterwards; the other way round, the scaling would shift its place as well.
    const Shape plane = blob("-30,0 | -20,-4 16,-5 | 26,-2 28,1 24,4 | -18,5 |"),
                wing = facet("-4,0 8,0 -10,20 -18,20"), far = facet("-2,-4 8,-4 -6,-18 -13,-18"),
                tail = facet("-28,0 -18,-2 -28,-14 -35,-14");
    p.mark(tilted(moved(scaled(together({plane, wing, far, tail}), {0, 0}, .62, .62), {246, 272})), hue.body);
}

}  // namespace

// The wheels come first, so that the body and the mudguard cover their upper parts. The scooter
// faces right: the glass of the headlight and its glow are each shifted 3 further that way than
// the part before.
void scooter(Figure& p) {
    const Paint red = down(120, 290, {0xff7a6a, 0xe0203a, 0x8a0a24});
    wheel(p, {120, 278}, 38, 12, 10);
    wheel(p, {318, 278}, 38, 12, 10);
    p.add(matter::cast(metal::seaSilver), strand("318,278 296,196 276,104", 12, 10));
    p.add(paintwork,
          blob("66,246 76,196 | 128,178 196,182 214,204 | 212,262 | 268,266 | 262,196 278,112 | 298,112 304,196 "
               "292,252 276,286 | 190,288 | 168,268 150,238 110,236 |"),
          red);
    p.add(paintwork, blob("276,250 292,222 330,224 356,252 | 342,254 318,238 292,256 |"), red);
    p.add(matter::hide, blob("84,172 | 100,158 170,156 206,166 | 204,186 | 140,186 90,190 |"),
          down(154, 190, {0x9a5a30, 0x4a200c}));
    p.add(matter::cast(metal::seaSilver), strand("282,104 256,84 232,92", 8, 7));
    p.add(matter::cloth, wire("232,92 218,96", 11), 0x1e2030);
    p.add(matter::forged(metal::gold, 4), disc({294, 112}, 20));
    p.add(matter::glass, disc({297, 112}, 14), 0xfff6c0);
    p.lamp({300, 112}, 34, {0xfff0a0, .8});
    p.add(matter::glass, blob("268,88 | 262,52 276,34 | 296,60 302,94 |"), {0xc8f0ff, .75});
    p.add(matter::forged(metal::gold, 2), wire("96,222 186,224", 5));
}

void bicycle(Figure& p) {
    wheel(p, {104, 240}, 74, 9, 18);
    wheel(p, {316, 240}, 74, 9, 18);
    // The tubes share these joints, so moving one point keeps the frame closed. The hubs, the
    // saddle and the handlebar are written as plain numbers and have to be moved by hand.
    const Point crank{194, 246}, seat{172, 132}, head{286, 138};
    const auto tube = [&](Point from, Point to, double wide) {
        // The colours run along the tube from one end to the other, so swapping `from` and `to`
        // swaps the light and the dark end.
        p.add(paintwork, strand({from, to}, wide, wide), along(from, to, {0x4affc8, 0x0ea88a}));
    };
    tube({104, 240}, crank, 7);
    tube({104, 240}, seat, 7);
    tube(seat, crank, 10);
    tube(head, crank, 11);
    // Starts a little below the top of the seat tube, so the two tubes don't meet in the same
    // point.
    tube(seat + Point{3, 10}, head, 10);
    tube({280, 112}, {316, 240}, 10);
    p.add(matter::cast(metal::seaSilver), strand("172,136 166,110", 7, 7));
    p.add(matter::hide, blob("132,100 | 148,92 196,98 204,106 | 178,112 150,118 |"), 0x6a3414);
    p.add(matter::cast(metal::seaSilver), strand("281,116 276,92 300,84 318,96 308,112", 7, 7));
    p.add(matter::cloth, wire("318,98 309,112", 11), 0x6a3414);
    p.add(matter::forged(metal::gold, 3), ring(crank, 25, 18));
    p.add(matter::cast(metal::seaSilver), wire({crank, {208, 282}}, 6));
    p.add(matter::lacquer(2), plate(196, 280, 26, 8, 3), 0x1e2030);
}

void ticketToGate(Figure& p) {
    gate(p);
    ticket(p, "JAPAN", hue::red);
}

void ticketToPalace(Figure& p) {
    palace(p);
    ticket(p, "KOREA", hue::teal);
}

void ticketToTower(Figure& p) {
    tower(p);
    ticket(p, "PARIS", hue::blue);
}

}  // namespace art
