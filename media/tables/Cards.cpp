#include "media/tables/Cards.h"

#include "media/paint/Typeface.h"
#include "media/tables/Courts.h"
#include "records/Cards.h"
#include "rules/cards/Card.h"

namespace art {

// ---------------------------------------------------------------- suits

static void stem(cairo_t* c) {
    cairo_move_to(c, 0, .1);
    cairo_curve_to(c, -.02, .32, -.12, .46, -.26, .5);
    cairo_line_to(c, .26, .5);
    cairo_curve_to(c, .12, .46, .02, .32, 0, .1);
    cairo_close_path(c);
}

static void spade(cairo_t* c) {
    cairo_move_to(c, 0, -.52);
    cairo_curve_to(c, .12, -.28, .46, -.12, .46, .12);
    cairo_curve_to(c, .46, .38, .14, .40, .02, .2);
    cairo_line_to(c, -.02, .2);
    cairo_curve_to(c, -.14, .40, -.46, .38, -.46, .12);
    cairo_curve_to(c, -.46, -.12, -.12, -.28, 0, -.52);
    cairo_close_path(c);
    stem(c);
}

static void heartOfCards(cairo_t* c) {
    cairo_move_to(c, 0, .52);
    cairo_curve_to(c, -.12, .26, -.48, .06, -.48, -.2);
    cairo_curve_to(c, -.48, -.52, -.1, -.56, 0, -.24);
    cairo_curve_to(c, .1, -.56, .48, -.52, .48, -.2);
    cairo_curve_to(c, .48, .06, .12, .26, 0, .52);
    cairo_close_path(c);
}

static void diamond(cairo_t* c) {
    cairo_move_to(c, 0, -.54);
    cairo_curve_to(c, .1, -.3, .24, -.12, .4, 0);
    cairo_curve_to(c, .24, .12, .1, .3, 0, .54);
    cairo_curve_to(c, -.1, .3, -.24, .12, -.4, 0);
    cairo_curve_to(c, -.24, -.12, -.1, -.3, 0, -.54);
    cairo_close_path(c);
}

static void club(cairo_t* c) {
    for (Point leaf : {Point{0, -.26}, {-.25, .1}, {.25, .1}}) disc(leaf, .235)(c);
    disc({0, 0}, .14)(c);
    stem(c);
}

Shape suitShape(Suit suit, Point middle, double size) {
    constexpr void (*traces[])(cairo_t*) = {spade, heartOfCards, diamond, club};
    return moved(scaled({traces[std::size_t(suit)]}, {0, 0}, size, size), middle);
}

// ---------------------------------------------------------------- faces

namespace {

const Tones redInk{{0, 0xf0304a}, {1, 0xb00c2c}}, blackInk{{0, 0x3a3d58}, {1, 0x0c0d1c}};

bool isRed(Suit suit) { return suit == Suit::heart || suit == Suit::diamond; }

const Tones& inkOf(Suit suit) { return isRed(suit) ? redInk : blackInk; }

Drawing pip(Suit suit, Point at, double size, bool upsideDown = false) {
    const Drawing upright = painted(suitShape(suit, {0, 0}, size), down(-size / 2, size / 2, inkOf(suit)));
    return placed(upright, at, upsideDown ? -1 : 1);
}

// Everything below is laid out for a card with a width of 1, whose corner lies at 0, 0.
constexpr double h = cardHeight;

struct Layout {
    Area index;           // the area of rank and suit in a card's corner, the rank above
    double pip, columns;  // size of a suit's sign; distance of the outer columns from the middle
    Area court;
};
constexpr Layout readAtAGlance{{.03, .06, .176, .34}, .185, .175, {.22, h * .085, .56, h * .83}};

// The layout of cards that players peel up from a corner. The rank is small enough for a thumb to cover it, and the
// signs come into sight one after the other.
constexpr double unit = 1. / backcover.width;
constexpr Layout squeezed{Area{cardIndex.x * unit, cardIndex.y * unit, cardIndex.width * unit, cardIndex.height * unit}
                          .grown(-unit),
                          .235,
                          .205,
                          {.17, h * .055, .66, h * .89}};

// Each character is drawn separately, in its part of the width, since the letters of a small text would be aligned to
// whole units.
void index(cairo_t* c, const Card& card, const Area& area) {
    const auto sign = [&](const std::string& text, double from, double share) {
        // In the narrow typeface a J would look like an I.
        const Font font{text == "J" ? typeface::saloon.name : typeface::card, 100};
        const double zoom = area.h * .0072, across = std::min(zoom, area.w * share / widthOf(text, font));
        const Point at{area.x + area.w * (from + share / 2), area.y + area.h * .28};
        painted(moved(scaled(lettering(text, font, {}), {}, across, text == "Q" ? zoom * .84 : zoom), text == "Q" ? at - Point{0, area.h * .05} : at),
            down(.05, .3, inkOf(card.suit)))(c);
    };
    if (card.rank == 10) {
        sign("1", 0, .38);
        sign("0", .42, .58);
    } else {
        sign({" A23456789 JQK"[card.rank]}, 0, 1);
    }
    pip(card.suit, {area.middle().x, area.y + area.h * .8}, area.w * .88)(c);
}

void pips(cairo_t* c, const Card& card, const Layout& layout) {
    // Places of the signs by column, 0 to 2, and row, 0 to 6.
    static const std::vector<std::vector<Point>> places{
        {},
        {},
        {{1, 0}, {1, 6}},
        {{1, 0}, {1, 3}, {1, 6}},
        {{0, 0}, {2, 0}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {1, 3}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {0, 3}, {2, 3}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {1, 1.5}, {0, 3}, {2, 3}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {1, 1.5}, {0, 3}, {2, 3}, {1, 4.5}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {0, 2}, {2, 2}, {1, 3}, {0, 4}, {2, 4}, {0, 6}, {2, 6}},
        {{0, 0}, {2, 0}, {1, 1}, {0, 2}, {2, 2}, {0, 4}, {2, 4}, {1, 5}, {0, 6}, {2, 6}}};
    for (Point p : places[std::size_t(card.rank)])
        pip(card.suit, {.5 + (p.x - 1) * layout.columns, h * (.5 + (p.y - 3) * .115)}, layout.pip, p.y > 3)(c);
}

void bigAce(cairo_t* c, Suit suit) {
    const Point middle{.5, h / 2};
    pip(suit, middle, .58)(c);
    const Paint gloss = down(h * .2, h * .52, {{0, {0xffffff, .5}}, {1, {0xffffff, 0}}});
    clipped(suitShape(suit, middle, .58), painted(oval({.42, h * .36}, .34, .26), gloss))(c);
    drawn(suitShape(suit, middle, .47), {0xffe0a0, .8}, .008)(c);
}

void courtPicture(cairo_t* c, const Card& card, const Area& field) {
    const Shape frame = plate(field, .0375);
    clipped(frame, [&](cairo_t* c) {
        constexpr std::uint32_t grounds[] = {0xb8d0f4, 0xffd0b8, 0xf0c8f0, 0xc0e8c8};
        const Colour ground = grounds[int(card.suit)];
        filled(down(field.y, field.y + field.h, {{0, 0xfff6dc}, {.34, ground}, {.66, ground}, {1, 0xfff6dc}}))(c);
        const Point middle{.5, h / 2};
        for (int i = 0; i < 28; i++)
            painted(facet({middle, polar(middle, i * pi / 14, h), polar(middle, (i + .5) * pi / 14, h)}),
                    {0xe0a838, .22})(c);
        court(c, field, card);
    })(c);
    drawn(frame, 0x9a6a18, .016)(c);
    drawn(frame, 0xffe090, .006)(c);
}

void paper(cairo_t* c) { painted(plate(0, 0, 1, h, .075), along({0, 0}, {.5, h}, {{0, white}, {.6, 0xfbf8f2}, {1, 0xe6e0da}}))(c); }

void front(cairo_t* c, const Card& card, const Layout& layout) {
    paper(c);
    const Drawing corner = [&](cairo_t* c) { index(c, card, layout.index); };
    corner(c);
    placed(corner, {1, h}, -1)(c);
    if (card.rank >= jack)
        courtPicture(c, card, layout.court);
    else if (card.rank == ace)
        bigAce(c, card.suit);
    else
        pips(c, card, layout);
}

void back(cairo_t* c, const Hue& hue) {
    const double border = .07, mesh = .115;  // only the borders of cards are visible when they lie spread in a shoe
    const Shape field = plate(border, border, 1 - 2 * border, h - 2 * border, .0525);
    const Point middle{.5, h / 2};
    // A pale back has a pattern in its dark tone instead of gold.
    const bool pale = hue.body.r + hue.body.g > 1.7 && hue.body.b > .8;
    const Colour thread = pale ? hue.deep : Colour(0xffd870);
    painted(plate(0, 0, 1, h, .075), down(0, h, {{0, white}, {.5, 0xfff8ec}, {1, 0xd8cabc}}))(c);
    clipped(field, [&](cairo_t* c) {
        filled(around(middle, h * .62, {{0, hue.light}, {.6, hue.body}, {1, hue.deep}}))(c);
        for (int i = -14; i < 24; i++) {
            drawn(curve({{i * mesh, 0}, {i * mesh + h, h}}), alpha(thread, .55), .009)(c);
            drawn(curve({{i * mesh, h}, {i * mesh + h, 0}}), alpha(thread, .55), .009)(c);
        }
        painted(disc(middle, .27), around(middle, .27, {{0, mix(hue.light, hue.body, .4)}, {1, hue.deep}}))(c);
        drawn(disc(middle, .27), 0xffd870, .018)(c);
        painted(star(middle, 8, .21, .09), down(middle.y - .2, middle.y + .2, {0xfff2b0, 0xe09a20}))(c);
    })(c);
    drawn(field, 0xd8a030, .012)(c);
}

void edge(cairo_t* c, double width) {
    drawn(plate(.004, .004, .992, h - .008, .075),
          down(0, h, {{0, {0xffffff, .9}}, {.5, {0xb8b0ac, .5}}, {1, {0x6a6068, .8}}}), .9 / width)(c);
}

void fill(cairo_t* c, double width, const Drawing& face) {
    placed(all({face, [=](cairo_t* c) { edge(c, width); }}), {}, width)(c);
}

void lay(cairo_t* c, Point middle, double width, double turn, const Drawing& face) {
    cairo_save(c);
    cairo_translate(c, middle.x, middle.y);
    cairo_rotate(c, turn);
    cairo_scale(c, width, width);
    cairo_translate(c, -.5, -h / 2);
    Layer card(c, {-.01, -.01, 1.02, h + .02});
    face(card);
    edge(card, width);
    shadow(c, card, {0x010408, .55}, {.02, .05}, .05);
    shadow(c, card, {0x010408, .5}, {0, 1 / width}, .8 / width);
    card.put(c);
    cairo_restore(c);
}

}  // namespace

void card(cairo_t* c, Point middle, double width, const Card& card, double turn) {
    lay(c, middle, width, turn, [&](cairo_t* c) { front(c, card, readAtAGlance); });
}

void cardBack(cairo_t* c, Point middle, double width, const Hue& hue, double turn) {
    lay(c, middle, width, turn, [&](cairo_t* c) { back(c, hue); });
}

void dealtCard(cairo_t* c, double width, const Card& card) {
    fill(c, width, [&](cairo_t* c) { front(c, card, squeezed); });
}

void heldCard(cairo_t* c, double width, const Card& card) {
    fill(c, width, [&](cairo_t* c) {
        paper(c);
        index(c, card, {.045, .06, .3, .56});
        if (card.rank >= jack)
            courtPicture(c, card, {.375, .11, .565, h - .22});
        else
            pip(card.suit, {.65, h * .66}, .6)(c);
    });
}

void dealtBack(cairo_t* c, double width, const Hue& hue) {
    fill(c, width, [&](cairo_t* c) { back(c, hue); });
    // A dark edge, which separates the cards that lie spread in a shoe.
    drawn(plate(Area{0, 0, width, width * h}.grown(-width * .009), width * .068), mix(mix(hue.deep, 0x6a4420, .8), 0xd8c4a4, .66), width * .014)(c);
}

Suit suitOf(char letter) { return Suit(std::string_view("SHDC").find(letter)); }

Card cardNamed(std::string_view name) { return {rules::cardNamed(name)->rank, suitOf(name[1])}; }

}  // namespace art
