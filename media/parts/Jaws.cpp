/*
 * Builds a dragon's head from overlapping parts, painted from back to front. dragonHead fixes that
 * order, because each part hides the loose ends of the ones before it: the far antler and the mane
 * come first, then the throat, then each row of fangs just before the jaw that covers its roots.
 * The near antler, ear, eye, brows and whiskers lie on top. The helpers share one set of
 * coordinates, so a part that moves must take its neighbours along.
 */
#include "media/parts/Jaws.h"

#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Scales.h"

namespace art {

// Each line must run from root to tip, because the strand narrows from `width` to .6. The roots
// end bluntly, so draw the jaw over them afterwards.
void fangs(Figure& figure, std::initializer_list<Line> teeth, double width) {
    for (const Line& tooth : teeth) figure.add(matter::horn, strand(tooth, width, .6), 0xfffaf0);
}

void throat(Figure& figure, const Shape& mouth, const Line& tongue) {
    // These bounds don't follow `mouth`: a mouth must lie roughly between x = 110 and 180 to show
    // the change from dark to red.
    figure.mark(mouth, along({110, 0}, {180, 0}, {0x2a0410, 0x7a1024}));
    figure.add(matter::wax, strand(tongue, 10, 3), along(tongue.front(), tongue.back(), {0xa01830, 0xff6a78}));
}

namespace {

constexpr Colour dragonGold = 0xffd45c, dragonCream = 0xfff0c0;

void dragonMane(Figure& figure) {
    for (const Point tip : Line{"48,128 28,106 14,82 16,56 34,34"})
        lock(figure, {{88, 80}, tip, 12, 7, 0xb01c14, 0xff8a24});
    for (const Point tip : Line{"66,126 44,104 36,76 48,50"}) lock(figure, {{92, 80}, tip, 9, 6, 0xe8541c, 0xffd45c});
    // The root follows the tip: a tip at 116,160 gives a lock that starts at 126,124.
    for (const Point tip : Line{"116,160 132,164 148,158"})
        lock(figure, {{tip.x + 10, 124}, tip, 6.5, -4, 0xe8541c, 0xffd45c});
}

void antler(Figure& figure, Point by, double light) {
    const Shape horn = together({strand("104,52 90,30 68,16 40,10", 12, 2), strand("88,29 88,16 80,3", 7, 1.5),
                                 strand("70,18 56,24 44,24", 6, 1.2)});
    figure.add(matter::horn, moved(horn, by), along({104, 52}, {40, 8}, {{0, Colour(0xd89020) * light}, {1, dragonCream * light}}));
}

void dragonSkull(Figure& figure, const Hue& hide) {
    Clay clay(figure);
    clay.mass(blob("72,72 84,50 108,42 128,52 146,63 160,57 175,53 189,63 190,80 181,93 | 152,91 130,95 110,94 | "
                   "106,108 90,114 74,98"),
              .6);
    // The negative height of the last oval sinks a hollow at 119,67, into which dragonHead later
    // sets the eye at 121,68.
    clay.swell(oval({175, 68}, 13, 12), 6).swell(oval({92, 92}, 16, 16), 5).swell(oval({119, 67}, 14, 9), -3);
    clay.crease(drawn(together({curve("138,60 136,68 140,76"), curve("147,65 145,72 148,79"), curve("156,62 154,70 157,79")}),
                      white, 1.6),
                2);
    clay.finish(matter::hide, [&](cairo_t* c) {
        filled(glazed(40, 125, hide))(c);
        // The clip keeps the scales on the cheek, so the snout stays smooth around its creases.
        clipped(oval({86, 84}, 22, 36),
                scales({60, 40}, {112, 120}, 7, pi, [&](Point) { return mix(hide.body, hide.light, .25); }))(c);
    });
    figure.add(matter::horn, strand("187,84 178,92 152,89 130,93 112,91 104,98 110,106", 6.5, 3), dragonGold);
    figure.mark(drawn(curve("183,72 178,65 171,67 173,74 178,73"), 0x0a1450, 3));
}

}  // namespace

void dragonHead(Figure& figure, const Hue& hide, double closed) {
    antler(figure, {20, 0}, .75);
    dragonMane(figure);
    throat(figure, blob("104,92 | 176,88 | 160,104 168,124 | 130,118"), "116,106 140,111 160,106 176,112 188,106");
    fangs(figure, {"166,125 169,116 168,109", "152,123 154,114", "140,119 141,112"}, 6);
    // The lower fangs start just below this jaw's upper edge, so it hides their roots.
    figure.add(matter::hide, blob("92,96 118,106 146,119 176,121 | 172,133 146,138 112,130 88,116"),
               glazed(96, 146, hide), drawn(curve("110,104 146,120 176,122"), dragonGold, 6));
    fangs(figure, {"174,88 176,100 172,111", "160,88 160,100", "148,88 148,99", "136,90 136,100"}, 6.5);
    dragonSkull(figure, hide);
    antler(figure, {}, 1);
    figure.add(matter::hide, leaf({88, 66}, {56, 50}, 9, 3), along({88, 66}, {56, 50}, {{0, hide.body}, {1, mix(hide.light, white, .4)}}));
    eyeIn(figure, {.centre = {121, 68}, .radius = 7, .bright = 0xffe45c, .dark = 0xe0560a, .lid = hide.body, .slit = .45, .closed = closed},
          almond({134, 73}, {107, 63}, 8, 7));
    for (const Point tip : Line{"98,52 102,40 116,36"}) lock(figure, {{135, 65}, tip, 4.6, 3, 0xe8541c, 0xffe890});
    figure.add(matter::cast(metal::gold), strand("166,80 150,82 140,104 150,146 178,164 190,150 180,142", 3.8, 1.4));
    figure.add(matter::cast(metal::gold), strand("180,56 186,38 172,24 158,30 164,40", 3.4, 1.2));
}

}  // namespace art
