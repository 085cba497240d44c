#include "media/parts/Motion.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ulvarine {

// A corner of the net, with the ball in it.
static void goalNet(Figure& figure, const Foot& foot) {
    const Shape bulge = blob({{foot.left, foot.y - 9, corner}, {(foot.left + foot.right) / 2, foot.y - 3}, {foot.right, foot.y - 9, corner},
                              {foot.right - 6, foot.y + 4}, {foot.left + 6, foot.y + 4}});
    figure.mark(painted(bulge, {0x0a2060, .45}, [&](cairo_t* c) {
        for (double x = foot.left - 30; x < foot.right + 30; x += 9)
            for (const double slant : {-28., 28.}) drawn(curve({{x, foot.y - 20}, {x + slant, foot.y + 8}}), white, 1.2)(c);
    }));
    figure.mark(drawn(bulge, white, 2));
    football(figure, {foot.rank % 2 ? foot.left + 10 : foot.right - 10, foot.y - 5 - 16 * pulse(foot.phase, 2)}, 10, white, 0x1c2038, foot.phase * fullTurn);
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", whistle}, {"W1", goldenBall}, {"A", striker}, {"B", boots}, {"C", gloves}, {"D", scarf}, {"E", trumpet}};
    look.ranks = goalNet;
    look.scene = scene;
    look.bonusScene = penaltySpot;
    for (const Colour patches : {0xe81c34, 0xff8410, 0xe8c008, 0x1464f0, 0x9030e8, 0xf038a8})
        look.covers.push_back({[patches](Figure& figure, double) {
            football(figure, {75, 70}, 60, white, patches, patches.g * 3);
            figure.outline({0x0c1024, .95});
        }});
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x48d038, 0x189030, 0x0c5c2c},
                  .glow = 0xc8ecff,
                  .repeat = 16,
                  .relief = [](double length, int) { return together({wire({{0, -7}, {length, 7}}, 1.6), wire({{0, 7}, {length, -7}}, 1.6)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { football(figure, place, 16, white, 0x1c2038); },
                  .crest = [](Figure& figure, Point centre) { football(figure, centre, 24, 0xffd838, 0xb05c08); }};
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .7, size * .57); };
    look.lineBox = [](Point middle, double w, double h) {
        return moved(scaled(facet("-.5,0 -.36,-.5 .36,-.5 .5,0 .36,.5 -.36,.5"), {0, 0}, w, h), middle);
    };
}

}  // namespace art::slot_ulvarine
