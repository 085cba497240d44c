/*
 * Draws the ornaments that turn a brand's word into a logo: some recolour the letters, some cover
 * or decorate one letter, and some fill the space around the word. The devices take the places of
 * letters from the `Word` and draw into one `Figure`, so what comes later covers what came before.
 * `enamelled` lays a coloured face on the letters for `bulbs`, `facets` and `leafOnC`, and
 * `alongStrokes` finds the spots for the lamps of `bulbs`. Fixed points are in units of a picture
 * 480 wide and 170 high.
 */
#include "media/lobby/marks/WalletDevices.h"

#include "media/lobby/places/Motifs.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

#include <algorithm>

namespace art::device {

namespace {

// Places along the middle of a shape's strokes. These are the places where the shape's blurred picture is densest.
std::vector<Point> alongStrokes(const Shape& shape, double spacing) {
    Layer soft({0, 0, 480, 170}, 2);
    painted(shape, white)(soft);
    blur(soft, 5);
    std::vector<std::pair<std::uint32_t, Point>> inside;
    // Alpha is the top byte of a pixel, so 204 stands for 80 % cover. A stroke too thin to stay
    // that dense after the blur gets no places.
    for (int y = 0; y < soft.rows(); ++y)
        for (int x = 0; x < soft.columns(); ++x)
            if (const auto full = soft.row(y)[x] >> 24; full > 204) inside.push_back({full, soft.unitsAt(x, y)});
    // Equal places keep their order from top to bottom and left to right, so the choice is the
    // same on each run. The loop below accepts a place only if it is at least `spacing` from those
    // accepted before: with 14.5, a spot 10 units from an accepted one is dropped.
    std::ranges::stable_sort(inside, std::greater{}, [](const auto& place) { return place.first; });
    std::vector<Point> places;
    for (const auto& place : inside)
        if (std::ranges::none_of(places, [&](Point other) { return distance(place.second, other) < spacing; }))
            places.push_back(place.second);
    return places;
}

// The inset leaves a rim uncovered, where letters that `p` already holds stay visible. The layer
// is tinted before it is lit, so that the light falls on the colour.
void enamelled(Figure& p, const Shape& letters, const Matter& matter, const Paint& paint) {
    Layer face = inset(p.alone(painted(letters, white), 4), 2.8);
    tint(face, filled(paint));
    illuminate(face, matter);
    face.put(p.canvas);
}

}  // namespace

void bulbs(Figure& p, const Word& word) {
    const Shape letters = word.without("");
    enamelled(p, letters, matter::lacquer(1.4), down(56, 128, {0xff4a4a, 0xd8142c, 0x8a0a24}));
    for (const Point at : alongStrokes(letters, 14.5)) {
        p.shine(at, 9, {0xffa02a, .4});
        // The dark disc is .6 larger than the bulb and sits .8 lower, so it shows 1.4 units below
        // the bulb and nothing above it, as a shadow would.
        p.mark(disc(at + Point{.4, .8}, 5), {0x5a0414, .7});
        p.mark(disc(at, 4.4), around(at, 4.4, {0xffffff, 0xfffbe0, 0xffd060}));
    }
}

void pearlForO(Figure& p, const Word& word) {
    const Box o = word.box('O');
    const double radius = o.height() * .54;
    gild(p, ring(o.middle(), radius, radius * .56), metal::gold, 0x7a3a06);
    p.add(matter::pearl, disc(o.middle(), radius * .42), around(o.at(.42, .4), radius * .8, {0xffffff, 0xffeef0, 0xf0bcd8, 0x9ae4dc}));
}

void thistleOnT(Figure& p, const Word& word) {
    const Point foot = word.box('T').at(.5, .06);
    for (double side : {-1., 1.}) greenLeaf(p, foot, foot + Point{side * 38, -18}, 6.5, {0x1c5a3c, 0x8ad880}, side * 4);
    motif::thistleHead(p, foot, 17.5);
}

void steppedFan(Figure& p, const Word&) {
    const Point foot{240, 74};
    // The outer blades come first, so that the middle one lies on top. The blades grow outwards,
    // from 68 units at step 0 to 68 + 16 * 2.2 = 103.2 at step 4. Neighbours are .3 apart and .26
    // wide, which leaves a slit between them.
    for (const int step : {4, 3, 2, 1, 0})
        for (const double side : {-1., 1.}) {
            const double angle = side * step * .3, length = 68 + step * step * 2.2;
            p.add(matter::chased(metal::gold, 4),
                  facet({foot, foot + dial(angle - .13, length * .88), foot + dial(angle, length), foot + dial(angle + .13, length * .88)}),
                  step % 2 ? 0x8a6a40 : 0xffffff);
        }
}

void lantern(Figure& p, const Word&) {
    for (double side : {-1., 1.}) {
        p.add(matter::cast(metal::gold), strand({{240, 12}, {240 + side * 70, 24}, {240 + side * 150, 16}}, 4, 1.5));
        motif::silkLantern(p, {240 + side * 76, 37}, 11.5, 0xffa928);
    }
    motif::silkLantern(p, {240, 33}, 21, 0xff3a2a);  // the lantern's tassel ends above the letters
}

void fullBrush(Figure& p, const Word& word) {
    const Shape letters = word.without("");
    p.add(matter::forged(metal::gold, 3.4), all({painted(letters, white), drawn(letters, white, 3.6)}));
}

void kiteTails(Figure& p, const Word& word) {
    const Box t = word.box('T');
    const Point high = t.at(.8, .04), low = t.at(.5, 1);
    motif::kiteTail(p, {high, high + Point{-22, -26}, high + Point{-76, -20}, high + Point{-130, -34}, high + Point{-190, -24}}, 10);
    motif::kiteTail(p, {low, low + Point{-30, 22}, low + Point{-84, 17}, low + Point{-140, 24}}, 8.5);
}

void facets(Figure& p, const Word& word) {
    static const Tones cut = metalCurve(0x04384a, 0x1cc8e0, 0xe0ffff);
    p.add(matter::forged(metal::gold, 3), drawn(word.without(""), white, 6));
    enamelled(p, word.without(""), matter::chased(cut, 12), white);
    const Point foot = word.box('V').at(.5, .4);
    for (const double angle : {-.42, .42, 0.}) motif::crystal(p, foot, angle, angle == 0 ? 74 : 54, 8.5, 0x4ff2ff);
}

void ribbonBelow(Figure& p, const Word&) { ribbon(p, "50,132 110,150 220,138 330,146 400,150 440,128", 13, 0xff3f9d); }

void satinBow(Figure& p, const Word& word) { bow(p, word.box('B').at(.32, -.02), 27, 0xff3f9d); }

// Frame and glass cover the middle of the picture, so the letters have to be drawn after this
// device. The leaves start 196 from the middle, inside the frame's 214, and the frame hides their
// roots. The glass is 11 smaller at the sides and 10 smaller above and below, which leaves a gold
// border.
void mirror(Figure& p, const Word&) {
    const Point heart{240, 92};
    for (const double side : {-1., 1.})
        for (const double rise : {-1., 0., 1.})
            p.add(matter::cast(metal::gold), leaf(heart + Point{side * 196, rise * 10}, heart + Point{side * (234 - std::abs(rise) * 8), rise * 30}, 6));
    p.add(matter::forged(metal::gold, 5), oval(heart, 214, 66));
    p.add(matter::glass, oval(heart, 203, 56), down(36, 148, {0x0c1040, 0x3a48a8, 0x8a9ae0, 0x2a3488}));
    for (const double at : {-96., -58., 112.})
        p.mark(clipped(oval(heart, 203, 56), drawn(curve({heart + Point{at + 40, -66}, heart + Point{at - 40, 66}}), {0xffffff, .2}, at == -58 ? 7 : 18)));
    for (const auto& [x, size] : {std::pair{206., 9.}, {274., 9.}, {240., 16.}})
        p.add(matter::chased(metal::silver, 5), star({x, 26}, 4, size * 1.3, size * .6), 0xffe4ec);
}

void leafOnC(Figure& p, const Word& word) {
    const Point stalk = word.box('C').at(.55, .04);
    enamelled(p, word.without(""), matter::lacquer(3), down(56, 128, {0xffd85a, 0xff9a1a, 0xf0600c}));
    greenLeaf(p, stalk, stalk + Point{-34, -26}, 9, {0x1c7a2c, 0x9af060}, -4);
    greenLeaf(p, stalk, stalk + Point{62, -36}, 15, {0x1c7a2c, 0x9af060}, 6);
    blossom(p, stalk + Point{2, -2}, 12, 0xffffff);
}

void waveThrough(Figure& p, const Word& word) {
    Line swell;
    for (double x = 16; x < 470; x += 14) swell.push_back({x, 104 + 8 * std::sin(x / 21)});
    Layer water = inset(p.alone(painted(word.without(""), white), 4), 1.6);
    Line below = swell;
    below.insert(below.end(), {{470, 170}, {10, 170}});
    // Cutting the letters along the swell before they are lit makes the wave's crest an edge of
    // the layer. The crests reach y 104 - 8 = 96, where the tint below starts.
    fade(water, painted(facet(below), white));
    tint(water, filled(down(96, 134, {0xc8f4ff, 0x4aa8dc, 0x1c5c9a})));
    illuminate(water, matter::lacquer(1.6));
    water.put(p.canvas);
}

void obeliskForI(Figure& p, const Word& word) {
    const Box i = word.box('I');
    const double x = i.middle().x;
    gild(p, facet({{x - 14, i.bottom}, {x - 9, 30}, {x, 10}, {x + 9, 30}, {x + 14, i.bottom}}), metal::gold, 0x7a3a06);
    // The number of gems follows the letter's height: with its bottom at 131 they sit at 44, 63,
    // 82, 101 and 120, since the next, 139, is past 123.
    for (double y = 44; y < i.bottom - 8; y += 19) p.add(matter::gem, oval({x, y}, 3.6, 5.4), 0x18c0c8);
    for (double side : {-1., 1.}) p.add(matter::enamel, leaf({240, 149}, {240 + side * 200, 149}, 3.4), 0x18c0c8);
    p.add(matter::cast(metal::gold), disc({240, 149}, 8));
}

void crestOnQ(Figure& p, const Word& word) {
    const Point root = word.box('Q').at(.5, .2);
    for (const double angle : {-.72, .72, -.36, .36, 0.}) motif::eyedFeather(p, root, angle, 64 - std::abs(angle) * 10, 9.5);
}

}  // namespace art::device
