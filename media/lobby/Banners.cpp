// The banners of a lobby. Each shows the brand's own figures in the brand's scenery, beside a few words.
#include "media/lobby/listGallery.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/tiles/CloseUp.h"
#include "media/paint/Noise.h"
#include "media/paint/Text.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "records/Packs.h"

#include <algorithm>

namespace art {

namespace banner {

using Motif = void(Figure&, greeter::DrawHero& host);

constexpr Size field{190, 190};  // the size of a banner's picture of figures, who stand on its lower edge

void growingHeap(Figure& p, greeter::DrawHero& host) {
    p.stamp(closeUp(host, {96, 66}, 34, false));
    p.stamp([](cairo_t* c) { treasure(c, {{95, 132}, 112, 74, 11}); });
}

// The host's partner waits at a table on which cards are dealt.
void freeSeat(Figure& p, greeter::DrawHero& host) {
    p.stamp(closeUp(partnerOf(host), {96, 84}, 40, false, 176));
    p.add(matter::cloth, blob("-14,160 | 95,142 204,160 | 204,208 | -14,208 |"), glazed(140, 196, hue::green));
    p.add(matter::wood, strand("-14,160 95,142 204,160", 8, 8), 0xb86a2c);
    p.stamp([](cairo_t* c) {
        card(c, {76, 164}, 34, {ace, Suit::spade}, -.16);
        card(c, {108, 164}, 34, {king, Suit::heart}, .14);
        chipStack(c, {32, 184}, 17, "25", ChipColour::red, 4);
        chipStack(c, {160, 184}, 17, "100", ChipColour::black, 6);
    });
}

void friends(Figure& p, greeter::DrawHero& host) {
    constexpr std::uint32_t confetti[] = {0xff5a7a, 0xffe04a, 0x5ae0ff, 0x8aff7a};
    SeededRandom random(4);
    for (int i = 0; i < 40; ++i) p.mark(disc({random.between(-4, 196), random.between(2, 90)}, random.between(1.6, 3.4)), confetti[i % 4]);
    p.stamp(closeUp(host, {58, 74}, 37, false));
    p.stamp(closeUp(partnerOf(host), {134, 100}, 31, true, 192));
}

void slogan(cairo_t* c, const BrandLook& brand, const Words& words, const Area& room) {
    // Script letters are too thin for a sentence.
    Font font = brand.face.spacing > 0 ? words.in(brand.face, 32, .5) : Font{words.heavy, 30, .5};
    const auto fits = [&](const std::vector<std::string>& lines) {
        return double(lines.size()) * font.size * 1.25 <= room.h &&
               std::ranges::all_of(lines, [&](const std::string& line) { return widthOf(line, font) <= room.w; });
    };
    while (!fits(wrapped(words.text, font, room.w))) font.size -= 1;
    const auto lines = wrapped(words.text, font, room.w);
    for (double y = room.middle().y - double(lines.size() - 1) * font.size * .625; const std::string& line : lines) {
        label(c, line, font, {room.middle().x, y},
              {.fill = {0xffffff, 0xfff4c0, 0xffd060}, .line = brand.buttonHue().deep * .3, .lineWidth = 2.6, .drop = 2});
        y += font.size * 1.25;
    }
}

void draw(cairo_t* c, const BrandLook& brand, Motif& motif, const Words& words, Size size) {
    const Hue panelHue = brand.panelHue();
    const Colour dark = mix(panelHue.body, panelHue.deep, .5);
    const bool upright = size.h > size.w;
    // In an upright banner, the lower part of the figures fades into the background of the words. In a wide one the
    // figures stand beside the words.
    const Area people = upright ? Area{size.w / 2 - 105, 8, 210, 210} : Area{2, 0, size.h, size.h};
    const Area room = upright ? Area{12, 220, size.w - 24, size.h - 234} : Area{size.h + 10, 10, size.w - size.h - 18, size.h - 34};
    // The brand's scenery, far behind the figures.
    glimpse(brand, {0, 0, size.w, size.h}, upright ? Area{300, 120, 360, 400} : Area{230, 120, 500, 300}, .6)(c);
    painted(disc(people.middle(), people.w * .7), fading(people.middle(), people.w * .7, {0xfff4d0, .75}))(c);
    placed([&](cairo_t* c) {
        Figure p(c, Area{-12, -20, field.w + 92, field.h + 20});  // room for arms and hair that reach out at the sides
        motif(p, *brand.host.hero);
        p.outline(alpha(panelHue.deep * .4, .9), 1);
        place(c, p.canvas, 3);
    }, {people.x, people.y}, people.w / field.w)(c);
    filled(upright ? down(186, size.h, {{0, alpha(dark, 0)}, {.2, dark}, {1, panelHue.deep}})
                   : along({people.w * .86, 0}, {people.w * 1.1, 0}, {{0, alpha(dark, 0)}, {1, alpha(dark, .88)}}))(c);
    slogan(c, brand, words, room);
}

}  // namespace banner

void addBanners(Gallery& gallery, const BrandLook& brand) {
    for (int n = 0; banner::Motif* const motif : {banner::growingHeap, banner::freeSeat, banner::friends}) {
        const std::string_view name = banners[n++];
        gallery.add(name, [&brand, name, motif](cairo_t* c, const Wanted& wanted) {
            banner::draw(c, brand, *motif, wordsOf(name, wanted.language), wanted.size);
        });
    }
}

}  // namespace art
