/*
 * Paints a jungle pool from back to front: sky, rock wall, falls, water, boulders, spray and
 * light, then a frame of palms, branches and blossoms in one Figure. The main fall is centred on x
 * = 480, and loops that scatter plants or stones keep clear of it. finishPlace() tones the
 * scenery, and the macaws are put on after it, so that it neither blurs nor tints them. The login
 * scene also gets two grass banks and, after finishPlace(), a chest of gold with its thief.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Coins.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art {

namespace {

// Works out the water pixel by pixel on its own layer, which is larger than the strip because the
// soft sides reach 6 beyond it. There is no fade at the foot: the layer runs on to foot + 20, and
// the pool and spray that waterfall() draws later lie over that end.
void falls(Layer& picture, double left, double right, double top, double foot) {
    Layer water(picture, {left - 20, top - 10, right - left + 40, foot - top + 30});
    perPixel(water, [&](double x, double y) {
        // The product is 1 only where all three fades are complete. The right side gives its outer
        // limit first, so that it rises inwards. A fall from 300 to 338 has its full strength
        // between 312 and 326.
        const double edge =
            smooth(left - 6, left + 12, x) * smooth(right + 6, right - 12, x) * smooth(top - 8, top + 4, y);
        // Dividing x by 7 but y by 130 stretches the noise into long upright threads, and the
        // share of x in the second term slants them. Foam grows over the last 60 units.
        const double thread = fractalNoise(x / 7, y / 130 - x / 90, 4, 3), foam = smooth(foot - 60, foot, y);
        return alpha(mix(mix(0x0c9a94, 0xb8fff4, smooth(.3, .72, thread)), white, foam * .8), edge);
    });
    water.put(picture);
}

void palmLeaf(Figure& p, Point foot, double angle, double length, const LeafColours& colours) {
    const Point tip = foot + dial(angle, length), side = dial(angle + pi / 2, 1);
    const double bend = angle > 0 ? 1 : -1;
    const auto spine = [&](double t) {
        // The spine is a straight line plus two terms. The droop grows with t * t, so a leaf of
        // length 250 ends 75 below `tip`. The sideways bow is largest in the middle, at 25, and is
        // zero at both ends.
        return between(foot, tip, t) + Point{0, length * .3 * t * t} + side * (bend * -length * .1 * std::sin(t * pi));
    };
    // Leaflets start at .14, which leaves a bare stalk. Their spread follows a sine that reaches
    // zero from t = .88 on, so the last ones lie along the spine and close the tip. The spine
    // itself comes last and covers their roots.
    for (double t = .14; t < 1; t += .055)
        for (double across : {-1., 1.})
            greenLeaf(p, spine(t),
                      spine(std::min(1., t + .1)) +
                          side * (across * length * .3 * std::sin(std::min(1., t + .12) * pi)) + Point{0, length * .1},
                      length * .028, colours);
    p.add(matter::leaf, strand({spine(0), spine(.5), spine(1)}, length * .03, 1), colours.light);
}

// A bank of grass where a hero can stand; `side` -1 is left.
void bank(Layer& picture, double side) {
    // Points are written for the left bank. With side -1, x stays as it is; with side 1, it
    // becomes 960 - x, so 90 turns into 870.
    const auto at = [side](double x, double y) { return LinePoint(480 + side * (480 - x), y); };
    const Line edge{at(-20, 574), at(90, 566), at(200, 574), at(290, 596), at(326, 622), at(330, 650)};
    Line outline = edge;
    // The outline goes on to a corner below the picture's bottom at 640. `edge` stays open,
    // because the bright line and the tufts need the grass's upper edge alone.
    outline.back().corner = true;
    outline.push_back({at(-20, 650), corner});
    drawn(curve(edge), {0xe8fffa, .7}, 9)(picture);
    painted(blob(outline), down(566, 640, {0xb0e868, 0x48a848, 0x146038}),
            turf({.horizon = 540, .bottom = 650, .light = 0xe0ff8a, .shade = 0x0c5a34}))(picture);
    SeededRandom random(21);
    for (const Point tuft : placesAlong(edge, 26)) foliage(picture, random, tuft + Point{0, 3}, 15, 7, 34, 3.6, 0x0c6a3c, 0x9ae86a, {480, 60});
}

}  // namespace

void waterfall(Layer& picture, Scene scene) {
    sky(picture, {{0, 0x0a8a8a}, {.3, 0x5ae0c8}, {.6, 0xe8fff0}, {1, 0x2ab8a0}}, {{480, 110}, 0xfffff0, .7},
        {.colour = white, .amount = .35, .stretch = 3, .lowest = 260, .seed = 3});
    ridge(picture, {.y = 230, .height = 90, .width = 130, .crest = 0x4ac8a0, .foot = 0x1c9a80, .seed = 6});
    mist(picture, 170, 330, 0xe8fff4, .6);
    // The rock gets its own layer so that carve() works on the rock and not on the sky behind it.
    Layer rock(picture, {0, 0, 960, 640});
    painted(blob("-20,150 | 120,120 | 240,150 330,140 | 390,168 | 570,168 | 640,136 740,152 860,110 980,150 | 980,560 "
                 "| -20,560 |"),
            down(110, 520, {0x4a9a6a, 0x2c7a6a, 0x0c4a48}))(rock);
    carve(rock, {.width = 40, .ledge = 70, .light = 0x7ad0a4, .shade = 0x0c5048, .strength = .34, .seed = 7});
    rock.put(picture);
    SeededRandom random(5);
    // The main fall reaches 88 to each side of 480, so a gap of 96 keeps the roots of this grass
    // off the water.
    for (double x = -10; x < 970; x += 15)
        if (std::abs(x - 480) > 96)
            foliage(picture, random, {x, 138 + 18 * noise(x / 60, 1)}, 26, 20, 46, 4.4, 0x06503a, 0x7ae06a, {480, 60});
    falls(picture, 392, 568, 166, 452);
    // Two narrow falls, which come out of clefts.
    for (const auto& [left, right, top] : {std::tuple{300., 338., 206.}, {640., 672., 216.}}) {
        // The dark cleft is painted before its fall, so the water seems to come out of it. The
        // tufts follow and hide the place where the two meet.
        const Point cleft{(left + right) / 2, top + 4};
        painted(oval(cleft, right - left, 17), around(cleft, right - left, {{0, 0x04302c}, {.6, {0x04302c, .8}}, {1, {0x04302c, 0}}}))(picture);
        falls(picture, left, right, top, 452);
        for (const double side : {-1., 0., 1.})
            foliage(picture, random, cleft + Point{side * (right - left) * .7, side == 0 ? -16. : -6.}, 17, 11, 60, 4, 0x06503a, 0x7ae06a, {480, 60});
    }
    for (int i = 0; i < 26; ++i) {  // green hangs over the cliff's edge and grows on its ledges
        const Point at{random.between(0, 960), random.between(170, 400)};
        // The place is drawn from `random` before this test, so a rejected one still uses up
        // numbers. About a quarter of the 26 fall in the middle and are dropped.
        if (std::abs(at.x - 480) > 120) foliage(picture, random, at, random.between(10, 30), random.between(5, 10), 44, 3.4, 0x06503a, 0x58c068, {480, 60});
    }
    sea(picture, {.horizon = 440,
                  .bottom = 640,
                  .far = 0x6af0e0,
                  .near = 0x0a8a90,
                  .lamp = {480, 400},
                  .light = white,
                  .strength = .9,
                  .seed = 9});
    // The boulders have their own sequence, so changes to the foliage above don't alter their
    // heights.
    SeededRandom pool(17);
    Layer boulders(picture, {0, 380, 960, 130});
    // A boulder spans 56 units but the step is 26, so neighbours overlap in an unbroken row.
    // `high` is drawn even where the stone is left out, which keeps the others the same if the gap
    // changes.
    for (double x = -20; x < 980; x += 26)
        if (const double high = pool.between(8, 34); std::abs(x - 480) > 110)
            painted(blob({{x - 26, 450, corner}, {x - 20, 446 - high}, {x + 4, 440 - high * 1.3}, {x + 24, 444 - high * .7},
                          {x + 30, 452, corner}}), down(400, 456, {0x5ab08a, 0x0c4a48}))(boulders);
    carve(boulders, {.width = 18, .ledge = 18, .light = 0x9ae8c0, .shade = 0x053c3c, .strength = .6, .seed = 3});
    boulders.put(picture);
    mist(picture, 395, 500, white, .8, 4);
    // Three wide clouds stand at the foot of the main fall and one at each narrow fall. The first
    // entry fixes the type for the whole list, so its numbers need their decimal points.
    for (const auto& [x, wide] : {std::pair{420., 150.}, {480., 190.}, {540., 150.}, {318., 70.}, {656., 66.}})  // spray
        vapour(picture, {.middle = {x, 446}, .halfWidth = wide * .7, .halfHeight = wide * .3, .lit = white, .shaded = 0xc0f4ec,
                         .strength = .85, .seed = int(x)});
    rays(picture, {480, -40}, 0xf0ffe0, .55, 460);
    added(painted(plate(0, 0, 440, 580), around({60, 200}, 380, {{0, {0xffa040, .5}}, {.6, {0xff9a30, .2}},
                                                                 {1, {0xff9a30, 0}}})))(picture);  // morning on the left rock
    if (scene == Scene::login)
        for (const double side : {-1., 1.}) bank(picture, side);
    Figure life(picture, {0, 0, 960, 640});
    for (const auto& [x, y, size, colour] : {std::tuple{250., 246., 15., 0xff8a1au}, {684., 262., 13., 0x3a8affu}, {694., 462., 17., 0xffd82au},
                                             {272., 452., 14., 0xff5ac8u}})
        greeter::butterfly(life, {x, y}, size, colour);
    life.canvas.put(picture);

    Figure p(picture, {-60, -60, 1080, 760});
    const LeafColours near{0x044a34, 0x3cc86a}, dark{0x033028, 0x1c8a5a};
    for (const auto& [x, y, angle, length] : {std::tuple{-10., 650., .5, 250.},
                                              {-10., 650., 1.05, 290.},
                                              {20., 660., .05, 260.},
                                              {970., 650., -.5, 250.},
                                              {970., 650., -1.05, 290.},
                                              {940., 660., -.05, 260.}})
        palmLeaf(p, {x, y}, angle, length, std::abs(angle) > .8 ? dark : near);
    for (const auto& [x, y, angle] :
         {std::tuple{-20., -30., 2.2}, {90., -40., 2.7}, {980., -30., -2.2}, {870., -40., -2.7}})
        palmLeaf(p, {x, y}, angle, 210, dark);
    const Line branch = "-30,380 70,352 160,350 236,330";
    // The twigs start from the points with index 2 and 3, so the branch must keep at least four
    // points. `side` turns the twigs inwards on both branches: on the left, 160,350 with 36,-30
    // gives a tip at 196,320.
    for (const Line& one : {branch, mirrored(branch, 480)}) {
        const double side = one.front().x < 480 ? 1 : -1;
        p.add(matter::wood, strand(one, 22, 7), 0x7a4a24);
        for (const auto& [from, x, y] : {std::tuple{2, 36., -30.}, {2, 44., 26.}, {3, 20., -26.}, {3, 30., 6.}}) {  // twigs in leaf
            const Point root = one[from], tip = root + Point{side * x, y};
            p.add(matter::wood, strand({root, between(root, tip, .5) + Point{0, -3}, tip}, 5, 2), 0x7a4a24);
            for (const double angle : {-.5, .5, 0.}) greenLeaf(p, tip, polar(tip, angleOf(root, tip) + angle, 26), 8, near);
        }
    }
    for (const auto& [x, y, turn] : {std::tuple{50., 560., 0.}, {118., 620., .4}, {906., 566., .2}, {830., 616., .6}})
        blossom(p, {x, y}, 34, 0xff4326, 5, turn);
    place(picture, p.canvas, 6);
    finishPlace(picture, scene, 0x06403c);
    if (scene == Scene::login) {
        // The group is composed at its own scale and then put on the picture as one, at .73: its
        // ground at 232,632 lands at about 231,634. The last frame of goldChest() is the fully
        // open chest, and at .7 its ground line comes to y 632, where the shadow lies.
        Layer booty = picture.blank();
        contactShade({232, 632}, 92, 13, {0x02201c, .8})(booty);
        placed([](cairo_t* c) { promo::goldChest(c, promo::chestFrames - 1); }, {136, 482}, .7)(booty);
        SeededRandom gold(3);
        clipped(plate(170, 500, 124, 92), [&](cairo_t* c) {  // coins heaped above the chest's rim
            for (int i = 0; i < 60; ++i) {
                // The heap's outline is a parabola, 34 high in the middle and about 5 at x = 44.
                // Coins start on that outline and sink towards the rim as i grows, so lower ones
                // overlap those above. The clip cuts them off at y 592.
                const double x = gold.between(-44, 44), high = 34 * (1 - x * x / 2300);
                starCoin(c, {232 + x, 592 - high * (1 - i / 60.)}, 9.5, {gold.between(.3, 1.2), gold.between(0, 6), double(i)});
            }
        })(booty);
        putHero(booty, greeter::coinThief, {220, 522}, .8, 0x1c1008, {0xfff4b0, .7});
        placed([&](cairo_t* c) { booty.put(c); }, {62, 173}, .73)(picture);  // below the progress bar
    }
    putHero(picture, greeter::scarletMacaw, {172, 552}, 1, 0x2a0814, {0xfff4b0, .6});
    putHero(picture, greeter::goldenMacaw, {794, 546}, -.98, 0x0c1438, {0xfff4b0, .6});
}

}  // namespace art
