/*
 * Builds the gallery of a card table: picture keys, each paired with a function that draws that
 * picture into a cairo context. tableGallery picks the look for the table, bundles it with the
 * specs in a Game, and hands gallery and Game to the helpers that add pictures. Some drawings hold
 * a pointer or reference to the look, so it must outlive the gallery; others keep their own copy
 * of the Game.
 */
#include "media/paint/cachedDrawing.h"
#include "media/parts/Buttons.h"
#include "media/parts/Limbs.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardArt.h"
#include "records/Cards.h"

namespace art {

namespace cardTable {

// Matches by prefix, so a bet whose name extends a side's id gets that side's hue. Side 0 is tried
// first, and whatever matches neither side falls to the tie.
const Hue& Game::hueOf(std::string_view bet) const {
    if (bet.starts_with(cards.sides[0].id)) return look.sides[0];
    return bet.starts_with(cards.sides[1].id) ? look.sides[1] : look.tie;
}

void cutCard(cairo_t* c, double width) {
    // Shorter than other cards, since it hangs lower in a shoe and its lower end must stay hidden.
    const Area card{0, 0, width, width * (cardHeight - .085)};
    painted(plate(card, width * .075), along({0, 0}, {card.w, card.h}, {0x3c3e4c, 0x14141c, 0x24242e, 0x08080c}))(c);
    drawn(plate(card.grown(-width * .05), width * .05), {0xffd870, .8}, width * .012)(c);
    painted(star(card.middle(), 4, width * .16, width * .05), {0xffd870, .8})(c);
}

// A croupier's hand in a white glove. Its thumb and forefinger meet at `peelGrip`.
void peelingHand(cairo_t* c, Size size) {
    const double length = size.h * .76, cuff = size.w * .4;
    // The wrist is worked out backwards from the grip, so that the fingertips land on it. With a
    // height of 100 the length is 76, and the wrist lies about 31 right of the grip and 66 below
    // it. Another angle in the pinch needs other factors here.
    const Point wrist{size.w / 2 + peelGrip.x + length * .41, size.h / 2 + peelGrip.y + length * .87};
    Figure hand(c, size);
    hand.add(matter::cloth, pinch({wrist, -pi / 2 - .2, length, 0xe8e2e6, -1}));
    hand.add(matter::cloth, plate(wrist.x - cuff / 2, wrist.y - 2, cuff, size.h * .14, 4), 0x26306e);
    hand.outline({0x201840, .8}, 1);
    place(c, hand.canvas, 2);
}

void addDeck(Gallery& gallery, const Game& game) {
    const CardLook& look = game.look;
    addCards(gallery, look.back);
    gallery.add(blackCard.key, [](cairo_t* c, const Wanted& wanted) { cutCard(c, wanted.size.w); });

    gallery.add(peelHint.key, [](cairo_t* c, const Wanted& wanted) { peelingHand(c, wanted.size); });

    // Static, because the drawings below keep pointers to these texts after this function has
    // returned.
    static const Texts cut{"TAP TO CUT THE CARDS", "点击牌面切牌", "CHẠM ĐỂ CẮT BÀI", "KETUK UNTUK MEMOTONG KARTU", "แตะเพื่อตัดไพ่"},
        burnt{"THESE CARDS ARE BURNT", "烧牌", "CÁC LÁ BÀI BỊ LOẠI", "KARTU YANG DIBUANG", "ไพ่ที่ถูกตัดออก"};
    for (const auto& [sign, texts] : {std::pair{cutHint, &cut}, {burntSign, &burnt}})
        gallery.add(sign.key, [&look, texts = texts](cairo_t* c, const Wanted& wanted) {
            const std::string words = in(*texts, wanted.language);
            const Area board = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-5);
            panel(c, board, board.h / 2, look.table.panelHue(), look.table.rim(3));
            const Font font = fitted(words, look.table.face.at(27, 1, wanted.language), Size{board.w - 50, 36});
            label(c, words, font, centred(words, font, board.middle()), {});
        });

    // Centre of the disc, half a width above the lower edge: (40, 80) in a picture of 80 by 120.
    // Disc and figures both use it, so they stay aligned.
    const Point foot{pointsDisc.width / 2., pointsDisc.height - pointsDisc.width / 2.};
    gallery.add(pointsDisc.key, [&look, foot](cairo_t* c, const Wanted&) {
        // An empty area grown by 34 is a square of 68, which a corner of half its height turns
        // into a circle.
        const Area disc = Area{foot.x, foot.y, 0, 0}.grown(34);
        Layer badge(c);
        look.surface(badge, disc, disc.h / 2, look.ground);
        place(c, badge, 2);
    });
    for (int points = 0; points <= 9; ++points)
        gallery.add(numbered(pointsFigure.key, points), [game, points, foot](cairo_t* c, const Wanted&) {
            headline(c, game, std::to_string(points), "eng", foot, 50, 46);
        });
}

static void addDealButton(Gallery& gallery, const Game& game) {
    // The bar has to list a commit button, since the result is dereferenced at once.
    const auto& deal = *std::ranges::find(game.spec.bar.buttons, tables::ButtonAct::commit, &tables::TableButton::act);
    for (const auto& [skin, colour] : {std::pair{deal.off, hue::steel}, {deal.on, hue::green}})
        gallery.add(skin.key, [metal = game.look.table.metal, colour = colour](cairo_t* c, const Wanted& wanted) {
            button(c, {3, 3, wanted.size.w - 6, wanted.size.h - 7}, {.hue = colour, .metal = metal, .corner = 18});
        });
}

}  // namespace cardTable

Gallery tableGallery(const tables::TableSpec& spec, const tables::CardSpec& cards, std::size_t table) {
    Gallery gallery;
    const CardLook* look = lookAt(table, cardLook(spec.id));
    // Without a look the gallery stays empty.
    if (!look) return gallery;
    const cardTable::Game game{spec, cards, std::get<tables::RoadSpec>(spec.history), *look, cachedDrawing(look->scene)};
    addCommonPictures(gallery, {spec, look->table});
    addBelowHeader(gallery, spec.background.key, [game](cairo_t* c, std::string_view language) {
        game.stage(c);
        printFields(c, game, language);
        if (game.cards.ruleLine.key.empty()) return;
        const bool pale = game.look.ground.body.r > .8;  // white words can't be read on a pale background
        const Hue ground = pale ? game.look.table.panelHue() : game.look.ground;
        const Point line = areaOf(game.cards.ruleLine.at).middle();
        Layer plaque(c);
        // The hue moves one step darker than the ground, and 932 units from 14 leave 14 free on a
        // stage of 960.
        game.look.surface(plaque, {14, line.y - 23, 932, 45}, 12, {ground.body, ground.deep, ground.deep * .6});
        place(c, plaque, 3);
    });
    for (const auto& [key, emblem] : look->emblems) gallery.add(key, [draw = emblem](cairo_t* c, const Wanted&) { draw(c); });
    // The look needs a drawing under the picture key of each onlooker, because at() throws for a
    // key it lacks.
    for (const tables::Onlooker& who : cards.onlookers) addOnlooker(gallery, who, look->onlookers.at(who.place.picture.key));
    gallery.add(cards.beam.key, [look](cairo_t* c, const Wanted& wanted) { look->beam(c, wanted.size); });
    addAreas(gallery, game);
    addDeck(gallery, game);
    addDealButton(gallery, game);
    addRoads(gallery, game);
    addRules(gallery, game);
    return gallery;
}

}  // namespace art
