// The figures that cheer beside the amount won: a parrot that has dived for a ruby, and a submarine that leaps out of
// the gold.
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

// The parrot has brought the largest ruby up in his claw.
void surfacedParrot(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0x78c0ff, 0x2068f0, 0x0c2c98}, {0xfff080, 0xffc020, 0xc07008}, {0xff8868, 0xf02820, 0x980c10}}};
    // A shank holds three points: thigh, ankle and the spot where the toes spread. An outer toe
    // leaves at 1.3 times its angle and returns to the plain angle at its tip, .975 and then .75
    // radians, so it bows out and hooks back like a claw.
    const auto foot = [&](const Line& shank, double grip) {
        figure.add(matter::feather, together({strand({shank[0], shank[1]}, 42, 22), disc(shank[1], 11)}), along(shank[0], shank[1], {0xff5840, 0xb01418}));
        figure.add(matter::horn, strand({shank[1], shank[2]}, 11, 9), 0xf0a030);
        for (const double toe : {-.75, 0., .75}) {
            const Point tip = polar(shank[2], grip + toe, 26);
            figure.add(matter::horn, strand({shank[2], polar(shank[2], grip + toe * 1.3, 15), tip}, 9, 4), 0xf0a030);
        }
    };
    // The tail goes in first because the body painted later hides the common root at {84, 292}.
    for (int i = 0; i < 5; i++) feather(figure, {{84, 292}, Point{84, 292} + dial(-2.3 + i * .16, 92), 10, 0x980c10, i % 2 ? 0xff4830u : 0x2c8cffu, 8});
    raisedWing(figure, {52, 214}, -1, 176, wing, .5);
    raisedWing(figure, {132, 214}, 1, 136, wing, 1);
    // This leg stands behind the body, so it is painted before it; the other leg has to wait until
    // after the ruby.
    foot({{72, 292}, {62, 318}, {58, 332}}, pi / 2);
    // The colour of the small feathers depends on their distance from {94, 262}, measured on an
    // ellipse of 40 by 56. Up to .7 they are yellow and from 1.1 on red; a feather at {94, 206}
    // has distance 1 and lies three quarters of the way through that band.
    figure.add(matter::feather, blob("60,186 92,176 124,186 142,222 140,268 118,304 92,314 66,304 44,268 42,222"),
               around({76, 206}, 120, {0xff8060, 0xf02820, 0x900c14}),
               all({painted(oval({94, 262}, 34, 50), {0xffd048, .95}),
                    plumage({40, 180}, {146, 316}, 15, 12, [](Point at) { return mix(0xffe070, 0xe01c1c,
                                                                                     smooth(.7, 1.1, std::hypot((at.x - 94) / 40, (at.y - 262) / 56))); })}));
    figure.add(matter::feather, strand({{92, 150}, {92, 206}}, 56, 66), 0xd82420);
    figure.add(matter::hide, wire("46,238 92,262 138,238", 12), 0x5c3018);
    for (const auto& [x, y] : {std::pair{66., 246.}, {92., 252.}, {118., 246.}}) figure.add(matter::cast(metal::steel), plate(x - 8, y, 16, 18, 3));
    figure.add(matter::cast(metal::copper), blob("50,178 | 92,190 134,178 | 144,200 92,222 40,200 |"));
    pasted(figure, {150, 134}, {92, 132}, 1.12, [](Figure& helmet) { divingHelmet(helmet, 1); }, .08);
    cutGem(figure, "170,196 186,186 206,190 216,206 208,228 190,240 172,230 164,212", 0xff2858);
    // Comes after the stone, so that the toes close over its face instead of vanishing behind it.
    foot({{122, 286}, {160, 268}, {182, 252}}, -1.3);
    // The remainder of y by 7 varies the sizes without a random source, so they are the same on
    // every call: y 14 gives 6 and y 90 gives 12.
    for (const Point at : Line("20,40 156,96 34,14 168,152 8,90")) bubble(figure, at, 6 + std::fmod(at.y, 7));
}

// The boat is pasted between two groups of jets, so that water rises both behind and in front of
// it. One paint, running from y 120 to 320, serves both groups, which keeps their colour equal at
// equal height.
void breachingSubmarine(Figure& figure) {
    const Paint water = along({0, 120}, {0, 320}, {0xffffff, 0x88f0e8, 0x18a0a8});
    for (const char* jet : {"240,316 276,250 284,190 270,140", "180,316 136,270 124,230 130,196", "220,320 206,260 218,210"}) figure.add(matter::glass,
                                                                                                              strand(jet, 40, 4), water);
    // The figure has no phase of its own, so the boat is drawn at phase 0, where its screw shows
    // at full spread.
    pasted(figure, {150, 134}, {214, 196}, -1.36, [](Figure& boat) { submarine(boat, 0); }, .42);
    for (const char* jet : {"270,320 262,276 280,246", "170,320 164,286 144,262", "222,326 228,290 214,268"}) figure.add(matter::glass, strand(jet, 36, 3),
                                                                                                                         water);
    for (const Point at : Line("140,170 284,120 258,96 128,214 290,160")) drop(figure, at, 17, 0xa8fff0);
}

}  // namespace art::slot_abrentil
