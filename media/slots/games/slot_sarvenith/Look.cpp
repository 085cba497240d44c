/*
 * Fills in the slot's look: which function draws each symbol, the colours and materials, the
 * winning figures, the scene and the frame. One scale shape serves both the frame's relief and the
 * pattern, and the dragon's wing returns in the crest.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_sarvenith {

// The shape is one unit wide and runs from -.5 to .58 in height, so h = 13 gives about 14.
static Shape dragonScale(Point middle, double w, double h) {
    return moved(scaled(blob("0,-.5 .5,-.4 | .42,.14 0,.58 | -.42,.14 -.5,-.4 |"), {0, 0}, w, h), middle);
}

static void clawCorner(Figure& figure, Point place, Point inward) {
    // The frame's corner is held by a scaled foot with claws.
    const double diagonal = angleOf({0, 0}, inward);
    const Point heel = polar(place, diagonal, -15);
    figure.add(matter::hide, oval(heel, 21, 15, diagonal + pi / 2), down(heel.y - 16, heel.y + 16, {0xffb060, 0xc84c18}));
    // The middle toe comes last and lies over the other two. The turn shrinks along a toe, from
    // .75 at the joint to .6, .375 and .15 at the claw's tip, which bends the claw back towards
    // the diagonal.
    for (const double turn : {-.75, .75, 0.}) {
        const Point joint = polar(heel, diagonal + turn, 17), nail = polar(heel, diagonal + turn * .8, 27);
        figure.add(matter::hide, strand({heel, joint, nail}, 15, 11), down(place.y - 20, place.y + 20, {0xffa050, 0xd05818}));
        figure.add(matter::horn, strand({nail, polar(nail, diagonal + turn * .5, 8), polar(nail, diagonal + turn * .2, 16)}, 10, 1), 0xfff4dc);
    }
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", volcano}, {"W1", dragon}, {"A", knight}, {"B", lady}, {"C", keep}, {"D", treasure}, {"E", map}};
    look.base = 0x48101c;  // a dark red, since the dragon would be hard to see on the tile's bright red
    look.metal = &metal::bronze;
    look.reels = 0x344480;
    look.reelMaterial = reelMaterial::stones;
    look.ranks = letters::enamelled(metal::gold);
    // The dragon is drawn looking left, so the mirroring makes him look right.
    look.winner = mirrored(cheering(dragonRises, 0x240604), 150);
    look.companion = cheering(ladyCheers, 0x24080c);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::iron,
                  .enamel = {0xffb428, 0xe0500c, 0x901808},
                  .glow = 0xffb428,
                  .repeat = 15,
                  .relief = [](double length, int) { return turned(dragonScale({length / 2, 0}, 15, 13), {length / 2, 0}, -pi / 2); },
                  .inlay = {},
                  .corner = clawCorner,
                  .crest = [](Figure& figure, Point centre) {
                      // The gem follows the wings and covers the place where they meet.
                      for (const double side : {-1., 1.}) dragonWing(figure, centre + Point{side * 8, 8}, .7, .7, side);
                      cabochon(figure, centre, 15, 17, 0xff7818, metal::gold);
                  }};
    look.pattern = [](Point centre, double size) { return dragonScale(centre, size * 1.2, size * 1.4); };
}

}  // namespace art::slot_sarvenith
