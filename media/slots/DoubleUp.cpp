// Draws the panel on which the player can double a win. The game's record says what is on the panel, and the game's
// `SlotLook` how it looks.
#include <optional>

#include "records/Cards.h"
#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/Logo.h"
#include "media/slots/Machine.h"
#include "media/slots/Meters.h"
#include "media/slots/words.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"

namespace art {

namespace {

// The card gets the greatest width at which it fits both ways, since its height is its width times
// `cardHeight`. A margin of 4 stays at each side, and the middle lies 2 above the picture's
// middle.
void cardFace(cairo_t* c, const Card& face, Size size) {
    card(c, {size.w / 2, size.h / 2 - 2}, std::min(size.w - 8, (size.h - 10) / cardHeight), face);
}

// A `Texts` holds the same words in five languages in a fixed order: English, Chinese, Vietnamese,
// Indonesian, Thai. `in` picks one by the wanted language, so a new text must keep this order.
constexpr Texts higherOrLower{"HIGHER OR LOWER?", "猜大小", "LỚN HAY NHỎ?", "BESAR ATAU KECIL?", "สูงหรือต่ำ?"};

// The game's two cheering figures look on from behind the table. They are as large as they can be without a button over
// them, and left out if that would be too small.
void cheeringBehindTable(cairo_t* c, const SlotLook& look, const slots::GuessPanelSpec& table, double tableEdge) {
    // At zoom 1 a figure needs `body` units of width beside the buttons. A button that starts
    // above the table's edge at x = 140 allows (140 - 24) / 165 = .70, so the figures shrink to
    // that. One at x = 110 allows only .52, which is below `least`, and nothing is drawn. Only the
    // room at the left is measured, and both figures take the same zoom.
    constexpr double edge = 24, body = 165, largest = .82, least = .55;
    double zoom = largest;
    for (const auto& choice : table.choices)
        if (choice.button.at.y < tableEdge) zoom = std::min(zoom, (choice.button.at.x - edge) / body);
    if (zoom < least) return;
    // A figure is 340 high at zoom 1, so the feet end 52 below `tableEdge` at any zoom. The table
    // is painted later and hides them.
    const double top = tableEdge + 52 - 340 * zoom;
    placed(look.winner, {edge, top}, zoom)(c);
    placed(look.companion, {960 - edge - 300 * zoom, top}, zoom)(c);
}

// ---------------------------------------------------------------- words

constexpr Texts doublesTo{"DOUBLE TO", "翻倍可得", "NHÂN ĐÔI THÀNH", "GANDA MENJADI", "ดับเบิลเป็น"};
constexpr Texts dealersCard{"DEALER", "庄家", "NHÀ CÁI", "BANDAR", "เจ้ามือ"};
constexpr Texts pickHigher{"PICK A HIGHER CARD", "选一张更大的牌", "CHỌN LÁ BÀI LỚN HƠN", "PILIH KARTU LEBIH TINGGI",
                           "เลือกไพ่ที่สูงกว่า"};
// Takes the place of `pickHigher` on the sign that stays after the pick; see `addHigherTable`.
constexpr Texts higherWins{"THE HIGHER CARD WINS", "牌大者赢", "LÁ BÀI LỚN HƠN THẮNG", "KARTU LEBIH TINGGI MENANG", "ไพ่ที่สูงกว่าชนะ"};
constexpr Texts collectOrDouble{"COLLECT OR DOUBLE", "领取或翻倍", "NHẬN HOẶC NHÂN ĐÔI", "AMBIL ATAU GANDAKAN",
                                "รับรางวัลหรือดับเบิล"};
constexpr Texts nextWin{"NEXT WIN", "下次可赢", "THẮNG KẾ TIẾP", "MENANG BERIKUT", "รางวัลถัดไป"};
constexpr Texts lastTosses{"LAST TOSSES", "历史结果", "CÁC LẦN TRƯỚC", "HASIL TERAKHIR", "ผลล่าสุด"};
constexpr Texts gambleWon{"GAMBLE WON", "上轮奖金", "ĐÃ THẮNG", "SUDAH MENANG", "ชนะแล้ว"};

// ---------------------------------------------------------------- the room

struct HiddenCardPlace {
    Point card;   // the middle of the hidden card
    double foot;  // where cards touch the table
};

// Finds where the hidden card stands, from whichever kind of panel the record has. The record's
// points are the middles of cards, so the foot is half a card's height lower: a card at y = 250
// that is 180 high has its foot at 340. A panel of another kind, such as the coin toss, gets the
// fixed place at the end.
HiddenCardPlace hiddenCardPlace(const slots::DoubleUpSpec& doubleUp) {
    const auto cardPlace = [](Point card, double lowest, const Extent& size) { return HiddenCardPlace{card, lowest + size.height / 2}; };
    if (const auto* table = doubleUp.higher()) return cardPlace({480, table->firstCard.y}, table->firstCard.y, table->back.size);
    // On the ladder two cards stand one above the other. Light and rays go to the upper one, but
    // the lower one decides where the table begins.
    if (const auto* table = doubleUp.ladder()) return cardPlace({480, table->upper.y}, table->card.y, table->back.size);
    if (const auto* table = doubleUp.choices())
        return cardPlace({table->card.x, table->card.y}, table->card.y, table->backClip ? table->backClip.size : table->back.size);
    return {{480, 260}, 360};
}

// A round table with a metal rail, lit where the card stands.
void gamingTable(cairo_t* c, const SlotLook& look, const HiddenCardPlace& cardPlace, Size size) {
    // The far edge lies 34 above the card's foot, so that the card stands on the cloth and not on
    // the rail.
    const double back = cardPlace.foot - 34;  // the table's far edge, in the middle
    // Gives the far edge moved down by `in`, or up if `in` is negative. The ends lie 62 lower than
    // the middle, which makes the table look round, and they are outside a picture 960 wide, so
    // that no end of the rail shows. With `back` at 326 the edge runs through 388, 340, 326, 340
    // and 388.
    const auto edge = [&](double in) { return Line{{-30, back + 62 + in}, {210, back + 14 + in}, {480, back + in}, {750, back + 14 + in},
                                                   {990, back + 62 + in}}; };
    // The shape goes on 30 below the picture, which keeps its lower outline, and the inner shadow
    // along it, out of sight.
    const Shape top = blob(joined({edge(0), {{990, size.h + 30}, {-30, size.h + 30}}}));
    // The cloth has a layer of its own because the inner shadow follows the outline of what the
    // layer holds. On `c` itself that would include the scenery.
    Layer cloth(c);
    clipped(top, [&](cairo_t* c) {
        felt(c, {0, back, size.w, size.h - back}, mix(look.cloth * 1.15, white, .06), look.cloth * .2);
        const Point emblem{480, cardPlace.foot + 92};
        // The pattern is pressed to half its height, as if it lay flat on the table and were seen
        // at a slant.
        painted(scaled(look.pattern(emblem, 250), emblem, 1, .5), alpha(toneAt(*look.metal, .8), .09))(c);
        drawn(curve(edge(26)), alpha(toneAt(*look.metal, .8), .5), 2)(c);
        // The pool of light is a disc of radius 1 stretched to 360 by 120. It is added to the
        // cloth's colours, so the felt's texture stays visible in it.
        placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xfff0c8, .42}))), {cardPlace.card.x, cardPlace.foot}, 360, 120)(c);
    })(cloth);
    innerShadow(cloth, {0x04020a, .8}, {0, 12}, 9);
    cloth.put(c);
    // The rail comes after the cloth and covers its cut edge. Its two metal lines run 9 above and
    // 9 below the middle of the lacquer, which is 20 thick, so they lie near its borders.
    Figure rail(c, size);
    rail.light = look.light;
    rail.add(matter::lacquer(6), drawn(curve(edge(0)), mix(look.base * .7, 0x4a1c0c, .6), 20));
    rail.add(matter::cast(*look.metal), drawn(curve(edge(-9)), white, 5));
    rail.add(matter::cast(*look.metal), drawn(curve(edge(9)), white, 3.6));
    place(c, rail.canvas, 4);
}

void frame(cairo_t* c, const SlotLook& look, const Area& edge) {
    Figure frame(c);
    frame.light = look.light;
    frame.add(matter::cast(*look.metal), drawn(plate(edge, 26), white, 6));
    frame.add(matter::cast(*look.metal), drawn(plate(edge.grown(-9), 19), white, 1.6));
    // Each corner ornament gets the directions that lead from its corner into the picture: 1, 1 at
    // the top left and -1, -1 at the bottom right. One drawing thus serves all four corners.
    for (const double x : {edge.x, edge.x + edge.w})
        for (const double y : {edge.y, edge.y + edge.h})
            look.frame.corner(frame, {x, y}, {x < edge.middle().x ? 1. : -1., y < edge.middle().y ? 1. : -1.});
    place(c, frame.canvas, 3);
}

// Whether the table's lower corners have room for coins: no amounts or plates lie there.
bool hasFreeCorners(const slots::GuessPanelSpec* table, Size size) {
    // Without a guess table the corners count as free. With captions they don't, because
    // `platesUnderWords` then puts plates there. An amount is in the way if it starts in the
    // lowest 90 units and reaches into the last 160 at the right: in a picture 960 wide, one at x
    // = 700 with a width of 150 ends at 850, beyond 800.
    return !table || (table->labels.captions.empty() && std::ranges::none_of(table->amounts, [&](const slots::PanelAmount& amount) {
        return amount.text.at.y > size.h - 90 && amount.text.at.x + amount.text.at.width > size.w - 160;
    }));
}

// Writes names above the boxes of a panel whose record has no words for them.
void nameBoxes(cairo_t* c, const SlotLook& look, const slots::GuessPanelSpec& table, std::string_view language) {
    const auto isBox = [](const slots::Sign& sign) { return sign.shows == slots::Sign::box; };
    // A single sign that isn't a box means that the record brings its own words, and names would
    // then double them. A record with no signs at all passes this test and gets names.
    if (!table.labels.captions.empty() || !std::ranges::all_of(table.labels.signs, isBox)) return;
    const auto name = [&](const Texts& text, double middle, double top, double room) { valueName(c, look, in(text, language), 22, {middle, top - 17}, room); };
    // An amount with a factor above 1 is what a right guess would bring, any other is the bank.
    // Blank amounts get no name.
    for (const auto& [text, factor, counted, blank, staked] : table.amounts)
        if (!blank) name(factor > 1 ? doublesTo : words::bank, text.at.x + text.at.width / 2, text.at.y, text.at.width);
    const auto& [pictures, first, pitch, length, border] = table.history;
    // The name is centred over the whole row of cards. Six cards 36 wide with a pitch of 40 take 5
    // * 40 + 36 = 236, so the middle is 118 from the left. It stands 6 higher than the other names
    // do above their boxes, to clear the panel from `historyPlaces`, which starts 4 above the
    // cards.
    name(words::lastCards, first.x + ((length - 1) * pitch + first.width) / 2, first.y - 6, 240);
}

// Draws places for the last cards, unless the record has a box for them.
void historyPlaces(cairo_t* c, const SlotLook& look, const slots::GuessPanelSpec& table) {
    const ::Area& first = table.history.first;
    // Only the upper left corner of the first place is tested. A box that contains this point is
    // taken to hold the whole row.
    const auto holdsThem = [&](const slots::Sign& sign) {
        const auto& [picture, at, size] = sign.place;
        return sign.shows == slots::Sign::box && at.x <= first.x && first.x < at.x + size.width && at.y <= first.y && first.y < at.y + size.height;
    };
    if (std::ranges::any_of(table.labels.signs, holdsThem)) return;
    // The last card adds its width and not a pitch, so no gap is counted after it.
    const double wide = (table.history.length - 1) * table.history.pitch + first.width;
    panel(c, {first.x - 5, first.y - 4, wide + 10, first.height + 8}, 8, look.fieldHue(), look.rim(2));
    for (int i = 0; i < table.history.length; i++)
        drawn(plate(first.x + i * table.history.pitch + 2, first.y + 2, first.width - 4, first.height - 4, 4), alpha(toneAt(*look.metal, .8), .45), 1.2)(c);
}

// Draws plates behind buttons, words and amounts that belong together: one for each colour and its suits, one for the
// last cards, and one at the foot for the amounts.
void platesUnderWords(cairo_t* c, const SlotLook& look, const slots::GuessPanelSpec& table) {
    if (table.labels.captions.empty()) return;
    enum Plate { left, right, history, foot };
    // A plate stays empty until something is added to it, and an empty one isn't drawn.
    std::optional<Area> plates[4];
    // This is the lower edge of the lowest choice button. What starts below it belongs to the
    // foot, so it must be known before the first call of `add`.
    double lowest = 0;
    for (const auto& choice : table.choices) lowest = std::max(lowest, choice.button.at.y + choice.button.up.size.height);
    // Sorts an area to its plate and lets the plate grow to hold it. Height is tested first, and
    // then the middle: under 400 is left, over 560 is right, and between them is the history.
    const auto add = [&](const ::Area& at) {
        const double middle = at.x + at.width / 2;
        std::optional<Area>& plate = plates[at.y > lowest ? foot : middle < 400 ? left : middle > 560 ? right : history];
        // For the first area on a plate `before` is the area itself, so the union below leaves it
        // as it is. After that, areas from 100 to 180 and from 150 to 240 give a plate at 100 with
        // a width of 140.
        const Area whole{at.x, at.y, at.width, at.height}, before = plate.value_or(whole);
        const double x = std::min(whole.x, before.x), y = std::min(whole.y, before.y);
        plate = Area{x, y, std::max(whole.x + whole.w, before.x + before.w) - x, std::max(whole.y + whole.h, before.y + before.h) - y};
    };
    for (const auto& choice : table.choices) {
        const auto& [width, height] = choice.button.up.size;
        add({choice.button.at.x, choice.button.at.y, width, height});
    }
    for (const ::Caption& caption : table.labels.captions) add(caption.at);
    for (const slots::PanelAmount& amount : table.amounts) add(amount.text.at);
    const auto& [pictures, first, pitch, length, border] = table.history;
    // The row of last cards goes in as one area, measured as in `historyPlaces`.
    add({first.x, first.y, (length - 1) * pitch + first.width, first.height});
    add({table.take.at.x, table.take.at.y, table.take.up.size.width, table.take.up.size.height});
    // The plates look as if cut into the table.
    const Hue glass{mix(look.cloth, white, .4), look.cloth * .62, look.cloth * .26};
    for (const auto& plate : plates)
        if (plate) panel(c, plate->grown(9), 18, glass, look.rim(2.6), .84);
}

// Paints from back to front, and the order of the calls matters: each step may cover those before
// it.
void background(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const Size size = wanted.size;
    const HiddenCardPlace cardPlace = hiddenCardPlace(game.spec.doubleUp);
    festiveScene(c, game.look);
    // Darkens the background, so that words and amounts are easy to read.
    filled(around(cardPlace.card, 520, {{0, {0x14040c, 0}}, {.3, {0x14040c, .06}}, {1, {0x0c0210, .34}}}))(c);
    // If plates hide most of the background, rays of light draw attention to the card between them.
    if (const auto* table = game.spec.doubleUp.guess(); table && !table->labels.captions.empty()) lightBurst(c, game.look, cardPlace.card, {290, 190});
    Layer air(c);
    motes(air, 46, {30, 20}, {930, cardPlace.foot}, {0xffe9a0, white}, 4.5);
    air.put(c);
    const bool ladder = game.spec.doubleUp.ladder();
    // If the left corner is given to something else, the cheering figures and the coins are left
    // out.
    const bool company = slots::freeCorner(game.spec.doubleUp, Side::Left).height > 0;
    // The figures must come before the table, which hides their feet.
    if (const auto* table = game.spec.doubleUp.choices(); table && !company) cheeringBehindTable(c, game.look, *table, cardPlace.foot + 10);
    gamingTable(c, game.look, cardPlace, size);
    if (!company && hasFreeCorners(game.spec.doubleUp.guess(), size)) coinHeaps(c, {28, 0, size.w - 56, size.h - 30});
    if (ladder) headline(c, game.look, in(higherOrLower, wanted.language), {493, 80}, 42, 520, wanted.language);
    if (const auto* table = game.spec.doubleUp.guess()) {
        // The plates come first, because they would cover the places for cards and the names.
        // Plates need captions and names need their absence, so a panel never gets both.
        platesUnderWords(c, game.look, *table);
        historyPlaces(c, game.look, *table);
        nameBoxes(c, game.look, *table, wanted.language);
    }
    // On a ladder table, amounts stand at the very foot, so the frame's lower edge lies outside the picture.
    frame(c, game.look, Area{0, 0, size.w, size.h + (ladder ? 60 : 0)}.grown(-16));
}

// The face of a tall button for a colour: the colour's two suits above the word.
void colourWithSuits(cairo_t* c, bool red, const std::string& word, const Area& area, Size size) {
    // The suits' middles lie at 30% and 70% of the button's width, and the word is centred below
    // them at 76% of its height.
    Figure figure(c, size);
    for (const int side : {0, 1}) {
        const Point middle{area.x + area.w * (.3 + .4 * side), area.y + area.h * .38};
        figure.add(matter::gem, suitShape(suitOf((red ? "HD" : "SC")[side]), middle, area.w * .34),
                   down(0, size.h, {0xffffff, 0xe0d0b0}));
    }
    place(c, figure.canvas, 2);
    label(c, word, fitted(word, {typeface::heavy, area.h * .19}, area.w - 30), {area.middle().x, area.y + area.h * .76},
          {.line = {0, .6}, .lineWidth = 1.6});
}

// Draws the button for one answer. 'R' and 'B' stand for a whole colour and other letters for a
// suit. Whatever isn't 'R', 'H' or 'D' counts as black.
void choice(cairo_t* c, const SlotLook& look, char response, bool pressed, const Wanted& wanted) {
    const Size size = wanted.size;
    const Area area{4, 3, size.w - 8, size.h - 11};
    const bool red = response == 'R' || response == 'H' || response == 'D';
    const Hue dark{0x8a90b0, 0x2c3048, 0x0c0e1a}, ivory{white, 0xf4ecdc, 0xc8b48c};
    const std::string word = in(red ? words::red : words::black, wanted.language);
    Button face{.hue = red ? hue::red : dark, .pressed = pressed, .metal = look.metal, .corner = 18};
    // A suit's button is ivory, so that red and black suits both stand out on it, and it has no
    // word. A colour's button shows suits above its word if it is tall enough: at a width of 200
    // it must be higher than 140. Otherwise it has the word alone.
    if (response != 'R' && response != 'B') {
        face.hue = ivory;
        // This function refers to local variables, so `face` must be drawn before `choice`
        // returns, as the call of `button` at the end does.
        face.sign = [&](cairo_t* c) {
            Figure figure(c, size);
            figure.add(matter::gem, suitShape(suitOf(response), area.middle(), area.h * .62),
                       red ? down(10, 80, {0xff6a70, 0xc00a2a}) : down(10, 80, {0x5a6080, 0x10121e}));
            place(c, figure.canvas, 1);
        };
    } else if (size.h > size.w * .7) {
        face.sign = [&](cairo_t* c) { colourWithSuits(c, red, word, area, size); };
    } else {
        face.text = word;
        face.size = 34;
    }
    button(c, area, face);
}

// ---------------------------------------------------------------- cards

// A card that is too small for pips. It shows its suit, and above the suit its rank unless `rank` is empty.
void tinyCard(cairo_t* c, std::string rank, char suit, Size size) {
    const Colour ink = suit == 'H' || suit == 'D' ? 0xd01030 : 0x1a1c2c;
    painted(plate(1, 1, size.w - 2, size.h - 2, 4), down(0, size.h, {0xffffff, 0xe4dcd0}))(c);
    // Without a rank the suit has the card to itself and can be larger: 72% of the height instead
    // of 42%.
    if (rank.empty()) return painted(suitShape(suitOf(suit), {size.w / 2, size.h / 2}, size.h * .72), ink)(c);
    // Card names have one character for the rank and so write ten as T. Players expect to read 10,
    // and `fitted` keeps the two digits inside the card.
    if (rank == "T") rank = "10";
    painted(lettering(rank, fitted(rank, {typeface::heavy, size.h * .42}, size.w - 6), {size.w / 2, size.h * .28}), ink)(c);
    painted(suitShape(suitOf(suit), {size.w / 2, size.h * .7}, size.h * .42), ink)(c);
}

// Some records have only one picture for a whole suit. This picture shows the suit's ace.
void addCardPictures(Gallery& gallery, const slots::CardPictures& pictures) {
    // If the first suit has no picture of its own, the record has one picture for each card, and
    // ranks are shown.
    const bool ranks = pictures.suits[0].empty();
    for (const auto& name : allCards())
        gallery.add(pictures.of(name), [name, ranks](cairo_t* c, const Wanted& wanted) {
            if (wanted.size.w < 60) return tinyCard(c, ranks ? name.substr(0, 1) : "", name[1], wanted.size);
            cardFace(c, ranks ? cardNamed(name) : Card{ace, suitOf(name[1])}, wanted.size);
        });
}

// The back of a card, whose medallion shows the hero of the game's tile.
void hiddenCard(cairo_t* c, const SlotLook& look, Size size) {
    // The same measure as in `cardFace`, so that a card keeps its size and place when it is turned
    // over.
    const double wide = std::min(size.w - 8, (size.h - 10) / cardHeight), radius = wide * .32;
    const Point middle{size.w / 2, size.h / 2 - 2};
    cardBack(c, middle, wide, {look.base * 1.4, look.base * .8, look.base * .3});
    Figure medal(c, size);
    medal.light = look.light;
    medal.add(matter::forged(*look.metal, wide * .03), disc(middle, radius));
    // The enamel ends at 88% of the radius and leaves a ring of the metal below it in sight.
    medal.add(matter::enamel, disc(middle, radius * .88), around(middle, radius, {{0, mix(look.accent, white, .5)}, {.5, look.accent}, {1, look.base * .8}}));
    place(c, medal.canvas, 1);
    // The hero fills a square that reaches .86 of the radius to each side. The square's corners
    // lie about 1.2 radii from the middle, so the hero is clipped to the enamel.
    clipped(disc(middle, radius * .88), [&](cairo_t* c) { heroOf(c, look, Area{middle.x, middle.y, 0, 0}.grown(radius * .86)); })(c);
}

// Both the number of pictures in a twinkling clip and the number of steps in the table of
// brightness. They must agree, or the clip would jump where it starts again.
constexpr int twinkleFrames = 4;

// One of several lights that twinkle in turn. `phase` counts the pictures of the clip.
void twinklingLight(cairo_t* c, const SlotLook& look, Point at, double size, int phase) {
    constexpr double brightness[twinkleFrames] = {1, .7, .4, .55};
    // A weaker light is also smaller. Phase 5 is step 1 with brightness .7, so a light of size 20
    // reaches 14 outwards and 2.8 at its notches. The phase must not be negative, since it picks a
    // place in the table.
    const double now = brightness[phase % twinkleFrames], far = size * now, near = far * .2;
    painted(facet({{at.x, at.y - far}, {at.x + near, at.y - near}, {at.x + far, at.y}, {at.x + near, at.y + near},
                   {at.x, at.y + far}, {at.x - near, at.y + near}, {at.x - far, at.y}, {at.x - near, at.y - near}}),
            alpha(mix(look.accent, white, now), now))(c);
}

void addBackClip(Gallery& gallery, const SlotLook& look, const ClipArt& clip) {
    gallery.addClip(clip.prefix, twinkleFrames, [&look](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        hiddenCard(c, look, wanted.size);
        // The corners are drawn clockwise from the top left, each one step ahead of the one
        // before. In picture 0 the top left is brightest, in picture 1 the bottom left, so the
        // brightest light wanders round the card and is back after four pictures.
        int phase = wanted.frame;
        for (const Point at : {Point{w * .24, h * .17}, {w * .76, h * .17}, {w * .76, h * .81}, {w * .24, h * .81}})
            twinklingLight(c, look, at, w * .13, phase++);
    });
}

void addGarland(Gallery& gallery, const SlotLook& look, const ClipArt& clip) {
    gallery.addClip(clip.prefix, twinkleFrames, [&look](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        // There are as many lights as squares fit side by side: a strip of 200 by 40 has 5, with
        // middles at 20, 60, 100, 140 and 180. A strip narrower than high still gets one, which
        // also avoids a division by zero.
        const int lights = std::max(1, int(w / h));
        for (int i = 0; i < lights; ++i)
            twinklingLight(c, look, {(i + .5) * w / lights, h / 2}, h * .45, wanted.frame + i);
    });
}

// ---------------------------------------------------------------- signs

void wordedSign(cairo_t* c, const SlotLook& look, const std::string& text, Size size) {
    label(c, text, fitted(text, {typeface::heavy, size.h * .66, .4}, size.w - 8), {size.w / 2, size.h / 2},
          {.fill = {{0, white}, {1, mix(look.accent, white, .5)}}, .line = look.base * .08, .lineWidth = 2.6, .drop = 1.4});
}

void panelSign(cairo_t* c, const SlotLook& look, slots::Sign::Shows shows, const Wanted& wanted) {
    const auto [w, h] = wanted.size;
    // Writes a sign's words in the wanted language, with `more` behind them. The x2 and x4 below
    // are fixed here and don't follow the factors in the record.
    const auto say = [&](const Texts& text, const char* more = "") {
        wordedSign(c, look, in(text, wanted.language) + more, wanted.size);
    };
    // There is no default, so a new kind of sign needs a case here, or its picture stays empty.
    switch (shows) {
        case slots::Sign::box:
            litWindow(c, {1, 1, w - 2, h - 2}, 7, look);
            return drawn(plate(1, 1, w - 2, h - 2, 7), toneAt(*look.metal, .8), 2)(c);
        case slots::Sign::arrow: {
            Figure figure(c, wanted.size);
            figure.add(matter::forged(*look.metal, 2), facet({{2, 2}, {w - 2, h / 2}, {2, h - 2}}));
            return figure.canvas.put(c);
        }
        case slots::Sign::bank: return say(words::bank);
        case slots::Sign::twice: return say(doublesTo);
        case slots::Sign::colourPays: return say(words::colourWin, "  x2");
        case slots::Sign::suitPays: return say(words::suitWin, "  x4");
        case slots::Sign::lastCards: return say(words::lastCards);
        case slots::Sign::dealer: return say(dealersCard);
        case slots::Sign::pick: return say(pickHigher);
        case slots::Sign::choose: return say(collectOrDouble);
        case slots::Sign::nextWin: return say(nextWin);
        case slots::Sign::lastTosses: return say(lastTosses);
        case slots::Sign::lastWon: return say(gambleWon);
        case slots::Sign::total: return say(words::totalWin);
    }
}

void addSigns(Gallery& gallery, const SlotLook& look, const slots::Labels& labels) {
    // `shows` is copied into the function, while `look` is only referred to and must still exist
    // when the picture is drawn.
    for (const auto& [shows, place] : labels.signs)
        gallery.add(place.picture.key, [&look, shows](cairo_t* c, const Wanted& wanted) { panelSign(c, look, shows, wanted); });
}

// ---------------------------------------------------------------- panels

// Adds a button whose pressed picture has a name of its own in the record.
void addDecision(Gallery& gallery, const SlotLook& look, const TouchPictures& touch, const Texts& text, const Hue& hue) {
    // This must come first: the next line looks up the pressed picture that it adds under the
    // upper one's key with "_down" behind it, and adds the same drawing under the record's own
    // name.
    addWordedButton(gallery, look, touch.up.key, text, hue);
    gallery.add(touch.down, gallery.find(std::string(touch.up.key) + "_down")->draw);
}

// Adds what the panels with cards have in common. `take` is the wording of the button that ends
// the doubling, which differs between panels.
void addPanelParts(Gallery& gallery, const SlotLook& look, const slots::PanelParts& parts, const Texts& take) {
    for (const auto& ornament : parts.ornaments) addGarland(gallery, look, ornament.clip);
    addSigns(gallery, look, parts.labels);
    addDecision(gallery, look, parts.take, take, act::collect);
    addCardPictures(gallery, parts.faces);
    gallery.add(parts.back.key, [&look](cairo_t* c, const Wanted& wanted) { hiddenCard(c, look, wanted.size); });
}

void addGuessTable(Gallery& gallery, const SlotLook& look, const slots::GuessPanelSpec& table) {
    addPanelParts(gallery, look, table, table.choices.size() > 2 ? words::takeWin : words::collect);
    // Each choice gets two pictures, one at rest and one pressed. The first letter of the response
    // is copied and decides in `choice` what is drawn, so a response must not be empty.
    for (const auto& [response, factor, touch, past] : table.choices)
        for (const bool pressed : {false, true})
            gallery.add(pressed ? touch.down : touch.up.key, [&look, letter = response[0], pressed](cairo_t* c, const Wanted& wanted) {
                choice(c, look, letter, pressed, wanted);
            });
    if (table.backClip) addBackClip(gallery, look, table.backClip);
    addCardPictures(gallery, table.history.pictures);
    // Only an outline is drawn, so the card under the border stays visible.
    gallery.add(table.history.border.key, [&look](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        figure.add(matter::cast(*look.metal), drawn(plate(1.5, 1.5, wanted.size.w - 3, wanted.size.h - 3, 4), white, 2.4));
        figure.canvas.put(c);
    });
}

void addLadderTable(Gallery& gallery, const SlotLook& look, const slots::LadderPanelSpec& table) {
    constexpr Texts higher{"HIGHER", "大", "LỚN HƠN", "BESAR", "สูงกว่า"}, lower{"LOWER", "小", "NHỎ HƠN", "KECIL", "ต่ำกว่า"};
    addPanelParts(gallery, look, table, words::takeWin);
    // The response "H" means higher here, not hearts as on a guess table. Any other response is
    // drawn as lower.
    for (const auto& [response, factor, touch, past] : table.choices)
        addDecision(gallery, look, touch, response == "H" ? higher : lower, response == "H" ? hue::red : hue::blue);
    gallery.add(table.upperPlace.key, [&look](cairo_t* c, const Wanted& wanted) {
        panel(c, {5, 3, wanted.size.w - 10, wanted.size.h - 10}, 10, look.fieldHue(), look.rim(2), .8);
    });
    // The number comes from the picture's key without its first character, so a key that ends in
    // 10 after one letter gives "x10". Keys must keep this form.
    for (const Picture& step : table.steps)
        gallery.add(step.key, [&look, text = "x" + std::string(step.key.substr(1))](cairo_t* c, const Wanted& wanted) {
            metalLabel(c, text, {typeface::figures, 50}, {wanted.size.w / 2, wanted.size.h / 2}, {.line = look.base * .1});
        });
}

void addHigherTable(Gallery& gallery, const SlotLook& look, const slots::HigherPanelSpec& table) {
    addPanelParts(gallery, look, table, words::collect);
    addDecision(gallery, look, table.againButton, words::twice, act::twice);
    addSigns(gallery, look, table.beforePick);
    addSigns(gallery, look, table.afterWin);
    // `addPanelParts` has already added these signs, the one for the pick with `pickHigher`. Its
    // key is added again here with other words, so this loop has to stay behind that call. The
    // signs in `beforePick` keep the request to pick.
    for (const auto& [shows, place] : table.labels.signs)
        if (shows == slots::Sign::pick)  // this sign remains after the card was picked, so it states the rule
            gallery.add(place.picture.key, [&look](cairo_t* c, const Wanted& wanted) {
                wordedSign(c, look, in(higherWins, wanted.language), wanted.size);
            });
}

void addMultiplierTable(Gallery& gallery, const SlotLook& look, const slots::MultiplierPanelSpec& table) {
    addPanelParts(gallery, look, table, words::collect);
    addDecision(gallery, look, table.stop, words::stop, act::stop);
    addDecision(gallery, look, table.againButton, words::twice, act::twice);
}

}  // namespace

// Adds the background and then the parts of whichever panel the record has; the accessors give
// null for the other kinds. The background keeps its own copy of the game, but other pictures
// refer to `game.look`, so the game must live as long as they may be drawn.
void addDoubleUp(Gallery& gallery, const SlotGame& game) {
    const slots::DoubleUpSpec& doubleUp = game.spec.doubleUp;
    gallery.add(doubleUp.background.key, [game](cairo_t* c, const Wanted& wanted) { background(c, game, wanted); });
    if (const auto* table = doubleUp.guess()) addGuessTable(gallery, game.look, *table);
    // The coin toss has no cards, so it doesn't go through `addPanelParts` and adds its signs and
    // its button here.
    if (const auto* table = doubleUp.toss()) {
        addSigns(gallery, game.look, table->labels);
        addDecision(gallery, game.look, table->take, words::takeWin, act::collect);
        addCoinToss(gallery, game);
    }
    if (const auto* table = doubleUp.ladder()) addLadderTable(gallery, game.look, *table);
    if (const auto* table = doubleUp.multiplier()) addMultiplierTable(gallery, game.look, *table);
    if (const auto* table = doubleUp.higher()) addHigherTable(gallery, game.look, *table);
}

}  // namespace art
