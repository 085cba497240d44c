/*
 * Turns an owner's name into files to look at. subjectsOf() finds out what kind of owner it is and
 * gathers its pictures and clips, stillsNamed() picks frames from them by name, and drawInto()
 * draws each frame as a task of its own. The drawn sheets stay in memory until all tasks have
 * finished, because contactSheet() then puts them together on one overview.
 */
#include "media/packs/preview.h"

#include "media/lobby/tiles/GameTile.h"
#include "media/packs/contents.h"
#include "media/packs/drawing.h"
#include "media/packs/onAllCores.h"
#include "media/slots/sketches.h"
#include "records/catalogue.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <stdexcept>

namespace fs = std::filesystem;

namespace {

struct Subject {  // a picture or a clip
    std::string name;
    std::vector<Still> stills;
};

std::vector<Subject> subjectsOf(const std::string& owner, const std::string& language) {
    std::vector<Subject> subjects;
    // Assets without stills are left out, so stillsNamed() can take a middle frame from whatever
    // is added here.
    const auto add = [&](const std::vector<Asset>& assets, const Edition& edition) {
        for (const Asset& asset : assets)
            if (auto stills = stillsOf(asset, galleryOf(edition)); !stills.empty())
                subjects.push_back({asset.key, std::move(stills)});
    };
    // brandOf() may return a brand with another id, hence the comparison. Brands come first, then
    // bonuses, and whatever is neither is looked up as a game or a pack.
    if (const Brand& brand = brandOf(owner); brand.id == owner) {
        add(shippedMedia(brand), {language, owner});
        add(lobbyPack(brand), {language, owner});
        return subjects;
    }
    if (const auto bonus = std::ranges::find(allBonuses, owner, &BonusSkin::title); bonus != allBonuses.end()) {
        add(bonusPack(**bonus), {language, "", std::string((*bonus)->id), *bonus});
        return subjects;
    }
    const GameRecord* game = findGame(owner);
    // An owner that isn't a known game is taken as the name of a pack.
    const std::string pack = game ? game->packs.front() : owner;
    add(gamePack(pack), {language, std::string(brandOf("").id), pack});
    if (const art::SlotLook* look = art::slotLook(owner)) {
        const art::Sketches& sketches = art::sketchesOf(*look);
        for (const Asset& asset : sketches.assets) subjects.push_back({asset.key, stillsOf(asset, sketches.gallery)});
    }
    if (std::ranges::count(art::tileLooks(), owner, &art::TileLook::id)) add({tileOf(owner)}, tileEdition(language));
    if (subjects.empty()) throw std::runtime_error(owner + " is no game and no brand with screens");
    return subjects;
}

std::vector<Still> stillsNamed(const std::vector<Subject>& subjects, const std::vector<std::string>& words) {
    std::vector<Still> stills;
    // The middle of a single picture is itself, 1 / 2 = 0; of a clip with 5 frames it is frame 2.
    if (words.empty())
        for (const Subject& subject : subjects) stills.push_back(subject.stills[subject.stills.size() / 2]);
    for (const std::string& word : words) {
        // A full name wins over parts of names: if there is a picture "coin", the word "coin"
        // doesn't also bring in "coins". Without such a picture, it brings in all names that
        // contain it.
        const bool whole = std::ranges::count(subjects, word, &Subject::name) > 0;
        const std::size_t before = stills.size();
        for (const auto& [name, frames] : subjects)
            if (whole ? name == word : name.find(word) != name.npos)
                stills.insert(stills.end(), frames.begin(), frames.end());
        // Each word must find something, so a mistyped one is reported even if the others match.
        if (stills.size() > before) continue;
        std::string complaint = "No picture has " + word + " in its name. There are:";
        for (const Subject& subject : subjects) complaint += " " + subject.name;
        throw std::runtime_error(complaint);
    }
    return stills;
}

// Draws all pictures on one sheet, each in a cell with its name. A picture larger than its cell is reduced.
Sheet contactSheet(const std::vector<Still>& stills, const std::vector<std::optional<Sheet>>& drawn) {
    constexpr double widest = 2000, caption = 18, gap = 4;
    // The grid is about square: 5 stills give 3 columns and (5 + 3 - 1) / 3 = 2 rows. There must
    // be at least one still, since the rows come from a division by the columns.
    const int columns = int(std::ceil(std::sqrt(double(stills.size()))));
    const int rows = (int(stills.size()) + columns - 1) / columns;
    double wide = 140, high = 1;
    for (const auto& sheet : drawn)
        wide = std::max<double>(wide, sheet->columns()), high = std::max<double>(high, sheet->rows());
    // Cells are as large as the largest picture, but together no wider or higher than `widest`,
    // gaps and captions aside. With 3 columns a cell is at most 666 wide.
    wide = std::min(wide, std::floor(widest / columns)), high = std::min(high, std::floor(widest / rows));

    Sheet all({columns * (wide + gap), rows * (high + caption)}, 1);
    cairo_t* c = all.context();
    cairo_set_source_rgb(c, .16, .17, .22);
    cairo_paint(c);
    for (int i = 0; i < int(stills.size()); ++i) {
        const double x = i % columns * (wide + gap), y = i / columns * (high + caption);
        // The limit of 1 keeps small pictures at their own size; larger ones shrink by whichever
        // side is tighter.
        drawn[i]->putOn(c, x, y + caption, std::min({1., wide / drawn[i]->columns(), high / drawn[i]->rows()}));
        const art::Font font = art::fitted(stills[i].name, {art::typeface::text, 12}, wide);
        art::label(c, stills[i].name, font, {x, y + caption / 2}, {}, 0);
    }
    return all;
}

}  // namespace

void Preview::drawInto(const fs::path& folder) const {
    // The names are resolved before the folder is made, so a wrong name leaves no empty folder
    // behind.
    const std::vector<Still> stills = stillsNamed(subjectsOf(owner, language), words);
    create_directories(folder);
    // Has its full size from the start: each task fills only its own place, so the tasks need no
    // lock and nothing moves under them.
    std::vector<std::optional<Sheet>> drawn(stills.size());
    Tasks tasks;
    // `i` is copied because the loop has moved on by the time a task runs. The rest may be
    // referred to, as onAllCores() waits for the tasks before this method ends.
    for (std::size_t i = 0; i < stills.size(); ++i)
        tasks.push_back([&, i] {
            std::string name = stills[i].name;
            // A slash in the name would otherwise point into a folder that doesn't exist.
            std::ranges::replace(name, '/', '-');
            drawn[i].emplace(stills[i].draw(language)).savePng(folder / (name + ".png"));
        });
    onAllCores(tasks);
    contactSheet(stills, drawn).savePng(folder / "sheet.png");
}
