// The lottery's tile in lobbies, the same for both screens: the balls 4, 0, 7 and 2 leap out of a glass drum.
#include "media/fourd/Tile.h"

#include "media/paint/Text.h"

namespace art {

namespace {

void ball(Figure& p, Point at, double radius, Colour colour, const char* digit, double lean) {
    const Drawing face = all({painted(disc(at, radius * .7), white),
                              [=](cairo_t* c) {
                                  cairo_translate(c, at.x, at.y);
                                  cairo_rotate(c, lean);
                                  painted(lettering(digit, {typeface::heavy, radius * 1.2}, {0, 0}), 0x141c44)(c);
                              }});
    p.add(matter::lacquered, disc(at, radius), colour, face);
}

void drum(Figure& p) {
    constexpr Point middle{90, 100};
    constexpr double radius = 28;
    p.add(matter::forged(metal::gold, 3), facet("72,113 108,113 118,130 62,130"));
    p.mark(disc(middle, radius), around(middle, radius, {{0, {0x0e2a78, .9}}, {.8, {0x2f62c8, .85}}, {1, {0xd8ecff, .95}}}));
    constexpr std::uint32_t waiting[] = {0xff7a1a, 0x9a5cf8, 0xf0324a, 0x20b85a, 0xffd23c, 0x36b8f0};
    for (int i = 0; const Point at : {Point{74, 107}, {85, 114}, {98, 114}, {108, 106}, {80, 98}, {101, 96}})
        p.add(matter::lacquered, disc(at, 7), waiting[i++]);
    p.mark(drawn(arc(middle, radius - 6, -2.8, -1.9), {0xffffff, .7}, 3.4));
    // The drum's frame, and the collar of its opening.
    p.add(matter::cast(metal::gold), ring(middle, radius + 3, radius - 2));
    p.add(matter::forged(metal::gold, 2.4), plate(73, 68, 34, 8, 4));
}

// The balls leap between the edges of the narrowest tile, and below the number of players.
void leapingBalls(Figure& p) {
    drum(p);
    struct Leap {
        const char* digit;
        Point at;
        Colour colour;
        double lean;
    };
    for (const auto& [digit, at, colour, lean] : {Leap{"4", {54, 69}, 0xffd23c, -.3}, {"0", {69, 37}, 0xff5a4c, -.12},
                                                  {"7", {111, 37}, 0x3cd07a, .12}, {"2", {126, 69}, 0xffa030, .3}})
        ball(p, at, 17, colour, digit, lean);
}

}  // namespace

TileLook lotteryTile() { return {"number_4d", "4D Lottery", 0x1d52bc, 0xffd23c, metal::gold, leapingBalls, typeface::sport, "万字彩票",
                                 "Xổ Số 4D", "Togel 4D", "หวย 4D"}; }

}  // namespace art
