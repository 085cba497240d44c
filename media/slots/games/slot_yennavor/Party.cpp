// Who celebrates what is won: the hare, who has a carrot in summer and a snowball in winter.
#include "media/parts/BeastBody.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

static void emblems(Figure& figure, std::initializer_list<std::tuple<Season, Point, double>> all) {
    for (const auto& [season, at, size] : all) emblemOf(figure, season, at, size, at.x * .02);
}

// The caller gives only the pose; droop and colours are set here and replace any that came with
// it. The tail goes to the side away from the turn, and a turn of zero counts as positive: in
// summer it lands at (38, 326).
static void body(Sculpture& hare, Season season, const BeastBody& paws) {
    BeastBody body = paws;
    body.droop = 26, body.coat = body.foot = coatOf(season), body.belly = mix(body.coat, white, .75);
    beastBody(hare, body);
    hare.mass(finish::wool).ball(body.neck + Vec{body.turn < 0 ? 54. : -54., 140, -20}, 20, white);  // his tail
}

// With the largest carrot of the year.
void summerHare(Figure& figure) {
    emblems(figure, {{Season::spring, {18, 46}, 15}, {Season::spring, {154, 150}, 13}, {Season::summer, {162, 44}, 15}, {Season::summer, {20, 300}, 18}});
    Sculpture hare;
    body(hare, Season::summer, {.turn = .25, .neck = {92, 186, 0}, .left = {-62, -30, 20}, .right = {30, 42, 66}, .rightWay = {.9, -.2, .3}});
    Mass& carrot = hare.mass({.gloss = .3, .focus = 20, .flesh = .3}, 3);
    // The sine passes .93 only near its crests, which gives thin dark rings about 14 units apart
    // down the carrot. The inner sine of x bends them, so they do not look ruled.
    carrot.chain({{{150, 182, 40}, 23}, {{136, 222, 46}, 18}, {{118, 268, 48}, 8}, {{110, 288, 48}, 2}}, 0xff7c14).pattern([](Vec at, Colour before) {
        return std::sin(at.y * .45 + std::sin(at.x * .2)) > .93 ? mix(before, 0xb03c08, .6) : before;
    });
    // The more a leaf leans, the lower its tip: at -.1 it ends near y 123, at .7 near 132, so the
    // four make a rounded tuft.
    for (const double lean : {-.5, -.1, .3, .7}) hare.mass(finish::silk, 3)
        .chain({{{152, 168, 40}, 5}, {{154 + lean * 24, 146, 42}, 6}, {{156 + lean * 54, 122 + std::abs(lean) * 14, 44}, 2}}, 0x40c038);
    haresHead(hare, Season::summer, Joint({92, 130, 30}, {.turn = .34, .nod = .03, .tilt = .08}), 47, .3);
    hare.put(figure);
}

// With the first snowball.
void winterHare(Figure& figure) {
    emblems(figure, {{Season::winter, {286, 44}, 15}, {Season::winter, {150, 232}, 16}, {Season::autumn, {146, 44}, 14},
                     {Season::autumn, {284, 296}, 18}});
    Sculpture hare;
    body(hare, Season::winter, {.neck = {204, 186, 0}, .left = {-62, -20, 34}});
    hare.mass(finish::wool).ball({138, 134, 40}, 21, white);
    Mass& scarf = hare.mass(finish::wool, 5);
    // The first chain goes round the neck and the second is the hanging end. Both share one
    // pattern, and the limit at y 204 keeps the pale stripes, one about every 15 units, to the
    // hanging end.
    scarf.chain({{{168, 186, 10}, 9}, {{188, 194, 36}, 11}, {{214, 194, 38}, 11}, {{240, 184, 10}, 9}}, 0xf02838)
        .chain({{{190, 196, 42}, 9}, {{184, 226, 46}, 10}, {{188, 252, 48}, 10}}, 0xf02838)
        .pattern([](Vec at, Colour before) { return std::sin(at.y * .42) > .55 && at.y > 204 ? Colour(0xfff4e8) : before; });
    haresHead(hare, Season::winter, Joint({204, 130, 30}, {.turn = -.3, .nod = .03, .tilt = -.08}), 47, .3);
    // The sculpture reaches the figure only here, after the emblems, so the hare stands in front
    // of them.
    hare.put(figure);
}

}  // namespace art::slot_yennavor
