// Clams in all sizes, and the pearls.
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

namespace {

// A fluted half of a shell, with its hinge at (0, 0) and its wavy lip `reach` above the hinge.
Shape valve(double halfWidth, double reach) {
    // The points marked as corners keep the hinge straight and sharp, while the rest of the
    // outline is rounded.
    Line lip{{-halfWidth * .42, 0, corner}, {-halfWidth * .98, -reach * .42}};
    constexpr int flutes = 5;
    for (int i = 0; i <= 2 * flutes; ++i) {
        const double t = double(i) / (2 * flutes), across = -1 + 2 * t;
        // Even points are pulled in by 13 % of the reach, odd ones are not, which makes five
        // crests. The middle one (i = 5, across = 0) rises to exactly `reach`; the outermost
        // points (across = -1 or 1) only to about .66 of it.
        const double rise = reach * (.72 + .28 * std::cos(across * 1.3)) - (i % 2 == 0 ? reach * .13 : 0);
        lip.push_back({across * halfWidth, -rise});
    }
    lip.push_back({halfWidth * .98, -reach * .42});
    lip.push_back({halfWidth * .42, 0, corner});
    return blob(lip);
}

Drawing ribs(Point hinge, double halfWidth, double reach, double side) {
    return [=](cairo_t* c) {
        for (int i = -4; i <= 4; ++i) {
            const Point end{hinge.x + i * halfWidth * .25, hinge.y - side * reach * (1 - .02 * i * i)};
            drawn(curve({hinge, {hinge.x + i * halfWidth * .16, hinge.y - side * reach * .5}, end}), {0x14406c, .5}, 2.6)(c);
            drawn(curve({hinge + Point{2, 0}, {hinge.x + 2 + i * halfWidth * .16, hinge.y - side * reach * .5}, end + Point{2, 0}}), {0xffffff, .4}, 1.6)(c);
        }
    };
}

void clamAt(Figure& figure, Point hinge, double halfWidth, double open, double pearlSize) {
    // Even at `open` 0 the upper half still stands at 22 % of its full height, so this function
    // cannot show a shut clam; shutClam does that.
    const double reach = halfWidth * .86, lift = reach * (.22 + .78 * open), drop = reach * .62;
    // The valve has its hinge at (0, 0), so scaling before moving leaves the hinge in place. A
    // negative zoom flips the valve downwards for the lower half.
    const auto at = [&](const Shape& shape, double zoomY) { return moved(scaled(shape, {0, 0}, 1, zoomY), hinge); };
    const Paint outside = down(hinge.y - reach, hinge.y + drop, {0xbfeaff, 0x4aa2dc, 0x1c5aa4});
    // The raised half of the shell shows its inside, the lower half its outside.
    figure.add(matter::pearl, at(valve(halfWidth, reach), lift / reach), down(hinge.y - lift, hinge.y, {0xfff4f8, 0xffd0e0, 0xd884b4}),
               ribs(hinge, halfWidth, lift, 1));
    figure.add(matter::porcelain, drawn(at(valve(halfWidth, reach), lift / reach), 0x58b0e4, halfWidth * .07));
    figure.add(matter::wax, scaled(disc({hinge.x, hinge.y - reach * .02}, halfWidth * .74), {hinge.x, hinge.y - reach * .02}, 1, .24), 0xe05c98);
    // The pearl goes in after the raised half and before the lower one, which then covers its
    // foot. With size 22 its centre is 14.5 above the hinge, so about 7.5 units of it are hidden.
    if (pearlSize > 0) {
        const Point middle{hinge.x, hinge.y - pearlSize * .66};
        pearl(figure, middle, pearlSize);
        figure.lamp(middle, pearlSize * 2.1, {0xffd0e0, .7});
    }
    figure.add(matter::porcelain, at(valve(halfWidth, reach), -drop / reach), outside, ribs(hinge, halfWidth, drop, -1));
    figure.add(matter::porcelain, wire({{hinge.x - halfWidth * .95, hinge.y + 2}, {hinge.x - halfWidth * .4, hinge.y + halfWidth * .09},
        {hinge.x + halfWidth * .4, hinge.y + halfWidth * .09}, {hinge.x + halfWidth * .95, hinge.y + 2}}, halfWidth * .085), 0x9adcff);
}

}  // namespace

// A closed clam. Only a little light comes out between its halves.
static void shutClam(Figure& figure, Point hinge, double halfWidth) {
    const double reach = halfWidth * .86, rise = .74, drop = reach * .5;
    const auto at = [&](double zoomY, Point by = {}) { return moved(scaled(valve(halfWidth, reach), {0, 0}, 1, zoomY), hinge + by); };
    const Point seam = hinge - Point{0, halfWidth * .04};
    figure.add(matter::porcelain, at(-drop / reach), down(hinge.y, hinge.y + drop, {0x68c0f0, 0x2468b8, 0x0c3070}), ribs(hinge, halfWidth, drop, -1));
    figure.add(matter::porcelain, at(rise, {0, -halfWidth * .04}), down(hinge.y - reach * rise, hinge.y, {0xffffff, 0xa8e4ff, 0x3c8cd8, 0x1c4c9c}),
               ribs(hinge, halfWidth, reach * rise, 1));
    Line lips{{seam.x - halfWidth * .94, seam.y}};
    // The seam zigzags: odd points hang down by .1 of the half width, even ones by .02. The band
    // and both lines of light use the same points and must stay on them to look like one gap.
    for (int i = 1; i < 12; i++) lips.push_back({seam.x + halfWidth * (-.94 + i * 1.88 / 12), seam.y + halfWidth * (i % 2 ? .1 : .02)});
    lips.push_back({seam.x + halfWidth * .94, seam.y});
    figure.add(matter::porcelain, wire(lips, halfWidth * .19), 0xc8f0ff);
    figure.mark(drawn(curve(lips), 0xff9c40, halfWidth * .085));
    figure.mark(drawn(curve(lips), 0xfffbd0, halfWidth * .045));
    for (const double x : {-.5, 0., .5}) figure.lamp(seam + Point{x * halfWidth, halfWidth * .05}, halfWidth * .42, {0xffd880, .7});
}

void giantClam(Figure& figure, double open, bool pearl) {
    // Only an opening of exactly 0 shows the shut clam; any other value goes through clamAt.
    if (open == 0) {
        shutClam(figure, {100, 106}, 84);
        return figure.outline({0x0c1c44, .95});
    }
    // The pearl appears above an opening of .15, at a size of about 6, and grows to its full 25 at
    // .625. Here `pearl` is the flag and hides the function of that name.
    clamAt(figure, {100, 106}, 84, open, pearl && open > .15 ? 25 * std::min(1., open * 1.6) : 0);
    figure.outline({0x0c1c44, .95});
}

void pearlClam(Figure& figure, double phase) {
    clamAt(figure, {75, 86}, 66, .86 + .14 * pulse(phase), 22);
    // At rest there are no bubbles. While the phase runs they rise about a third of the way apart,
    // and fmod sends each one back to y 60 after it has climbed 52 units.
    if (phase > 0)
        for (int i = 0; i < 3; ++i) bubble(figure, {44. + 30 * i, 60 - 52 * std::fmod(phase + .33 * i, 1)}, (3.4 + i) * pulse(phase));
    figure.outline({0x0c1c44, .95});
}

void goldenPearl(Figure& figure, double phase) {
    constexpr Point middle{75, 60};
    scallop(figure, {75, 100}, 80 + 3 * swing(phase, 2), -pi / 2, 0xff9ec8);
    figure.add(matter::pearl, disc(middle, 37), around(middle - Point{13, 15}, 58, {0xfffdf0, 0xffe27a, 0xf0a01c, 0xa85a0c}), [&](cairo_t* c) {
        painted(oval(middle + Point{9, 16}, 22, 10, -.5), {0xffb0c8, .35})(c);
        painted(oval(middle + Point{-14, -16}, 11, 7, -.7), {0xffffff, .75})(c);
    });
    // The gleam crosses the pearl from 30 units left of its centre to 30 units right of it.
    figure.shine(middle + Point{-30 + 60 * phase, -14}, 26, {0xffffff, .9 * pulse(phase)});
    figure.lamp(middle, 66, {0xffd860, .55});
    nameplate(figure, "WILD", wildGreen, metal::seaSilver);
    figure.outline({0x40200a, .95});
}

// Lamps around a porthole. Every third lamp is lit, and the lit places move on.
void lampRing(Figure& figure, double phase) {
    constexpr Point middle{75, 54};
    constexpr int lamps = 9;
    constexpr std::uint32_t colours[] = {0xff5a6c, 0xffd23c, 0x4cc8ff};
    figure.add(matter::forged(metal::gold, 6), disc(middle, 54));
    figure.mark(disc(middle, 33), around(middle, 34, {0x48c0ff, 0x0c50b0, 0x04205c}));
    figure.add(matter::chased(metal::gold, 7), star(middle, 5, 35, 16, .4 * swing(phase)));
    // Rounds to the nearest lamp. Phase 0 gives step 0 and phase 1 gives step 9; both leave 0 when
    // divided by 3, so the last picture lights the same lamps as the first.
    const int step = int(phase * lamps + .5);
    for (int i = 0; i < lamps; ++i) {
        const Point at = middle + dial(i * fullTurn / lamps, 43);
        // There are as many colours as places between lit lamps, so all lamps lit at one step
        // share a colour: step 1 lights lamps 1, 4 and 7, all yellow. Another number of colours
        // would break this.
        const Colour colour = colours[i % std::size(colours)];
        const bool lit = i % 3 == step % 3;
        figure.add(matter::gem, disc(at, 10), lit ? mix(colour, white, .45) : colour * .72);
        if (lit) figure.lamp(at, 22, alpha(colour, .9));
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::seaSilver);
    figure.outline({0x08143c, .95});
}

}  // namespace art::slot_quillomar2
