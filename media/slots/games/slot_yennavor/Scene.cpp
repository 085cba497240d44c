// The backgrounds: the meadow in spring, in free games under the first snow, and in the bonus with all four seasons
// side by side.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// Each season has a tree of its own: a cherry that bends in the wind, an oak, a tall maple, and a birch in the snow.
static void treeOf(Layer& scene, Season season, Point foot, double size) {
    // The shade goes straight onto the scene, while the tree is gathered in a figure of its own
    // and put on top later, so the shade stays beneath the trunk.
    contactShade(foot, size * .5, size * .07, {0x10241c, .7})(scene);
    Figure tree(scene);
    // The seed depends on the season alone, so a season's tree comes out the same at each drawing.
    // Bark, leaves and the blades at the foot share this generator: one more draw in any of them
    // shifts all that come after it.
    SeededRandom random(int(season) + 5);
    // Tree coordinates: the foot is the origin, y points up and 1 is the tree's size. With size
    // 146, at(.34, .84) lies 49.6 to the right of the foot and 122.6 above it.
    const auto at = [&](double x, double y) { return foot + Point{x, -y} * size; };
    const bool birch = season == Season::winter;
    const Drawing bark = [&](cairo_t* c) {
        // The marks scatter over the space of the whole tree and not along one bough, so the same
        // drawing can serve every bough.
        for (int i = 0; i < 60; i++) {
            const Point mark = at(random.between(-.5, .5), random.between(0, 1.2));
            birch ? painted(oval(mark, size * random.between(.02, .05), size * .008), 0x201c28)(c)
                  : drawn(curve({mark, mark + Point{random.between(-2, 2), size * .08}}), {0x1c0c08, .6}, 1.2)(c);
        }
    };
    const Paint wood = along(at(-.1, 0), at(.1, 0), birch ? Tones{0xffffff, 0xe8ecf8, 0xa0a8c8} : Tones{0x9c6840, 0x6c4028, 0x3c2018});
    const auto bough = [&](const Line& line, double from) { tree.add(matter::wood, strand(line, size * from, size * .015), wood, bark); };
    // The count grows with the crown's width times its height, which keeps small and large crowns
    // equally dense: .3 by .19 gives int(478.8) = 478. A new crown needs no count of its own.
    const auto leaves = [&](Point centre, double wide, double high, Colour dark, Colour light) {
        foliage(tree.canvas, random, centre, size * wide, size * high, int(8400 * wide * high), size * .033, dark, light, {480, -200});
    };
    // In each leafy season the boughs go in first and the crowns after them, so that leaves cover
    // the ends of the wood. Winter calls no leaves and lays snow along its branches instead.
    switch (season) {
        case Season::spring:
            bough({at(0, 0), at(-.06, .34), at(.08, .66), at(.34, .84)}, .15);
            bough({at(-.02, .4), at(-.24, .66), at(-.4, .7)}, .08);
            for (const Point crown : {at(.38, .86), at(.1, .96), at(-.34, .78), at(.62, .66)}) leaves(crown, .3, .19, 0xd05090, 0xffe4f0);
            break;
        case Season::summer:
            bough({at(0, 0), at(.02, .3), at(-.02, .7)}, .22);
            for (const double side : {-1., 1.}) bough({at(0, .3), at(side * .26, .52), at(side * .46, .6)}, .12);
            for (const Point crown : {at(-.4, .62), at(.42, .62), at(0, .6), at(-.2, .88), at(.22, .9)}) leaves(crown, .36, .25, 0x0c5428, 0xa0e050);
            break;
        case Season::autumn:
            bough({at(0, 0), at(.03, .5), at(-.01, 1.1)}, .12);
            for (const double side : {-1., 1.}) bough({at(0, .4), at(side * .16, .64), at(side * .2, .8)}, .06);
            for (const Point crown : {at(-.2, .56), at(.2, .6), at(-.14, .82), at(.16, .9), at(0, 1.1)}) leaves(crown, .26, .2, 0xa82808, 0xffc030);
            break;
        case Season::winter:
            // The first line is the trunk and starts at the foot; the others branch off higher up.
            // The two tests on line.front().y below rely on this.
            for (const auto& line : {Line{at(0, 0), at(-.02, .5), at(.04, 1.16)}, {at(0, .5), at(.22, .74), at(.34, 1.02)},
                    {at(-.01, .4), at(-.24, .66), at(-.34, .92)},
                                     {at(.02, .74), at(-.12, .92), at(-.16, 1.1)}, {at(.2, .7), at(.38, .78), at(.5, .84)},
                                     {at(-.2, .62), at(-.4, .66), at(-.52, .76)}}) {
                // at(0, 0) leaves foot.y unchanged, so the exact comparison holds for the trunk,
                // which starts at .1 of the size; branches start at .05.
                bough(line, line.front().y == foot.y ? .1 : .05);
                Line snow = line;
                // The snow is a copy of the branch moved up by .022 of the size, about 3.2 at size
                // 146, so that it rests on the upper side and leaves wood showing below.
                for (LinePoint& node : snow) node.y -= size * .022;
                // Scene y grows downwards, so a smaller y means a start above the foot. The trunk
                // fails this test and stays bare.
                if (line.front().y < foot.y) tree.add(matter::wax, strand(snow, size * .034, size * .016), white);
            }
    }
    // The tree must be on the scene before the blades below are painted, or they would lie behind
    // its roots.
    tree.canvas.put(scene);
    const Hue ground = season == Season::winter ? Hue{0xffffff, 0xe4f0ff, 0xa8c0f0} : hueOf(season);
    for (int i = 0; i < 34; i++) {  // grass or snow that hides the roots
        const Point blade = foot + Point{random.between(-.2, .2) * size, random.between(.0, .04) * size};
        painted(leaf(blade, blade + Point{random.between(-.02, .02), -random.between(.03, .075)} * size, size * .009),
                mix(ground.deep, ground.light, random.between(.3, .75)))(scene);
    }
}

// Paints from far to near: sky, a bluish ridge, three nearer ridges, the ground, then snow or
// grass with strewn emblems. All heights hang on horizon, which is 300 for the main scene and 210
// for the bonus.
static void meadow(Layer& scene, Season season, double horizon) {
    const bool snow = season == Season::winter;
    const Hue ground = snow ? Hue{0xffffff, 0xd0e4fc, 0x88a8e0} : hueOf(season);
    sky(scene, snow ? Tones{0x28387c, 0x8090d0, 0xf8d0d0, 0xf8d0d0} : Tones{0x2878e0, 0x78c8ff, 0xf0fcff, 0xf0fcff},
        {{480, 60}, 0xfff4d0, .5}, {.colour = white, .amount = .45, .lowest = horizon});
    ridge(scene, {.y = horizon - 14, .height = 34, .width = 200, .crest = mix(ground.deep, 0x88b0e0, .6), .foot = 0xd0e8f8, .seed = 4});
    for (int i = 0; i < 3; i++)
        ridge(scene, {.y = horizon + 16 + i * (sceneHeight - horizon) / 3.4, .height = 18, .width = 300,
                      .crest = mix(ground.light, ground.body, .4), .foot = mix(ground.body, ground.deep, .45), .fade = 150, .roughness = 0, .seed = 7 + i});
    const Ground cover{.horizon = horizon + 4, .bottom = sceneHeight, .light = mix(ground.light, white, .3), .shade = ground.deep};
    // The texture is cut off at horizon + 26, a little below its own horizon at + 4, so the crests
    // behind it stay visible. The plate is as high as the scene and so runs past the lower edge.
    clipped(plate(0, horizon + 26, sceneWidth, sceneHeight), snow ? sand(cover) : turf(cover))(scene);
    // A snowy meadow ends here, so it gets neither grass nor strewn emblems.
    if (snow) return motes(scene, 340, {0, 0}, {sceneWidth, sceneHeight}, {white}, 4);
    grass(scene, {.blades = 900, .y = 580, .rise = 30, .shortest = 20, .longest = 60, .tip = ground.light, .foot = ground.deep});
    Figure strewn(scene);
    SeededRandom random(3);
    for (int i = 0; i < 70; i++) {
        // near is the depth: 0 lies at the back and 1 at the front. With horizon 300, near = .5
        // puts an emblem at y = 455 with radius 7, so emblems grow as they come closer.
        const double near = random.between(0, 1), x = random.between(0, sceneWidth);
        emblemOf(strewn, season, {x, lerp(horizon + 50, 560, near)}, 4 + 6 * near, random.between(-.6, .6));
    }
    place(scene, strewn.canvas, 1);
}

// A tree at the picture's edge, drawn for the left one: a trunk with bark, and sprays of its season with sky between
// them.
static void edgeTree(Layer& scene, Season season) {
    // Dark, middle and light tone of each season's crown, in the order of Season. The row for
    // summer is empty and yields zeros; scene() passes spring, autumn or winter. Fill the row
    // before drawing a summer tree here.
    constexpr std::uint32_t crowns[][3] = {{0xb83c80, 0xff88c0, 0xffe4f2}, {}, {0x98200c, 0xf06418, 0xffc840}, {0x6888c8, 0xc8dcff, 0xffffff}};
    const auto [dark, middle, light] = crowns[int(season)];
    Figure tree(scene);
    const Drawing bark = [](cairo_t* c) {
        // The generator starts anew inside the drawing, so the bark has the same marks for every
        // bough and for the trunk, and its pattern does not depend on how often it is drawn.
        SeededRandom random(8);
        for (int i = 0; i < 260; i++) {
            const double x = random.between(-20, 130), y = random.between(60, 560);
            // Two marks in three are dark cracks, the third is a light ridge.
            drawn(curve({{x, y}, {x + random.between(-5, 5), y + random.between(14, 44)}}), i % 3 ? Colour(0x1c0c0c, .55) : Colour(0xffc890, .4),
                  random.between(.8, 2.4))(c);
        }
    };
    const Paint wood = along({-10, 0}, {70, 0}, {0x503028, 0x7c5038, 0xc88c58});
    for (const char* bough : {"30,250 70,190 122,150", "24,200 8,120 40,40", "28,330 84,300 118,262", "30,160 80,90 150,50"})
        tree.add(matter::wood, strand(bough, 24, 4), wood, bark);
    // The trunk comes after the boughs and covers their thick ends, which all start inside it.
    tree.add(matter::wood, blob("2,150 | 44,150 | 40,260 46,380 62,470 | 96,516 | -40,516 | -8,460 4,330"), wood, bark);
    place(scene, tree.canvas, 4);
    SeededRandom random(int(season) + 3);
    // Each crown is laid twice: a wide dark layer, then a smaller lit one moved left and up. Size
    // 56 gives 392 dark leaves, then 224 lit ones that sit 4 to the left and 12.3 higher.
    for (const auto& [at, size] : {std::pair{Point{16, 60}, 56.}, {Point{96, 40}, 44.}, {Point{112, 150}, 34.}, {Point{20, 170}, 36.}, {Point{112, 262}, 24.},
            {Point{150, 60}, 30.}, {Point{-4, 270}, 26.}})
        for (const bool lit : {false, true})
            foliage(scene, random, at - Point{lit ? 4. : 0., lit ? size * .22 : 0.}, size * (lit ? .8 : 1), size * (lit ? .5 : .68),
                    int(size * (lit ? 4 : 7)), 8, lit ? middle : dark, lit ? light : middle, {300, -100});
    Figure sprays(scene);
    for (int i = 0; i < 26; i++) emblemOf(sprays, season, {random.between(0, 120), random.between(0, 300)}, random.between(5, 10), random.between(-1, 1));
    place(scene, sprays.canvas, 2);
}

// Builds the picture on a layer of its own and puts it under the game at the end. Free games
// choose winter for the meadow and both trees; otherwise spring is on the left and autumn on the
// right.
void scene(cairo_t* under, bool freeGames) {
    const Season season = freeGames ? Season::winter : Season::spring;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    meadow(scene, season, 300);
    edgeTree(scene, season);
    // edgeTree draws for the left edge, so the right tree needs a separate layer that can be
    // mirrored as a whole. In free games both trees share season and seeds, and the right one is
    // the left one's mirror image.
    const Layer autumn = [&] {
        Layer side = scene.blank();
        edgeTree(side, freeGames ? season : Season::autumn);
        return side;
    }();
    mirrored([&](cairo_t* c) { autumn.put(c); }, sceneWidth / 2)(scene);
    if (!freeGames) {  // petals that blow from left to right and turn into red leaves
        Figure drifting(scene);
        SeededRandom random(21);
        for (int i = 0; i < 60; i++) {
            const double x = random.between(0, sceneWidth);
            emblemOf(drifting, x < 480 ? Season::spring : Season::autumn, {x, random.between(10, 540)}, random.between(4, 9), random.between(0, 3));
        }
        place(scene, drifting.canvas, 2);
    }
    // The grading comes before the hares, so it changes the colours of the landscape but not
    // theirs.
    grade(scene, .2, 1.1, .05);
    Figure hares(scene);  // a hare at the foot of each tree
    pasted(hares, {300, 340}, {68, 403}, .55, summerHare);
    pasted(hares, {300, 340}, {892, 411}, .55, winterHare);
    place(scene, hares.canvas, 3);
    scene.put(under);
}

// The background of the bonus: a meadow on which the four seasons lie side by side, with one path through all of them.
void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Every quarter is a full meadow across the whole width. The first stays opaque, and each
    // later one covers what lies to the right of its seam, so the order of the seasons matters.
    for (int i = 0; i < 4; i++) {
        Layer quarter = scene.blank();
        meadow(quarter, Season(i), 210);
        // The seam is centred on x = 240 * i and 260 wide: summer starts to appear at 110, is half
        // there at 240 and complete at 370. The end point 60 lower makes the seam slant.
        if (i > 0) fade(quarter, filled(along({240. * i - 130, 0}, {240. * i + 130, 60}, {{0, {0xffffff, 0}}, {.5, {0xffffff, .5}}, {1, white}})));
        quarter.put(scene);
    }
    Layer path = scene.blank();
    // The trail begins and ends outside the picture, so neither of its ends shows.
    const Line trail{{-40, 330}, {120, 372}, {300, 352}, {430, 392}, {560, 430}, {700, 396}, {830, 372}, {1000, 420}};
    painted(strand(trail, 26, 52), along({0, 0}, {960, 0}, {0xf0dcb0, 0xf8e0a0, 0xe8b080, 0xf4f8ff}))(path);
    SeededRandom random(2);
    for (const Point at : placesAlong(trail, 5))
        painted(oval(at + Point{0, random.between(-16, 16)}, random.between(2, 6), random.between(1, 2.6)), {at.x > 760 ? 0xa8b8e0u : 0x8c6c48u, .45})(path);
    // Blurring after the specks are in softens them together with the edges of the path.
    blur(path, 2.2);
    path.put(scene, .85);
    const Point feet[] = {{104, 262}, {352, 268}, {614, 264}, {860, 266}};
    for (int i = 0; i < 4; i++) treeOf(scene, Season(i), feet[i], i == 1 ? 158. : 146.);
    Figure drifting(scene);
    for (int i = 0; i < 90; i++) {  // petals, leaves and snowflakes that the wind carries into the next season
        const double x = random.between(0, sceneWidth);
        // The random shift lets a season's emblems drift up to 120 into the next quarter. At x =
        // 300 a shift of 30 gives 270 / 240, summer, and one of 90 gives 210 / 240, still spring.
        // The clamp keeps the index from reaching 4 at the right edge.
        emblemOf(drifting, Season(std::clamp(int((x - random.between(0, 120)) / 240), 0, 3)), {x, random.between(60, 540)}, random.between(4, 9),
                 random.between(0, 3));
    }
    place(scene, drifting.canvas, 2);
    grade(scene, .2, 1.05, .08);
    scene.put(under);
}

}  // namespace art::slot_yennavor
