#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

#include <utility>

namespace art::slot_elmaquin {

void oilLamp(Figure& figure, const Tones& metal, Colour stone, double lid) {
    const Matter cast = matter::cast(metal);
    figure.add(cast, wire("112,70 126,56 140,62 138,80 122,90 108,90", 6));
    figure.add(cast, blob("72,94 | 92,94 | 94,103 106,109 | 58,109 | 70,103"));
    figure.add(cast, blob("8,58 | 20,58 | 34,70 50,69 64,61 100,61 118,74 110,92 82,100 52,93 28,80"));
    figure.add(matter::enamel, strand("48,77 66,82 84,83 102,81 117,76", 7, 7), stone * .8);
    figure.add(cast, moved(together({blob("62,63 | 68,52 82,46 96,52 102,63 |"), disc({82, 42}, 5.4)}), {0, -lid}));
    cabochon(figure, {82, 83}, 7, 8, stone, metal);
    for (const double x : {62., 102.}) pearl(figure, {x, 81}, 2.8);
}

void smoke(Figure& figure, const Line& way, double width, Colour colour) {
    const Matter vapour{.depth = .5, .ambient = .86, .diffuse = .4, .gloss = .05, .rim = .7, .soft = 1.4};
    const Line puffs = placesAlong(way, 7);
    const double shadows = std::exchange(figure.contact.strength, .18);
    figure.add(vapour, strand(way, 3, width), colour);
    for (std::size_t i = puffs.size() / 3; i < puffs.size(); i++) {
        const double grown = double(i + 1) / double(puffs.size());
        figure.add(vapour, disc(puffs[i] + Point{0, (i % 2 ? .2 : -.2) * width * grown}, width * .52 * grown),
                   mix(colour, white, .45 * grown * double(i % 3) / 2));
    }
    figure.contact.strength = shadows;
}

void magicLamp(Figure& figure, double phase) {
    const double drift = 4 * swing(phase, 2);
    smoke(figure, {{14, 60}, {12 + drift, 42}, {30, 26}, {56 - drift, 20}, {84, 18 + drift / 2}}, 24, 0xb058f8);
    oilLamp(figure, metal::gold, 0x18c8d8, 5 * pulse(phase, 4));
    figure.mark(star({116, 28}, 4, 9 + 4 * pulse(phase, 2), 2), 0xffd848);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x301008, .95});
}

}  // namespace art::slot_elmaquin
