#include "media/lobby/listGallery.h"

#include "media/lobby/Badges.h"
#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/lobby/stacked/Croupiers.h"
#include "media/lobby/stacked/Signs.h"
#include "media/lobby/tiles/CloseUp.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/tables/Cards.h"
#include "records/Packs.h"

#include <algorithm>

namespace art {

const Category& categoryOf(std::string_view wallet) {
    constexpr std::pair<std::string_view, std::string_view> keys[] = {
        {"singleplayer_games", "slot"}, {"online_casino", "casino"}, {"multiplayer_p2p", "p2p"},
        {"online_games", "online"},     {"number_games", "number"}};
    for (const auto& [name, key] : keys)
        if (name == wallet) return *std::ranges::find(categories(), key, &Category::key);
    return categoryToCome();
}

void addGlinting(Gallery& gallery, const TouchClip& button, void (*draw)(cairo_t*, int frame, bool pressed, Size)) {
    gallery.addClip(button.clip.prefix, glintFrames,
                    [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted.frame, false, wanted.size); });
    gallery.add(button.down.key, [=](cairo_t* c, const Wanted& wanted) { draw(c, 0, true, wanted.size); });
}

void addArrows(Gallery& gallery, const BrandLook& brand, const PagedGrid& grid) {
    const bool sideways = grid.turns == PagedGrid::sideways;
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

// What banners show, on the field of a category's motif.
namespace banner {

void growingHeap(Figure& p, const Host& host) {
    p.lamp({95, 90}, 92, {0xffe08a, .6});
    if (host.hero) p.stamp(starring(*host.hero, {98, 178}, .46, host.colour.deep * .3));
    p.stamp([](cairo_t* c) { treasure(c, {{95, 128}, 100, 82, 11}); });
}

// Where a banner stands upright she fills it, down to her waist.
void hostess(Figure& p, const Host& host) {
    if (host.hero) p.stamp(closeUp(*host.hero, {92, 99}, 34, false));
    p.stamp([](cairo_t* c) { treasure(c, {{95, 168}, 112, 46, 11}); });
}

void freeSeat(Figure& p, const Host&) {
    p.stamp(placed([](cairo_t* c) { croupier(c, 3, hue::red); }, {0, 6}, 1.46));
    const Shape table = blob("-4,178 | 95,162 194,178 | 194,208 | -4,208 |");
    p.add(matter::cloth, table, glazed(156, 200, hue::green));
    p.add(matter::wood, strand("-4,179 95,163 194,179", 8, 8), 0xb86a2c);
}

void friends(Figure& p, const Host& host) {
    constexpr std::uint32_t confetti[] = {0xff5a7a, 0xffe04a, 0x5ae0ff, 0x8aff7a};
    Dice dice(4);
    for (int i = 0; i < 34; ++i) p.mark(disc({dice.between(4, 186), dice.between(2, 70)}, dice.between(1.6, 3.2)), confetti[i % 4]);
    if (host.hero) p.stamp(closeUp(*host.hero, {32, 92}, 30, false));
    p.stamp(closeUp(greeter::challenger, {host.hero ? 121. : 95., 62}, 23, true));
}

}  // namespace banner

void addBanners(Gallery& gallery, const BrandLook& brand) {
    for (int n = 0; const auto motif : {banner::growingHeap, banner::freeSeat, banner::friends}) {
        const std::string_view name = banners[n++];
        gallery.add(name, [&brand, name, motif](cairo_t* c, const Wanted& wanted) {
            const bool tall = wanted.size.h > wanted.size.w && motif == banner::growingHeap;
            categoryPoster(c, {"", brand.button(), tall ? banner::hostess : motif}, wordsOf(name, wanted.language), brand, wanted.size);
        });
    }
}

void addGameItem(Gallery& gallery, const GameItemSkin& tile) {
    if (!gallery.find(tile.unknown.key))  // unless a game stands in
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
    for (const auto& [frame, tab] : {std::pair{&picker.general, 0}, {&picker.privately, 1}})
        gallery.add(frame->key, [&, tab = tab](cairo_t* c, const Wanted& wanted) {
            tabbedFrame(c, brand, picker, tab, wanted.size);
        });
    addTouch(gallery, {picker.reconnect, picker.reconnectDown.key}, [&](cairo_t* c, const Wanted& wanted, bool pressed) {
        bareButton(c, brand, hue::green, pressed, 14, wanted.size);
    });
    gallery.add(picker.headCell.key, [&](cairo_t* c, const Wanted& wanted) { listHead(c, brand, wanted.size); });
    gallery.add(picker.cell.key, [&](cairo_t* c, const Wanted& wanted) { textField(c, brand, false, 9, wanted.size); });
    gallery.add(picker.chosen.key, [&](cairo_t* c, const Wanted& wanted) { listMark(c, brand, wanted.size); });
    gallery.add(picker.playersIcon.key, [](cairo_t* c, const Wanted& wanted) { playerFigure(c, hue::green, wanted.size); });
    for (const GameLook& game : gameLooks())
        gallery.add(std::string(picker.titleFolder) + game.id,
                    [&brand, &game](cairo_t* c, const Wanted& wanted) {
            titleRibbon(c, brand, wanted.size);
            const GameLook titled = titledIn(wanted.language, game);
            placed([&](cairo_t* c) { gameTitle(c, titled, {wanted.size.w - 84, wanted.size.h - 12}); }, {42, 4})(c);
        });
}

// The halls have the names under which the stand-in keeps their wallets.
void addPlatforms(Gallery& gallery, const BrandLook& brand, const PlatformsSkin& rooms) {
    addArrows(gallery, brand, rooms.list);
    static constexpr std::pair<const char*, const Hue*> halls[] = {
        {"Amberhall", &hue::amber}, {"Lumivar", &hue::blue}, {"Serenth", &hue::red},   {"Tessabay", &hue::teal},
        {"Wyncrest", &hue::violet}, {"Oravelle", &hue::pink}, {"Fennhollow", &hue::green}};
    for (std::size_t i = 0; i < rooms.icons.size(); ++i)
        gallery.add(rooms.icons[i].key, [&brand, i, &hall = halls[i % std::size(halls)]](cairo_t* c, const Wanted& wanted) {
            stageCurtain(c, int(i), hall.first, *hall.second, brand.face, wanted.size);
        });
}

}  // namespace art
