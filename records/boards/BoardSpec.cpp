/*
 * Keeps the records of the board games, finds them by id and lists the media that each one needs.
 * `all` builds the records once, and `find` searches through it. `assetsOf` gathers the media of
 * bar, panel, boxes, guide and clock, and then hands over to the `addAssets` that fits the
 * record's show, a light or a race.
 */
#include "records/boards/BoardSpec.h"

#include "records/boards/chipEdge.h"
#include "records/slots/celebration.h"

#include <algorithm>

namespace boards {

#define EACH(game) namespace game { BoardSpec spec(); }
#include "records/boards/games.list"
#undef EACH

const std::vector<const BoardSpec*>& all() {
    static const std::vector<BoardSpec> specs{
#define EACH(game) game::spec(),
#include "records/boards/games.list"
#undef EACH
    };
    // The pointers refer to elements of `specs`, which must therefore be filled first and never
    // grow afterwards; being const, it cannot.
    static const auto list = [] {
        std::vector<const BoardSpec*> pointers;
        for (const BoardSpec& spec : specs) pointers.push_back(&spec);
        return pointers;
    }();
    return list;
}

const BoardSpec* find(Name id) {
    const auto found = std::ranges::find(all(), id, &BoardSpec::id);
    return found == all().end() ? nullptr : *found;
}

// Only the first `#` is replaced, and a pattern without one comes back unchanged: the default
// `hold`, "betClick", gives the same sound for every box.
std::string named(Name pattern, Name part) {
    std::string name(pattern);
    if (const auto at = name.find('#'); at != name.npos) name.replace(at, 1, part);
    return name;
}

void addSounds(AssetList& assets, std::initializer_list<Name> names) {
    for (const Name name : names) assets.add(Asset::sound, name);
}

std::vector<Asset> assetsOf(const BoardSpec& spec) {
    AssetList assets;
    const BarSpec& bar = spec.bar;
    std::vector<Picture> pictures{boxLight, spec.row.frame, bar.ground.picture, bar.win.frame.picture, bar.total.frame.picture,
                                  spec.panel.ground, spec.panel.view.picture, spec.panel.meter.plate.picture};
    for (const Placed& placed : spec.panel.pictures) pictures.push_back(placed.picture);
    // A picture from another pack is left out, as the list names what the game's own pack must
    // hold.
    for (const Picture& picture : pictures)
        if (picture.pack == Media::Game) assets.add(picture);
    assets.add(chipEdge);
    if (spec.clock) assets.add(othersStake);
    for (const Box& box : spec.boxes) {
        assets.add(Asset::picture, box.picture(), {box.at.width, box.at.height});
        addSounds(assets, {named(spec.sounds.hold, box.id)});
    }
    for (const BoardButton& button : bar.buttons) {
        assets.addButton(button.picture);
        addSounds(assets, {button.sound});
    }
    const tables::GuideSpec& guide = spec.guide;
    assets.addNumbered(Asset::picture, guide.page, guide.pages, {guide.sheet.width, guide.sheet.height});
    for (const auto& button : {guide.previous, guide.back, guide.next}) tables::addAssets(assets, button);
    // The game needs a "moneyLoop" of its own only if `soundLoops` is false; otherwise the default
    // media's sound is used.
    addSounds(assets, {spec.sounds.open, spec.sounds.music, spec.sounds.win, "click", spec.payout.soundLoops ? "" : "moneyLoop"});
    if (const auto& clock = spec.clock) {
        // The default key "flag_#" leads to ten pictures, flag_0 to flag_9.
        for (int digit = 0; digit <= 9; ++digit) assets.add({numbered(clock->digit.key, digit), clock->digit.width, clock->digit.height});
        for (const Art& notice : {clock->closed, clock->waiting}) assets.add(notice);
        assets.addNumbered(Asset::sound, clock->warningSound, clock->warning);
        addSounds(assets, {clock->closeSound});
    }
    std::visit([&](const auto& show) { addAssets(assets, show, spec); }, spec.show);
    slots::addCelebration(assets);
    return assets.list;
}

}  // namespace boards
