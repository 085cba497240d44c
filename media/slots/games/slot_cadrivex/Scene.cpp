// The background of the reels: a waterhole at dusk and, in free games, at sunrise.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Savanna.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_cadrivex {

// The colours are set by position, so these values must keep the field order of `TimeOfDay`; a
// field added there needs its value at the same place here and in `sunrise`. The `extern` line in
// the header makes this constant visible outside this file, where the win scenery copies it.
const TimeOfDay dusk{
    {480, 262},
    70,
    {{0, 0x1c1458}, {.22, 0x5c2488}, {.42, 0xd83c70}, {.58, 0xff8c40}, {.68, 0xffd870}, {1, 0xc8641c}},
    0xffa848,
    0xfff2b0,
    0x6a2c78,
    0xa84468,
    0x74305c,
    0x180c34,
    0x160e38,
    0x7c3868,
    {{0, 0xffca70}, {.35, 0xc85a24}, {1, 0x3a1016}},
    0xe8963a,
    0x1a0606,
    {.x = 0,
     .y = -.5,
     .z = .6,
     .backX = .3,
     .backY = -.8,
     .key = 0xffc890,
     .sky = 0xc87850,
     .ground = 0x4a1c20,
     .rim = 0xffb860},
    .42};

// Used only by `scene` in free games. The sun stands higher and smaller than at dusk (y 120 and
// radius 46, against 262 and 70), but at the same x of 480, because the trees and the crown leave
// their gap around the middle.
static const TimeOfDay sunrise{{480, 120},
                               46,
                               {{0, 0xe04820}, {.3, 0xff8428}, {.6, 0xffd060}, {1, 0xffe8a0}},
                               0xffe080,
                               0xfffbe0,
                               0xffc878,
                               0xe07838,
                               0xe89438,
                               0x8a3c1c,
                               0x5a6a2c,
                               0xb8c060,
                               {{0, 0xe8f4e0}, {.4, 0x7cc4c0}, {1, 0x2c7884}},
                               0xf8dc90,
                               0xa86c28,
                               {.x = -.2,
                                .y = -.8,
                                .z = .6,
                                .backX = .5,
                                .backY = -.5,
                                .key = 0xfffae8,
                                .sky = 0xfff0d0,
                                .ground = 0xc8a070,
                                .rim = 0xffffff},
                               .2};

// The y at which hills and plain meet. `landscape` measures its ridges, trees and mist from it.
// The peak and its pale cap use fixed heights, so moving the horizon alone would stretch the
// mountain instead of shifting it.
static const double horizon = 352;

// All sizes are shares of `height`, and y grows downwards, so parts above the foot are subtracted.
// Limbs are painted before the crowns, which then hide the tips. The tree draws its chances from
// the caller's `random`, so one more tree changes the look of those painted after it from the same
// source.
void acaciaTree(cairo_t* c, SeededRandom& random, Point foot, double height, const TimeOfDay& hour, double haze) {
    // The light leaf colour takes only .6 of the haze: at .45 the dark leaves move .45 of the way
    // to the hill colour but the light ones .27, so that a far crown still shows a lit side.
    const Colour trunk = mix(hour.near, hour.far, haze), dark = mix(hour.leafDark, hour.far, haze),
                 light = mix(hour.leafLight, hour.far, haze * .6);
    const double h = height;
    const Point fork{foot.x + h * .05, foot.y - h * .34};
    painted(strand({foot, {foot.x - h * .025, foot.y - h * .16}, fork}, h * .085, h * .055), trunk)(c);
    const double reach[] = {-.52, -.3, -.06, .2, .46};
    for (double r : reach) {
        // The tips follow a shallow arch: at r = -.06 the rise is about .84 of the height, at r =
        // -.52 only .76. The crowns below use the same curve with .87, so they sit slightly above
        // the tips; change both together.
        const double rise = .84 - .3 * r * r;
        Point elbow{fork.x + r * h * .42, foot.y - h * (.42 + .3 * (1 - std::abs(r)))},
            tip{fork.x + r * h, foot.y - h * rise};
        painted(strand({fork, elbow, tip}, h * .045, h * .014), trunk)(c);
        for (double side : {-.12, .12})
            painted(strand({elbow, {tip.x + side * h, tip.y - h * .01}}, h * .02, h * .008), trunk)(c);
    }
    // Dividing by 14 lets the 15 clumps reach both ends, from -.6 to .56. That is wider than the
    // limbs, which end at -.52 and .46, so the crown overhangs them.
    for (int i = 0; i < 15; i++) {
        const double r = lerp(-.6, .56, i / 14.) + random.between(-.02, .02), rise = .87 - .3 * r * r;
        const Point crown{fork.x + r * h, foot.y - h * (rise + random.between(-.01, .05))};
        // The lower bound of 1.2 takes effect for trees less than 75 high. The hazy ones on the
        // plain, 42 to 66 high, would otherwise get a value near 1 or below.
        foliage(c, random, crown, h * .15, h * .045, 90, std::max(1.2, h * .016), dark, light, hour.sunAt);
    }
}

// Lets an animal be drawn in units of its own height, with its foot at the origin. Moving comes
// before scaling, so the foot is not scaled, and a negative x scale mirrors about the foot. The
// closure copies both arguments, since callers pass temporaries. A height of 0 would put the cairo
// context into an error state.
static Drawing placed(const FarAnimal& guest, const Drawing& drawing) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, guest.foot.x, guest.foot.y);
        cairo_scale(c, guest.mirrored ? -guest.height : guest.height, guest.height);
        drawing(c);
        cairo_restore(c);
    };
}

// The outline reaches from x 0 at the tail to about 1.3 at the tusk, so `foot` marks the tail end
// and not the middle. A mirrored animal therefore stretches to the left: with its foot at 842 and
// a height of 158 it ends near x 637.
Drawing elephantFar(const FarAnimal& guest, Colour top, Colour low, Colour ivoryTone) {
    Shape body = blob(
        ".02,-.62 .06,-.8 .34,-.9 .56,-.88 .74,-.96 .86,-.93 1,-1.02 1.13,-.92 1.18,-.66 1.2,-.36 1.27,-.08 1.2,-.03 | "
        "1.13,-.1 1.09,-.4 1.03,-.56 .95,-.56 .9,-.42 .92,-.2 .94,0 | .77,0 | .76,-.24 .7,-.36 .5,-.32 .37,-.36 "
        ".36,-.2 .36,0 | .18,0 | .17,-.24 .07,-.42");
    Shape ear = blob(".82,-.93 .94,-.9 .98,-.72 .9,-.5 .79,-.58 .74,-.78");
    return placed(guest, all({painted(body, down(-1, 0, {{0, top}, {1, low}})),
                              painted(ear, down(-1, -.5, {{0, mix(top, ivoryTone, .22)}, {1, low}})),
                              painted(strand("1.07,-.58 1.17,-.48 1.3,-.52", .05, .01), ivoryTone),
                              painted(strand(".04,-.7 -.03,-.5 -.02,-.3", .03, .02), low)}));
}

// Uses the same units as the elephant, with the head ending near x .68. The tail's line width of
// .014 is also a share of the height, about 1.7 for a giraffe 124 high.
static Drawing giraffeFar(const FarAnimal& guest, Colour top, Colour low) {
    Shape body = blob(
        ".02,-.42 .1,-.52 .3,-.58 .4,-.72 .47,-.9 .49,-.97 .5,-1.02 | .53,-.97 .58,-.95 .68,-.89 .67,-.855 .58,-.87 "
        ".54,-.84 .49,-.62 .45,-.44 .44,-.3 .45,0 | .4,0 | .38,-.28 .33,-.34 .16,-.33 .13,-.26 .14,0 | .09,0 | "
        ".06,-.26");
    return placed(guest, all({painted(body, down(-1, 0, {{0, top}, {1, low}})),
                              drawn(curve(".03,-.44 -.02,-.3 0,-.22"), low, .014)}));
}

// Paints from far to near, so each step covers the lower edge of the one before: mountain, ridge,
// trees, mist, nearer ridge. The fixed seeds make each redraw of the same hour look alike.
static void landscape(Layer& scene, const TimeOfDay& hour) {
    cairo_t* c = scene;
    SeededRandom random(12);
    Shape mountain = blob({{-80, horizon + 20, corner},
                           {70, 296},
                           {168, 240},
                           {206, 230},
                           {252, 232},
                           {290, 243},
                           {372, 296},
                           {520, horizon + 20, corner}});
    painted(mountain,
            down(228, horizon + 10, {{0, mix(hour.far, hour.cloud, .45)}, {1, mix(hour.far, hour.halo, .45)}}))(c);
    // The cap repeats the summit points of the mountain, 206,230 and 252,232. If the mountain's
    // outline moves, these points have to move with it.
    painted(blob("166,241 | 206,230 252,232 292,244 | 276,256 262,248 244,263 224,250 202,262 186,248"),
            mix(hour.halo, 0xffffff, .45))(c);
    ridge(scene, {.y = horizon,
                  .height = 22,
                  .width = 200,
                  .crest = mix(hour.far, hour.plain, .4),
                  .foot = hour.plain,
                  .roughness = 0,
                  .seed = 3});
    // The list leaves out the stretch between 338 and 612, so that the sun at x 480 stays clear of
    // trees.
    for (double x : {30., 96., 212., 338., 612., 700., 786., 884., 942.})
        acaciaTree(c, random, {x, horizon + 14 + random.between(0, 14)}, random.between(42, 66), hour, .45);
    // The mist comes after the trees to veil their feet, and before the nearer ridge so that this
    // one stays crisp.
    mist(scene, horizon - 40, horizon + 44, hour.halo, .4, 31);
    ridge(scene, {.y = horizon + 40,
                  .height = 10,
                  .width = 260,
                  .crest = hour.plain,
                  .foot = mix(hour.plain, hour.near, .7),
                  .fade = 190,
                  .roughness = 0,
                  .seed = 8});
}

// The water is built on a layer of its own, so that ripples, glitter and inner shadow can be cut
// to the shoreline before the result goes into the scene. The layer's area must enclose the whole
// shore, which spans about 150 to 812 across and 404 to 518 down.
static void waterhole(Layer& scene, const TimeOfDay& hour) {
    SeededRandom random(5);
    Layer water(scene, {100, 380, 760, 170});
    Shape shore =
        blob("150,448 220,420 340,408 480,404 620,407 740,420 812,446 780,484 660,510 480,518 300,511 182,486");
    painted(shore, down(404, 518, hour.water))(water);
    // From here on paint lands only where the layer already holds some, which trims the ripples to
    // the shore. The shore therefore has to be painted first: on an empty layer this operator
    // would leave nothing.
    cairo_set_operator(water, CAIRO_OPERATOR_ATOP);
    for (int i = 0; i < 140; i++) {
        Point at{random.between(150, 810), random.between(408, 516)};
        painted(oval(at, random.between(8, 40), random.between(.4, 1)),
                alpha(i & 1 ? hour.halo : hour.near, random.between(.1, .35)))(water);
    }
    glitter(water, random, hour.sunAt.x, 406, 514, 64, mix(hour.sunCore, hour.halo, .3));
    innerShadow(water, alpha(hour.near, .8), {0, 3}, 4);
    // This shadow goes straight into the scene, using the water's shape, and so must come before
    // `put`, or it would lie on top of the water.
    shadow(scene, water, alpha(hour.near, .5), {0, 2}, 6);
    water.put(scene);
}

// The elephants on the left look right and the mirrored giraffes on the right look left, so both
// groups face the water. Within a group, smaller animals have their feet higher up in the picture,
// which makes them seem farther away.
static void guests(Layer& scene, const TimeOfDay& hour) {
    cairo_t* c = scene;
    const Colour tone = mix(hour.near, hour.far, .3), tusk = mix(hour.halo, hour.far, .3);
    for (const FarAnimal& guest : {FarAnimal{{208, 430}, 68}, {{306, 420}, 48}, {{372, 414}, 28}})
        elephantFar(guest, tone, hour.near, tusk)(c);
    for (const FarAnimal& guest : {FarAnimal{{716, 418}, 124, true}, {{640, 410}, 84, true}})
        giraffeFar(guest, tone, hour.near)(c);
    SeededRandom random(3);
    for (int i = 0; i < 9; i++) {
        Point bird{random.between(560, 760), random.between(130, 210)};
        double wing = random.between(5, 10);
        // The two wings are separate curves that meet at the bird's own point. With a wing of 10
        // the bird is 20 wide and its wing tips lie 4 above the body.
        drawn(together({curve({{bird.x - wing, bird.y - wing * .4},
                               {bird.x - wing * .4, bird.y - wing * .5},
                               {bird.x, bird.y}}),
                        curve({{bird.x, bird.y},
                               {bird.x + wing * .4, bird.y - wing * .5},
                               {bird.x + wing, bird.y - wing * .4}})}),
              tone, 1.4)(c);
    }
}

// The thick trunk that frames the picture, drawn for the left edge.
static Layer nearTrunk(Layer& scene, const TimeOfDay& hour, int seed) {
    Figure figure(scene, {0, 0, 230, sceneHeight});
    figure.light = hour.lamp;
    // Only the sideways parts of the lamp are replaced, so that the trunk is lit from the middle
    // of the picture; the colours remain those of the hour. The right trunk is a mirror image,
    // which turns its light towards the middle as well.
    figure.light.x = .6;
    figure.light.backX = .95;
    SeededRandom random(seed);
    Matter bark{
        .depth = .8, .ambient = .5, .diffuse = .55, .gloss = .05, .focus = 8, .rim = 1.2, .shade = .4, .bump = 6};
    Shape trunk = blob("-20,-20 | 52,-20 | 44,90 56,190 46,300 52,420 74,500 118,560 150,600 | -20,600 |");
    Shape limb = strand("24,120 70,76 130,62 224,78", 30, 1.5);
    // Each run continues with `random` where the last one stopped, so limb and trunk get different
    // streaks. The drawing holds `random` and `hour` by reference and must not be kept after this
    // function returns.
    Drawing grain = [&](cairo_t* c) {
        for (int i = 0; i < 300; i++) {
            double x = random.between(-10, 200), y = random.between(-60, 570), length = random.between(20, 110),
                   sway = random.between(-6, 6);
            Colour tone = i % 3 ? alpha(hour.near, random.between(.3, .7))
                                : alpha(mix(hour.plain, hour.halo, .4), random.between(.15, .4));
            drawn(curve({{x, y}, {x + sway, y + length * .4}, {x + sway * .4, y + length}}), tone,
                  random.between(.5, 2))(c);
        }
    };
    Paint wood = along({0, 0}, {90, 0}, {{0, mix(hour.near, hour.plain, .2)}, {1, mix(hour.near, hour.plain, .75)}});
    // The limb goes first because its root at 24,120 lies inside the trunk's outline, and the
    // trunk then covers the joint.
    figure.add(bark, limb, wood, grain);
    figure.add(bark, trunk, wood, grain);
    beadString(figure, "90,76 112,112 134,68", 3.2, beadColours);
    beadString(figure, "134,68 160,104 186,72", 3.2, beadColours);
    // The explicit move is needed: a plain `return` moves a local variable by itself, but not a
    // member of one.
    return std::move(figure.canvas);
}

static void crownAbove(Layer& scene, const TimeOfDay& hour) {
    SeededRandom random(77);
    for (int i = 0; i < 46; i++) {
        // `off` is the distance from the middle, 0 at x 480 and 1 at either edge. Clumps under .45
        // are dropped, which keeps x 264 to 696 open. The lowest possible y grows from 23 at that
        // border to 56 at the edges, so the leaves frame the corners.
        double x = random.between(-20, 980), off = std::abs(x - 480) / 480;
        if (off < .45) continue;
        foliage(scene, random, {x, random.between(4, 20 + 60 * (off - .4))}, 44, 17, 150, 3.6, hour.leafDark,
                hour.leafLight, hour.sunAt);
    }
}

// Collects the whole picture in one layer and puts it on `under` only at the end, so that the
// final grading reaches all of it. The calls run from the sky to the front, and their order
// decides what covers what.
void scene(cairo_t* under, bool freeGames) {
    const TimeOfDay& hour = freeGames ? sunrise : dusk;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    cairo_t* c = scene;
    sky(scene, hour.sky, {hour.sunAt, hour.halo, .9},
        {.colour = hour.cloud, .amount = .55, .stretch = 5, .lowest = 330, .seed = 14});
    painted(disc(hour.sunAt, hour.sunRadius),
            around(hour.sunAt, hour.sunRadius,
                   {{0, 0xffffff}, {.6, hour.sunCore}, {1, mix(hour.sunCore, hour.halo, .55)}}))(c);
    landscape(scene, hour);
    waterhole(scene, hour);
    guests(scene, hour);
    SeededRandom random(20);
    acaciaTree(c, random, {138, 452}, 236, hour, .06);
    acaciaTree(c, random, {818, 450}, 210, hour, .06);
    // The rays are painted over the far landscape and both large acacias, but before the grass,
    // the trunks and the drums, which therefore stay in front of them.
    rays(scene, hour.sunAt, hour.halo * .9, .5, 300);
    grass(scene, {.blades = 900,
                  .y = 556,
                  .rise = 46,
                  .shortest = 16,
                  .longest = 44,
                  .tip = hour.grassTip,
                  .foot = mix(hour.grassFoot, hour.plain, .25),
                  .gap = 150});
    crownAbove(scene, hour);
    for (const double side : {0., 1.}) {
        Layer trunk = nearTrunk(scene, hour, side > 0 ? 77 : 31);
        // The shift of -34 pushes the trunk towards the left edge, and because mirroring comes
        // after it, the right one moves outwards too. `art::` is needed since this file's own
        // `placed` hides the general one. The drawing refers to `trunk`, so it has to run within
        // this pass of the loop.
        const Drawing leaning = art::placed([&](cairo_t* c) { trunk.put(c); }, {-34, 0});
        side > 0 ? mirrored(leaning, sceneWidth / 2)(scene) : leaning(scene);
    }
    // A tall drum on each side, and above the drums a crane and a zebra.
    Figure drums(scene);
    drums.light = hour.lamp;
    // The animals are added before the drums, so a drum covers them where the two meet. Phase 0
    // gives them a fixed pose, as the background does not move.
    pasted(drums, {150, 134}, {45, 214}, -.55, [](Figure& guest) { crane(guest, 0); });
    pasted(drums, {150, 134}, {914, 300}, -.54, [](Figure& guest) { zebra(guest, 0); });
    standingDrum(drums, {26, 556}, 300);
    standingDrum(drums, {938, 552}, 218);
    drums.outline(alpha(hour.near * .6, .9), 1.4);
    place(scene, drums.canvas, 4);
    // This strip comes after the drums to hide their feet: blades up to 42 long, starting near y
    // 584, reach above the drum bases at 556 and 552.
    grass(scene, {.blades = 1000,
                  .y = 584,
                  .rise = 22,
                  .shortest = 18,
                  .longest = 42,
                  .tip = hour.grassTip,
                  .foot = hour.grassFoot,
                  .seed = 9});
    motes(scene, 70, {0, 200}, {960, 560}, {hour.halo, hour.sunCore}, 3.4);
    grade(scene, .25, 1.1, hour.vignette);
    scene.put(under);
}

}  // namespace art::slot_cadrivex
