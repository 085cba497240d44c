// The diving parrot has come up, and the submarine leaps out of the gold.
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

void surfacedParrot(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0x78c0ff, 0x2068f0, 0x0c2c98}, {0xfff080, 0xffc020, 0xc07008}, {0xff8868, 0xf02820, 0x980c10}}};
    raisedWing(figure, {54, 238}, -1, 178, wing, .62);
    raisedWing(figure, {124, 240}, 1, 150, wing, .72);
    // A diver's suit of canvas, with lead at its belt.
    figure.add(matter::cloth, blob("46,218 92,194 138,218 140,238 121,260 140,288 150,344 | 34,344 | 44,288 63,260 44,238"),
               along({40, 210}, {150, 340}, {0xffe0a0, 0xc88838, 0x6c3c14}),
               all({drawn(together({curve("92,230 92,344"), curve("62,226 70,242 66,258"), curve("122,226 114,242 118,258")}), {0x5c3010, .5}, 3),
                    drawn(together({curve("44,296 92,306 140,296")}), 0xe02828, 8)}));
    figure.add(matter::hide, wire("64,260 92,267 120,260", 13), 0x5c3018);
    for (const double x : {74., 92., 110.}) figure.add(matter::cast(metal::steel), plate(x - 7, 256 + (x == 92 ? 3 : 0), 14, 15, 3));
    figure.add(matter::cast(metal::copper), blob("52,204 | 92,214 132,204 | 142,226 92,244 42,226 |"));
    pasted(figure, {150, 134}, {92, 162}, 1.26, [](Figure& helmet) { divingHelmet(helmet, 1); });
    for (const Point at : Line("20,60 152,140 34,26 166,176 8,110")) bubble(figure, at, 6 + std::fmod(at.y, 7));
}

void breachingSubmarine(Figure& figure) {
    const Paint water = along({0, 120}, {0, 320}, {0xffffff, 0x88f0e8, 0x18a0a8});
    for (const char* jet : {"240,316 276,250 284,190 270,140", "180,316 136,270 124,230 130,196", "220,320 206,260 218,210"}) figure.add(matter::glass,
                                                                                                              strand(jet, 40, 4), water);
    pasted(figure, {150, 134}, {214, 196}, -1.36, [](Figure& boat) { submarine(boat, 0); }, .42);
    for (const char* jet : {"270,320 262,276 280,246", "170,320 164,286 144,262", "222,326 228,290 214,268"}) figure.add(matter::glass, strand(jet, 36, 3),
                                                                                                              water);
    for (const Point at : Line("140,170 284,120 258,96 128,214 290,160")) drop(figure, at, 17, 0xa8fff0);
}

}  // namespace art::slot_abrentil
