// Temples in a moonlit landscape. A jade dragon carries the lamps around them.
#include "media/boards/Award.h"
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Buttons.h"
#include "media/parts/Dragons.h"
#include "media/parts/Eaves.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Jaws.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::runlight_vandrelisk {

// The dragon on the lamp, the one around the ring, the guardian, the one in the hall and the one
// on the tile all share this colour, as do the frames of the amounts.
constexpr Hue jade{0xb4ffd8, 0x22b880, 0x07503a};
// The calls of lock in dragon, coiledDragon and guardian repeat these two colours as plain
// numbers, so a change here has to be made there too.
const Tones flameHair{0xe8381c, 0xffd45c};

// An eye whose parts all scale with radius. The pupil sits .15 of the radius to the right, the way
// the creatures look, and the highlight up and to the left.
static void dot(Figure& figure, Point at, double radius) {
    figure.add(matter::pearl, disc(at, radius), 0xfffdf4);
    figure.mark(disc(at + Point{.15, 0} * radius, radius * .58), 0x140c1c);
    figure.mark(disc(at - Point{.1, .3} * radius, radius * .2), white);
}

// ---------------------------------------------------------------- the four creatures

// The dragon looks to the right, with open jaws.
static void dragon(Figure& figure) {
    // Scales for both the lower jaw and the head, so the pattern runs on from one to the other.
    // The noise varies the mix between .35 and .65 for a noise from 0 to 1.
    const Drawing hide = scales({20, 20}, {66, 96}, 7, 0, [](Point at) { return mix(jade.body, jade.light, .35 + .3 * noise(at.x / 9, at.y / 9)); });
    for (const Point tip : Line{"14,88 3,68 1,46 8,26"}) lock(figure, {{38, 54}, tip, 9, 5, 0xe8381c, 0xffd45c});
    // The far pair of horns, moved 10 to the right, comes first, so that the near pair covers it.
    for (const double by : {10., 0.})
        figure.add(matter::horn, moved(together({strand("44,34 32,16 12,6", 8, 2), strand("33,18 34,8 30,1", 5, 1.5)}), {by, 0}), 0xffe8a8);
    figure.mark(blob("48,56 | 92,54 | 80,66 88,80 | 56,74"), 0x7a1024);
    figure.add(matter::enamel, blob("32,60 54,66 72,76 90,77 | 86,87 66,89 42,82"), glazed(60, 92, jade), hide);
    // The teeth go in between the lower jaw and the head. The head, added next, covers the roots
    // of the two teeth that hang from it.
    for (const char* tooth : {"86,56 86,68", "76,56 76,65", "82,79 83,71"}) figure.add(matter::horn, strand(tooth, 5.5, .8), white);
    figure.add(matter::enamel, blob("24,48 34,30 54,27 68,38 80,35 94,35 99,48 93,58 | 70,58 54,62 | 44,74 28,68"), glazed(24, 84, jade), hide);
    for (const Point tip : Line{"12,72 16,82 26,88"}) figure.add(matter::horn, leaf({42, 60}, tip, 5, 2), along({42, 60}, tip, flameHair));
    figure.add(matter::cast(metal::gold), strand("86,50 72,54 62,76 70,95 82,97", 3.4, 1.6));
    figure.mark(disc({91, 43}, 2.6), 0x052c20);
    dot(figure, {56, 43}, 7);
    lock(figure, {{67, 38}, {42, 28}, 4.4, 2, 0xe8381c, 0xffd45c});
}

static void phoenix(Figure& figure) {
    // A tail of feathers with eyes.
    for (const auto& [tip, bend] : {std::pair{Point{8, 44}, 8.}, {{6, 72}, 5.}, {{24, 92}, -3.}}) {
        // Each long feather ends in an eye at its tip, so the tip is used for both and they cannot
        // drift apart.
        feather(figure, {{56, 66}, tip, 8, 0xe02c3c, 0xffa030, bend});
        figure.add(matter::enamel, disc(tip, 9), 0xffd840, all({painted(disc(tip, 6), 0x18a0d8), painted(disc(tip, 3), 0x2c1070)}));
    }
    for (const Point tip : Line{"18,22 28,8 42,2"}) feather(figure, {{58, 62}, tip, 9, 0xd8202c, 0xffc83c, -3});
    for (const Point tip : Line{"56,2 66,-1 77,1"}) {
        // The middle point is moved 2 to the left so that the plume of the crest bends instead of
        // standing straight.
        figure.add(matter::feather, strand({{75, 18}, between({75, 18}, tip, .5) + Point{-2, 0}, tip}, 3.4, 2), 0xe02c3c);
        figure.add(matter::enamel, disc(tip, 4), 0x30c8f0);
    }
    figure.add(matter::feather, blob("40,72 50,58 64,54 72,46 68,36 64,26 70,15 81,14 87,22 82,30 78,34 84,46 84,62 74,78 56,82"),
        down(14, 84, {0xfff0a0, 0xffb020, 0xe8401c}));
    figure.add(matter::horn, blob("84,17 | 93,19 100,27 | 84,26 |"), 0xff7a2a);
    dot(figure, {78, 21}, 4);
}

static void tortoise(Figure& figure) {
    const Tones skin{0xf4f0b8, 0xb8b060};
    // Legs, neck, head and tail come before the shell, which then hides where they join it.
    for (const double x : {24., 64.}) figure.add(matter::hide, wire({{x, 64}, {x - 2, 82}}, 17), down(64, 92, skin));
    figure.add(matter::hide, together({strand("70,64 82,54 85,42", 17, 15), oval({87, 40}, 13, 11), leaf({14, 64}, {0, 74}, 4)}), down(30, 76, skin));
    figure.add(matter::lacquered, blob("6,66 | 14,34 42,16 68,32 78,66 | 42,73"), down(16, 74, {0x6ab8ff, 0x2458c8, 0x142c74}), [](cairo_t* c) {
        // With equal outer and inner radii, a star of three points has six corners at the same
        // distance, which makes a hexagon. The centres lie about 25 apart, so the plates nearly
        // touch.
        for (const Point at : Line{"42,42 20,55 64,55 20,29 64,29 42,16 42,68"}) drawn(star(at, 3, 14, 14, pi / 6), 0xffd45c, 2.2)(c);
    });
    figure.add(matter::cast(metal::gold), wire("7,66 42,73 77,66", 6));
    dot(figure, {89, 37}, 4.2);
}

static void carp(Figure& figure) {
    for (const Point tip : Line{"2,74 12,96 36,99"}) figure.add(matter::silk, leaf({26, 70}, tip, 10, 3), along({26, 70}, tip, {0xff6a1c, 0xfff0c0}));
    figure.add(matter::silk, blob("26,42 | 22,18 50,8 | 56,22 |"), down(8, 42, {0xfff0c0, 0xff6a1c}));
    // The pattern of scales is clipped at 68, which leaves the head plain.
    figure.add(matter::pearl, blob("20,76 | 22,46 42,22 72,12 96,18 | 90,42 68,60 44,64"), 0xfffaf0,
               all({painted(together({oval({46, 32}, 17, 13, -.6), oval({80, 17}, 13, 8), oval({26, 62}, 10, 9)}), 0xff5a14),
                    clipped(plate(0, 0, 68, 100), drawn(rungs("26,66 38,42 72,32", 30, 46, 6, .4), {0x8a3010, .35}, 1.4))}));
    figure.add(matter::silk, leaf({64, 48}, {66, 76}, 8, 3), down(48, 76, {0xff6a1c, 0xfff0c0}));
    dot(figure, {80, 29}, 5.4);
}

static void housing(Figure& figure) {
    std::vector<Shape> petals;
    // Ten discs of radius 15 on a circle of 35 reach out to 50. Their centres are about 21.6
    // apart, less than the 30 at which they would only touch, so they join into one flower.
    for (int i = 0; i < 10; ++i) petals.push_back(disc(polar({50, 50}, 2 * pi * i / 10, 35), 15));
    figure.add(matter::forged(metal::gold, 4), together(petals));
}

static Sketch seal(const std::string& sign, Hue hue) {
    // Sign and hue are captured as copies. This matters in gallery, where the sign is a local
    // string.
    return [=](Figure& figure) {
        figure.add(matter::lacquer(6), plate(5, 5, 90, 90, 14), down(5, 95, {{0, hue.body}, {1, hue.deep}}), drawn(plate(13, 13, 74, 74, 8), 0xffe8a8, 3));
        const Font font{"Noto Serif CJK SC Bold", 62};
        figure.mark(lettering(sign, font, centred(sign, font, {50, 50})), 0xfff6d8);
    };
}

// ---------------------------------------------------------------- the court

static void temple(Layer& scene, Point foot, double size, Colour walls, Colour tiles) {
    // The figure's area grows with size and reaches 150 above the foot, enough for the top walls,
    // which start at 110.
    Figure house(scene, Area{foot.x - 90 * size, foot.y - 150 * size, 180 * size, 160 * size});
    for (int storey = 0; storey < 3; ++storey) {
        // Each storey is narrower than the one below: half widths of 44, 33 and 22. The walls are
        // 38 high but start only 36 apart, so they overlap by 2 and leave no gap. The roof goes on
        // after its wall and hides the upper edge.
        const double half = (44 - 11 * storey) * size, top = foot.y - (38 + 36 * storey) * size;
        house.add(matter::lacquer(2), plate(foot.x - half * .72, top, half * 1.44, 38 * size, 2), down(top, top + 38 * size, {{0, walls * .6}, {1, walls}}),
            [=](cairo_t* c) {
            for (const double x : {-.42, 0., .42}) painted(plate(foot.x + (x - .13) * half, top + 14 * size, half * .26, 18 * size, 2), 0xffe488)(c);
        });
        tiledRoof(house, {foot.x, top + 5 * size}, half * 1.22, 22 * size, tiles);
    }
    house.canvas.put(scene);
}

// The night of the dance: a huge moon, and paper lamps that the whole town has sent up.
static void court(Layer& scene) {
    sky(scene, {{0, 0x0c3c78}, {.3, 0x1a80a0}, {.55, 0x6accb0}, {.72, 0xffdc9c}}, {{480, 290}, 0xfff0c0, .9}, {0xfff0d8, .4, 3, 420});
    fullMoon(scene, {480, 286}, 118);
    // The landscape is painted from far to near. The temples stand in front of the second ridge,
    // the mist softens their feet, and the last ridge comes in front of the mist.
    ridge(scene, {.y = 440, .height = 46, .width = 170, .crest = 0x3c9ca0, .foot = 0xb8e8c8, .fade = 70, .seed = 5});
    ridge(scene, {.y = 486, .height = 34, .width = 230, .crest = 0x1c7c70, .foot = 0x58bc98, .fade = 90, .seed = 2});
    for (const auto& [x, y, size] : {std::tuple{262., 486., .74}, {344., 508., .5}, {716., 490., .8}, {634., 512., .46}}) temple(scene, {x, y},
        size, 0xd8482c, 0x1c8a7c);
    mist(scene, 460, 560, 0xfff0d0, .5);
    ridge(scene, {.y = 566, .height = 26, .width = 110, .crest = 0x17705c, .foot = 0x0a3c40, .fade = 80, .seed = 8});
    SeededRandom random(5);
    Figure lamps(scene, Size{960, 640});
    // The lamps are remembered because their glow is painted on the scene itself, after all lamps
    // have been put there. That way a glow also falls over neighbouring lamps.
    std::vector<std::pair<Point, double>> lights;
    for (int i = 0; i < 74; ++i) {
        const Point at{random.between(30, 930), random.between(20, 560)};
        // Every fourth lamp is 5 larger, so it measures 10 to 14 instead of 5 to 9 and seems
        // nearer.
        const double size = random.between(5, 9) + (i % 4 == 0 ? 5 : 0);
        // The test comes after all the random draws for this lamp, so a lamp that is left out does
        // not change the ones after it.
        if (distance(at, {480, 300}) < 140) continue;  // the dragon looks out of the ring here
        paperLamp(lamps, at, size, i % 3 == 0 ? 0xff5a3c : i % 3 == 1 ? 0xffb03c : 0xff8ab0, true);
        lights.emplace_back(at, size);
    }
    lamps.canvas.put(scene);
    for (const auto& [at, size] : lights) glowSpot(scene, at, size * 3.4, {0xffa040, .5});
}

// A dragon that runs round the whole ring and carries the lamps on its back.
static void ringDragon(Layer& scene, const Shape&) {
    Line spine;
    for (int i = 0; i <= 60; ++i) {
        // Angle 0 is the top of the ring and angles grow clockwise. The spine starts with the neck
        // at .62, at the upper right, and runs anticlockwise for almost a full turn. It ends about
        // .23 short of the neck, which leaves a gap between head and tail.
        const double angle = .62 - i * 2 * pi / 61 * .98;
        spine.push_back({480 + 398 * std::sin(angle), 320 - 242 * std::cos(angle)});
    }
    Figure body(scene, Size{960, 640});
    skyDragon(body, {jade, 0xe8481c, 0xffc850, 0xffe8a8, 0, false}, spine, 80, 0);
    // ahead has length 1 and points from the body through the neck; out is the same vector after a
    // quarter turn. Each uses the one declared before it, so their order matters.
    const Point neck = spine.front(), ahead = (neck - spine[2]) * (1 / distance(neck, spine[2])), out{ahead.y, -ahead.x};
    // A mane hides the place where the dragon's neck ends under the lamps.
    for (const double across : {-26., 26., -13., 13., 0.}) {
        // Locks go from the outside to the middle, so the longest one lies on top: 92 at the
        // centre, 66 at 26 across. Each tip keeps only .4 of the offset of its root, 10.4 for 26,
        // so the mane narrows to a point.
        const Point root = neck - ahead * 12 + out * across;
        lock(body, {root, root + ahead * (92 - std::abs(across)) - out * (across * .6), 17, across * .3, 0xe8481c, 0xffc850});
    }
    body.outline({0x02140e, .9}, 1.4);
    place(scene, body.canvas, 7);
}

// The dragon chases a pearl at the top of its ring. Its tail curls inwards.
static void coiledDragon(Figure& figure, Point centre, double radius) {
    // Everything is measured by radius, so the dragon keeps its proportions at any size. A radius
    // of 47 gives a thickness of 18.8. neck is the angle where the body starts, and length is how
    // far it runs, in radians.
    const double thick = radius * .4, neck = -.72, length = 5.3;
    // The middle of the body, with along from 0 at the neck to 1 at the tail. The sine makes the
    // body wave a little in and out. From .62 on the radius shrinks by up to .47, which curls the
    // tail into the ring.
    const auto placeAt = [&](double along) {
        const double curled = smooth(.62, 1, along);
        return centre + dial(neck - length * along, radius * (1 + .045 * std::sin(along * 21) - .47 * curled));
    };
    // The body starts at .74 of thick, swells to 1.04 at about along .26, and is back at .74 soon
    // after the middle. Meanwhile the last factor narrows it from .42 on, down to about .12 of
    // thick at the end.
    const auto widthAt = [&](double along) { return thick * (.74 + .3 * std::sin(pi * std::min(1., along * 1.9))) * (1 - .84 * smooth(.42, 1, along)); };
    // A point on the dragon's body: `share` is 1 on the back and -1 on the belly.
    const auto sideAt = [&](double along, double share) {
        // The direction is taken from two points close by on either side, pointing towards the
        // head. A quarter turn back from it leads outwards, so the back lies on the outer side of
        // the ring.
        const double angle = angleOf(placeAt(along + .004), placeAt(along - .004));
        return polar(placeAt(along), angle - pi / 2, widthAt(along) / 2 * share);
    };
    // Walks down the body along one share and back along the other, so the two edges form one
    // closed outline. strip(1, -1) is the whole body, and strip(-.34, -.98) is the belly.
    const auto strip = [&](double from, double to) {
        Line outline;
        for (int i = 0; i <= 40; ++i) outline.push_back(sideAt(i / 40., from));
        for (int i = 40; i >= 0; --i) outline.push_back(sideAt(i / 40., to));
        return blob(outline);
    };
    // Spikes go from the tail to the neck, so each covers the one behind it. They are rooted at
    // share .5, inside the body, which is painted later and hides their roots.
    for (int i = 44; i > 0; --i) {  // the comb on its back
        const double along = i / 46.;
        const Point root = sideAt(along, .5), tip = sideAt(std::min(.995, along + .03), 1.85);
        // art:: is needed here, because the local number along hides the function of that name.
        figure.add(matter::horn, leaf(root, tip, widthAt(along) * .3), along < .97 ? art::along(root, tip, flameHair) : Paint(0xff7a1c));
    }
    const Point end = placeAt(.985);
    // The outer hairs come first and the middle one last. It is also the longest: 1.3 of thick,
    // against .85 at the sides.
    for (const double aside : {-.9, .9, -.45, .45, 0.})
        lock(figure, {end, polar(end, angleOf(placeAt(.95), end) + aside, thick * (1.3 - .5 * std::abs(aside))),
                      thick * .2, thick * .12 * aside, 0xe8381c, 0xffd45c});
    const Point corner{radius * 1.3, radius * 1.3};
    // The scales cover a square that reaches 1.3 radii each way. Body and legs use the same
    // drawing, so the pattern passes from one to the other without a seam.
    const Drawing scaly = scales(centre - corner, centre + corner, thick * .25, 0,
                                 [](Point at) { return mix(jade.body, jade.light, noise(at.x / 30, at.y / 30) * .6); });
    figure.add(matter::enamel, strip(1, -1), jade.body, scaly);
    figure.add(matter::horn, strip(-.34, -.98), 0xffe8a8, [&](cairo_t* c) {
        for (double along = .01; along < .97; along += .014) drawn(curve({sideAt(along, -.3), sideAt(along + .006, -1)}), {0x8a4a10, .65}, 1)(c);
    });
    // Both loops inside use the name angle for the spread of hairs and claws and so hide the leg's
    // own angle. The oval of the hip, after them, uses the leg's angle again. Hairs and claws come
    // first, so that the leg covers their roots.
    for (const double angle : {-1.9, -3.7}) {
        const Point hip = centre + dial(angle, radius * .98), knee = centre + dial(angle - .3, radius * .7), paw = centre + dial(angle + .02, radius * .56);
        for (const double angle : {-.5, 0., .5})
            lock(figure, {knee, polar(knee, angleOf(paw, knee) + angle, thick * .8), thick * .2, thick * angle * .2, 0xe8381c, 0xffd45c});
        for (const double angle : {-1., -.35, .3, .95})
            figure.add(matter::horn, leaf(paw, polar(paw, angleOf(knee, paw) + angle, thick * .62), thick * .12, thick * .1), 0xffe8a8);
        figure.add(matter::enamel, together({oval(hip, thick * .36, thick * .5, angle), strand({hip, knee, paw}, thick * .68, thick * .3),
                                             disc(paw, thick * .22)}), jade.body, scaly);
    }
    pearl(figure, centre + dial(.16, radius * .98), thick * .4);
    figure.lamp(centre + dial(.16, radius * .98), thick, 0xfff0c0);
    const Point mane = centre + dial(-.62, radius * .99);  // the mane hides where the neck begins
    for (int i = 0; i < 13; ++i) {
        // The locks fan out to both sides, and those with an even i are drawn in to .8 of their
        // offset: lock 0 has -.8 and lock 1 about -.83. The base direction points from the neck
        // towards the tail, so the mane streams backwards. The middle lock is the longest.
        const double aside = (i - 6) / 6. * (i % 2 ? 1 : .8), angle = angleOf(placeAt(.03), placeAt(.09)) + 1.25 * aside;
        lock(figure, {mane, polar(mane, angle, thick * (1.65 - .5 * std::abs(aside))), thick * .26, thick * .3 * aside, 0xe8381c, 0xffd45c});
    }
    // The head comes last, over the mane and the neck.
    figure.stamp([=](cairo_t* c) { putSketch(c, dragon, centre + dial(-.36, radius * 1.04), radius * 1.08, -.08); });
}

// The bust of a dragon whose head turns to the light, on 330 x 320 units.
static void guardian(Figure& figure) {
    const Line neck{{138, 160}, {96, 214}, {98, 262}, {124, 278}};
    figure.add(matter::enamel, strand(neck, 78, 66), jade.body, scales({0, 130}, {230, 330}, 13, 0, [](Point at) { return mix(jade.body, jade.light,
        noise(at.x / 24, at.y / 24) * .75); }));
    for (int tuft = 0; tuft < 8; ++tuft) {
        // The roots follow the curve of the neck: they move left by 4 a tuft as far as tuft 3, at
        // 84, and then right by 1 a tuft, to 88 at tuft 7.
        const Point root{96. - 4 * tuft + 5. * std::max(0, tuft - 3), 148. + 18 * tuft};
        lock(figure, {root, root + Point{-70. + 5 * tuft, -22. + 8 * tuft}, 15, 6, 0xe8381c, 0xffd45c});
    }
    // The guardian rises from a cloud.
    std::vector<Shape> puffs{plate(40, 288, 238, 28, 14)}, folds;
    for (const auto& [x, radius] : {std::pair{46., 20.}, {88., 31.}, {142., 41.}, {200., 35.}, {246., 26.}, {278., 17.}}) {
        // Every disc rests on 316, which is also the lower edge of the plate, so the cloud has a
        // flat underside whatever the radii are.
        puffs.push_back(disc({x, 316 - radius}, radius));
        folds.push_back(arc({x + 3, 320 - radius}, radius * .62, pi * .95, 2 * pi - .5));
    }
    figure.add(matter::wax, together(puffs), down(234, 316, {0xffffff, 0xfff0d4, 0xffc89c}), drawn(together(folds), {0xd88858, .7}, 2.4));
    figure.stamp([](cairo_t* c) {
        // Moving before scaling keeps the shift at 6 units of this sketch. The other way round it
        // would be 9.
        cairo_translate(c, 6, 6);
        cairo_scale(c, 1.5, 1.5);
        Figure head(c, Area{-10, -10, 230, 200});
        dragonHead(head, jade);
        head.canvas.put(c);
    });
}

// The evening before the dance. The dragon winds across a pillar and looks at its pearl.
static void hall(Layer& scene) {
    // The wall shines brightest here. The door and its gold ring use the same point as plain
    // numbers, so all of them have to move together.
    const Point light{470, 176};
    perPixel(scene, [&](double x, double y) {
        // The light falls off with distance: at 260 units the brighter green has a share of about
        // .37. The cube thins out the veins: a noise of .5 adds only .05 of the pale colour, while
        // .9 adds about .29.
        const double vein = fractalNoise(x / 90, y / 130, 4, 7);
        return mix(mix(0x04281e, 0x1c8a62, std::exp(-distance(light, {x, y}) / 260)), 0x9af0c8, vein * vein * vein * .4);
    });
    // A round door to the garden.
    Layer garden(scene, Area{340, 58, 260, 244});
    sky(garden, {0x24408c, 0x8a6ab8, 0xffb088}, {{500, 118}, 0xfff0c8, 1}, {0xffd0c0, .3});
    fullMoon(garden, {506, 112}, 20);
    ridge(garden, {.y = 196, .height = 34, .crest = 0x2c5a74, .foot = 0x8ab8b0});
    fade(garden, painted(disc({470, 176}, 104), white));
    garden.put(scene);
    for (const double x : {70., 252., 690., 866.}) {  // lattice windows with light behind them
        const Area window{x - 46, 92, 92, 150};
        painted(plate(window, 6), around({x, 170}, 90, {0xffe8a0, 0xf0983c, 0x8a3c14}), [&](cairo_t* c) {
            // The lattice is larger than the window, 102 by 154 units against 92 by 150, and
            // counts on painted to cut it off at the frame.
            for (int i = 0; i < 8; ++i)
                for (int row = 0; row < 12; ++row) drawn(plate(window.x + 13. * i + 2, window.y + 13. * row + 2, 9, 9, 2), 0x4a1408, 2.2)(c);
        })(scene);
        drawn(plate(window, 6), 0xd89a30, 4)(scene);
    }
    Figure props(scene, Area{0, 58, 960, 244});
    props.add(matter::forged(metal::gold, 4), ring({470, 176}, 112, 102));
    for (int i = 0; i < 12; ++i) {  // a coffered ceiling
        // The lower edge of each panel is drawn towards 440 by a twentieth of its distance, so the
        // panel at -10 shifts 22.5 to the right. This makes the ceiling seem to recede.
        const double x = i * 88. - 10;
        props.add(matter::lacquer(3), facet({{x, 58}, {x + 84, 58}, {x + 84 + (x - 440) * -.05, 78}, {x + (x - 440) * -.05, 78}}), i % 2 ? 0xb8281c : 0x1c6a5a);
    }
    // Columns go from thin to thick, the far ones first. The width also sets the light: 62 takes
    // the full bright red, 26 about .42 of it.
    for (const auto& [x, width] : {std::pair{300., 26.}, {640., 26.}, {196., 40.}, {744., 40.}, {40., 62.}, {884., 62.}}) {
        const Colour lit = mix(0x7a1c18, 0xe8482a, width / 62);
        column(props, {{x, 310}, 260, width, lit, lit * .4, &metal::gold});
    }
    for (const double x : {250., 690.}) {
        props.add(matter::silk, wire({{x, 58}, {x, 92}}, 2), 0xffd45c);
        props.add(matter::glass, oval({x, 116}, 25, 24), around({x, 118}, 30, {0xfff2b0, 0xff7a2c, 0xc01c14}),
            drawn(rungs({{x, 90}, {x, 142}}, 50, 50, 5, 0), {0x8a1010, .5}, 1.4));
        for (const double y : {92., 138.}) props.add(matter::forged(metal::gold, 2), plate(x - 11, y, 22, 6, 2));
    }
    place(scene, props.canvas, 3);
    // The glows go straight onto the scene, so they have to wait until the lanterns have been
    // placed there.
    for (const double x : {250., 690.}) glowSpot(scene, {x, 116}, 92, {0xff8a30, .5});
    Figure beast(scene, Area{640, 40, 320, 300});
    // The dragon is drawn on the left, between 0 and 320, and mirrored at 480, which brings it to
    // 640 to 960, the area of this figure. The pearl is added outside the mirrored part, so its
    // position is the final one.
    beast.stamp(mirrored([](cairo_t* c) {
        Figure left(c, Area{0, 40, 320, 300});
        skyDragon(left, {jade}, "176,146 122,160 84,128 40,120 20,160 60,200 112,222 104,262 40,282 -20,262", 44, .78);
        left.canvas.put(c);
    }, 480));
    pearl(beast, {676, 166}, 16, 0xf0e0c8);
    beast.outline({0x04241a, .9}, 1.4);
    place(scene, beast.canvas, 4);
    glowSpot(scene, {676, 166}, 60, {0xffe0a0, .3});
    motes(scene, 40, {60, 70}, {900, 230}, {0xffe8a8, 0xb4ffd8}, 3);
}

static void addBar(Gallery& gallery, const boards::BarSpec& bar) {
    for (const boards::BoardButton& one : bar.buttons) {
        using enum boards::ButtonAct;
        // The plain names are button acts from the using enum; those with act:: are colours. A new
        // game shares the colour of start, and acts without a case of their own get the colour of
        // again. The button's lambda copies the hue.
        const Hue& hue = one.act == start || one.act == newGame ? act::start
                         : one.act == automatic                 ? act::automatic
                         : one.act == clear                     ? act::clear
                                                                : act::again;
        gallery.addButton(one.picture.key, [hue](cairo_t* c, const Wanted& wanted, bool pressed) {
            button(c, {2, 1, wanted.size.w - 4, wanted.size.h - 6}, {.hue = hue, .pressed = pressed, .corner = 22});
        });
    }
    for (const boards::AmountField* amount : {&bar.win, &bar.total})
        addSketch(gallery, amount->frame.picture.key, [](Figure& figure) {
            figure.add(matter::lacquer(3), plate(2, 1, 186, 62, 12), glazed(1, 63, jade));
            figure.mark(plate(7, 5, 176, 54, 9), down(5, 59, {0x021810, 0x063c2a}));
            for (const Point at : Line{"10,10 180,10 10,54 180,54"})
                figure.add(matter::cast(metal::gold), together({ring(at, 7, 3.6), disc(at, 1.8)}));
        });
}

TileLook tile();

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // The three seals stand in the order of boards::sides, with red, blue and green. The hues for
    // past rounds further down repeat that order and have to change with it.
    static const LightLook look{{"runlight_vandrelisk", 0x0f7a56, 0x0a4632, 0xffb84a, &metal::gold, {}, {}, typeface::myth},
                                {dragon, phoenix, tortoise, carp}, housing, court, hall, {{0x0a6a4a, 0x3ce0a0, 0xfff0b0, 0xffffff}},
                                {seal("庄", hue::red), seal("闲", hue::blue), seal("和", hue::green)}, ringDragon};
    Gallery all = lightGallery(spec, look);
    addBar(all, spec.bar);
    addAward(all, {tile(), {ornament::eaves(0x1c9a6c, 0xff5030), signs::notched}, court, cheering(phoenix, {100, 100}, 220), cheering(guardian, {330, 320}, 270), {carp, phoenix, tortoise, dragon}});
    // Past rounds name their side by a letter, for players who can't read the Chinese seals.
    for (std::size_t side = 0; side < 3; ++side)
        all.add(boards::named(spec.row.side.key, boards::sides[side]), [side](cairo_t* c, const Wanted& wanted) {
            // Only zh-cn gets the name from sideName; every other language gets the side's own
            // text from boards::sides.
            const std::string sign = wanted.language == "zh-cn" ? sideName(side, wanted.language) : std::string(boards::sides[side]);
            const Hue hues[] = {hue::red, hue::blue, hue::green};
            putSketch(c, seal(sign, hues[side]), middleOf(wanted), wanted.size.w * .96);
        });
    all.add("dragon", [](cairo_t* c, const Wanted& wanted) {
        putSketch(c, guardian, middleOf(wanted), wanted.size.w, 0, wanted.size);
    });
    all.add("pearl", [](cairo_t* c, const Wanted&) {  // the pearl lights the lamp at which it points
        Layer ray(c);
        // The beam is narrow and almost solid at the pearl, at 165, and wide and fully transparent
        // at 16, so it fades out towards the lamp. It is blurred on its own layer before it is put
        // on the picture.
        painted(facet("157,165 141,16 189,16 173,165"), down(16, 165, {{0, {0xfff4c0, 0}}, {.5, {0xfff0b0, .5}}, {1, {0xffffff, .9}}}))(ray);
        blur(ray, 3);
        ray.put(c);
    });
    return all;
}

TileLook tile() {
    return {"runlight_vandrelisk", "Dragon Lamp Ring", 0x0f7a56, 0xff4a2a, metal::gold,
            +[](Figure& figure) { coiledDragon(figure, {92, 73}, 47); }, typeface::myth, "龙灯环舞"};
}

}  // namespace art::runlight_vandrelisk
