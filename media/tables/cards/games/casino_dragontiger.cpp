// A temple terrace, with a storm on the dragon's side and a sunset on the tiger's.
#include "media/parts/Fur.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/GreatEye.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_dragontiger {

namespace {

// The balustrade, the table's rail and the card backs all take this hue, so a change here
// recolours the three together.
constexpr Hue lacquer{0xd8483c, 0x8c1420, 0x400814};
constexpr double terraceAt = 316;

// The sunset fills the stage first. The storm is finished on its own layer and faded out towards
// the right, so the sunset shows where it thins. The ridge comes last because it lies over both
// skies.
void stormAndSunset(Layer& stage) {
    Layer storm = stage.blank(), bolt = stage.blank();
    sky(stage, {{0, 0x5a1c48}, {.25, 0xe8541c}, {.5, 0xffc860}, {1, 0xffc860}}, {{850, 235}, 0xffc060}, {0x8a2038, .5, 3.4, 260, 5});
    painted(disc({880, 226}, 30), 0xfff4c8)(stage);
    sky(storm, {{0, 0x080c30}, {.3, 0x1c3c9c}, {.5, 0x4a88d8}, {1, 0x4a88d8}}, {{80, 130}, 0x70b0ff, .6}, {0x0c1440, .8, 2.2, 280, 2});
    // The second fork starts on a corner of the first, at 74,112, so they read as one branching
    // bolt. The number of points sets the width: the trunk has six and gets 5, the branch has four
    // and gets 2.6.
    for (const Line& fork : {Line{"96,66 | 74,112 | 92,124 | 58,176 | 72,186 | 44,250"}, {"74,112 | 40,132 | 44,146 | 16,172"}})
        painted(strand(fork, fork.size() > 4 ? 5 : 2.6, .8), white)(bolt);
    shadow(storm, bolt, 0x8ac8ff, {}, 9, 3);
    bolt.put(storm);
    // The storm is whole up to x = 330 and gone from 630 on. At 480, the middle of the stage, half
    // of it remains.
    fade(storm, filled(along({330, 0}, {630, 0}, {{0, white}, {1, {0xffffff, 0}}})));
    storm.put(stage);
    ridge(stage, {.y = 262, .height = 40, .width = 110, .crest = {0x3a2458, .7}, .foot = {0x6a4a7c, .5}, .roughness = .4, .seed = 3});
}

// `width` is half the span of the lowest roof. Each storey starts .56 of it above the last,
// between the eaves (.32) and the peak (.78) of the roof beneath, so no gap opens.
void pagoda(cairo_t* c, Point foot, double width) {
    for (int storey = 0; storey < 4; storey++) {
        const double w = width * (1 - storey * .17), y = foot.y - storey * width * .56;
        const Shape roof = blob({{foot.x - w, y - width * .5, corner}, {foot.x - w * .55, y - width * .46}, {foot.x, y - width * .78, corner},
                                 {foot.x + w * .55, y - width * .46}, {foot.x + w, y - width * .5, corner}, {foot.x + w * .6, y - width * .32},
                                 {foot.x - w * .6, y - width * .32}});
        painted(together({plate(foot.x - w * .45, y - width * .5, w * .9, width * .5), roof}), 0x24102c)(c);
        painted(plate(foot.x - w * .12, y - width * .27, w * .24, width * .17), 0xffc860)(c);
    }
    // The top roof peaks 3 * .56 + .78 = 2.46 widths above the foot. The mast starts lower, at
    // 2.3, so that it grows out of the roof.
    painted(strand({{foot.x, foot.y - width * 2.3}, {foot.x, foot.y - width * 3}}, 3, .6), 0x24102c)(c);
}

void balustrade(Layer& stage) {
    Figure rail(stage, Area{0, 250, 960, 90});
    const Paint red = glazed(264, 340, lacquer);
    // The plates fill 294 to 308, inside the gap that the two rails leave from 293 to 310. They
    // start 8 right of each multiple of 40, which clears the posts' half width of 7.
    for (double x = 0; x < 960; x += 40) rail.add(matter::cast(metal::gold), drawn(plate(x + 8, 294, 24, 14, 3), white, 2.4));
    for (const double y : {284., 310.}) rail.add(matter::lacquer(3), plate(-5, y, 970, 9), red);
    for (double x = 0; x <= 960; x += 120) {
        rail.add(matter::lacquer(3), plate(x - 7, 274, 14, 48, 2), red);
        rail.add(matter::cast(metal::gold), together({disc({x, 268}, 7.5), leaf({x, 270}, {x, 254}, 5)}));
    }
    place(stage, rail.canvas, 5);
}

void scene(Layer& stage) {
    stormAndSunset(stage);
    pagoda(stage, {918, 296}, 40);
    pagoda(stage, {96, 296}, 26);
    // The layer covers only the cloth, so the fills and the weave leave the sky alone.
    Layer cloth(stage, Area{0, terraceAt, 960, 640 - terraceAt});
    filled(along({0, 0}, {960, 0}, {0x1c3c9c, 0x2c50b8, 0x6a3088, 0xc04c24, 0xa03c18}))(cloth);
    filled(down(terraceAt, 600, {{0, {0, 0}}, {1, {0x080410, .35}}}))(cloth);
    weave(cloth);
    cloth.put(stage);
    // The balustrade goes on last: its lower rail hides the cloth's upper edge at 316, and its
    // posts stand in front of the pagodas' feet.
    balustrade(stage);
}

void dragon(cairo_t* c, Luck luck) { placed(dragonIn(luck, 176), {}, 1.05)(c); }
// The negative scale mirrors the tiger, and the shift by 210 brings it back into view: x = 100
// lands at 210 - 105 = 105.
void tiger(cairo_t* c, Luck luck) { placed(tigerIn(luck, 176), {210, 0}, -1.05, 1.05)(c); }

// ---------------------------------------------------------------- the fields

const Tones dragonGold{0xfffbc0, 0xffd030, 0xf0860c, 0x8a2c04}, tigerGreen{0xf4ffb0, 0xa4dc2c, 0x3c9418, 0x0c4010};
constexpr Hue scaly{0x7ad4ff, 0x2468dc, 0x0c1f7c}, furry{0xffc050, 0xf07c18, 0x982c04};

void hide(cairo_t* c, Size size) {
    filled(scaly.deep)(c);
    // A scale's colour depends on its distance from (122, 70), measured in an ellipse of 150 by
    // 90. At (197, 70) that is .5, halfway from light to deep; the clamp keeps everything outside
    // the ellipse deep.
    scales({0, 0}, {size.w, size.h}, 21, pi / 2 + .12, [=](Point at) {
        return mix(scaly.light, scaly.deep, std::clamp(std::hypot((at.x - 122) / 150, (at.y - 70) / 90), 0., 1.));
    })(c);
}

void fur(cairo_t* c, Size size) {
    filled(around({size.w / 2, size.h * .5}, size.w * .62, {0xffb040, 0xf07c18, 0xa83408}))(c);
    hairs(2600, {0, 0}, {size.w, size.h}, {{0xffe0a0, 0xf5841c, 0x9a3a0c}, 12, .6, .4, awayFrom({size.w / 2, size.h * .6})})(c);
    // Each stripe is written once for the left half and mirrored over the middle. They start
    // outside the picture, so no blunt end shows at its border.
    for (const char* stripe : {"-6,30 34,40 58,62", "-6,66 24,74 40,84", "-6,118 34,112 58,118", "40,-6 62,16 88,30", "96,-8 104,10 112,24"})
        for (const bool right : {false, true}) {
            const Shape half = strand(stripe, 19, 2);
            painted(right ? mirrored(half, size.w / 2) : half, 0x1c0a08)(c);
        }
}

// A bet other than "dragon" or "tiger" gets the divided picture. The beast has its own layer so
// that the rounding at the end cuts only this picture and not what the canvas already holds.
void blazon(cairo_t* c, std::string_view bet, Size size) {
    Layer beast(c);
    if (bet == "dragon") {
        hide(beast, size);
        greatEye(beast, {122, 84}, 92, dragonGold, true, scaly.body);
    } else if (bet == "tiger") {
        fur(beast, size);
        greatEye(beast, {122, 84}, 88, tigerGreen, false, furry.body);
    } else {
        const Line border{"134,-4 | 112,28 | 136,52 | 108,84 | 132,108 | 116,140 |"};
        fur(beast, size);
        greatEye(beast, {190, 86}, 44, tigerGreen, false, furry.body);
        // The fur already covers the whole field. The border, closed along the left side, forms
        // the region where the hide replaces it.
        clipped(facet(joined({border, "-6,140 | -6,-4"})), [=](cairo_t* c) {
            hide(c, size);
            greatEye(c, {54, 86}, 44, dragonGold, true, scaly.body);
        })(beast);
        // This layer serves only to cast the glow and is never put down itself. The visible bolt
        // is the tapering strand painted afterwards.
        Layer bolt = beast.blank();
        drawn(facet(border), white, 4)(bolt);
        shadow(beast, bolt, 0xffe080, {}, 7, 2.4);
        painted(strand(border, 7, 4), 0xfffbe0)(beast);
    }
    innerShadow(beast, {0x04020c, .9}, {0, 5}, 10, 1.2);
    fade(beast, painted(plate(0, 0, size.w, size.h, 12), white));
    beast.put(c);
}

// A field: lacquer in a gold frame.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) { panel(c, area, corner, hue, {&metal::gold, std::min(5., area.h * .07)}); }

// The tile's picture: dragon and tiger face each other, with a card under each chin.
void hero(Figure& figure) {
    figure.mark(placed(dragonBust, {0, 4}, .47));
    figure.mark(placed(tigerBust, {180, 4}, -.47, .47));
    const Shape cloud = together({disc({13, 94}, 9), disc({28, 92}, 12), disc({44, 96}, 10), plate(2, 94, 58, 13, 6.5)});
    const Shape curls = together({curve("20,98 21,88 30,86 33,94 27,96"), curve("40,101 44,93 50,97"), curve("8,99 11,92 16,95")});
    figure.addPair(matter::paper, cloud, down(80, 108, {0xfffaf0, 0xffd0a0}), drawn(curls, 0xe07a48, 1.5));
    // The cards lie 28 to either side of the tile's middle at 90 and tilt by opposite angles.
    figure.stamp([](cairo_t* c) { card(c, {62, 102}, 36, {king, Suit::spade}, -.2); });
    figure.stamp([](cairo_t* c) { card(c, {118, 102}, 36, {9, Suit::heart}, .2); });
}

// The light on a winner's field: lightning from the beast's jaws.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xfff4c0, .5}, {0xffb040, .2}, 18);
    const double x = size.w / 2;
    Layer bolts(c);
    // Both branches start on corners of the trunk, so those points must change together. The trunk
    // has six points and is drawn 11 wide; the branches have four and get 7.
    for (const Line& fork : {Line{{x, 0}, {x + 22, 70, corner}, {x - 12, 96, corner}, {x + 26, 190, corner}, {x - 8, 214, corner}, {x + 10, size.h}},
                             Line{{x - 12, 96}, {x - 56, 160, corner}, {x - 40, 180, corner}, {x - 92, 290}},
                             Line{{x + 26, 190}, {x + 74, 240, corner}, {x + 60, 262, corner}, {x + 98, size.h}}})
        painted(strand(fork, fork.size() > 4 ? 11 : 7, 2), white)(bolts);
    shadow(c, bolts, 0xffc030, {}, 10, 2.6);
    bolts.put(c);
}

}  // namespace

TileLook tile() { return {"casino_dragontiger", "Dragon Tiger", 0xe8641e, 0x2f6fe0, metal::gold, hero, typeface::saloon, "龙虎", "Rồng Hổ", {}, "เสือมังกร"}; }

CardLook look() {
    // The sides are in the same order as the onlookers, dragon before tiger. The onlookers' names
    // are also the ones that `blazon` compares with.
    return {.table = tableLookOf(tile(), polished(lacquer), 0x6a5ac0, 0x34248a, 0xffd45c),
            .back = lacquer, .ground = {0x6a5ac0, 0x241850, 0x100a2c},
            .sides = {hue::red, {0xffd070, 0xe8841e, 0x8a3806}}, .tie = hue::green,
            .scene = scene, .surface = surface,
            .onlookers = {{"dragon", dragon}, {"tiger", tiger}}, .beam = winnersLight, .blazon = blazon};
}

}  // namespace art::casino_dragontiger
