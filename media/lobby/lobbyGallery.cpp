// The pictures of a lobby of tiles. Other lobbies and games use some of them, too.
#include "media/lobby/Bars.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/chinese/Fixtures.h"
#include "media/lobby/Frames.h"
#include "media/lobby/stacked/Signs.h"
#include "media/parts/Coins.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/walletCoins.h"

namespace art {

namespace {

// Takes only painters that need no more than the brand and the size. Pictures with words or a
// frame, such as "bottomBg" and "jackpotBg", are added one by one in addLobby. Two names may share
// a painter.
constexpr BrandPicture pieces[] = {{"headerBg", headerBar}, {"headerbg", headerBar},
                                   {"topheader/topBar", gameBar}, {"gameHeaderBg", gameBar}, {"line", separator},
                                   {"user_pic", portrait}, {"userPic", portrait}, {"Setting/adjustBg", volumeTrack},
                                   {"soundLine", volumeTrack}, {"creditBg", amountBox}, {"roomselect/frame", roomCard},
                                   {"btmBg", tableBar}, {"Wallet/selectFrame", chosenRow}};

// The references are bound once to shared drawings and hues, so a row cannot be assigned anew and
// must not be given a temporary.
struct SignButton {
    const char* name;
    const Drawing& glyph;
    const Hue& hue;
};

const SignButton roundButtons[] = {{"closeBtn", glyph::cross, hue::red},     {"Setting/closeBtn", glyph::cross, hue::red},
                                   {"btn_setting", glyph::gear, hue::blue},  {"settingBtn", glyph::gear, hue::blue},
                                   {"btn_setting2", glyph::gear, hue::blue}, {"btn_help", glyph::info, hue::blue},
                                   {"btn_back", glyph::goBack, hue::blue},   {"backBtn", glyph::goBack, hue::blue}};

// Stands outside the table because it is drawn by wideButton and not by roundButton. It must be a
// lasting object and not a temporary in the call, since the drawing made in addButtons keeps a
// reference to it.
const SignButton wideBack{"btn_back2", glyph::goBack, hue::blue};

// The member words is a key for wordsOf and not the text itself. The text is looked up in the
// wanted language when the button is drawn.
struct WordButton {
    const char *name, *words;
    const Hue& hue;
};

const WordButton wordedButtons[] = {{"resetpwBtn", "resetpw", hue::blue}, {"btn_changepassword", "resetpw", hue::blue},
                                    {"logoutBtn", "logout", hue::red}, {"btn_logout", "logout", hue::red}};

// Four kinds of buttons are added here: with a sign, with words, with a frame for a choice, and
// arrows. In each, one drawing serves both states and is told by its last argument whether the
// button is pressed.
void addButtons(Gallery& gallery, const BrandLook& brand) {
    // Lets round and wide buttons share one drawing, as roundButton and wideButton take the same
    // arguments. The painter is copied into the drawing, but the button is kept by reference, so
    // callers must pass one that outlives the gallery's use of it.
    const auto add = [&](const SignButton& button, auto draw) {
        gallery.addButton(button.name, [&brand, &button, draw](cairo_t* c, const Wanted& wanted, bool pressed) {
            draw(c, brand, button.glyph, button.hue, pressed, wanted.size);
        });
    };
    for (const SignButton& button : roundButtons) add(button, roundButton);
    add(wideBack, wideButton);
    for (const WordButton& button : wordedButtons)
        gallery.addButton(button.name, [&brand, &button](cairo_t* c, const Wanted& wanted, bool pressed) {
            fixture::worded(c, brand, wordsOf(button.words, wanted.language), button.hue, pressed, wanted.size);
        });
    // These two names bring their own ending for the pressed picture, "_Down" with a capital D.
    // The buttons above rely on the default of addButton. The ending must match the name that is
    // asked for, letter by letter.
    for (const char* name : {"common/closeBtn", "common/closeBtn2"})
        gallery.addButton(name, [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
            roundButton(c, brand, glyph::cross, hue::red, pressed, wanted.size);
        }, "_Down");
    // Has the same ending with a capital D as the two buttons before it.
    gallery.addButton("Wallet/categoriesFrame", [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        choiceBox(c, brand, pressed, wanted.size);
    }, "_Down");
    for (const char* name : {"arrow", "buttonRight"})
        gallery.addButton(name, [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
            pageArrow(c, brand, pressed, wanted.size);
        });
}

// The corner is copied into each drawing, since the table ends with the function. The news box is
// added only if skinsOf finds a record and that record has a tile lobby; the pointer is tested
// first because it may be null.
void addBoxes(Gallery& gallery, const BrandLook& brand) {
    constexpr std::pair<const char*, double> boxes[] = {
        {"coinBg", 14.5}, {"coinBox", 22}, {"coinBar", 19}, {"chipsBg", 13}, {"topheader/coinFrame", 18}};
    for (const auto& [name, corner] : boxes)
        gallery.add(name, [&brand, corner = corner](cairo_t* c, const Wanted& wanted) {
            valueBox(c, brand, corner, wanted.size);
        });
    // In a lobby of tiles, the lobby's news run through a sunken box. Other lobbies have a bar that fades out at both
    // ends.
    if (const BrandSkins* skins = skinsOf(brand.id); skins && skins->tileLobby)
        gallery.add("anouceBar", [&brand](cairo_t* c, const Wanted& wanted) { valueBox(c, brand, 16, wanted.size); });
}

// Takes no brand, so these icons look the same in all lobbies that use them.
void addIcons(Gallery& gallery) {
    for (const char* name : {"icon_chips", "coinIcon"})
        gallery.add(name, [](cairo_t* c, const Wanted& wanted) { turningCoin(c, 0, 12, wanted.size); });
    // The drawing refers to the entry of walletCoins and asks for its wallet only when it is
    // drawn, so that table must outlast the gallery's use.
    for (const Picture& coin : walletCoins)
        gallery.add(coin.key, [&coin](cairo_t* c, const Wanted& wanted) { categoryCoin(c, walletOfCoin(coin), wanted.size); });
    gallery.add("dotGrey", [](cairo_t* c, const Wanted& wanted) { pageDot(c, false, wanted.size); });
    gallery.add("doWhite", [](cairo_t* c, const Wanted& wanted) { pageDot(c, true, wanted.size); });
    // The list of pairs is gone after the loop, so the capture follows the pointer and refers to
    // the drawing itself, not to the pair. Inside the loop, glyph means this pointer and hides the
    // namespace of that name.
    for (const auto& [name, glyph] :
         {std::pair{"icon_setting", &glyph::gear}, {"icons/settingIcon", &glyph::gear}, {"icons/InfoIcon", &glyph::info}})
        gallery.add(name, [&glyph = *glyph](cairo_t* c, const Wanted& wanted) {
            // Half the width and half the height give the middle; the measure is 42 hundredths of
            // the width, so 42 for a picture 100 wide.
            sign(c, glyph, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .42);
        });
    gallery.add("icons/UserIcon", [](cairo_t* c, const Wanted& wanted) { playerFigure(c, hue::green, wanted.size); });
    gallery.add("icon_user2", [](cairo_t* c, const Wanted& wanted) { winnersMedal(c, wanted.size); });
    // As with the signs above, the capture refers to the metal itself, because the pairs do not
    // outlive the loop.
    for (const auto& [name, metal] :
         {std::pair{"cup_gold", &metal::gold}, {"cup_silver", &metal::seaSilver}, {"cup_bronze", &metal::oldBronze}})
        gallery.add(name, [&metal = *metal](cairo_t* c, const Wanted& wanted) { prizeCup(c, metal, wanted.size); });
}

}  // namespace

// The drawings keep a reference to the brand, which must therefore live as long as the gallery may
// draw. The words are looked up at each drawing, so one gallery serves all languages.
void addLobby(Gallery& gallery, const BrandLook& brand) {
    addBrandPictures(gallery, brand, pieces);
    addButtons(gallery, brand);
    addBoxes(gallery, brand);
    addIcons(gallery);
    gallery.add("bottomBg", [&brand](cairo_t* c, const Wanted& wanted) {
        footerBar(c, brand, wordsOf("topwinners", wanted.language), wanted.size);
    });
    // "Setting/" and "setting/" are different names, as case counts, so the knob is added under
    // both.
    for (const char* name : {"Setting/adjustBtn", "setting/adjustBtn", "soundDrag"})
        gallery.add(name, [](cairo_t* c, const Wanted& wanted) { volumeKnob(c, wanted.size); });
    // One painter draws both parts of the slider: filled is true for "setting/mintrack" and false
    // for "setting/maxtrack". The flag is copied, as the pairs end with the loop.
    for (const auto& [name, filled] : {std::pair{"setting/mintrack", true}, {"setting/maxtrack", false}})
        gallery.add(name, [&brand, filled = filled](cairo_t* c, const Wanted& wanted) { sliderTrack(c, brand, filled, wanted.size); });
    // The same meter as frame 0 of the clip below. Keep the arguments of the two calls alike, or
    // the meter will change its look when the clip starts.
    gallery.add("jackpotBg", [&brand](cairo_t* c, const Wanted& wanted) { jackpotMeter(c, brand, wordsOf("lobbyjackpot", wanted.language), wanted.size, 0); });
    gallery.addClip("jackpot_", bulbSteps,
                    [&brand](cairo_t* c, const Wanted& wanted) { jackpotMeter(c, brand, wordsOf("lobbyjackpot", wanted.language), wanted.size,
                                                                              wanted.frame); });
    // Both numbers 12 belong together: the clip has as many frames as the coin's turn has steps,
    // so the last frame leads back to the first.
    gallery.addClip("icon_loading_", 12,
                    [](cairo_t* c, const Wanted& wanted) { turningCoin(c, wanted.frame, 12, wanted.size); });
    // Here the frame chooses one of six tables and does not stand for time.
    gallery.addClip("roomselect/chip/", 6,
                    [](cairo_t* c, const Wanted& wanted) { roomTable(c, wanted.frame, wanted.size); });
}

}  // namespace art
