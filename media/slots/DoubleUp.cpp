// Both double-up panels: a card's colour or suit, and a card higher than the dealer's.
#include "records/Cards.h"
#include "records/slots/panels.h"
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/slots/Machine.h"
#include "media/slots/words.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"

namespace art {

namespace {

void cardFace(cairo_t* c, const Card& face, Size size) {
    card(c, {size.w / 2, size.h / 2 - 2}, std::min(size.w - 8, (size.h - 10) / cardHeight), face);
}

void background(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const Size size = wanted.size;
    felt(c, {0, 0, size.w, size.h}, look.cloth, look.cloth * .16);
    std::vector<Drawing> motifs;
    for (int row = 0; row < 7; row++)
        for (int i = 0; i < 10; i++)
            motifs.push_back(
                painted(look.pattern({i * 108. + (row & 1 ? 54 : 0), row * 92. + 10}, 34), {0xffffff, .04}));
    all(motifs)(c);
    const Area edge = Area{0, 0, size.w, size.h}.grown(-16);
    Figure frame(c, size);
    frame.light = look.light;
    frame.add(matter::cast(*look.metal), drawn(plate(edge, 26), white, 5));
    frame.add(matter::cast(*look.metal), drawn(plate(edge.grown(-9), 19), white, 1.6));
    for (double x : {edge.x, edge.x + edge.w})
        for (double y : {edge.y, edge.y + edge.h})
            look.frame.corner(frame, {x, y}, {x < size.w / 2 ? 1. : -1., y < size.h / 2 ? 1. : -1.});
    place(c, frame.canvas, 3);
}

// ---------------------------------------------------------------- colour or suit

void choice(cairo_t* c, const SlotLook& look, char response, bool pressed, const Wanted& wanted) {
    const Size size = wanted.size;
    const Area area{4, 3, size.w - 8, size.h - 11};
    const bool red = response == 'R' || response == 'H' || response == 'D', colour = response == 'R' || response == 'B';
    const Hue dark{0x8a90b0, 0x2c3048, 0x0c0e1a}, ivory{white, 0xf4ecdc, 0xc8b48c};
    const std::string text = colour ? in(red ? words::red : words::black, wanted.language) : "";
    const Drawing suit = [&](cairo_t* c) {
        Figure figure(c, size);
        figure.add(matter::gem, suitShape(suitOf(response), area.middle(), area.h * .62),
                   red ? down(10, 80, {0xff6a70, 0xc00a2a}) : down(10, 80, {0x5a6080, 0x10121e}));
        place(c, figure.canvas, 1);
    };
    button(c, area,
           {.hue = colour ? (red ? hue::red : dark) : ivory,
            .pressed = pressed,
            .metal = look.metal,
            .corner = 18,
            .text = text,
            .size = fitted(text, {typeface::heavy, 34}, area.w - 40).size,
            .sign = colour ? Drawing{} : suit});
}

void addCardTable(Gallery& gallery, const SlotGame& game) {
    const slots::CardTable& table = slots::cardTable;
    const SlotLook& look = game.look;
    for (const auto& [response, touch] : table.choices)
        gallery.addButton(touch.up.key, [&look, letter = response[0]](cairo_t* c, const Wanted& wanted, bool pressed) {
            choice(c, look, letter, pressed, wanted);
        });
    for (const auto& suit : table.suits) {
        // The panel shows a suit, not a rank: an ace.
        gallery.add(suit.card.key, [face = Card{ace, suitOf(suit.letter)}](cairo_t* c, const Wanted& wanted) {
            cardFace(c, face, wanted.size);
        });
        gallery.add(suit.icon.key, [letter = suit.letter](cairo_t* c, const Wanted& wanted) {
            const Size size = wanted.size;
            painted(plate(1, 1, size.w - 2, size.h - 2, 4), down(0, size.h, {0xffffff, 0xe4dcd0}))(c);
            painted(suitShape(suitOf(letter), {size.w / 2, size.h / 2}, size.h * .72),
                    letter == 'H' || letter == 'D' ? 0xd01030 : 0x1a1c2c)(c);
        });
    }
    struct Caption {
        const ::Placed& place;
        Texts name;
        const char* factor;
    };
    for (const Caption& caption : {Caption{table.colour.label, words::colourWin, "  x2"},
                                   {table.suit.label, words::suitWin, "  x4"},
                                   {table.bank.label, words::bank, ""},
                                   {table.historyLabel, words::lastCards, ""}})
        gallery.add(caption.place.picture.key,
                    [&look, name = caption.name, factor = caption.factor](cairo_t* c, const Wanted& wanted) {
                        const std::string text = in(name, wanted.language) + factor;
                        label(c, text, fitted(text, {typeface::heavy, wanted.size.h * .66, .4}, wanted.size.w - 8),
                              {wanted.size.w / 2, wanted.size.h / 2},
                              {.fill = {{0, white}, {1, mix(look.accent, white, .5)}},
                               .line = look.base * .12,
                               .lineWidth = 1.4,
                               .drop = 1});
                    });
    gallery.add(table.cardBack.picture.key, [&look](cairo_t* c, const Wanted& wanted) {
        cardBack(c, {wanted.size.w / 2, wanted.size.h / 2 - 2}, wanted.size.w - 8,
                 {look.base * 1.4, look.base * .8, look.base * .3});
    });
    gallery.add(table.arrow.picture.key, [&look](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        figure.add(matter::forged(*look.metal, 2),
                   facet({{2, 2}, {wanted.size.w - 2, wanted.size.h / 2}, {2, wanted.size.h - 2}}));
        figure.canvas.put(c);
    });
    gallery.add(table.historyBorder.key, [&look](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        figure.add(matter::cast(*look.metal),
                   drawn(plate(1.5, 1.5, wanted.size.w - 3, wanted.size.h - 3, 4), white, 2.4));
        figure.canvas.put(c);
    });
    gallery.add(table.box.key, [&look](cairo_t* c, const Wanted& wanted) {
        field(c, {1, 1, wanted.size.w - 2, wanted.size.h - 2}, 7, look.fieldGlass());
        drawn(plate(1, 1, wanted.size.w - 2, wanted.size.h - 2, 7), alpha(toneAt(*look.metal, .8), .9), 1.4)(c);
    });
}

// ---------------------------------------------------------------- a higher card

void addHigherTable(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    gallery.add(slots::higherTable.cardBack.key, [&look](cairo_t* c, const Wanted& wanted) {
        cardBack(c, {wanted.size.w / 2, wanted.size.h / 2 - 2},
                 std::min(wanted.size.w - 8, (wanted.size.h - 10) / cardHeight),
                 {look.base * 1.4, look.base * .8, look.base * .3});
    });
    for (const auto& name : allCards())
        gallery.add(name, [face = cardNamed(name)](cairo_t* c, const Wanted& wanted) { cardFace(c, face, wanted.size); });
}

}  // namespace

void addDoubleUp(Gallery& gallery, const SlotGame& game) {
    const slots::DoubleUpSpec& doubleUp = game.spec.doubleUp;
    gallery.add(doubleUp.background.key, [game](cairo_t* c, const Wanted& wanted) { background(c, game, wanted); });
    if (doubleUp.panel == slots::Panel::cards) {
        addCardTable(gallery, game);
        addWordedButton(gallery, game.look, slots::cardTable.take.up.key, words::takeWin, hue::green);
    }
    if (doubleUp.panel == slots::Panel::higher) {
        addHigherTable(gallery, game);
        addWordedButton(gallery, game.look, slots::higherTable.collect.up.key, words::collect, hue::green);
        addWordedButton(gallery, game.look, slots::higherTable.again.up.key, words::twice, hue::amber);
    }
}

}  // namespace art
