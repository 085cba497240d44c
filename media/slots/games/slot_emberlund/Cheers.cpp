// Two of the masked acrobats: he leaps with both blades, she lets her stars fly.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static Cheerer acrobat(Point head, const Hue& suit, Colour scarf, bool man) {
    return {.face = {.centre = head, .size = 31, .skin = 0xffc898, .man = man}, .cloth = suit, .broad = man ? 1.04 : 1.12, .sleeve = .8, .cuff = scarf};
}

static void harness(cairo_t* c, double x, Colour scarf) {
    drawn(together({curve({{x - 60, 190}, {x + 40, 300}}), curve({{x + 60, 190}, {x - 40, 300}})}), scarf * .7, 11)(c);
    drawn(together({curve({{x - 60, 190}, {x + 40, 300}}), curve({{x + 60, 190}, {x - 40, 300}})}), alpha(white, .25), 2)(c);
}

void leapingNinja(Figure& figure) {
    constexpr Colour scarf = 0xf02430;
    const Cheerer him = acrobat({92, 148}, nightSuit, scarf, true);
    const Point left[]{{-2.1, .6}, {-1.75, -1.1}}, right[]{{2.3, 1.6}, {1.85, .1}};
    for (const double drop : {0., 24.})
        figure.add(matter::silk, strand({{70, 190}, {34, 214 + drop}, {14, 200 + drop}, {-8, 226 + drop}}, 20, 8), scarf);
    const Point a = gripOf(him, left[0], left[1]), b = gripOf(him, right[0], right[1]);
    longSword(figure, a + Point{-15, 13}, a + Point{92, -64});
    longSword(figure, b + Point{9, 20}, b + Point{-46, -104});
    raisedArm(figure, him, -1, left[0], left[1], Palm::clenched);
    raisedArm(figure, him, 1, right[0], right[1], Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) { harness(c, 92, scarf); });
    figure.add(matter::forged(metal::silver, 4), disc({92, 246}, 15));
    figure.add(matter::chased(metal::silver, 4), star({92, 246}, 4, 11, 4.6));
    figure.add(matter::silk, strand({{50, 188}, {92, 208}, {134, 188}}, 26, 26), scarf);
    hoodedHead(figure, {92, 142}, 45, nightSuit, scarf, 0);
}

void juggler(Figure& figure) {
    constexpr Hue plum{0xd8a0ff, 0x7030b8, 0x2c0c58};
    constexpr Colour scarf = 0x40e0d0;
    const Cheerer her = acrobat({212, 158}, plum, scarf, false);
    const Point left[]{{-2.4, 2.7}, {-2.5, .9}}, right[]{{2.3, 1.3}, {2, -.6}};
    raisedArm(figure, her, -1, left[0], left[1]);
    raisedArm(figure, her, 1, right[0], right[1]);
    trunk(figure, her, 340, [](cairo_t* c) { harness(c, 212, scarf); });
    figure.add(matter::silk, strand({{180, 196}, {212, 212}, {244, 196}}, 22, 22), scarf);
    hoodedHead(figure, {212, 154}, 42, plum, scarf, 0);
    for (const auto& [at, size, turn] : {std::tuple{Point{144, 92}, .32, .3}, {{196, 44}, .4, .9}, {{262, 58}, .3, .1}})
        pasted(figure, {150, 134}, at, size, [turn](Figure& blade) { spinningStar(blade, turn); });
}

}  // namespace art::slot_emberlund
