/*
 * Paints an underwater room inside an open oyster, from the water at the back to the turtle in
 * front. Two large valves open from one hinge, and a third, smaller one is cut to a basin and laid
 * over them. Pearls, sea life and fish gather on one figure, which goes onto the picture before
 * the bubbles and motes. The chest and the turtle come after finishPlace, so they are drawn on the
 * finished background. The scene is passed to finishPlace and otherwise only moves and sizes the
 * turtle and its glow.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/Shells.h"
#include "media/lobby/places/places.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace oyster {

// Both large valves open from hinge. cradle is 24 higher, on the middle point of the basin's edge,
// so the third valve's ribs spread from the cut.
constexpr Point hinge{480, 470}, cradle{480, 446};

// Each list ends on the colour it starts with, because the sheen in pearlyValve wraps from 1 back
// to 0 and unequal ends would show as a seam.
const Tones nacre{0xffd4e6, 0xf8a0d0, 0xc4a8fa, 0x88e8e4, 0xffecb8, 0xffd4e6}, lagoon{0xc8fff4, 0x58e0dc, 0x24a8c4, 0x2c8cc0, 0x40c8d0, 0xc8fff4};

}  // namespace oyster

// Each pixel is worked out in polar form about the hinge: angle is 0 straight away from it, and
// out is 1 at the rim. A negative `up` turns the valve over: with the hinge at 470 and `up` at
// -176, y 646 gives dy 1.
void pearlyValve(Layer& picture, const PearlyValve& valve) {
    const auto& [hinge, across, up, ribs, nacre] = valve;
    Layer shell = picture.blank();
    perPixel(shell, [&](double x, double y) {
        const double dx = (x - hinge.x) / across, dy = (hinge.y - y) / up;
        if (dy < -.01) return Colour(0, 0.);
        // The quarter turn puts a crest on the middle line: at angle 0, turn is pi / 2 and rib is
        // 1.
        const double angle = std::atan2(dx, std::max(dy, 0.)), turn = angle * ribs + pi / 2, rib = std::abs(std::sin(turn));
        // Where rib is 0 the divisor is .93, so out reaches 1 at 93% of the full radius. This
        // scallops the rim.
        const double out = std::hypot(dx, dy) / (.93 + .07 * std::sqrt(rib));
        // Mother of pearl has fine rings, like a tree, and lies in folds between the ribs.
        const double rings = out + .012 * fractalNoise(angle * 9, out * 6, 3, 4), bands = fractalNoise(angle * 5 + 3, rings * 7, 3, 9) - .5;
        // At the far left, angle * .35 is about -.55. The 1.2 lifts the sum above 0, since
        // std::fmod keeps the sign of a negative value.
        const double sheen = std::fmod(out * .9 + angle * .35 + rib * .1 + .4 * bands + 1.2, 1);
        const double grain = .02 * std::sin(rings * 210) + .05 * smooth(.8, 1, std::sin(rings * 34)) + .025 * std::sin(turn * 7) * out;
        const double fold = .78 + .22 * std::pow(rib, .6) + .11 * std::sin(2 * turn) * out;
        const double light = (fold + grain + .12 * bands) * lerp(.72, 1, smooth(0, .55, out));
        Colour colour = mix(0x7a3c84, toneAt(nacre, sheen), std::min(1., light * light));
        colour = mix(colour, 0xfff4f0, .5 * smooth(.9, 1, rib * (.9 + .14 * bands)) * smooth(.25, .7, out));
        const double lip = std::sqrt(rib) * smooth(1, .955, out) * (.86 + 2 * grain);
        colour = mix(colour, mix(0xc8689a, 0xfff0f4, std::min(1., lip)), smooth(.9, .945, out + .02 * bands));
        return alpha(colour, smooth(1, .996, out));
    });
    shadow(picture, shell, {0x0c2c4a, .6}, {0, 6}, 14);
    shell.put(picture);
}

// Every offset and size is a share of the radius, so pearls of 23 and 13 look alike. The
// gradient's bright spot lies up and to the left of the middle.
void largePearl(Figure& p, Point at, double radius) {
    p.add({.depth = .5, .ambient = .95, .diffuse = .3, .gloss = .3, .focus = 30, .rim = .5}, disc(at, radius),
          around(at - Point{radius * .3, radius * .36}, at, radius, {{0, white}, {.34, 0xfff8ec}, {.55, 0xffd8e4}, {.72, 0xd8c8fa}, {.86, 0xa8f0e4},
                                                                     {1, 0xffc0d8}}));
    p.smudge(oval(at - Point{radius * .36, radius * .44}, radius * .26, radius * .17, -.7), white, radius * .03);
    p.mark(disc(at - Point{radius * .02, radius * .62}, radius * .06), white);
    p.smudge(drawn(arc(at, radius * .8, .5, 1.7), {0xffffff, .85}, radius * .07), radius * .04);
}

void oysterRoom(Layer& picture, Scene scene) {
    filled(down(0, 640, {0x58cfc6, 0x2c8aa8, 0x24406a}))(picture);
    rays(picture, {480, -160}, 0xe8fff8, .6, 700);
    pearlyValve(picture, {oyster::hinge, 520, 470, 15, oyster::nacre});
    pearlyValve(picture, {oyster::hinge, 540, -176, 13, oyster::nacre});
    // edge stays open and smooth, as the beads on the figure follow it later. Its copy, basin,
    // gets sharp ends and the two lower corners, which close it into an area.
    const Line edge{{40, 524}, {130, 484}, {290, 456}, {480, 446}, {670, 456}, {830, 484}, {920, 524}};
    Line basin = edge;
    basin.front().corner = basin.back().corner = true;
    basin.insert(basin.end(), {{960, 640, corner}, {0, 640, corner}});
    Layer cradle = picture.blank();
    pearlyValve(cradle, {oyster::cradle, 450, -150, 13, oyster::lagoon});
    clipped(blob(basin), [&](cairo_t* c) { cradle.put(c); })(picture);

    // The canvas reaches 40 past the picture on each side, which leaves room for pieces rooted
    // below 640, such as the coral at 664.
    Figure p(picture, {-40, -40, 1040, 720});
    beadString(p, edge, 7.5, {0xfff4f0, 0xd0fff8});
    for (const auto& [from, to, sag] : {std::tuple<Point, Point, double>{{30, 250}, {236, 70}, 78}, {{724, 70}, {930, 250}, 78},
                                        {{236, 70}, {480, 14}, 44}, {{480, 14}, {724, 70}, 44}})
        beadString(p, motif::sagging(from, to, sag), 7, {0xfff4f0, 0xffdce8});
    // These are the outer ends of the garlands above. The pearls come after the strings and so
    // cover their joints.
    for (const Point at : {Point{236, 70}, {724, 70}, {30, 250}, {930, 250}}) {
        beadString(p, {at, at + Point{0, 40}, at + Point{0, 84}}, 5.5, {0xd0fff8, 0xfff4f0});
        pearl(p, at, 15);
        pearl(p, at + Point{0, 98}, 11, 0xffc8dc);
    }
    SeededRandom random(3);
    seaFan(p, {930, 652}, 190, 0xff5a9a, 3);
    seaFan(p, {836, 660}, 120, 0x8a5af0, 5);
    art::coral(p, {884, 656}, 130, 0xffa02a, 4, .1);
    scallop(p, {872, 650}, 92, -1.4, 0xffa83a);
    for (const auto& [x, size] : {std::pair{776., 30.}, {900., 40.}, {948., 30.}}) anemone(p, {x, 644}, size, int(x) % 4 ? 0xf04ac8 : 0x8a6aff);
    art::coral(p, {20, 664}, 90, 0xff7a5a, 6, .2);
    // The last number is the horizontal scale, so -1 mirrors the fish about its own middle before
    // it is moved into place.
    for (const auto& [x, y, facing] : {std::tuple{868., 470., 1.}, {806., 404., -1.}, {916., 430., -1.}}) {  // clownfish
        const auto laid = [&, x = x, y = y, facing = facing](const Shape& shape) { return moved(scaled(shape, {0, 0}, facing, 1), {x, y}); };
        p.add(matter::gem, laid(blob("-18,0 | -34,-12 | -29,0 | -34,12 |")), 0xff8a1c);
        p.add(matter::gem, laid(blob("-20,0 -6,-13 14,-10 24,0 14,10 -6,13")), 0xff7a1c,
              painted(together({laid(plate(-10, -14, 6, 28)), laid(plate(6, -14, 6, 28))}), white));
        p.mark(laid(disc({16, -2}, 2.6)), 0x14080c);
    }
    for (const auto& [x, y, size] : {std::tuple{652., 604., 23.}, {616., 618., 13.}})
        largePearl(p, {x, y}, size);
    place(picture, p.canvas, 4);

    Figure light(picture, {0, 0, 960, 640});
    // Odd bubbles go to the left margin and even ones to the right, 11 each, which keeps the
    // middle clear.
    for (int i = 0; i < 22; ++i) bubble(light, {i % 2 ? random.between(10, 190) : random.between(770, 950), random.between(10, 400)}, random.between(3, 12));
    // A light colour without an offset makes this shadow a glow around the bubbles. It has to lie
    // below them, so it comes first.
    shadow(picture, light.canvas, {0xfffbe8, .9}, {0, 0}, 14);
    light.canvas.put(picture);
    motes(picture, 60, {0, 0}, {960, 600}, {0xffffff, 0xfff0c8}, 4);
    finishPlace(picture, scene, 0x3b4a66);
    placed([](cairo_t* c) { promo::goldChest(c, promo::chestFrames - 1); }, {676, 496}, .62)(picture);
    const bool loading = scene == Scene::loading;  // during loading, the turtle stands left of the loading board
    const Point foot{loading ? 90. : 136., loading ? 618. : 614.};
    const double size = loading ? .62 : .98;
    // The lamp follows the turtle's size: at .98 it is about 116 above the foot, at .62 about 73.
    const Point lamp = foot - Point{0, 118 * size};  // the pearl in the turtle's flippers
    glowSpot(picture, lamp, 330 * size, {0xffe8c0, .5});
    putHero(picture, greeter::pearlTurtle, foot, size, 0x1c2c5a, {0xfff0f4, .7});
    // The first glow lies behind the turtle; this smaller, weaker one falls on it.
    glowSpot(picture, lamp, 190 * size, {0xffc070, .2});
}

}  // namespace art
