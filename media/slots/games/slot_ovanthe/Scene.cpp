// The background of the reels: a conservatory in blue and white. In free games the sun sets, and there are more birds.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ovanthe {

// The seven sprigs fan out from one point 100 above the foot: the middle one rises to 215, the
// outermost end 57 to the side at 173. The body is added last, since its neck reaches up to 116
// and so hides the point where the stems meet.
static void vase(Figure& figure, Point foot) {
    for (int i = -3; i <= 3; i++)
        sprig(figure, {foot - Point{0, 100}, foot + Point{i * 8., -160}, foot + Point{i * 19., -215. + std::abs(i) * 14}}, 17, summerGreen);
    for (const Point at : Line("-24,-170 16,-196 30,-150 -4,-140")) blossom(figure, foot + at, 14, 0xffa8d0, 5, at.x);
    figure.add(matter::porcelain, moved(blob("-22,-116 | 22,-116 | 16,-100 40,-70 36,-30 20,0 | -20,0 | -36,-30 -40,-70 -16,-100"), foot), white,
               all({paintedFlower(foot - Point{0, 56}, 23), drawn(moved(together({curve("-40,-92 40,-92"), curve("-40,-14 40,-14")}), foot), cobalt, 7)}));
}

// A bird bath, in which water runs over three bowls.
static void birdBath(Figure& figure, Point foot) {
    // Goes from the top bowl down, so that each lower bowl lies over the end of the column above
    // it. Tier 2 has a half width of 20 and its rim 218 above the foot, tier 0 has 46 and 70.
    // Water leaves a bowl at its rim and ends 7 outside it and 66 down, which is inside the next
    // bowl, 13 wider on either side, and 8 above its rim.
    for (int tier = 2; tier >= 0; tier--) {
        const double half = 46. - tier * 13, y = foot.y - 70 - tier * 74;
        figure.add(matter::porcelain, blob({{foot.x - 8, y, corner}, {foot.x + 8, y, corner}, {foot.x + 12, y + 40}, {foot.x + 8, y + 74, corner},
                                            {foot.x - 8, y + 74, corner}, {foot.x - 12, y + 40}}), white,
                   drawn(curve({{foot.x - 12, y + 40}, {foot.x + 12, y + 40}}), cobalt, 4));
        for (const double side : {-1., 1.})
            figure.add(matter::glass, strand({{foot.x + side * half * .8, y + 2}, {foot.x + side * (half + 5), y + 22}, {foot.x + side * (half + 7), y + 66}},
                                             4, 7), 0xa0e8ff);
        figure.add(matter::porcelain, blob({{foot.x - half, y, corner}, {foot.x + half, y, corner}, {foot.x + half * .5, y + 18},
                                            {foot.x - half * .5, y + 18}}), white,
                   all({paintedFlower({foot.x, y + 9}, 7), paintedFlower({foot.x - half * .5, y + 8}, 5), paintedFlower({foot.x + half * .5, y + 8}, 5)}));
        figure.add(matter::glass, oval({foot.x, y}, half * .95, 5), 0x58c8f0);
    }
    figure.add(matter::porcelain, blob({{foot.x - 30, foot.y, corner}, {foot.x - 22, foot.y - 14}, {foot.x + 22, foot.y - 14},
                                        {foot.x + 30, foot.y, corner}}), white);
}

// Paints from back to front into a layer: sky, foliage, then the house with its tiles, vase and
// birds, and last the light over everything. `sunset` changes the colours, adds birds and leaves
// out the rays.
void scene(cairo_t* under, bool sunset) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, sunset ? Tones{0x583098, 0xf86890, 0xffc868} : Tones{0x2078f0, 0x80d0ff, 0xe0f8ff},
        {{sunset ? 480. : 250., sunset ? 110. : 10.}, sunset ? 0xffd080u : 0xffe8a8u, .8},
        {.colour = sunset ? 0xffb0a0u : 0xffffffu, .amount = .2, .lowest = 300});
    // The fixed seed gives the same leaves at every drawing. One generator serves the whole loop,
    // so the clumps still differ from each other.
    SeededRandom random(5);
    for (double x = 0; x < 1000; x += 70)
        foliage(scene, random, {x, 330}, 70, 90, 260, 8, sunset ? 0x482858 : 0x18784c, sunset ? 0xd87878 : 0x90f088, {480, 0});
    Figure house(scene);
    std::vector<Shape> ribs{wire("-10,150 970,150", 6)};
    // Arches are 160 wide and 160 apart, so neighbours share a post. The spokes run from the
    // crossbar at 150 to the arch, the middle one up to its top at 8 and the outer two to 46.
    for (double x = -80; x < 1000; x += 160) {
        ribs.push_back(wire({{x, 420}, {x, 110}, {x + 24, 34}, {x + 80, 8}, {x + 136, 34}, {x + 160, 110}, {x + 160, 420}}, 9));
        for (const double to : {18., 80., 142.}) ribs.push_back(wire({{x + 80, 150}, {x + to, to == 80 ? 8. : 46.}}, 3));
    }
    house.add(matter::porcelain, together(ribs), white);
    // The tiles come after the ribs and begin at 390, so they cover the feet of the posts, which
    // reach down to 420.
    for (double y = 390; y < 570; y += 48)
        for (double x = -12; x < 960; x += 48)
            house.mark(painted(plate(x, y, 48, 48), 0xf0f4ff, all({paintedFlower({x + 24, y + 24}, 17), drawn(plate(x, y, 48, 48), cobalt, 2.4)})));
    // Vase, cage and birds stand one above the other, as there is little room between the pay lines' numbers and the
    // picture's edge.
    zoomed(house, {75, 400}, {27, 486}, .64, [](Figure& own) { vase(own, {75, 400}); });
    // The chain ends at 136, a little below the hook at 132, and the cage drawn after it covers
    // the join.
    chain(house, {{27, -4}, {27, 136}}, 5, metal::gold);
    cage(house, {27, 132}, .62, true);
    windUpBird(house, {33, 186}, .34, .25);
    windUpBird(house, {42, 66}, .6, .25);
    zoomed(house, {75, 400}, {932, 486}, .62, [](Figure& own) { birdBath(own, {75, 400}); });
    windUpBird(house, {934, 332}, .44, 0);
    windUpBird(house, {912, 60}, .56, .6);
    if (sunset) {
        // Only what is already on the canvas takes the evening tint. The six birds added next keep
        // their full colours, so they stand out from the house.
        tint(house.canvas, filled({0xd85878, .3}));
        for (const Point at : Line("24,150 936,170 300,40 660,36 20,220 940,240")) windUpBird(house, at, .3, .25);
    }
    // The house must be in the layer before the rays, motes and grading, because these have to
    // fall on its ribs and tiles too.
    place(scene, house.canvas, 2);
    if (!sunset) rays(scene, {230, -60}, 0xffe4a0, .2, 900);  // morning light falls in through the roof
    motes(scene, 50, {0, 0}, {960, 480}, {0xffd2ea, 0xffffff}, 3);
    grade(scene, .12, 1.05, .08);
    scene.put(under);
}

}  // namespace art::slot_ovanthe
