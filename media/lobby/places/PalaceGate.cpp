/*
 * Paints a palace gate at night with a street on both sides, and dresses it for the scene. The
 * gate is closed for the login and open otherwise. Layers go from back to front: street, gate,
 * steps, the shade under the beams, beams, then firecrackers and lanterns. The street and the
 * firecrackers share one random sequence, so their order matters. After finishPlace, the lobby is
 * done, while the other scenes add treasure, lucky money or lions.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"

namespace art {

namespace palace {

const Matter gilt = matter::cast(metal::gold);

// A point at the left (`side` -1) or at the right (1) of the middle. The gate is the same on both sides.
Point atSide(double side, double fromMiddle, double y) { return {480 + side * fromMiddle, y}; }

// The leaves end at 480 and start again at 482. The bright wedge painted last covers this gap and
// widens from 28 at the top to 36 at the bottom.
void leaves(Layer& picture) {
    Figure p(picture, Area{170, 100, 620, 490});
    for (const double left : {184., 482.})
        p.add(matter::lacquer(5), plate(left, 112, 296, 470), down(112, 582, {0x2c040c, 0x7a0e1e, 0x6a0c1a, 0x3a0610}));
    for (const double side : {-1., 1.}) {
        // Row 4 lies at y 404 and would run through the knocker at 410, so its two inner studs are
        // left out.
        for (int row = 0; row < 7; ++row)
            for (int column = 0; column < 5; ++column)
                if (row != 4 || column > 1) p.add(gilt, disc(atSide(side, 42 + column * 54, 172 + row * 58), 10.5));
        motif::lionKnocker(p, atSide(side, 66, 410), 34);
        p.add(matter::forged(metal::gold, 3), plate(side < 0 ? 188 : 486, 552, 288, 22));
    }
    p.canvas.put(picture);
    // The glow and the wedge go straight onto the picture once the leaves are there, so the light
    // falls over the studs and the lacquer.
    glowSpot(picture, {480, 340}, 250, {0xffc050, .5});  // light shines through the gate, which is slightly open
    painted(facet("466,112 494,112 498,582 462,582"), along({464, 0}, {496, 0}, {0x8a2c0c, 0xffe08a, 0xffffff, 0xffe08a, 0x8a2c0c}))(picture);
}

// The gate stands wide open, and the hall behind is full of light.
void openLeaves(Layer& picture) {
    constexpr Point heart{480, 430};
    painted(plate(300, 112, 360, 470), down(112, 582, {0x4a140c, 0xa84a14, 0xf0a838, 0xffe8a0}))(picture);
    // The 19 rays are .19 apart and reach 1.71 to each side, a little beyond the horizontal, so
    // they fill the hall above the heart. The clip keeps them within the doorway.
    for (int i = -9; i <= 9; ++i)
        clipped(plate(300, 112, 360, 470), painted(facet({heart, heart + dial(i * .19 - .05, 420), heart + dial(i * .19 + .05, 420)}),
                fading(heart, 400, {0xfff4c0, .5})))(picture);
    painted(facet("404,500 556,500 660,582 300,582"), down(500, 582, {0xffdc80, 0xb8501c}))(picture);
    // The joints of the floor use the same half widths as its outline, 76 at the back and 180 in
    // front. At x 1 a joint would lie exactly on the edge.
    for (const double x : {-.6, -.2, .2, .6}) drawn(curve({{480 + x * 76, 500}, {480 + x * 180, 582}}), {0x7a240c, .5}, 2)(picture);
    Figure p(picture, Area{170, 100, 620, 490});
    for (const double side : {-1., 1.}) {
        // The inner column is thinner and its foot is higher, which sets it deeper in the hall
        // than the outer one.
        for (const auto& [off, wide, foot] : {std::tuple{60., 15., 520.}, {112., 24., 552.}})
            p.add(matter::lacquered, plate(atSide(side, off, 0).x - wide / 2, 112, wide, foot - 112), down(112, foot, {0x5a0c10, 0xd83a20, 0xff8a3c}));
        // Maps a place on the leaf to the picture: `in` runs from the hinge (0) to the free edge
        // (1), y from top to bottom. The free edge is 26 lower at the top and 24 higher at the
        // bottom, 420 high instead of 470, so it looks farther away.
        const auto at = [&](double in, double y) { return atSide(side, lerp(292, 150, in), 112 + y * 470 + in * lerp(26, -24, y)); };
        p.add(matter::lacquer(4), facet({at(0, 0), at(1, 0), at(1, 1), at(0, 1)}), along(at(0, 0), at(1, 0), {0x3a0610, 0x7a0e1e, 0xa82420}));
        for (int row = 0; row < 7; ++row)
            for (const double in : {.16, .42, .68}) p.add(gilt, scaled(disc(at(in, .1 + row * .134), 9.5), at(in, .1 + row * .134), .6, 1), 0xc8a090);
        p.add(matter::forged(metal::gold, 3), facet({at(.93, 0), at(1, 0), at(1, 1), at(.93, 1)}));
    }
    p.canvas.put(picture);
    glowSpot(picture, heart, 330, {0xffb040, .3});
}

// `quiet` leaves out the row of blue boards and draws the rest as usual.
void beams(Layer& picture, bool quiet) {
    Figure p(picture, Area{0, 0, 960, 640});
    for (const double side : {-1., 1.}) {
        const double x = atSide(side, 326, 0).x;
        // The posts are wide enough to hide the outer edges of the gate and the inner edges of the
        // street: the left one covers 124 to 184, where the street ends at 128 and the leaf starts
        // at 184.
        p.add(matter::lacquered, plate(x - 30, 60, 60, 530), down(60, 590, {0x4a060c, 0x8e1018, 0x5a080e}));
        p.add(matter::stone, plate(x - 42, 571, 84, 24, 4), 0x9a5c44);
    }
    p.add(matter::lacquer(3), plate(-10, 62, 980, 56), down(62, 118, {0x083838, 0x12706a}));
    for (double x = 0; x < 960 && !quiet; x += 160) {  // a lobby has words in this place
        p.add(matter::forged(metal::gold, 2), facet({{x + 8, 90}, {x + 28, 68}, {x + 132, 68}, {x + 152, 90}, {x + 132, 112}, {x + 28, 112}}));
        p.mark(facet({{x + 13, 90}, {x + 30, 72}, {x + 130, 72}, {x + 147, 90}, {x + 130, 108}, {x + 30, 108}}),
               down(72, 108, {0x0c2058, 0x1c4aa8}));
        p.add(gilt, motif::cloudScroll({x + 78, 91}, 26), white, motif::cloudCurls({x + 78, 91}, 26, 0x6a3404));
    }
    p.add(matter::lacquer(2), plate(-10, 34, 980, 30), 0x5a080c);
    // Each tile starts above the picture, so only its rounded lower end shows, with a gold disc on
    // it.
    for (double x = 0; x <= 960; x += 32) {
        p.add(matter::porcelain, plate(x - 13, -20, 26, 58, 12), down(0, 38, {0x8a4a08, 0xf0b030}));
        p.add(matter::forged(metal::gold, 3), disc({x, 34}, 13));
        p.mark(ring({x, 34}, 7.5, 5), {0x6a3404, .7});
    }
    p.canvas.put(picture);
}

// The street outside the palace, and the fireworks over its roofs.
void street(Layer& picture, SeededRandom& random) {
    for (const double side : {-1., 1.}) {
        const double left = side < 0 ? -10 : 832;
        // The clip keeps rays and roofs, which run past the strip, from spilling over the gate.
        clipped(plate(left, 116, 138, 470), [&](cairo_t* c) {
            painted(plate(left, 116, 138, 470), down(116, 590, {0x0c1050, 0x4a1c78, 0xff8a4a, 0xffd080}))(c);
            for (int i = 0; i < 3; ++i) {
                const Point burst{left + random.between(20, 118), 190. + i * 96};
                // The list lives only until the end of this statement, so the colour is copied out
                // of it here.
                const Colour colour = std::initializer_list<Colour>{0x5affc0, 0x6ac0ff, 0xff8ae0}.begin()[i];
                // 26 steps of .2417 make one full turn, so the last ray is as far from the first
                // as from its neighbour. Each ray takes a random number, so another count would
                // also change the firecrackers.
                for (int ray = 0; ray < 26; ++ray) {
                    const Point tip = burst + dial(ray * .2417, random.between(26, 58));
                    added(drawn(curve({between(burst, tip, .3), tip}), alpha(colour, .9), 1.8))(c);
                    added(painted(disc(tip, 2.6), white))(c);
                }
            }
            for (double x = left; x < left + 140; x += 46)
                painted(blob({{x - 8, 520, corner}, {x + 4, 508}, {x + 23, 496}, {x + 42, 508}, {x + 54, 520, corner}, {x + 46, 590, corner},
                              {x, 590, corner}}), 0x3a0c34)(c);
        })(picture);
    }
}

// A string of firecrackers, lit at its lower end.
void firecrackers(Layer& picture, double x, double foot, SeededRandom& random) {
    Figure p(picture, Area{x - 60, 110, 120, 440});
    p.mark(drawn(curve({{x, 118}, {x, foot - 24}}), 0xe8b040, 2));
    // 13 pairs hang between 38 and 218 above the foot. An angle beyond pi / 2 makes them point
    // outwards and down.
    for (double y = foot - 38; y > foot - 224; y -= 15)
        for (const double side : {-1., 1.}) {
            const Point root{x + side * 3, y}, tip = root + dial(side * random.between(2, 2.3), 34);
            p.add(matter::lacquered, strand({root, tip}, 12, 12), 0xf0281e);
            // The band is slightly wider than the cracker, 12.6 against 12, so it wraps around the
            // paper.
            p.add(gilt, strand({between(root, tip, .78), between(root, tip, .92)}, 12.6, 12.6));
        }
    p.canvas.put(picture);
    glowSpot(picture, {x, foot}, 70, {0xffc060, .8});
    for (int i = 0; i < 26; ++i) {
        const double angle = random.between(0, 2 * pi);
        drawn(curve({Point{x, foot} + dial(angle, 8), Point{x, foot} + dial(angle, random.between(18, 52))}), {0xfff4c0, .8}, 1.2)(picture);
    }
}

// Ingots and red envelopes on the steps, where the login's scroll leaves room.
void luckyMoney(Layer& picture) {
    Figure p(picture, Area{180, 540, 600, 110});
    for (const double side : {-1., 1.}) {
        for (const auto& [off, turn] : {std::pair{118., -.24}, {176., .2}}) {
            const Point at = atSide(side, off, 596);
            const auto laid = [&, turn = turn](const Shape& shape) { return moved(turned(shape, {0, 0}, side * turn), at); };
            p.add(matter::lacquer(2), laid(plate(-17, -26, 34, 52, 3)), down(566, 626, {0xff6a4a, 0xe0202c, 0x9a0c1c}));
            p.add(matter::forged(metal::gold, 2), laid(disc({0, -4}, 9)));
        }
        // The ingots form a pile of three, two and one. The lowest row comes first, so each higher
        // one rests on it, and all lie over the envelopes.
        for (const auto& [off, y] : {std::pair{112., 620.}, {150., 624.}, {188., 620.}, {131., 604.}, {169., 604.}, {150., 588.}})
            ingot(p, atSide(side, off, y), 23, metal::gold);
    }
    p.outline({0x3a0608, .9}, 1);
    place(picture, p.canvas, 4);
}

}  // namespace palace

void palaceGate(Layer& picture, Scene scene) {
    // Home and lobby share the plain beams, the higher firecrackers and the lobby's finish.
    const bool tiled = scene == Scene::home || scene == Scene::lobby;
    painted(plate(0, 0, 960, 640), down(0, 640, {0x2a0406, 0x7a0e12, 0x4a080a}))(picture);
    SeededRandom random(8);
    // The street has to come first: the gate and the posts cover its inner edges.
    palace::street(picture, random);
    scene == Scene::login ? palace::leaves(picture) : palace::openLeaves(picture);
    // Three steps of 18 fill the space from 586 to the picture's bottom at 640.
    for (int step = 0; step < 3; ++step)
        painted(plate(0, 586 + step * 18., 960, 18), down(586 + step * 18., 604 + step * 18., {0xc89a78, 0x7a4a3a, 0x3a1a14}))(picture);
    painted(plate(0, 112, 960, 90), down(112, 200, {{0, {0x1a0204, .7}}, {1, {0x1a0204, 0}}}))(picture);
    palace::beams(picture, tiled);
    for (const double side : {-1., 1.}) {
        palace::firecrackers(picture, 480 + side * 420, tiled ? 424 : 524, random);  // above the lions
        for (const auto& [fromMiddle, y, size] : {std::tuple{288., 176., 36.}, {404., 190., 56.}}) {
            const Point at = palace::atSide(side, fromMiddle, y);
            drawn(curve({{at.x, 112}, at}), 0xe8b040, 2)(picture);
            glowSpot(picture, at, size * 3.4, {0xff8a30, .5});
            // The canvas is a point grown on all sides: a lantern of size 36 gets about 86 in each
            // direction. The cord and the glow are already on the picture and stay behind it.
            Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 2.4));
            motif::silkLantern(p, at, size, 0xff2a1c);
            p.canvas.put(picture);
        }
    }
    motes(picture, 70, {0, 130}, {960, 620}, {0xffd060, 0xfff1ae}, 4);
    finishPlace(picture, tiled ? Scene::lobby : scene, 0x3a0608);
    const auto lion = [&](greeter::DrawHero& who, Point foot, double zoom) { putHero(picture, who, foot, zoom, 0x3a0410, {0xffc84a, .8}); };
    // In the lobby, this is the background of the player's own pages, whose board would hide the rest.
    if (scene == Scene::lobby) return;
    // The lobby has left by now, so this leaves out the login alone, where the closed gate stands
    // in this place.
    if (scene != Scene::login) treasure(picture, {{480, 474}, 150, 92, 5});  // below the first page's cards
    if (scene == Scene::home) {
        lion(greeter::goldenLion, {50, 558}, .33);
        lion(greeter::greenLion, {903, 560}, .36);  // below the arrow of a list
    } else if (scene == Scene::loading) {  // the lions stand on the loading board
        lion(greeter::goldenLion, {134, 506}, .92);
        lion(greeter::greenLion, {828, 506}, .98);
    } else {
        palace::luckyMoney(picture);
        lion(greeter::goldenLion, {142, 618}, .97);
        lion(greeter::greenLion, {826, 616}, .98);
    }
}

}  // namespace art
