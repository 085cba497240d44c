#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/Machine.h"

namespace art::slot_jorrelin {

static void ropeKnot(Figure& figure, const Foot& foot) {
    const double sag = 3 * swing(foot.phase, 2), knot = foot.rank % 2 ? foot.left + 12 : foot.right - 12, y = foot.y - 12;
    for (double lower : {0., 7.})
        rope(figure, {{foot.left + 2, y + lower - 3}, {(foot.left + foot.right) / 2, y + lower + 3 + sag}, {foot.right - 2, y + lower - 3}}, 6);
    rope(figure, {{knot - 8, y + 17}, {knot + 5, y}, {knot, y - 7}, {knot - 5, y}, {knot + 9, y + 17}}, 6);
}

static Shape helm(Point centre, double size) {
    std::vector<Shape> parts{ring(centre, size * .72, size * .52), disc(centre, size * .22)};
    for (int i = 0; i < 8; i++) parts.push_back(wire({centre, polar(centre, i * pi / 4, size * .94)}, size * .14));
    return together(parts);
}

static void shipsWheel(Figure& figure, Point centre, double size) {
    figure.add(matter::lacquered, helm(centre, size), 0xc87838);
    figure.add(matter::cast(metal::gold), together({ring(centre, size * .66, size * .58), disc(centre, size * .2)}));
}

// Her spyglass has found the gold.
static void captainLooksOut(Figure& figure) {
    const Cheerer her{.face = {.centre = {92, 144}, .size = 35.5, .skin = 0xd08c5c}, .cloth = {0xff6858, 0xd02430, 0x6c0818}, .broad = 1.2, .cuff = 0xffc850};
    const auto portrait = [&](const auto& part) { zoomed(figure, {69, 63}, her.face.centre, 1.42, part); };
    portrait(solmeresHair);
    trunk(figure, her, 340, [](cairo_t* c) {
        const Shape waistcoat = blob("66,190 | 92,216 118,190 | 124,260 122,340 | 62,340 | 60,260");
        painted(waistcoat, along({60, 0}, {124, 0}, {0x38d8c8, 0x0c8088}))(c), drawn(waistcoat, 0xffc850, 5)(c);
        for (double y = 232; y < 330; y += 20) painted(disc({92, y}, 4.4), 0xffe080)(c);
    });
    ruffle(figure, "72,198 82,210 92,216 102,210 112,198", 18, 0xfff8ec);
    raisedArm(figure, her, -1, {-2.2, 3.6}, {-1.2, 4.2}, Palm::clenched);
    portrait(solmeresHead);
    const Point elbow{2.5, 3.3}, wrist{2.4, 1.7}, grip = gripOf(her, elbow, wrist);
    const auto tube = [&](double from, double to, double width) { return strand({grip + dial(.6, from), grip + dial(.6, to)}, width, width * 1.08); };
    figure.add(matter::cast(metal::gold), tube(-36, -10, 14));
    figure.add(matter::lacquered, tube(-16, 24, 20), 0x7a3418);
    figure.add(matter::cast(metal::gold), together({tube(20, 54, 26), tube(48, 58, 31)}));
    figure.add(matter::glass, oval(grip + dial(.6, 59), 14, 6, .6), 0x9af4ff);
    raisedArm(figure, her, 1, elbow, wrist, Palm::clenched);
}

// Her gun has just spoken, and the parrot applauds.
static void gunAndMacaw(Figure& figure) {
    figure.lamp({134, 196}, 60, {0xffe0b0, .9});
    pasted(figure, {150, 134}, {194, 255}, -1.3, [](Figure& gun) { cannon(gun, .3); });
    pasted(figure, {150, 134}, {237, 104}, 1.16, [](Figure& bird) { macaw(bird, .25); });
}

void dress(SlotLook& look) {
    look.cloth = 0x0c6c6c;
    look.base = 0x6a1e0c;
    look.symbols = {{"icon_chest", seaChest}, {"icon_captain", solmere}, {"icon_bird", macaw}, {"icon_ship", theJorrelin}, {"icon_canon", cannon}};
    look.reels = 0x6c3090;
    look.ranks = letters::carved(0xc08048);
    look.ranks.foot = ropeKnot;
    look.winner = cheering(captainLooksOut, 0x1c0810);
    look.companion = cheering(gunAndMacaw, 0x1c0810);
    look.triumph = triumph();
    look.scene = scene;
    look.frame = {.metal = &metal::gold,
                  .enamel = {0x8a4820, 0x5a2810, 0x3c1808},
                  .glow = 0xff9a48,
                  .repeat = 8,
                  .relief = [](double length, int) { return leaf({-1, 6}, {length + 2, -6}, 2.8); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { shipsWheel(figure, place, 27); },
                  .crest = [](Figure& figure, Point centre) { shipsWheel(figure, centre + Point{0, 4}, 31); }};
    look.pattern = helm;
    look.more = [](Gallery& gallery, const SlotGame& game) {  // the reels glow from the fire
        gallery.add(game.spec.reel.freeBack.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
            const Area whole{0, 0, wanted.size.w, wanted.size.h};
            clipped(plate(whole, 8), [&](cairo_t* c) { reelGlass(c, whole, look, 0x8c1c14); })(c);
        });
    };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 3); };
}

}  // namespace art::slot_jorrelin
