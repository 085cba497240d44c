/*
 * Fills a gallery with the pictures that lobbies with wallets share: arrows, live buttons, the
 * marks on game tiles, the table picker and the platforms. The functions read the picture names
 * from skin records and store a drawing under each name. Nothing is painted at that point: a
 * drawing learns its size, language and frame only when it is called. Drawings that need the brand
 * or the picker's record keep a reference to it, so both must live as long as the gallery may
 * draw. categoryOf stands apart and finds the category of a wallet by its name.
 */
#include "media/lobby/listGallery.h"

#include "media/lobby/Badges.h"
#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/lobby/stacked/Signs.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Panels.h"
#include "media/tables/Cards.h"

#include <algorithm>

namespace art {

// Goes by way of a short key: "number_games" gives "number", and the category with that key is
// returned. Every key in the table must exist in categories(), because the result of the search is
// dereferenced at once.
const Category& categoryOf(std::string_view wallet) {
    constexpr std::pair<std::string_view, std::string_view> keys[] = {
        {"singleplayer_games", "slot"}, {"online_casino", "casino"}, {"multiplayer_p2p", "p2p"},
        {"online_games", "online"},     {"number_games", "number"}};
    for (const auto& [name, key] : keys)
        if (name == wallet) return *std::ranges::find(categories(), key, &Category::key);
    return categoryToCome();
}

// The glint runs only while the button is up. The pressed picture is a single one, drawn as frame
// 0.
void addGlinting(Gallery& gallery, const TouchClip& button, void (*draw)(cairo_t*, int frame, bool pressed, Size)) {
    gallery.addClip(button.clip.prefix, glintFrames,
                    [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted.frame, false, wanted.size); });
    gallery.add(button.down.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, 0, true, wanted.size); });
}

void addArrows(Gallery& gallery, const BrandLook& brand, const PagedGrid& grid) {
    const bool sideways = grid.turns == PagedGrid::sideways;
    // The point in "0." matters: the first pair sets the type for both, and a plain 0 would make
    // the angles whole numbers.
    for (const auto& [arrow, turn] : {std::pair{&grid.next, 0.}, {&grid.previous, pi}})
        addTouch(gallery, *arrow, [&brand, turn = turn + (sideways ? 0 : pi / 2)](cairo_t* c, const Wanted& wanted, bool pressed) {
            pageArrow(c, brand, pressed, wanted.size, turn);
        });
}

void addLiveButton(Gallery& gallery, const TouchPictures& button) {
    addTouch(gallery, button, [](cairo_t* c, const Wanted& wanted, bool pressed) {
        liveLens(c, wordsOf("live", wanted.language), pressed, wanted.size);
    });
}

// The check for tile.unknown sees only what the gallery holds by now, so the pictures of games
// must be added before this call.
void addGameItem(Gallery& gallery, const GameItemSkin& tile) {
    if (!gallery.find(tile.unknown.key))  // unless the picture of a game already has this name
    gallery.add(tile.unknown.key, [](cairo_t* c, const Wanted& wanted) {
        cardBack(c, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .62);
    });
    gallery.add(tile.isNew.key, [](cairo_t* c, const Wanted& wanted) {
        scallopedSeal(c, wordsOf("new", wanted.language), hue::red, false, wanted.size);
    });
    gallery.add(tile.isHot.key, [](cairo_t* c, const Wanted& wanted) {
        scallopedSeal(c, wordsOf("hot", wanted.language), hue::amber, true, wanted.size);
    });
    gallery.add(tile.jackpot.key, [](cairo_t* c, const Wanted& wanted) { jackpotPlate(c, wanted.size); });
    gallery.add(tile.players.key, [](cairo_t* c, const Wanted& wanted) { playersPill(c, wanted.size); });
}

void addTablePicker(Gallery& gallery, const BrandLook& brand, const TablePickerSkin& picker) {
    // The number of the tab is copied, since the list of pairs is gone after the loop. The brand
    // and the picker are kept by reference.
    for (const auto& [frame, tab] : {std::pair{&picker.general, 0}, {&picker.privately, 1}})
        gallery.add(frame->key, [&, tab = tab](cairo_t* c, const Wanted& wanted) {
            tabbedFrame(c, brand, picker, tab, wanted.size);
        });
    addTouch(gallery, {picker.reconnect, picker.reconnectDown.key}, [&](cairo_t* c, const Wanted& wanted, bool pressed) {
        bareButton(c, brand, hue::green, pressed, 14, wanted.size);
    });
    gallery.add(picker.headCell.key, [&](cairo_t* c, const Wanted& wanted) { listHead(c, brand, wanted.size); });
    gallery.add(picker.cell.key, [&](cairo_t* c, const Wanted& wanted) {
        // The cells of a list have no rims, since so many rims would distract.
        field(c, {3, 3, wanted.size.w - 6, wanted.size.h - 6}, 9, brand.fieldHue());
    });
    gallery.add(picker.chosen.key, [&](cairo_t* c, const Wanted& wanted) { chosenListRow(c, brand, wanted.size); });
    gallery.add(picker.playersIcon.key, [](cairo_t* c, const Wanted& wanted) { playerFigure(c, hue::green, wanted.size); });
    // The drawings refer to the entries of tileLooks(), so these must stay in place after the
    // loop. The title is put into the wanted language at each drawing.
    for (const TileLook& game : tileLooks())
        gallery.add(std::string(picker.titleFolder) + game.id,
                    [&brand, &game](cairo_t* c, const Wanted& wanted) {
            pointedPlate(c, brand, wanted.size);
            const TileLook titled = titledIn(wanted.language, game);
            // On a plate of 300 by 60 the title gets 216 by 48 and starts at 42, 4. That leaves 42
            // free at either side for the plate's points, 4 above and 8 below.
            placed([&](cairo_t* c) { gameTitle(c, titled, {wanted.size.w - 84, wanted.size.h - 12}); }, {42, 4})(c);
        });
}

// The buttons of the platforms with live dealers. Each shows the name of the player's wallet on that platform.
void addPlatforms(Gallery& gallery, const BrandLook& brand, const PlatformsSkin& rooms) {
    addArrows(gallery, brand, rooms.list);
    // Must be static, because the drawings keep references to its entries after this function has
    // returned.
    static constexpr std::pair<const char*, const Hue*> halls[] = {
        {"Amberhall", &hue::amber}, {"Lumivar", &hue::blue},  {"Serenth", &hue::red},     {"Tessabay", &hue::teal},
        {"Wyncrest", &hue::violet}, {"Oravelle", &hue::pink}, {"Fennhollow", &hue::green}};
    // With more icons than halls, the names and hues start again: icon 7 takes entry 0. The
    // curtain still gets the icon's own number, 7.
    for (std::size_t i = 0; i < rooms.icons.size(); ++i)
        gallery.add(rooms.icons[i].key, [&brand, i, &hall = halls[i % std::size(halls)]](cairo_t* c, const Wanted& wanted) {
            stageCurtain(c, int(i), hall.first, *hall.second, brand.face, wanted.size);
        });
}

}  // namespace art
