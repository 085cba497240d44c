/*
 * Fills galleries with the pictures of the bonus games and of the promotion icons that lead to
 * them. A picture is registered under its key with a function that draws it later, when a size,
 * language or frame is wanted, so what such a function captures must live as long as the gallery.
 * bonusGallery() picks the set by the kind of bonus: chests have a set of their own, while wheels
 * and draws share the boards and differ in the game itself. Their colours and figures come from
 * the table in lookOf().
 */
#include "media/lobby/promotions/bonusGallery.h"

#include "media/lobby/awards/Jackpot.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Buttons.h"
#include "media/parts/Panels.h"

#include <map>

namespace art::promo {

namespace {

const Look& lookOf(const BonusSkin& bonus) {
    constexpr Hue deepBlue{0x9ab4ff, 0x2c3cb8, 0x0c1258}, earth{0xffd88a, 0xc8681c, 0x58220a}, jade{0xa8ffb8, 0x14a05a, 0x04402c},
        saffron{0xfff4b0, 0xf0a818, 0x7a1c08};
    // The table is keyed by address, so a bonus must be one of these very objects; a copy, or a
    // bonus not listed here, makes at() throw std::out_of_range. Being static and never changed,
    // the table keeps its entries in place, which is why the drawing functions can hold references
    // to a Look.
    static const std::map<const BonusSkin*, Look> looks{{&WheelBonus, {hue::violet, hue::red, starWheel, starlet}},
                                                        {&cashWheelBonus, {jade, hue::red, cashWheel, banker}},
                                                        {&crownWheelBonus, {deepBlue, hue::violet, crownWheel, princess}},
                                                        {&goldrushBonus, {earth, hue::teal, goldPan, digger}},
                                                        {&RedPacketBonus, {saffron, hue::red, redPacket, ladyInRed}},
                                                        {&CashPrizeBonus, {hue::blue, hue::pink, ticketDrum, singer}}};
    return looks.at(&bonus);
}

// Adds a board in the colours `hue`, with the words that the language file has for `key`.
void addBoard(Gallery& gallery, const Picture& picture, void (*draw)(cairo_t*, const Hue&, const Words&, Size), Hue hue,
              std::string_view key) {
    // The colours are copied, but key is only a view, so the text behind it must outlive the
    // gallery. The words are looked up when the picture is drawn, so that one entry serves all
    // languages.
    gallery.add(picture.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, hue, wordsOf(key, wanted.language), wanted.size); });
}

void addDigits(Gallery& gallery, const DigitArt& digits, const Tones& fill) {
    // Makes eleven pictures per set. A digit is named by itself and the point by a word, so a
    // prefix gives keys ending in \"7\" or \"dot\". Sizes are fractions of the wanted height, so
    // the outline keeps its proportion at any scale.
    for (const char figure : std::string_view("0123456789.")) {
        const std::string text(1, figure);
        gallery.add(std::string(digits.prefix).append(figure == '.' ? "dot" : text), [=](cairo_t* c, const Wanted& wanted) {
            const double high = wanted.size.h;
            label(c, text, {typeface::figures, high * .98}, {wanted.size.w / 2, high * .48},
                  {.fill = fill, .line = 0x2a0a14, .lineWidth = high * .06, .drop = high * .04});
        });
    }
}

const Tones goldFigures{0xffffff, 0xffe86a, 0xffa81c};

void addShared(Gallery& gallery, const BonusSkin& bonus, const Look& look) {
    using namespace bonusArt;
    // The capture refers to the entry in the table, not to this parameter, so it stays valid after
    // the function returns.
    gallery.add(background.key, [&look](cairo_t* c, const Wanted& wanted) { backdrop(c, look, wordsOf("topwinners", wanted.language)); });
    addBoard(gallery, logo, titleRibbon, look.trim, bonus.title);
    addBoard(gallery, requireBox, noticeBoard, hue::steel, "notokens");
    gallery.add(resultBox.key, [&look](cairo_t* c, const Wanted& wanted) { prizeBoard(c, look, wordsOf("youwon", wanted.language), wanted.size); });
    gallery.add(resultRays.key, [&look](cairo_t* c, const Wanted& wanted) { prizeRays(c, look.hue, wanted.size); });
    gallery.add(resultTicket.key, [](cairo_t* c, const Wanted& wanted) { prizeTicket(c, wanted.size); });
    gallery.add(tokenBox.picture.key, [&look](cairo_t* c, const Wanted& wanted) { tokenPlate(c, look, wanted.size); });
    addDigits(gallery, resultDigits, goldFigures);
}

void addSectors(Gallery& gallery) {
    using namespace bonusArt;
    // Colours pair with the names in sectorColours by position, so both lists must keep the same
    // order. The array takes its length from the names: a colour too many does not compile, but a
    // missing one is silently filled with 0.
    constexpr std::uint32_t colours[std::size(sectorColours)] = {0x14a03c, 0x1c64e0, 0x9a30e0, 0xff7a14, 0x7ac81c, 0x1cb4e8,
                                                                 0xa0102c, 0xf0409a, 0xf0b80c, 0x4a1ca8, 0xd0d4e4};
    const auto named = [](std::string_view colour) { return std::string(sectorPrefix).append(colour); };
    const auto addSector = [&](std::string_view name, Colour colour) {
        gallery.add(named(name), [colour](cairo_t* c, const Wanted& wanted) { wheelSector(c, colour, wanted.size); });
    };
    for (std::size_t i = 0; i < std::size(colours); ++i) addSector(sectorColours[i], colours[i]);
    addSector(blankColour, 0x6a3c1c);
    gallery.add(named(respinColour), [](cairo_t* c, const Wanted& wanted) {
        wheelSector(c, 0xe81c24, wanted.size);
        cairo_save(c);
        // The origin moves to the prize radius above the hub before the turn, so the words turn
        // about their own middle. After a quarter turn to the left they read from the hub out
        // towards the rim. Save and restore keep this from affecting later drawing.
        cairo_translate(c, wanted.size.w / 2, wanted.size.h - bonusArt::prizeRadius);
        cairo_rotate(c, -pi / 2);
        plainWords(c, wordsOf("freespin", wanted.language), {0, 0}, {104, 24}, 0x4a040c);
        cairo_restore(c);
    });
    gallery.add(tryAgain.key, [](cairo_t* c, const Wanted& wanted) {
        plainWords(c, wordsOf("tryagain", wanted.language), {wanted.size.w / 2, wanted.size.h / 2}, {104, 24}, 0x2a1408);
    });
    addDigits(gallery, prizeDigits, {0xffffff, 0xffffff, 0xfff0b8});
}

void addWheel(Gallery& gallery, const Look& look) {
    using bonusArt::wheelButton, bonusArt::wheelFrame;
    addSectors(gallery);
    // The picture is written with its namespace because the drawing function has the same name;
    // bringing all of bonusArt into scope here would make the plain name ambiguous.
    gallery.add(bonusArt::wheelBack.key, [&look](cairo_t* c, const Wanted& wanted) { wheelBack(c, look, wanted.size); });
    gallery.add(bonusArt::glass.key, [](cairo_t* c, const Wanted& wanted) { wheelGlass(c, wanted.size); });
    gallery.addClip(wheelFrame.prefix, bulbFrames,
                    [&look](cairo_t* c, const Wanted& wanted) { wheelRim(c, look, wanted.frame, wanted.size); });
    gallery.addClip(wheelButton.prefix, hubFrames, [&look](cairo_t* c, const Wanted& wanted) {
        wheelHub(c, look, wordsOf("spin", wanted.language), wanted.frame, wanted.size);
    });
    addBoard(gallery, bonusArt::tryAgainBox, noticeBoard, hue::blue, "tryagain");
    addBoard(gallery, bonusArt::freeSpinBox, noticeBoard, hue::red, "freespin");
    gallery.add(bonusArt::checkBack.key, [&look](cairo_t* c, const Wanted& wanted) { darkPlate(c, look.hue, wanted.size); });
    // The box and the tick are drawn at fixed coordinates and ignore the wanted size, so a change
    // to the size of either picture needs new numbers here.
    gallery.add(bonusArt::checkBox.key, [](cairo_t* c, const Wanted&) { panel(c, {3, 1, 24, 24}, 6, nightBlue, {.width = 2}); });
    gallery.add(bonusArt::tick.key, [](cairo_t* c, const Wanted&) {
        // The dark line goes first and is 3 wider, so it leaves an edge of 1.5 on either side of
        // the bright one.
        for (const auto& [colour, width] : {std::pair{0x06300c, 7.5}, {0x7aff4a, 4.5}})
            drawn(curve("8,13 14,20 | 26,4"), Colour(colour), width)(c);
    });
}

void addDraw(Gallery& gallery, const Look& look) {
    gallery.addClip(bonusArt::drawHero.prefix, emblemFrames,
                    [&look](cairo_t* c, const Wanted& wanted) { emblem(c, look, wanted.frame, wanted.size); });
    gallery.addButton(bonusArt::drawButton.up.key, [](cairo_t* c, const Wanted& wanted, bool pressed) {
        const Area area{3, 2, wanted.size.w - 6, wanted.size.h - 8};
        // This refers to local variables and so is good only during the call of button() below.
        // The inset of 48 keeps the words clear of the ends, which are round because the corner is
        // half the height.
        const Drawing words = [&](cairo_t* c) {
            plainWords(c, wordsOf("tryyourluck", wanted.language), area.middle(), {area.w - 48, 32}, hue::green.deep);
        };
        button(c, area, {.hue = hue::green, .pressed = pressed, .corner = area.h / 2, .sign = words});
    });
}

void addChests(Gallery& gallery, const BonusSkin& bonus) {
    // Chests do not go through addShared(), so they register this key themselves, with rays of
    // their own.
    gallery.add(bonusArt::resultRays.key, [](cairo_t* c, const Wanted& wanted) { chestRays(c, wanted.size); });
    addBoard(gallery, bonusArt::chestTitle, titleRibbon, hue::violet, bonus.title);
    gallery.add(bonusArt::chestFooter.key, [](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        darkPlate(c, hue::violet, wanted.size);
        plainWords(c, wordsOf("pickachest", wanted.language), {w / 2, h / 2 - 2}, {w - 60, 26}, 0x14042c);
    });
    gallery.addClip(bonusArt::chest.prefix, chestFrames, [](cairo_t* c, const Wanted& wanted) { goldChest(c, wanted.frame); });
    gallery.add(bonusArt::leadChest.key, [](cairo_t* c, const Wanted&) { leadChest(c); });
    addDigits(gallery, bonusArt::chestDigits, goldFigures);
}

}  // namespace

}  // namespace art::promo

namespace art {

Gallery bonusGallery(const BonusSkin& bonus) {
    Gallery gallery;
    // Chests must be dealt with before lookOf(), as its table has no entry that is meant for them
    // and the lookup would throw.
    if (bonus.kind == BonusSkin::Kind::chests) {
        promo::addChests(gallery, bonus);
        return gallery;
    }
    const promo::Look& look = promo::lookOf(bonus);
    // The shared pictures come first, then those of the game: a wheel gets addWheel(), and
    // whatever kind is left gets addDraw().
    promo::addShared(gallery, bonus, look);
    (bonus.kind == BonusSkin::Kind::wheel ? promo::addWheel : promo::addDraw)(gallery, look);
    return gallery;
}

// Lets code outside this namespace use the same gold fill without seeing the constant.
void addGoldDigits(Gallery& gallery, const DigitArt& digits) { promo::addDigits(gallery, digits, promo::goldFigures); }

void addPromotions(Gallery& gallery) {
    // A promotion here gets two still pictures, both of frame 0. A lookup that fails does so now,
    // while the gallery is being filled, and not when a picture is drawn.
    for (const Promotion& promotion : personalPromotions)
        for (const bool pressed : {false, true})
            gallery.add(pressed ? promotion.still.down : promotion.still.up.key,
                        [&look = promo::lookOf(*promotion.bonus), edge = pressed ? 4. : 0.](cairo_t* c, const Wanted& wanted) {
                            // The pressed icon loses 4 on every side and is moved in by the same
                            // amount, so it shrinks about its middle: a picture 100 wide holds an
                            // icon of 92 that starts at 4.
                            const Size size{wanted.size.w - 2 * edge, wanted.size.h - 2 * edge};
                            placed([&](cairo_t* c) { promo::icon(c, look, 0, size); }, {edge, edge})(c);
                        });
    // These rows get moving icons. The stored function keeps only a reference to the Look and
    // nothing of the row or the promotion, so the loop variables may go.
    for (const auto row : {pelloryPromotions, orlentPromotions, vintrelPromotions})
        for (const Promotion& promotion : row)
            gallery.addClip(promotion.icon.prefix, promo::emblemFrames,
                            [&look = promo::lookOf(*promotion.bonus)](cairo_t* c, const Wanted& wanted) {
                                promo::icon(c, look, wanted.frame, wanted.size);
                            });
}

}  // namespace art
