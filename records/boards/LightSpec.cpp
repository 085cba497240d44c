/*
 * Collects what a running light must load, and derives its symbols and kinds of rounds from the
 * record. The public addAssets first adds what belongs to the ring, namely lamps, titles and
 * results, and then lets std::visit choose the addScene that fits the scene in the middle. The
 * scenes with a pointer or a furnace share addBursts, while a journey adds its own assets and a
 * sound for each symbol. A new type of scene needs its own addScene, or the call does not compile.
 */
#include "records/boards/BoardSpec.h"

#include <algorithm>

namespace boards {

// The figure must be a single digit, since it becomes one character: 'R' and 1 give "R-1".
std::string symbolOf(char colour, int figure) { return {colour, '-', char('0' + figure)}; }

bool isSide(Name box) { return std::ranges::count(sides, box) > 0; }

std::vector<std::string> LightSpec::symbols() const {
    std::vector<std::string> all;
    for (const char colour : colours)
        for (int figure = 1; figure <= figures; ++figure) all.push_back(symbolOf(colour, figure));
    return all;
}

// The colours follow each other from lamp to lamp. With only two colours, each of the four figures would always get the
// same colour, so one colour is skipped after every four lamps.
std::vector<std::string> LightSpec::ring() const {
    std::vector<std::string> all;
    for (std::size_t lamp = 0; lamp < lamps.size(); ++lamp) {
        // With three colours the plain count already mixes them: figure 1 falls on lamps 0, 4 and
        // 8, which get colours 0, 1 and 2. With two colours, lamp 4 counts as 4 + 1 = 5 and gets
        // colour 1, where lamp 0 had colour 0.
        const std::size_t colour = colours.size() == 2 ? lamp + lamp / figures : lamp;
        all.push_back(symbolOf(colours[colour % colours.size()], int(lamp % figures) + 1));
    }
    return all;
}

std::vector<Name> LightSpec::kinds() const {
    std::vector<Name> all{"jackpot"};
    for (const Special& special : specials) all.push_back(special.kind);
    return all;
}

namespace {

void addNamed(AssetList& assets, const Art& art, Name part) { assets.add({named(art.key, part), art.width, art.height}); }

void addBursts(AssetList& assets, const LightSpec& light) {
    assets.add({light.background, 960, 640});
    assets.add(Asset::clip, burst.key, {double(burst.width), double(burst.height)});
    for (const Art& art : {bonusDisc, glows[0], glows[1], glows[2], fires[0], fires[1]}) assets.add(art);
    for (const Name name : {"bgmusic#", "specialBonusMusic#", "bonus#"}) assets.addNumbered(Asset::sound, name, ringTunes);
    assets.addNumbered(Asset::sound, "win#", winCalls);
    addSounds(assets, {"startRun", "fireS", "wheelAppear", "bonusWinEffect"});
}

void addScene(AssetList& assets, const PointerSpec& scene, const LightSpec& light) {
    addBursts(assets, light);
    assets.add(scene.pointer);
    assets.add(scene.figure);
    // A scene without a marvel leaves the key empty, and then there is no picture to load.
    if (!scene.marvel.key.empty()) assets.add(scene.marvel);
}

void addScene(AssetList& assets, const FurnaceSpec&, const LightSpec& light) {
    addBursts(assets, light);
    assets.add(Asset::picture, furnace::frame.key, furnace::frame.size);
    for (const Art& art : {furnace::light, furnace::side, furnace::disc, furnace::discGlow, furnace::zoom}) assets.add(art);
    for (const Name spray : {furnace::sparks, furnace::sideSparks}) addSpray(assets, spray);
}

void addScene(AssetList& assets, const JourneySpec& scene, const LightSpec& light) {
    addAssets(assets, scene);
    for (const std::string& symbol : light.symbols()) addSounds(assets, {symbol});
}

}  // namespace

void addAssets(AssetList& assets, const LightSpec& light, const BoardSpec& spec) {
    for (const std::string& symbol : light.symbols()) {
        addNamed(assets, {lampPicture, light.lampSize, light.lampSize}, symbol);
        addNamed(assets, spec.row.winner, symbol);
    }
    for (const Name side : sides) addNamed(assets, spec.row.side, side);
    for (const Art& mark : sideMarks) assets.add(mark);
    for (const Name kind : light.kinds()) {
        addNamed(assets, kindTitle, kind);
        Art name = spec.row.kind;
        // `name` is a copy, so the smaller width applies to this kind alone. The height stays.
        if (std::ranges::count(spec.row.narrow, kind) > 0) name.width = int(spec.row.place.width) - 6;
        addNamed(assets, name, kind);
    }
    // The glow reaches beyond the lamp: a lamp of 96 gets a glow of 153.6.
    const Extent glow{light.lampSize * glowSize, light.lampSize * glowSize};
    assets.add(Asset::picture, lampGlow, glow);
    assets.add(Asset::clip, lampWon, glow);
    for (const Picture& picture : {resultPlate, light.meter.plate.picture}) assets.add(picture);
    addSounds(assets, {"light_spin", "light_selected"});
    std::visit([&](const auto& scene) { addScene(assets, scene, light); }, light.scene);
}

}  // namespace boards
