// The things on the blackjack table, and its buttons.
#include "media/banker/games/casino_blackjack/Cellar.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/tables/Cards.h"
#include "records/Cards.h"

namespace art::casino_blackjack {

const TableLook& look() {
    // Built at the first call and then kept, because the gallery's shared drawings hold a
    // reference to it.
    static const TableLook cellar{"casino_blackjack", 0x1c8c50, 0x0a4428, 0xf4c84a, &metal::gold, {}, {}, typeface::romance};
    return cellar;
}

Shape umbrella() {
    // The shaft ends at -1 + 1.7 = .7 and the hook starts at .6, inside it, so no gap shows.
    return together({blob("-.95,.05 | -.65,-.58 0,-.82 .65,-.58 .95,.05 | .63,-.1 .32,.05 | 0,-.1 -.32,.05 | -.63,-.1"),
                     plate(-.07, -1, .14, 1.7, .07), strand("0,.6 -.05,.84 -.24,.92 -.42,.8 -.45,.62", .14, .14)});
}

Shape quavers() {
    // The second note is the first one moved by 1 and -.2, and the beam runs from -.34 to .8, the
    // outer edges of the two stems.
    return together({oval({-.55, .66}, .36, .26, -.4), oval({.45, .46}, .36, .26, -.4), plate(-.34, -.7, .14, 1.32),
                     plate(.66, -.9, .14, 1.32), facet("-.34,-.74 .8,-.98 .8,-.62 -.34,-.38")});
}

Drawing signOf(banker::ButtonAct act) {
    const auto cardAt = [](Point at, double turn) { return turned(plate(at.x - .42, at.y - .62, .84, 1.24, .12), at, turn); };
    const Shape arrow = facet("-1.05,0 -.5,-.55 -.5,-.2 -.1,-.2 -.1,.2 -.5,.2 -.5,.55");
    switch (act) {
        case banker::ButtonAct::deal: return all({painted(cardAt({-.32, 0}, -.3), {0xffffff, .7}), painted(cardAt({.3, 0}, .22), white)});
        case banker::ButtonAct::clear: return glyph::cross;
        case banker::ButtonAct::hit: return placed(glyph::plus, {0, 0}, 1.15);
        case banker::ButtonAct::stand:
            return painted(together({plate(-.42, -.1, 1.04, .95, .36), wire("-.31,.1 -.33,-.68", .22), wire("-.03,.1 -.03,-.86", .22),
                                     wire(".24,.1 .27,-.76", .22), wire(".51,.2 .56,-.5", .21), wire("-.25,.58 -.76,.04", .25)}), white);
        // The lettering has a size of 36 and is scaled by .05 to 1.8, which suits signs that reach
        // from -1 to 1.
        case banker::ButtonAct::doubleDown: return placed(painted(lettering("×2", {typeface::heavy, 36}, {0, 0}), white), {0, 0}, .05);
        case banker::ButtonAct::split: return painted(together({arrow, mirrored(arrow, 0)}), white);
        case banker::ButtonAct::insure: return painted(umbrella(), white);
        case banker::ButtonAct::rebet: return glyph::again;
        default: return painted(suitShape(Suit::spade, {0, 0}, 1.8), white);
    }
}

namespace {

// The button INSURANCE lies to the left of the middle box's bet, and the button SPLIT to the left of the insurance bet.
// Both buttons are small, so that they don't cover these stakes. Their names stand above them, since amounts stand
// below chips.
void roundButton(cairo_t* c, banker::ButtonAct act, const Wanted& wanted, bool pressed) {
    const bool insures = act == banker::ButtonAct::insure, splits = act == banker::ButtonAct::split;
    const double radius = insures ? 24 : splits ? 28 : 38;
    const Point middle = insures ? Point{25, 46} : splits ? Point{30, 57} : Point{wanted.size.w / 2, 54};
    // The sign sits above the middle: with radius 38 it moves from 54 to about 47, away from the
    // name's band, which starts at 73.
    const Drawing onTop = [&](cairo_t* c) { sign(c, signOf(act), middle - Point{0, radius * .18}, radius * .53); };
    // An empty area grown by the radius is a square, and corners of the same radius make it a
    // circle.
    button(c, Area{middle.x, middle.y, 0, 0}.grown(radius), {.hue = hueOf(act), .pressed = pressed, .corner = radius, .sign = onTop});
    const Area band{splits ? 1. : 3., insures || splits ? 1. : 73., splits ? 58. : wanted.size.w - 6, 24};
    // Must follow the button, since the band overlaps it: a large button ends at 54 + 38 = 92, and
    // its band starts at 73.
    panel(c, band, 11, {hueOf(act).body, hueOf(act).deep * .7, hueOf(act).deep * .3}, look().rim(1.8));
    const std::string word = wordOf(act, wanted.language);
    const Font font = fitted(word, {typeface::heavy, 18}, Size{band.w - (splits ? 8 : 12), 20});
    label(c, word, font, centred(word, font, band.middle()), {.drop = 1});
}

// The sign for a hand's result: golden for a win, otherwise in `hue`.
void verdict(cairo_t* c, const Wanted& wanted, const Texts& word, const Hue& hue, bool won) {
    const Area area = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-2);
    const std::string text = in(word, wanted.language);
    const Font font = fitted(text, {typeface::heavy, won ? 22. : 20., 1}, Size{area.w - 18, 24});
    if (won) {
        panel(c, area, area.h / 2, {0xfffbd0, 0xffcc3c, 0xe08a10}, look().rim(2.6));
        // The gloss stays 3 inside the edge, and its corners shrink by 3, too: in an area 40 high
        // with corners of 20, it is 34 high with corners of 17.
        clipped(plate(area.grown(-3), area.h / 2 - 3), all({painted(plate(area.x, area.y, area.w, area.h * .45), {0xffffff, .45}),
            painted(facet({{area.x + area.w * .2, area.y}, {area.x + area.w * .32, area.y}, {area.x + area.w * .22, area.y + area.h},
                {area.x + area.w * .1, area.y + area.h}}), {0xffffff, .6})}))(c);
        return label(c, text, font, centred(text, font, area.middle()),
            {.fill = {{0, 0x6a1c04}, {1, 0x3c0c02}}, .line = {0xfff8d0, .8}, .lineWidth = 1, .shade = {0, 0}, .drop = 0});
    }
    panel(c, area, area.h / 2, hue, look().rim(2.2));
    label(c, text, font, centred(text, font, area.middle()), {.line = hue.deep * .5, .lineWidth = 1.8, .drop = 1});
}

// A place for a bet, drawn as a record. The record of the hand in play lies in the spotlight.
void record(cairo_t* c, Size size, bool lit) {
    const Point middle{size.w / 2, size.h / 2};
    Figure vinyl(c, size);
    // The radii are fixed, so the picture must be at least 108 wide and high. The ring reaches in
    // to 49.5 and the disc out to 50, which closes the seam.
    vinyl.add(matter::cast(metal::gold), ring(middle, 54, 49.5));
    vinyl.mark(painted(disc(middle, 50), lit ? 0x3c3020 : 0x14141a, [&](cairo_t* c) {
        for (double groove = 27; groove < 49; groove += 2.6) drawn(disc(middle, groove), {0xffffff, .09}, .9)(c);
    }));
    for (const double towards : {-2.2, pi - 2.2})
        vinyl.shine(painted(facet({middle, polar(middle, towards - .22, 49), polar(middle, towards + .22, 49)}), {0xfff4e0, .3}), 2.5);
    vinyl.add(matter::paper, disc(middle, 23), glazed(middle.y - 40, middle.y + 40, lit ? hue::amber : backOfCards));
    vinyl.mark(moved(scaled(quavers(), {0, 0}, 13, 13), middle), 0xffe9a8);
    // The glow comes first, so that it lies beneath the record.
    if (lit) shadow(c, vinyl.canvas, 0xffe070, {0, 0}, 4.5, 2.2);
    place(c, vinyl.canvas, lit ? 0 : 1.5);
}

// The box from which cards are dealt. Its mouth lies where the cards appear.
void shoe(cairo_t* c, Size size) {
    const Point mouth{73, 122};
    // Parts are given upright with the mouth at 0,0, then moved there and turned about it
    // together, so they keep fitting each other.
    const auto slanted = [&](Shape shape) { return turned(moved(std::move(shape), mouth), mouth, .35); };
    Figure box(c, size);
    const Shape body = slanted(plate(-53, -150, 106, 192, 10));
    box.add(matter::wood, moved(body, {5, 9}), 0x2c0c08);
    box.add(matter::lacquer(5), body, along({20, 60}, {150, 150}, {0x9c3c1c, 0x5c1c10}));
    box.mark(painted(slanted(plate(-42, -150, 84, 124)), 0xf4ecdc, [&](cairo_t* c) {
        // The edges of the cards are strips 1 high; the last starts at -28 and so stays on the
        // pile, which ends at -26.
        for (double y = -148; y < -26; y += 3) painted(slanted(plate(-42, y, 84, 1)), {0x8a4040, .55})(c);
    }));
    // The quarter turn lays the card across the mouth, and .35 is the box's own slant. The golden
    // front must come later, to cover the card's upper part and leave the rest visible in its
    // arch.
    box.stamp([&](cairo_t* c) { cardBack(c, mouth, 58, backOfCards, .35 - pi / 2); });
    box.add(matter::cast(metal::gold), slanted(blob("-49,-36 | 49,-36 | 49,36 | 33,36 | 27,2 0,-14 -27,2 -33,36 | -49,36 |")));
    box.add(matter::pearl, slanted(suitShape(Suit::spade, {0, -25}, 15)), 0x201828);
    box.outline({0x140604, .9});
    // Nothing of the box may show through the header's transparent edge.
    clipped(plate(0, 42, size.w, size.h), [&](cairo_t* c) { place(c, box.canvas, 3); })(c);
}

// The tray leans back, like the cards that pile up against its back wall.
void discardTray(cairo_t* c, Size size) {
    // A square with sides of 2 * `half` around 118,87, its top shifted right and its bottom left
    // by .27 * `half`, about 12 for 44. A negative `up` lowers it.
    const auto leaning = [](double half, double up) {
        return blob({{118 - half + .27 * half, 87 - half - up, corner}, {118 + half + .27 * half, 87 - half - up, corner},
                     {118 + half - .27 * half, 87 + half - up, corner}, {118 - half - .27 * half, 87 + half - up, corner}});
    };
    Figure tray(c, size);
    // Lies 7 lower than the lacquer that follows, so that a wooden edge shows at the front.
    tray.add(matter::wood, leaning(44, -7), 0x2c0c08);
    tray.add(matter::lacquer(4), leaning(44, 0), along({70, 40}, {160, 130}, {0x9c3c1c, 0x5c1c10}));
    tray.mark(leaning(35, 0), down(50, 124, {0x041c10, 0x0c4428}));
    tray.mark(suitShape(Suit::spade, {118, 88}, 34), {0xf4c84a, .4});
    tray.add(matter::cast(metal::gold), drawn(leaning(36, 0), white, 2.6));
    // The back wall stands on the far edge of the golden rim: leaning(36, 0) has its top at 87 -
    // 36 = 51, from about 92 to 164.
    tray.mark(facet("91,51 164,51 160,8 87,8"), down(8, 51, {{0, {0xd8f0ff, .4}}, {1, {0x80a8c0, .2}}}));
    tray.add(matter::cast(metal::gold), drawn(curve("91,51 | 87,8 | 160,8 | 164,51"), white, 3));
    place(c, tray.canvas, 3);
}

}  // namespace

void addOwn(Gallery& gallery, const banker::BankerSpec& spec) {
    // Throws std::bad_variant_access unless the spec holds a blackjack game.
    const auto& game = std::get<banker::BlackjackSpec>(spec.game);
    addBelowHeader(gallery, spec.background.key, scene);
    // dealer() draws in the stage's coordinates, so the origin is moved back: what lies at `by` on
    // the stage lands at 0,0 of the picture. The place is copied, because the drawing runs after
    // this function has returned.
    addOnlooker(gallery, spec.host, [by = spec.host.place.at](cairo_t* c, Luck luck) {
        cairo_translate(c, -by.x, -by.y);
        dealer(c, luck);
    });
    addBelowHeader(gallery, spec.guide.page, rulesPage);
    addCards(gallery, backOfCards);
    // Needs the pictures from addCards(). The capture copies the old drawing before the new one is
    // added under the same name, so the edge is drawn on top of the card.
    for (const std::string& name : allCards())  // cards have an edge, since they lie white on white
        gallery.add(name, [face = gallery.find(name)->draw](cairo_t* c, const Wanted& wanted) {
            face(c, wanted);
            // A line of 1.8 reaches .9 to each side, so at .9 inside the picture it just touches
            // the edge and isn't cut.
            drawn(plate(Area{0, 0, wanted.size.w, wanted.size.h}.grown(-.9), wanted.size.w * .07), {0x3c3440, .8}, 1.8)(c);
        });
    for (const banker::BankerButton& control : spec.buttons)
        gallery.addButton(control.picture.key, [act = control.act](cairo_t* c, const Wanted& wanted, bool pressed) {
            roundButton(c, act, wanted, pressed);
        });
    for (const bool lit : {false, true})
        gallery.add((lit ? game.litSpot : game.spot).key, [lit](cairo_t* c, const Wanted& wanted) { record(c, wanted.size, lit); });
    gallery.add(game.total.key, [](cairo_t* c, const Wanted& wanted) {
        panel(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-2), 12, {0x2c4a3c, 0x0c2018, 0x04100c}, look().rim(2.6));
    });
    // The first entry names std::tuple and so gives the list its type. Word and hue are copied
    // into the drawing, since the list is gone after the loop; string_view compares the name's
    // letters, not its address.
    for (const auto& [name, word, hue] : {std::tuple{"win", wonWord, hue::amber}, {"push", pushWord, hue::steel}, {"lose", lostWord, hue::red}})
        gallery.add(banker::named(game.verdict.key, name),
            [word = word, hue = hue, won = name == std::string_view("win")](cairo_t* c, const Wanted& wanted) { verdict(c, wanted, word, hue, won); });
    gallery.add(game.shoe.picture.key, [](cairo_t* c, const Wanted& wanted) { shoe(c, wanted.size); });
    gallery.add(game.discardTray.picture.key, [](cairo_t* c, const Wanted& wanted) { discardTray(c, wanted.size); });
    // Shifted like the dealer, since insuranceLight() also draws in the stage's coordinates.
    gallery.add(game.insuranceLight.picture.key, [at = game.insuranceLight.at](cairo_t* c, const Wanted& wanted) {
        cairo_translate(c, -at.x, -at.y);
        insuranceLight(c, wanted.language);
    });
}

}  // namespace art::casino_blackjack
