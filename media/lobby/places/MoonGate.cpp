/*
 * Paints a night garden seen through a round opening in a wall, with a variant for each scene.
 * moonGate works from back to front: sky and moon, ridges and sea, then the wall, which hides what
 * lies outside the opening, and last the boughs and figures before it. The helpers in garden paint
 * straight onto the layer they get, so the order of the calls decides what covers what. The scene
 * moves the moon, picks the extras and determines at which return the function ends.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Shades.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace garden {

constexpr Point gate{480, 320};
// The radius is 20 more than half the picture's height, so the opening runs past the top and
// bottom edges and the wall shows as a left and a right part. At mid height the opening spans x
// 140 to 820, at the top edge about 365 to 595.
constexpr double opening = 340;

// The floors go from the bottom up, 22 pixels apart, with half widths of 30, 26, 22, 18 and 14. A
// floor's body is painted after the roof beneath it and covers that roof's peak, which rises 8
// pixels above the body's own y.
void pagoda(Layer& picture, Point foot) {
    for (int floor = 0; floor < 5; ++floor) {
        const double half = 30 - floor * 4., y = foot.y - floor * 22;
        painted(plate(foot.x - half * .55, y - 22, half * 1.1, 24), 0x101a44)(picture);
        painted(blob({{foot.x - half - 6, y - 22, corner}, {foot.x - half * .6, y - 20}, {foot.x, y - 30, corner},
                      {foot.x + half * .6, y - 20}, {foot.x + half + 6, y - 22, corner}, {foot.x, y - 13}}), 0x0a1234)(picture);
        painted(plate(foot.x - 2.5, y - 11, 5, 8), 0xffd890)(picture);
    }
    // The top roof peaks at 4 * 22 + 30 = 118 above the foot. The spire starts 2 pixels lower, so
    // no gap shows.
    drawn(curve({{foot.x, foot.y - 116}, {foot.x, foot.y - 138}}), 0x0a1234, 2)(picture);
}

void wall(Layer& picture) {
    Layer plaster = picture.blank();
    perPixel(plaster, [](double x, double y) {
        const double out = distance({x, y}, gate) - opening;
        // Full transparency inside the opening keeps the scenery visible when the plaster is put
        // over it.
        if (out < 0) return Colour{0, 0};
        // The picture's corners are about 577 from the gate's middle, which is 237 beyond the
        // opening, so a ramp of 240 reaches almost its darkest tone there.
        return mix(0x4a5a98, 0x10183c, smooth(0, 240, out)) * (.9 + .2 * fractalNoise(x / 50, y / 50, 3));
    });
    plaster.put(picture);
    Figure p(picture, Area{100, 0, 760, 640});
    constexpr int stones = 28;
    for (int i = 0; i < stones; ++i) {
        // Taking .004 radians off both ends of a stone leaves joints of .008 * 340, about 2.7
        // pixels, at the opening.
        const double from = i * 2 * pi / stones + .004, to = (i + 1) * 2 * pi / stones - .004, half = (from + to) / 2;
        // The ring begins 4 pixels inside the opening and so covers the plaster's bare edge.
        p.add(matter::stone,
              blob({{polar(gate, from, opening - 4), corner}, polar(gate, half, opening - 4), {polar(gate, to, opening - 4), corner},
                    {polar(gate, to, opening + 30), corner}, polar(gate, half, opening + 30), {polar(gate, from, opening + 30), corner}}),
              around(gate, opening - 4, opening + 30, {0xc8cce0, 0x6a76a8, 0x4a568c}));
    }
    p.canvas.put(picture);
}

// Cakes, tea and a lantern for those who watch the moon.
void feast(Layer& picture) {
    glowSpot(picture, {902, 380}, 170, {0xffb050, .5});
    Figure p(picture, Area{760, 60, 220, 600});
    // The cord ends at 340, within the lantern's upper cap, which spans about 335 to 341 here. The
    // cap is painted later and hides the end.
    p.mark(drawn(curve({{902, 72}, {902, 340}}), 0xe8b040, 2));
    motif::silkLantern(p, {902, 372}, 34, 0xff5a2a);
    p.add(matter::wood, blob("786,560 | 872,546 970,560 | 966,580 | 872,592 790,580 |"), down(546, 592, {0xd88a4c, 0x6a2c14}));
    for (const double x : {806., 944.}) p.add(matter::wood, strand({{x, 576}, {x - 4, 660}}, 15, 12), 0x6a2c14);
    // The bottom row comes first, so that the higher cakes overlap it. One entry has to name its
    // type, because the loop can't deduce it from plain braces.
    for (const auto& [x, y] : {std::pair{818., 552.}, {846., 552.}, {874., 552.}, {832., 532.}, {860., 532.}, {846., 512.}}) {
        p.add(matter::wax, moved(blob("-15,-7 0,-11 15,-7 | 14,8 0,12 -14,8 |"), {x, y}), down(y - 10, y + 12, {0xffd88a, 0xc8782c, 0x6a3010}));
        p.mark(star({x, y - 6}, 6, 7, 4), {0x8a4414, .7});
    }
    p.add(matter::porcelain, moved(blob("-22,-20 0,-28 22,-20 28,4 16,18 -16,18 -28,4"), {926, 534}), across({900, 510}, {950, 550},
            {white, 0x9ac0f0, 0x3a5ca8}));
    p.add(matter::porcelain, strand({{902, 536}, {888, 528}, {882, 512}}, 10, 6), 0x9ac0f0);
    p.add(matter::porcelain, disc({926, 506}, 5), white);
    p.canvas.put(picture);
}

// The water between the tiles and the lower bar, with the moon's reflection, lilies, and floating lanterns with their
// own reflections.
void lightsOnWater(Layer& picture) {
    SeededRandom random(12);
    glitter(picture, random, 480, 496, 566, 96, {0xfff4d0, .85}, 70);
    Figure p(picture, {180, 420, 600, 180});
    for (const auto& [x, y, size, blooms] : {std::tuple{262., 548., 25., true}, {318., 530., 15., false}, {402., 550., 20., false}, {568., 546., 24., true},
                                             {632., 528., 15., false}, {706., 550., 26., true}})
        motif::waterLily(p, {x, y}, size, blooms);
    // The glows go straight onto the picture while the lanterns wait in the figure's canvas, so
    // the light lies beneath both the lilies and the lanterns.
    for (const auto& [x, y, size] : {std::tuple{352., 528., 12.}, {440., 512., 8.}, {528., 516., 9.}, {664., 530., 12.}}) {
        glowSpot(picture, {x, y + size * 1.8}, size * 3, {0xff9a40, .6});
        motif::silkLantern(p, {x, y}, size, 0xff7a2a);
    }
    place(picture, p.canvas, 3);
}

void plumBranch(Layer& picture) {
    Figure p(picture, Area{0, 0, 960, 640});
    // A side bough starts on a point of the bough that bears it, such as 880,84 or 60,500. Move
    // such a point in both places, or the branch breaks apart.
    const Line boughs[] = {"970,40 880,84 | 800,92 720,150 | 640,158 570,206", "880,84 852,170 | 790,232 778,300",
                           "800,92 | 740,56 650,62", "720,150 | 716,204 680,246", "-10,560 60,500 | 84,420 150,380", "60,500 | 140,506 196,470"};
    // One width for each bough, in the same order. The loop below counts through them without a
    // check, so a new bough needs a new width.
    const double widths[] = {26, 13, 10, 7, 18, 9};
    for (int i = 0; const Line& bough : boughs) p.add(matter::wood, strand(bough, widths[i++], 2.5), 0x3a2434);
    SeededRandom random(5);
    for (const Line& bough : boughs)
        for (const Point along : placesAlong(bough, 24)) {
            // The numbers come from one sequence with a constant seed, so an extra draw here would
            // rearrange the flowers that follow.
            const Point at = along + Point{random.between(-12, 12), random.between(-14, 14)};
            if (random.between(0, 1) < .3)
                p.add(matter::petal, disc(at, 4), 0xe85a86);
            else
                blossom(p, at, random.between(9, 15), mix(0xffb0c8, 0xfff0f0, random.between(0, 1)), 5, random.between(0, 1));
        }
    p.canvas.put(picture);
}

}  // namespace garden

void moonGate(Layer& picture, Scene scene) {
    const bool login = scene == Scene::login;  // the login's scroll hides the middle
    const bool tiled = scene == Scene::home || scene == Scene::lobby;
    // The sky's glow, the sea's light and the moon itself share this point and so stay in line
    // when it moves.
    const Point moon = login ? Point{716, 280} : Point{480, 250};
    sky(picture, {0x0a1236, 0x16224e, 0x3a4c8c, 0x16224e}, {moon, 0xf6ead0, .5}, {.colour = 0x8a98c8, .amount = .15, .stretch = 5});
    stars(picture, 160, 420);
    glowSpot(picture, moon, 330, {0xf6ead0, .35});
    fullMoon(picture, moon, login ? 132 : 186, 0xfff6dc, 0xd0c8b8);
    for (const auto& [at, size] : {std::pair{Point{300, 350}, 62.}, {{668, 318}, 48.}})
        painted(motif::cloudScroll(at, size), down(at.y - size * .6, at.y + size * .3, {{0, {0xb8c4e8, .9}}, {1, {0x5a6cac, .8}}}),
                motif::cloudCurls(at, size, {0x2c3c78, .6}))(picture);
    ridge(picture, {.y = 440, .height = 44, .width = 110, .crest = 0x34447e, .foot = 0x5a6aa4, .seed = 3});
    // The pagoda appears only during loading. Elsewhere the rabbit or the cards would hide it.
    if (scene == Scene::loading) garden::pagoda(picture, {730, 486});
    // This ridge has to follow the pagoda, so that it is painted over the pagoda's foot at y 486.
    ridge(picture, {.y = 478, .height = 16, .width = 150, .crest = 0x141e48, .foot = 0x1c2a5c, .seed = 9});
    sea(picture, {.horizon = 496, .bottom = 640, .far = 0x2c3c78, .near = 0x0a1234, .lamp = moon, .light = 0xf6ead0});
    if (login)
        for (const auto& [x, y, size, colour] :
             {std::tuple{208., 150., 13., 0xff6a2au}, {246., 66., 8., 0xffb02au}, {170., 226., 9., 0xff4a6au}, {240., 300., 7., 0xffb02au},
              {330., 90., 9., 0xff6a2au}, {420., 180., 12., 0xff4a6au}, {350., 250., 8., 0xffb02au}, {540., 60., 8., 0xff4a6au},
              {560., 200., 9., 0xff6a2au}, {724., 452., 12., 0xff6a2au}, {778., 420., 8., 0xffb02au}, {600., 420., 13., 0xff4a6au}}) {
            glowSpot(picture, {x, y}, size * 4, {0xff9a40, .55});  // lanterns with wishes, which fly to the moon
            // The tassel hangs 2.2 sizes below the middle, so a margin of 2.4 holds the whole
            // lantern. The glow is wider, but it is painted on the picture and isn't cut by this
            // area.
            Figure p(picture, Area{x, y, 0, 0}.grown(size * 2.4));
            motif::silkLantern(p, {x, y}, size, colour);
            p.canvas.put(picture);
        }
    // From here on things are in front of the wall. What was painted before may spill past the
    // opening, as the plaster covers it.
    garden::wall(picture);
    if (login) garden::feast(picture);
    garden::plumBranch(picture);
    motes(picture, 26, {120, 160}, {860, 600}, {0xffc8d8}, 3);
    finishPlace(picture, tiled ? Scene::lobby : scene, 0x080d22);
    if (login) {  // another lantern, and a young rabbit that waits for the cakes
        glowSpot(picture, {60, 110}, 150, {0xffb050, .5});
        Figure p(picture, Area{0, -10, 130, 250});
        p.mark(drawn(curve({{60, -10}, {60, 80}}), 0xe8b040, 2));
        motif::silkLantern(p, {60, 108}, 31, 0xff5a2a);
        p.canvas.put(picture);
        greeter::putCritter(picture, greeter::moonKit, {744, 635}, .94, 0x141a48, {0xfff0c8, .7});
    }
    const auto rabbit = [&](Point foot, double zoom) { putHero(picture, greeter::moonRabbit, foot, zoom, 0x141a48, {0xfff0c8, .7}); };
    // The login, loading and lobby scenes each leave by their own return, so the water lights at
    // the end are for the remaining scenes, such as home.
    if (scene == Scene::login) return rabbit({142, 628}, .92);
    if (scene == Scene::loading) {  // the rabbits sit on the loading board
        painted(motif::cloudScroll({150, 520}, 150), down(440, 560, {0xe4ecff, 0x6a7cc0}), motif::cloudCurls({150, 520}, 150, {0x3a4a98, .7}))(picture);
        greeter::putCritter(picture, greeter::moonKit, {790, 499}, .94, 0x141a48, {0xfff0c8, .7});
        return rabbit({136, 496}, .9);
    }
    // In the lobby, this is the background of the player's own pages, whose board would hide the rest.
    if (scene == Scene::lobby) return;
    garden::lightsOnWater(picture);
    rabbit({56, 560}, .34);
    greeter::putCritter(picture, greeter::moonKit, {910, 560}, -.64, 0x141a48, {0xfff0c8, .7});
}

}  // namespace art
