/*
 * Supplies the rules and all pictures for a bonus in which the player picks lotus flowers, and for
 * the counter of the free games. addPictures is the entry: it hands signs and prizes to helpers,
 * then adds the background, the result board and the two counter leaves. Each picture is
 * registered under a key from the record and painted by a callback that gets the size and
 * language. Many callbacks hold the look by reference, so the game has to outlive the gallery's
 * use of them.
 */
#include "records/slots/games/slot_bervasque.h"

#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_bervasque/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_bervasque {

namespace record = slots::bervasque;

constexpr Texts pickOne{"PICK A LOTUS", "选择一朵莲花", "CHỌN MỘT BÔNG SEN", "PILIH SATU TERATAI", "เลือกดอกบัวหนึ่งดอก"};
constexpr Texts pickAnother{"PICK ANOTHER", "再选一朵", "CHỌN THÊM MỘT BÔNG", "PILIH LAGI", "เลือกอีกหนึ่งดอก"};
// These words follow a number, which may be 1.
constexpr Texts picksLeft{"LEFT TO PICK", "次选择机会", "LƯỢT CHỌN CÒN LẠI", "PILIHAN TERSISA", "ครั้งที่ยังเลือกได้"};

void drawDigits(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at) {
    // Line and edge grow with the digits, so that they look alike at any size: 2.4 for a size of
    // 48, 2.1 for 42.
    metalLabel(c, text, {typeface::figures, size}, at, {.line = look.base * .1, .lineWidth = size * .05, .edge = size * .05});
}

void addSigns(Gallery& gallery, const SlotLook& look) {
    for (const record::Sign& bar : {record::upperBar, record::lowerBar})
        gallery.add(bar.art.key, [&look](cairo_t* c, const Wanted& wanted) {
            panel(c, Area{0, 0, wanted.size.w, wanted.size.h}.grown(-4), 26, look.panelHue(), look.rim(3.4), .94);
        });
    // Only the first pair names its type; the other braces take theirs from it.
    for (const auto& [sign, text] : {std::pair{record::firstTitle, pickOne}, {record::laterTitle, pickAnother}, {record::picksCaption, picksLeft}})
        gallery.add(sign.art.key, [&look, text](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            // The text is held by value, because the list of pairs is gone once the loop ends.
            const std::string words = in(text, wanted.language);
            metalLabel(c, words, fitted(words, look.face.at(height * .74, 2, wanted.language), width - 12), {width / 2, height / 2 + 1},
                       {.line = look.base * .1, .lineWidth = 2.4, .edge = 1.6});
        });
    // Zero is included, so 3 picks would make four pictures, from 0 to 3.
    for (int remaining = 0; remaining <= record::bonusGame.picks; remaining++)
        gallery.add(numbered(record::picksLeft.art.key, remaining), [&look, remaining](cairo_t* c, const Wanted& wanted) {
            drawDigits(c, look, std::to_string(remaining), 42, {wanted.size.w / 2, wanted.size.h / 2});
        });
}

void addPrizes(Gallery& gallery, const SlotLook& look) {
    // Each value of each kind of prize gets a picture of its own, with the value as part of the
    // key. A value that is missing from the record has no picture.
    for (const slots::PrizeKind& prize : record::bonusGame.prizes)
        for (const int value : prize.values)
            gallery.add(numbered(prize.picture.key, value), [&look, value, games = prize.kind == slots::winsGames](cairo_t* c, const Wanted& wanted) {
                const auto [width, height] = wanted.size;
                // The prize hovers above the open flower.
                const Hue& hue = games ? hue::green : hue::violet;
                const std::string name = in(games ? words::freeGames : words::totalBet, wanted.language);
                // The name is fitted to the width less 20 first, so that the panel measured from
                // it below stays inside the picture.
                const Font line = fitted(name, {typeface::heavy, 18, .2}, width - 20);
                // Short names still get a panel 68 wide. An ink width of 100 gives a half of 58,
                // which leaves 2 free on each side of a picture 120 wide.
                const double half = std::max(34., inkOf(name, line).w / 2 + 8);
                panel(c, {width / 2 - half, 1, 2 * half, height - 18}, 12, {hue.light, hue.body, hue.deep}, look.rim(2.4));
                // The sign tells the kinds apart: a value of 5 reads +5 for free games and x5 for
                // a multiple of the bet.
                metalLabel(c, numbered(games ? "+#" : "x#", value), {typeface::figures, height * .46}, {width / 2, height * .25},
                           {.line = hue.deep * .45, .lineWidth = 3, .edge = 1.4});
                label(c, name, line, {width / 2, height * .56}, {.line = hue.deep * .45, .lineWidth = 3});
            });
}

void board(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    titledBoard(c, look, in(words::bonus, wanted.language), wanted);
    valueName(c, look, in(words::win, wanted.language), 26, {360, 122}, 380);
    // The box runs from 190 to 530, so its middle is 360, the x at which its name stands above it.
    // These places are fixed numbers and do not follow the size of the picture.
    valueBox(c, look, {190, 150, 340, 55}, 0);
    valueBox(c, look, {190, 211, 124, 54}, 0);
    valueName(c, look, in(words::freeGames, wanted.language), 28, {436, 238}, 204);
    Figure flowers(c, wanted.size);
    for (const double x : {104., 576.}) art::slot_bervasque::lotus(flowers, {x, 346}, 76, art::slot_bervasque::lotusPink, 1);
    place(c, flowers.canvas, 2);
}

// The counter of free games takes the logo's place. Its number stands above its name.
void counterBoard(cairo_t* c, const SlotLook& look, const Texts& name, const Hue& hue, const Wanted& wanted) {
    const double w = wanted.size.w;
    Figure leaf(c, wanted.size);
    // The leaf starts at y -20, above the picture, so that its upper edge is cut off and it seems
    // to hang from the top.
    const Shape pad = blob({{10, -20, corner}, {w - 10, -20, corner}, {w - 4, 24}, {w - 26, 58}, {w * .72, 74}, {w / 2 + 12, 77}, {w / 2, 70, corner},
                            {w / 2 - 12, 77}, {w * .28, 74}, {26, 58}, {4, 24}});
    leaf.add(matter::leaf, pad, around({w / 2, 10}, w * .55, {{0, mix(hue.body, hue.light, .3)}, {.6, hue.body * .7}, {1, hue.deep}}), [&](cairo_t* c) {
        // The thirteen veins fan out from a point above the picture, at angles from .1 to 3.04,
        // just short of a half turn, so that none runs along the upper edge.
        for (int i = 0; i < 13; i++) drawn(curve({{w / 2, -16}, polar({w / 2, -16}, .1 + i * .245, w * .6)}), alpha(hue.light, .3), 1.6)(c);
    });
    leaf.add(matter::cast(*look.metal), drawn(pad, white, 5));
    for (const double x : {26., w - 26}) art::slot_bervasque::lotus(leaf, {x, 62}, 34, art::slot_bervasque::lotusPink, .45);
    leaf.outline({0x04201c, .9}, 1.4);
    place(c, leaf.canvas, 2);
    valueBox(c, look, {wanted.size.w / 2 - 62, 3, 124, 44}, 0);
    valueName(c, look, in(name, wanted.language), 18, {wanted.size.w / 2, 60}, wanted.size.w - 30);
}

// Adds lower digits for the counter, since its box on the leaf is lower than a usual line.
void addLowDigits(Gallery& gallery, const SlotLook& look, std::string_view font) {
    constexpr double size = 100, share = .86;
    // Both fonts are equally wide.
    const Font line{"Noto Sans Display Extra-Condensed Bold", size}, digits{typeface::figures, size * share};
    const MetalLettering cast{.line = look.base * .1, .lineWidth = 4.2, .edge = 4};
    // Everything is captured by value, since digits and cast are gone when this function returns.
    gallery.addFont(font, {line, [=](cairo_t* c, const std::string& letter, Point at) { metalLabel(c, letter, digits, at, cast, 0); }});
}

void addPictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    const slots::RevealSpec& stage = record::bonusGame;
    addSigns(gallery, look);
    addPrizes(gallery, look);
    // The font is taken from the first prize, so the record needs at least one.
    addGoldenDigits(gallery, look, stage.prizes.front().result.font);
    gallery.add(stage.back.key, [&look](cairo_t* c, const Wanted&) { bonusBackground(c, look); });
    gallery.add(stage.result.panel.key, [&look](cairo_t* c, const Wanted& wanted) { board(c, look, wanted); });
    const slots::FreeCounterSpec& counter = game.spec.free.counter;
    addLowDigits(gallery, look, counter.games.number.font);
    gallery.add(counter.games.caption.key, [&look](cairo_t* c, const Wanted& wanted) { counterBoard(c, look, words::freeGames, hue::green, wanted); });
    gallery.add(counter.multiplier.caption.key, [&look](cairo_t* c, const Wanted& wanted) {
        counterBoard(c, look, words::multiplier, hue::violet, wanted);
        // The x goes on after the leaf, which would cover it otherwise, level with the number box
        // that spans y 3 to 47.
        drawDigits(c, look, "x", 48, {132, 26});
    });
}

SlotFeatures describe() {
    const slots::RevealSpec& stage = record::bonusGame;
    return {.rules = {{slots::wild, words::ruleWildStage, stage.picks},
                      {slots::wild, words::rulePickMoney, std::ranges::max(stage.kindOf(slots::winsTimes)->values)},
                      {slots::wild, words::rulePickGames, std::ranges::max(stage.kindOf(slots::winsGames)->values)}},
            .pictures = addPictures};
}

}  // namespace art::features::slot_bervasque
